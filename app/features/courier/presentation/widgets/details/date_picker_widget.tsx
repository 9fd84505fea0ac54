/*
 * Offers two ways to set when the courier comes, without a time or at a scheduled one, as a group
 * of two radio rows. Neither row keeps a state of its own: both read `useDeliveryTime`, where
 * undefined means that nothing is scheduled, and both write through `schedule` of `RouteMapCubit`.
 * The first row writes at once, whereas the second only opens the dialog.
 */
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import logo from '@/assets/images/zuvi_logox.png'
import { AppExpansionTile } from '@/zuvi_ds/elements/expansion_tile/app_expansion_tile'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import { deliveryTimeText } from '../../../utils/delivery_time_texts'
import { RouteMapCubit } from '../../cubit/route_map_cubit'
import { useDeliveryTime } from '../../cubit/use_delivery_time'
import { CustomDialogBox } from '../custom_dialog_box'
import { CheckRow } from './check_row'
import styles from './date_picker_widget.module.css'

/** When the courier comes. Whoever closes the dialog without a choice keeps what there was. */
export function DatePickerWidget() {
  const route = useCubit(RouteMapCubit)
  const deliveryTime = useDeliveryTime()
  // Opening the dialog changes nothing yet; only `onChoose` reaches the cubit. The row can be
  // tapped again when a time is set, and the dialog then starts from that time if it can still be
  // chosen.
  const choose = () =>
    void utilShowAlertDialog(
      (close) => <CustomDialogBox initial={deliveryTime} onChoose={(time) => route.schedule(time)} close={close} />,
      { isDismissible: true },
    )
  return (
    <AppExpansionTile
      title={translate('delivery_time')}
      leading={<Icon icon={AppIcons.clock} size={25} color="var(--brand)" />}
      padding="20px 20px 0"
      initiallyExpanded
    >
      <div className={styles.times} role="radiogroup" aria-label={translate('delivery_time')}>
        <CheckRow
          role="radio"
          isChecked={!deliveryTime}
          onTap={() => route.schedule()}
          leading={<TintedImage src={logo} color="var(--brand)" width={26} height={26} />}
        >
          {translate('zuvi')}
        </CheckRow>
        <CheckRow
          role="radio"
          isChecked={deliveryTime !== undefined}
          onTap={choose}
          leading={<Icon icon={AppIcons.calendar} size={26} color="var(--brand)" />}
        >
          {translate('scheduled')}
          {deliveryTime && <u className={styles.time}>{deliveryTimeText(deliveryTime)}</u>}
        </CheckRow>
      </div>
    </AppExpansionTile>
  )
}
