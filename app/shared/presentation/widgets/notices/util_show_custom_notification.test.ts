import { expect, test } from 'vitest'
import { ZuviRouter } from '@/app/core/routes/router'
import { pages } from '@/app/features/marketplace/home/pages'
import { getOrderFromJson } from '@/app/features/order/data/models/order_model'
import { utilNotificationNavegationToOrder } from '@/app/features/order/utils/open_order'
import { utilShowCustomNotification } from './util_show_custom_notification'

const { router } = ZuviRouter
router.routes = pages

test('news wait for home and for each other, and lead to the page of their order once, whatever its id', async () => {
  const tell = (id?: string) => {
    const order = id ? getOrderFromJson({ _id: id, type: 'merchant', order_status: 'accepted' }) : undefined
    utilShowCustomNotification('Va en camino', 'Tu orden', { order })
    return new Promise((resolve) => setTimeout(resolve))
  }
  router.go('/')
  await tell()
  expect(router.state.length).toBe(1)
  router.go('/home')
  await tell()
  expect(router.state.map(({ kind }) => kind)).toEqual(['fade_page', 'bar'])

  const id = '../profile?x=1'
  void utilNotificationNavegationToOrder(id)
  void utilNotificationNavegationToOrder(id)
  expect(router.depth).toBe(1)
  expect(ZuviRouter.actualPath()).toBe('/order/..%2Fprofile%3Fx%3D1')

  router.remove(router.state[1]!)
  await tell(id)
  expect(router.state.length).toBe(2)
  await tell('another')
  await tell('a third')
  expect(router.state.length).toBe(3)
})
