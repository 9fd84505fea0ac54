import { Fragment } from 'react'
import { useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { PageHeader } from '@/app/shared/presentation/widgets/page_header/page_header'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { tellOfFailedChange } from '../../utils/tell_of_failed_change'
import { FavoriteLocationsListCubit } from '../cubit/favorite_locations_list_cubit'
import { DividerWidget } from '../widgets/divider_widget'
import { LocationCard } from '../widgets/location_card'
import { SavedAddresses } from '../widgets/saved_addresses'
import styles from './favorite_locations_page.module.css'

/** The addresses that the customer has saved. */
export default function FavoriteLocationsPage() {
  const page = usePage()
  useCubitListener(FavoriteLocationsListCubit, ({ action, refusal }) => {
    // The form tells of its own, unless the customer has left it meanwhile.
    if (refusal && refusal !== 'override' && page.isHere) tellOfFailedChange(refusal)
    if (!action) return
    const text = translate(`favorites_locations_${action}`)
    const options = { iconColor: 'var(--success)', duration: 4000, flushbarPosition: 'bottom' } as const
    void utilShowFlushBar(AppIcons.checkCircle, text, options)
  })
  return (
    <SharedInternetMessageProvider>
      <div className={styles.page} data-biz="home">
        <PageHeader title={translate('favorites_locations_title')} />
        <main className={styles.body}>
          <Addresses />
        </main>
      </div>
    </SharedInternetMessageProvider>
  )
}

function Addresses() {
  const page = usePage()
  const addLocation = () => {
    new ZuviAnalytics().logZuviAdress('profile')
    void page.push('/location')
  }
  return (
    <SavedAddresses>
      {(saved) =>
        saved.length === 0 ? (
          <MessagePanel
            message={translate('favorite_locations_no_saved_location')}
            wayOut={translate('add_location')}
            onWayOut={addLocation}
          />
        ) : (
          <>
            {saved.map((address, index) => (
              <Fragment key={address.id}>
                {index > 0 && <DividerWidget />}
                <LocationCard address={address} />
              </Fragment>
            ))}
            <div className={styles.end}>
              <SharedAcceptBtn text={translate('add_location')} onTap={addLocation} />
            </div>
          </>
        )
      }
    </SavedAddresses>
  )
}
