import { useState, type Ref, type RefObject } from 'react'
import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { SharedTextAreaFieldWithOkAction } from '@/app/shared/presentation/widgets/shared_text_area_field_with_ok_action/shared_text_area_field_with_ok_action'
import { wait } from '@/app/utils/time/wait'
import { findFieldInUse } from '@/app/utils/touch/close_keyboard'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './market_checkout_notes.module.css'

const driverLimit = 1000

interface MarketCheckoutNotesProps {
  driverField: Ref<HTMLTextAreaElement>
  merchantField: RefObject<HTMLTextAreaElement | null>
}

/** What the courier and the shop should know. The courier's note begins as it was saved with the address. */
export function MarketCheckoutNotes({ driverField, merchantField }: MarketCheckoutNotesProps) {
  const {
    location,
    homeAddress,
    additionalInstructions: saved = '',
  } = useCubitState(LocationManagerCubit, (state) => state.place)
  const place = [location, homeAddress, saved].join()
  const [editedPlace, setEditedPlace] = useState(preferences.driverNotesPlace)
  // A note stays while the details of its address are completed, unless they bring another.
  const isEdited = editedPlace === place || (!saved && editedPlace === [location, '', ''].join())
  const isShortened = saved.length > driverLimit && !isEdited

  const keepDriverNotes = (driverNotes: string) => {
    void preferences.set({ driverNotes, driverNotesPlace: place })
    setEditedPlace(place)
  }

  /** The keyboard leaves room for both fields, of which this is the lower. */
  const showBoth = async () => {
    for (const ms of [600, 700]) {
      await wait(ms)
      if (merchantField.current) showDownTo(merchantField.current)
    }
  }
  return (
    <div className={styles.notes}>
      <div className={styles.note}>
        <h2>{translate('market_checkout_driver_instructions')}</h2>
        <SharedTextAreaFieldWithOkAction
          ref={driverField}
          label={translate('market_checkout_driver_instructions')}
          value={isEdited ? preferences.driverNotes : saved.slice(0, driverLimit)}
          hintText={translate('market_checkout_driver_hint')}
          cursorColor="var(--biz)"
          maxLines={8}
          maxLength={driverLimit}
          onTap={() => void showBoth()}
          onChanged={keepDriverNotes}
        />
        {isShortened && (
          <p className={styles.shortened}>
            <Icon icon={AppIcons.warning} size={20} />
            {translate('market_checkout_driver_shortened')}
          </p>
        )}
      </div>
      <div className={styles.note}>
        <h2>{translate('market_checkout_merchant_instructions')}</h2>
        <SharedTextAreaFieldWithOkAction
          ref={merchantField}
          label={translate('market_checkout_merchant_instructions')}
          value={preferences.merchantNotes}
          hintText={translate('market_checkout_merchant_hint')}
          cursorColor="var(--biz)"
          maxLines={8}
          maxLength={500}
          onTap={() => void showBoth()}
          onChanged={(merchantNotes) => void preferences.set({ merchantNotes })}
        />
      </div>
    </div>
  )
}

/** Shows a field along with the one in use above it, whose upper end stays in sight if both have grown too high. */
function showDownTo(lower: HTMLElement) {
  const upper = findFieldInUse() ?? lower
  lower.style.setProperty('--above', `${lower.getBoundingClientRect().top - upper.getBoundingClientRect().top}px`)
  lower.scrollIntoView({ behavior: 'smooth', block: 'nearest' })
  lower.style.removeProperty('--above')
}
