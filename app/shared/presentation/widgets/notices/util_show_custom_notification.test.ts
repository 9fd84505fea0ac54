import { renderToStaticMarkup } from 'react-dom/server'
import { expect, test } from 'vitest'
import { preferences } from '@/app/core/preferences/preferences'
import { ZuviRouter } from '@/app/core/routes/router'
import { pages } from '@/app/features/marketplace/home/pages'
import { getOrderFromJson } from '@/app/features/order/data/models/order_model'
import { utilNotificationNavegationToOrder } from '@/app/features/order/utils/open_order'
import { utilShowCustomNotification } from './util_show_custom_notification'

const { router } = ZuviRouter
router.routes = pages

const tell = async (text: string, id?: string, order_status = 'accepted') => {
  const order = id ? getOrderFromJson({ _id: id, type: 'merchant', order_status }) : undefined
  utilShowCustomNotification(text, 'Tu orden', { order })
  await new Promise((resolve) => setTimeout(resolve))
}
const bars = () => router.state.filter(({ kind }) => kind === 'bar')
const closeBar = async () => {
  router.remove(bars()[0]!)
  await new Promise((resolve) => setTimeout(resolve))
}

test('news wait for home, and lead to the page of their order once, whatever its id', async () => {
  router.go('/')
  await tell('Va en camino')
  expect(bars()).toEqual([])
  router.go('/home')
  await tell('Va en camino')
  expect(bars()).toHaveLength(1)

  const id = '../profile?x=1'
  void utilNotificationNavegationToOrder(id)
  void utilNotificationNavegationToOrder(id)
  expect(router.depth).toBe(1)
  expect(ZuviRouter.actualPath()).toBe('/order/..%2Fprofile%3Fx%3D1')
  await tell('Va en camino', id)
  expect(bars()).toEqual([])
})

test('news are the newest of each order and of this customer, and cover none that are bad', async () => {
  const shown = () => bars().map(({ content }) => renderToStaticMarkup(content).match(/\d [a-z ]+/)?.[0])
  router.go('/home')
  await tell('1 aceptada', 'a')
  await tell('2 aceptada', 'b')
  expect(shown()).toEqual(['2 aceptada'])
  await tell('1 cancelada', 'a', 'cancelled_by_merchant')
  await tell('2 lista', 'b')
  await tell('3 aceptada', 'c')
  await tell('2 en camino', 'b')
  expect(shown()).toEqual(['1 cancelada'])
  await closeBar()
  expect(shown()).toEqual(['2 en camino'])
  await preferences.set({ userId: 'another' })
  await closeBar()
  expect(shown()).toEqual([])
})
