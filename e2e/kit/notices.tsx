import { useState } from 'react'
import { AppAnimatedScrollingButtonEdited } from '@/app/features/marketplace/home/presentation/widgets/frame/app_animated_scrolling_button_edited'
import { getOrderFromJson } from '@/app/features/order/data/models/order_model'
import { hideSnackBar, sharedSnackBar } from '@/app/shared/presentation/widgets/notices/shared_snack_bar'
import { utilShowCustomNotification } from '@/app/shared/presentation/widgets/notices/util_show_custom_notification'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'

const order = getOrderFromJson({ _id: '65a1', type: 'merchant', order_status: 'cancelled_by_merchant' })

const openers = {
  Confirmation: () =>
    void utilShowFlushBar(AppIcons.checkCircle, 'Actualizamos tu carrito', {
      body: 'Quitamos lo que ya no está disponible.',
      iconColor: 'var(--success)',
    }),
  'Warning below': () =>
    void utilShowFlushBar(AppIcons.warning, 'Este comercio no llega a tu dirección', {
      flushbarPosition: 'bottom',
      isDismissible: true,
    }),
  'Order on its way': () => utilShowCustomNotification('Tu orden va en camino', 'Burger del Barrio'),
  'Order cancelled': () => utilShowCustomNotification('El comercio canceló tu orden', 'Burger del Barrio', { order }),
  'Point removed': () => sharedSnackBar(),
  'No coverage, until hidden': () =>
    sharedSnackBar({
      title: 'Todavía no llegamos a esa dirección',
      style: { color: 'white', fontSize: 16, fontWeight: 500 },
      icon: <Icon icon={AppIcons.plusCircle} size={40} color="var(--error-glow)" />,
      backgroundColor: 'rgb(78 75 102 / 95%)',
      duration: 3_600_000,
      isDismissible: false,
    }),
  Hide: hideSnackBar,
}

export default function Notices() {
  const [isExpanded, setIsExpanded] = useState(true)
  return (
    <>
      {Object.entries(openers).map(([name, open]) => (
        <button key={name} className="way_out" style={{ display: 'block', fontSize: 18 }} onClick={open}>
          {name}
        </button>
      ))}
      <AppAnimatedScrollingButtonEdited isExpanded={isExpanded} onTap={() => setIsExpanded(!isExpanded)} />
    </>
  )
}
