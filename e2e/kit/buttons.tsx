import { useState } from 'react'
import { SharedAcceptBtnLoading } from '@/app/features/courier/presentation/widgets/shared_accept_btn_loading'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { DisableWidget } from '@/app/shared/presentation/widgets/wrappers/disable_widget'
import { KeyboardDoneOption } from '@/app/shared/presentation/widgets/wrappers/keyboard_done_option'
import { wait } from '@/app/utils/time/wait'

export default function Buttons() {
  const [taps, setTaps] = useState(0)
  const tap = () => setTaps((present) => present + 1)
  return (
    <div style={{ display: 'grid', gap: 12 }}>
      <p>Taps: {taps}</p>
      <SharedAcceptBtn text="Continuar" onTap={tap} />
      <SharedAcceptBtn text="Aún no" isEnabled={false} onTap={tap} />
      <SharedAcceptBtn text="Guardando" isLoading isEnabled={false} onTap={tap} />
      <SharedAcceptBtn text="Sí, seguir" color="var(--notice)" onTap={tap} />
      <SharedAcceptBtn text="Reintentar" color="var(--error)" isLoading onTap={tap} />
      <SharedAcceptBtn text="Listo" color="var(--error)" disabledColor="var(--error)" isEnabled={false} showCheck />
      <SharedAcceptBtn text="Elegir" width={130} height={35} fontSize={16} color="var(--brand)" onTap={tap} />
      <SharedAcceptBtnLoading
        text="Ver la ruta"
        width={300}
        height={38}
        fontSize={17}
        color="var(--brand)"
        onTap={() => wait(1500)}
      />
      <DisableWidget isDisabled fade>
        <SharedAcceptBtn text="Apagado y pálido" onTap={tap} />
      </DisableWidget>
      <DisableWidget isDisabled>
        <SharedAcceptBtn text="Apagado" onTap={tap} />
      </DisableWidget>
      <KeyboardDoneOption textColor="var(--brand)">
        <input aria-label="Abre el teclado" placeholder="Abre el teclado" />
      </KeyboardDoneOption>
    </div>
  )
}
