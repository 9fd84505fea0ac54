import { useState } from 'react'
import { CustomDialogBox } from '@/app/features/courier/presentation/widgets/custom_dialog_box'
import { TimePicker } from '@/app/features/courier/presentation/widgets/date_time/time_picker'
import { TimeOfDay } from '@/app/features/courier/utils/time_of_day'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import { getDateTimeOrder } from '@/app/utils/time/date_texts'

export default function Dates() {
  const [chosen, setChosen] = useState<{ date: Date; time: TimeOfDay }>()
  const open = () =>
    utilShowAlertDialog((close) => (
      <Picker chosen={chosen} onChoose={(date, time) => setChosen({ date, time })} onDone={close} />
    ))
  const scheduled = chosen && new Date(new Date(chosen.date).setHours(chosen.time.hour, chosen.time.minute))
  return (
    <button className="way_out" style={{ fontSize: 18 }} onClick={() => void open()}>
      {scheduled ? getDateTimeOrder(scheduled) : 'Choose a day and a time'}
    </button>
  )
}

interface PickerProps {
  chosen?: { date: Date; time: TimeOfDay }
  onChoose: (date: Date, time: TimeOfDay) => void
  onDone: () => void
}

function Picker({ chosen, onChoose, onDone }: PickerProps) {
  const [showTimeList, setShowTimeList] = useState(true)
  return (
    <CustomDialogBox onClose={() => (showTimeList ? onDone() : setShowTimeList(true))}>
      <TimePicker
        showTimeList={showTimeList}
        openTime={new TimeOfDay(7, 0)}
        closeTime={new TimeOfDay(23, 55)}
        initialDate={chosen?.date}
        initialTime={chosen?.time}
        onSetDateTime={onChoose}
        onChangePicker={setShowTimeList}
        onDone={onDone}
      />
    </CustomDialogBox>
  )
}
