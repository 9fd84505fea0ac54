import { BtnYappyAssociate } from '@/app/shared/presentation/widgets/dialogs/btn_yappy_associate'
import { sharedAlertDialog } from '@/app/shared/presentation/widgets/dialogs/shared_alert_dialog'
import { coverWhile } from '@/app/shared/presentation/widgets/overlay/cover_while'
import { utilShowOverlayDialog } from '@/app/shared/presentation/widgets/overlay/util_show_overlay_dialog'
import { wait } from '@/app/utils/time/wait'
import lock from '@/assets/icons/down-lock.png'
import redQuestion from '@/assets/icons/question-red.png'
import yappy from '@/assets/icons/yappy_logo.png'

export default function QuestionsAndOverlays() {
  const openers = {
    Question: () =>
      void sharedAlertDialog((close) => ({
        text: '¿Quieres vaciar tu carrito?',
        image: redQuestion,
        okText: 'No',
        onOk: close,
        secondText: 'Sí',
        onSecond: close,
      })),
    'Question with a note': () =>
      void sharedAlertDialog((close) => ({
        text: '¿Quieres cancelar?',
        image: yappy,
        imageHeight: 54,
        note: <p style={{ padding: '25px 32px 0' }}>Te devolvemos el dinero en 24 horas.</p>,
        okText: 'No',
        onOk: close,
        secondText: 'Sí',
        onSecond: close,
      })),
    'Work that takes two seconds': () => void coverWhile(wait(2000)),
    Picture: () => void utilShowOverlayDialog(() => <img src={lock} width={300} alt="" />, 'rgb(0 0 0 / 80%)'),
  }
  return (
    <>
      {Object.entries(openers).map(([name, open]) => (
        <button key={name} className="way_out" style={{ display: 'block', fontSize: 18 }} onClick={open}>
          {name}
        </button>
      ))}
      <BtnYappyAssociate text="Vincular cuenta" />
    </>
  )
}
