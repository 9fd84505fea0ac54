import { SharedAcceptBtn, type SharedAcceptBtnProps } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { FooterOrderWidget } from './footer_order_widget'

/** What can still be done with an order, at the foot of its page. */
export function OrderFooterButton(button: Pick<SharedAcceptBtnProps, 'text' | 'onTap' | 'isLoading'>) {
  return (
    <FooterOrderWidget>
      <SharedAcceptBtn {...button} color="var(--line)" textColor="var(--ink)" height={50} />
    </FooterOrderWidget>
  )
}
