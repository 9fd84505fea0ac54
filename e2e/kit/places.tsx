import { IconButtonClose } from '@/app/features/courier/presentation/widgets/icon_button_close'
import { MultiStatesButtonWidget } from '@/app/features/courier/presentation/widgets/multi_states_button_widget'
import { SharedCustomText } from '@/app/features/courier/presentation/widgets/shared_custom_text'
import { SharedPinRoute } from '@/app/features/courier/presentation/widgets/shared_pin_route'
import { HeaderTitleMap } from '@/app/features/location/presentation/widgets/header_title_map'
import { FooterOrderWidget } from '@/app/features/order/presentation/widgets/footer_order_widget'
import { ProfileOptionsTile } from '@/app/features/profile/presentation/widgets/profile_options_tile'
import { SharedInitialInfo } from '@/app/shared/presentation/widgets/location/shared_initial_info'
import { SharedSearchResult } from '@/app/shared/presentation/widgets/location/shared_search_result'
import { SharedSelectMap } from '@/app/shared/presentation/widgets/location/shared_select_map'
import { wait } from '@/app/utils/time/wait'
import locationEmpty from '@/assets/images/location-empty.png'
import pinB from '@/assets/images/pins/pin-b.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'

const nothing = () => {}

export default function Places() {
  return (
    <>
      <HeaderTitleMap text="¿A dónde llevamos tu orden?" />
      <SharedSelectMap label="Elegir en el mapa" icon={AppIcons.map} onTap={nothing} />
      <SharedSearchResult title="Avenida Balboa" subtitle="Bella Vista" highlight="av bal" onTap={nothing} />
      <SharedSearchResult title="Calle 50" subtitle="" highlight="" onTap={nothing} />
      <ProfileOptionsTile
        icon={AppIcons.house}
        title="Casa"
        subtitle="PH Bahía Azul, apto. 12B"
        onEdit={nothing}
        onDelete={() => wait(500)}
      />
      <SharedInitialInfo title="No encontramos ese lugar" color="var(--ink-gone)" image={locationEmpty} />
      <SharedCustomText />
      <div className="row">
        <SharedPinRoute color="#0066CC" title="Busca un punto B" pin={pinB} showEdit onTap={nothing} />
        <IconButtonClose onTap={nothing} />
      </div>
      <FooterOrderWidget>
        <MultiStatesButtonWidget
          text="Fijar punto"
          width={200}
          action={() => wait(800).then(() => true)}
          completion={nothing}
        />
      </FooterOrderWidget>
    </>
  )
}
