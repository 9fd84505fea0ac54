import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import {
  BottomSheetSize,
  showZuviBottomSheet,
  utilShowBottomSheet,
} from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import {
  SharedZUVICupertinoModal,
  showZuviCupertinoModal,
} from '@/app/shared/presentation/widgets/sheets/zuvi_cupertino_modal'
import { KeyboardDoneOption } from '@/app/shared/presentation/widgets/wrappers/keyboard_done_option'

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
  'Plain, over grey': () => utilShowBottomSheet(() => <p style={padded}>Hola</p>),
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

export default function Sheets() {
  return Object.entries(openers).map(([name, open]) => (
    <button key={name} className="way_out" style={{ display: 'block', fontSize: 18 }} onClick={open}>
      {name}
    </button>
  ))
}
