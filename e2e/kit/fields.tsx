import { useState } from 'react'
import { SharedAddPoint } from '@/app/features/courier/presentation/widgets/shared_add_point'
import { SharedSearchInputAddress } from '@/app/shared/presentation/widgets/input_search/shared_search_input_address'
import { SharedTextAreaFieldWithOkAction } from '@/app/shared/presentation/widgets/shared_text_area_field_with_ok_action/shared_text_area_field_with_ok_action'
import styles from '../kit.module.css'

const field = { fillColor: 'var(--paper-off)', borderColor: 'var(--brand)', enabledBorderColor: 'var(--line)' }
const point = { ...field, showAvatar: true, readOnly: true, showEditRemove: true }

export default function Fields() {
  const [address, setAddress] = useState('Calle Uruguay')
  const [note, setNote] = useState('')
  return (
    <div className={styles.column}>
      <SharedSearchInputAddress
        {...field}
        hintText="Busca una calle o un lugar"
        value={address}
        onChanged={setAddress}
        onClear={() => setAddress('')}
      />
      <button className="way_out" onClick={() => setAddress('Vía Argentina')}>
        Usar mi ubicación
      </button>
      <SharedSearchInputAddress
        {...field}
        showBackButton
        showAvatar
        letter="B"
        avatarColor="var(--brand)"
        hintText="Sin signo para borrar"
      />
      <div>
        <SharedSearchInputAddress {...point} letter="A" showMoreIcon hintText="Calle Uruguay, PH Mirador del Mar" />
        <SharedSearchInputAddress
          {...point}
          letter="B"
          showMoreIcon
          avatarColor="var(--brand)"
          enabledBorderColor="var(--brand)"
          editColor="var(--brand)"
          hintText="Lavandería Burbuja, Vía Argentina"
        />
        <SharedAddPoint enabled borderColor="var(--brand)" onTap={() => {}} />
      </div>
      <SharedAddPoint enabled={false} onTap={() => {}} />
      <SharedTextAreaFieldWithOkAction
        label="Nota"
        hintText="Toca el timbre, deja en recepción…"
        value={note}
        onChanged={setNote}
        maxLines={4}
        maxLength={120}
      />
    </div>
  )
}
