import { useState } from 'react'
import { CustomDialogBox } from '@/app/features/courier/presentation/widgets/custom_dialog_box'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import { getDateTimeOrder } from '@/app/utils/time/date_texts'

export default function Dates() {
  const [chosen, setChosen] = useState<Date>()
  const open = () =>
    utilShowAlertDialog((close) => <CustomDialogBox initial={chosen} onChoose={setChosen} close={close} />)
  return (
    <button className="way_out" style={{ fontSize: 18 }} onClick={() => void open()}>
      {chosen ? getDateTimeOrder(chosen) : 'Choose a day and a time'}
    </button>
  )
}
