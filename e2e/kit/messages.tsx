import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { SharedModal } from '@/app/features/marketplace/checkout/presentation/widgets/shared_modal'
import { LoadingBtnCubit } from '@/app/shared/presentation/cubit/loading_btn_cubit'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { SharedErrorModalWithLoadableButton } from '@/app/shared/presentation/widgets/dialogs/shared_error_modal_with_loadable_button'
import { SharedSheetCustomDialog } from '@/app/shared/presentation/widgets/dialogs/shared_sheet_custom_dialog'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import notice from '@/assets/images/exclamation_add.png'
import error from '@/assets/images/exclamation_error.png'

export default function Messages() {
  const loadingBtn = useCubit(LoadingBtnCubit)
  const openers = {
    Error: () =>
      utilShowAlertDialog((close) => (
        <SharedSheetCustomDialog
          title="Algo salió mal"
          body="No pudimos enviarte el código. Revisa tu número y vuelve a intentarlo."
          image={error}
          color="var(--error)"
          btnName="Entendido"
          onPressed={close}
        />
      )),
    Notice: () =>
      utilShowAlertDialog(
        (close) => (
          <SharedSheetCustomDialog
            title="Un precio cambió"
            body="La Doble del Barrio ahora cuesta $&nbsp;8.45. ¿Seguimos con tu orden?"
            image={notice}
            btnName="Sí, seguir"
            onPressed={close}
            secondBtnName="Ver mi carrito"
            onPressedSecondBtn={close}
          />
        ),
        { isDismissible: true },
      ),
    'Text of the backend': () =>
      utilShowAlertDialog((close) => (
        <SharedModal
          title="Tienes un saldo pendiente"
          body="Debes <b>$&nbsp;7.50</b> de tu última orden.<br>Págala para seguir."
          image={error}
          buttons={[
            <SharedAcceptBtn key="pay" text="Pagar ahora" color="var(--error)" fontSize={19} onTap={close} />,
            <SharedAcceptBtn key="later" text="Ahora no" color="white" textColor="var(--error)" onTap={close} />,
          ]}
        />
      )),
    'With a button that works': () =>
      utilShowAlertDialog((close) => (
        <SharedErrorModalWithLoadableButton
          title="Tienes un saldo pendiente"
          body="Paga $&nbsp;7.50 para seguir."
          image={error}
          btnName="Pagar"
          onPressed={() => void loadingBtn.executeLoading()}
          secondBtnKey="route_delete_point_cancel"
          onPressedSecondBtn={close}
        />
      )),
  }
  return Object.entries(openers).map(([name, open]) => (
    <button key={name} className="way_out" style={{ display: 'block', fontSize: 18 }} onClick={() => void open()}>
      {name}
    </button>
  ))
}
