import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { LocationPageFromEnum } from '@/app/features/location/enums/location_page_from_enum'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import pins from '@/assets/images/location-3-pin-gray.png'

/** Stands in the place of merchants as long as nobody knows where they should deliver, or none delivers there. */
export function NoPlacePanel({ message = translate('no_location_warning') }: { message?: string }) {
  const page = usePage()
  return (
    <MessagePanel
      sign={<img src={pins} alt="" />}
      message={message}
      color="var(--notice)"
      wayOut={translate('location_dialog_locate_on_map')}
      onWayOut={() => void page.push('/location', { extra: { enum: LocationPageFromEnum.home } })}
    />
  )
}
