import { wait } from '@/app/utils/time/wait'
import { Icon, type IconGlyph } from '@/zuvi_ds/icons/icon'
import { NoticeText } from './notice_text'
import { showBar } from './show_bar'

interface FlushBarOptions {
  body?: string
  iconColor?: string
  backgroundColor?: string
  /** How long it stays, in ms. */
  duration?: number
  flushbarPosition?: 'top' | 'bottom'
  isDismissible?: boolean
  margin?: number | string
  padding?: number | string
}

/** Shows a short notice once what led to it has settled. */
export async function utilShowFlushBar(
  icon: IconGlyph,
  message: string,
  {
    body,
    iconColor = 'var(--notice)',
    backgroundColor = 'rgb(78 75 102 / 95%)',
    flushbarPosition,
    ...options
  }: FlushBarOptions = {},
): Promise<void> {
  await wait(500)
  const content = () => (
    <>
      <Icon icon={icon} size={28} color={iconColor} />
      <NoticeText title={message} body={body} />
    </>
  )
  void showBar(content, { ...options, backgroundColor, position: flushbarPosition })
}
