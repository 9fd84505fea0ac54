import { useRef } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { SharedTextAreaFieldWithOkAction } from '@/app/shared/presentation/widgets/shared_text_area_field_with_ok_action/shared_text_area_field_with_ok_action'
import { wait } from '@/app/utils/time/wait'
import { ItemDetailsAttachmentsCubit } from '../cubit/item_details_attachments_cubit'
import styles from './item_details_text_area_field.module.css'

/** What the merchant should know about this item. */
export function ItemDetailsTextAreaField({ value }: { value: string | undefined }) {
  const cubit = useCubit(ItemDetailsAttachmentsCubit)
  const section = useRef<HTMLElement>(null)
  /** While the keyboard opens and once more when it stands. */
  const bringAboveKeyboard = async () => {
    for (const delay of [225, 325]) {
      await wait(delay)
      section.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' })
    }
  }
  return (
    <section ref={section} className={styles.note}>
      <h2 className="title">{translate('item_details_clarify')}</h2>
      <SharedTextAreaFieldWithOkAction
        label={translate('item_details_clarify')}
        value={value}
        hintText={translate('item_details_add_a_comment')}
        cursorColor="var(--biz)"
        minLines={3}
        maxLines={4}
        maxLength={100}
        onTap={() => void bringAboveKeyboard()}
        onChanged={(text) => cubit.setNotes(text)}
      />
    </section>
  )
}
