import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { SharedTextAreaFieldWithOkAction } from '@/app/shared/presentation/widgets/shared_text_area_field_with_ok_action/shared_text_area_field_with_ok_action'
import { ItemDetailsAttachmentsCubit } from '../cubit/item_details_attachments_cubit'
import styles from './item_details_text_area_field.module.css'

/** What the merchant should know about this item. */
export function ItemDetailsTextAreaField({ value }: { value: string | undefined }) {
  const cubit = useCubit(ItemDetailsAttachmentsCubit)
  return (
    <section className={styles.note}>
      <h2 className="title">{translate('item_details_clarify')}</h2>
      <SharedTextAreaFieldWithOkAction
        label={translate('item_details_clarify')}
        value={value}
        hintText={translate('item_details_add_a_comment')}
        cursorColor="var(--biz)"
        minLines={3}
        maxLines={4}
        maxLength={100}
        onChanged={(text) => cubit.setNotes(text)}
      />
    </section>
  )
}
