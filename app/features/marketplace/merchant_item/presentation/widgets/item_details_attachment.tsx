import { useId, useRef } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { capitalize } from '@/app/features/marketplace/shared/utils/capitalize'
import { money } from '@/app/utils/text/money'
import { takeNoHastyTaps } from '@/app/utils/touch/take_no_hasty_taps'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import {
  AttachmentSelectionType,
  type AttachmentItemModel,
  type AttachmentModel,
} from '../../data/models/attachment_model'
import { ItemDetailsAttachmentsCubit } from '../cubit/item_details_attachments_cubit'
import styles from './item_details_attachment.module.css'

const { radio, check } = AttachmentSelectionType

/**
 * A group of options. It glows when the customer has tried to go on without choosing from it, and the first that does is
 * where they are led.
 */
export function ItemDetailsAttachment({ group }: { group: AttachmentModel }) {
  const { id, title, isRequired, selectionType, look, lowerLimit, upperLimit, activeItems } = group
  const titleId = useId()
  const selection = useCubitState(ItemDetailsAttachmentsCubit, (line) => line.selectionOf(group))
  const isMissing = useCubitState(
    ItemDetailsAttachmentsCubit,
    ({ showSubmitError, attachmentsWithError }) =>
      showSubmitError && attachmentsWithError.some((other) => other.id === id),
  )
  const section = useRef<HTMLElement>(null)
  useCubitListener(ItemDetailsAttachmentsCubit, ({ outcome, attachmentsWithError }) => {
    if (outcome !== 'requiredOptionsMissing' || attachmentsWithError[0]?.id !== id) return
    section.current!.scrollIntoView({ behavior: 'smooth', block: 'center' })
    section.current!.focus({ preventScroll: true })
    takeNoHastyTaps(section.current!.closest('main')!)
  })
  const chosen = selection?.selectedItems ?? []
  return (
    <section
      ref={section}
      className={`card ${styles.group}`}
      tabIndex={-1}
      role={look === radio ? 'radiogroup' : 'group'}
      aria-labelledby={titleId}
      data-missing={isMissing}
    >
      <header>
        <h2 id={titleId} className="title">
          {capitalize(title)}
          {isRequired && (
            <span role="img" aria-label={translate('required')}>
              *
            </span>
          )}
          {chosen.length > 0 && selectionType === check && <b> ({chosen.length})</b>}
        </h2>
        {selectionType === check && translate('item_details_limits', { lower: lowerLimit, upper: upperLimit })}
        {selectionType === radio && 'de 1 a 1'}
      </header>
      {activeItems.map((option) => (
        <ItemDetailsAttachmentItem
          key={option.id}
          group={group}
          option={option}
          isChosen={chosen.some((other) => other.equals(option))}
        />
      ))}
    </section>
  )
}

interface ItemDetailsAttachmentItemProps {
  group: AttachmentModel
  option: AttachmentItemModel
  isChosen: boolean
}

function ItemDetailsAttachmentItem({ group, option, isChosen }: ItemDetailsAttachmentItemProps) {
  const cubit = useCubit(ItemDetailsAttachmentsCubit)
  const { name, price } = option
  return (
    <label className={styles.option}>
      <input
        type={group.look === radio ? 'radio' : 'checkbox'}
        checked={isChosen}
        onChange={() => cubit.attachmentItemPressed(group, option)}
      />
      <span className={styles.mark}>
        <Icon icon={AppIcons.check} size={14} />
      </span>
      <span className="grow">{name.charAt(0).toUpperCase() + name.slice(1)}</span>
      {price !== 0 && <span className={styles.price}>+{money(price)}</span>}
    </label>
  )
}
