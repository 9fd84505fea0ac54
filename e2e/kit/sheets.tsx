import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { SharedZUVICupertinoModal } from '@/app/features/marketplace/checkout/presentation/widgets/zuvi_cupertino_modal'
import { showZuviCupertinoModal } from '@/app/features/marketplace/checkout/utils/show_zuvi_cupertino_modal'
import { others, ReasonCubit } from '@/app/shared/presentation/cubit/reason_cubit'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { ReasonForm } from '@/app/shared/presentation/widgets/reasons/reason_form'
import { BottomSheetSize, showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import { KeyboardDoneOption } from '@/app/shared/presentation/widgets/wrappers/keyboard_done_option'
import exclamationError from '@/assets/images/exclamation_error.png'

const padded = { padding: '16px 20px 30px' }
const rows = Array.from({ length: 40 }, (_, index) => (
  <p key={index} style={{ padding: 14, borderBottom: '1px solid var(--line)' }}>
    Fila {index + 1}
  </p>
))

const openers = {
  'Large, with a list': () => showZuviBottomSheet(() => rows, { title: 'Métodos de pago' }),
  'As high as its content': () =>
    showZuviBottomSheet((close) => <div style={padded}>{<SharedAcceptBtn text="Listo" onTap={close} />}</div>, {
      bottomSheetSize: BottomSheetSize.dynamic,
      opacity: 0.8,
    }),
  'Not dismissible': () =>
    showZuviBottomSheet(() => <p style={padded}>Solo la cruz la cierra.</p>, {
      bottomSheetSize: BottomSheetSize.dynamic,
      isDismissible: false,
      title: '¿Por qué cancelas?',
    }),
  'Without a header, above the keyboard': () =>
    showZuviBottomSheet(
      () => (
        <KeyboardDoneOption textColor="var(--success)">
          <div style={padded}>
            <input aria-label="Nota" placeholder="¿Algo que debamos saber?" />
          </div>
        </KeyboardDoneOption>
      ),
      { bottomSheetSize: BottomSheetSize.dynamic, showHeader: false, resizeToAvoidBottomInset: true },
    ),
  'Reasons to choose from': () =>
    showZuviBottomSheet(
      (close) => (
        <CubitProvider type={ReasonCubit} value={new Complaint()}>
          <KeyboardDoneOption textColor="var(--error)">
            <Reasons close={close} />
          </KeyboardDoneOption>
        </CubitProvider>
      ),
      { title: 'Cancelar orden', isDismissible: false, resizeToAvoidBottomInset: true },
    ),
  'Card and way out': () =>
    showZuviCupertinoModal((close) => (
      <SharedZUVICupertinoModal
        content={<p style={{ textAlign: 'center' }}>¿Pagas con Yappy?</p>}
        mainButton={<SharedAcceptBtn text="Pagar" radius={0} onTap={close} />}
        cancelButton={
          <SharedAcceptBtn text="Cancelar" color="white" textColor="var(--ink)" radius={11} onTap={close} />
        }
      />
    )),
}

class Complaint extends ReasonCubit {
  constructor() {
    super({ minLength: 5 })
    this.change({ reasons: ['Tarda mucho', 'Me equivoqué de dirección', others] })
  }
}

function Reasons({ close }: { close: () => void }) {
  const { canSend } = useCubitState(ReasonCubit)
  return (
    <ReasonForm
      sign={<img src={exclamationError} height={70} alt="" />}
      title="Cancelamos tu orden"
      question="¿Qué pasó?"
      color="var(--error)"
      hintText="Cuéntanos"
      maxLength={100}
    >
      <div style={padded}>
        <SharedAcceptBtn text="Enviar" isEnabled={canSend} onTap={close} />
      </div>
    </ReasonForm>
  )
}

export default function Sheets() {
  return Object.entries(openers).map(([name, open]) => (
    <button key={name} className="way_out" style={{ display: 'block', fontSize: 18 }} onClick={open}>
      {name}
    </button>
  ))
}
