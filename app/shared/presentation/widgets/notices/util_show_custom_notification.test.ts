import { expect, test } from 'vitest'
import { ZuviRouter } from '@/app/core/routes/router'
import { pages } from '@/app/features/marketplace/home/pages'
import { getOrderFromJson } from '@/app/features/order/data/models/order_model'
import { utilNotificationNavegationToOrder } from '@/app/features/order/utils/open_order'
import { utilShowCustomNotification } from './util_show_custom_notification'

const { router } = ZuviRouter
router.routes = pages

test('news wait for home, and lead to the page of their order once, whatever its id', () => {
  router.go('/')
  utilShowCustomNotification('Va en camino', 'Tu orden')
  expect(router.state.length).toBe(1)
  router.go('/home')
  utilShowCustomNotification('Va en camino', 'Tu orden')
  expect(router.state.map(({ kind }) => kind)).toEqual(['fade_page', 'bar'])

  const id = '../profile?x=1'
  void utilNotificationNavegationToOrder(id)
  void utilNotificationNavegationToOrder(id)
  expect(router.depth).toBe(1)
  expect(ZuviRouter.actualPath()).toBe('/order/..%2Fprofile%3Fx%3D1')

  const entries = router.state.length
  const orderOf = (orderId: string) => getOrderFromJson({ _id: orderId, type: 'merchant', order_status: 'accepted' })
  utilShowCustomNotification('Va en camino', 'Tu orden', { order: orderOf(id) })
  expect(router.state.length).toBe(entries)
  utilShowCustomNotification('Va en camino', 'Tu orden', { order: orderOf('another') })
  expect(router.state.length).toBe(entries + 1)
})
