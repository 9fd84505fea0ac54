import { expect, test, vi } from 'vitest'
import { ServerFailure } from '@/app/core/error/failures'
import type { CartItem } from '@/app/features/marketplace/cart/data/models/cart_item'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { AttachmentModel } from '../../data/models/attachment_model'
import { MerchantItemModel } from '../../data/models/merchant_item_model'
import { ItemDetailsAttachmentsCubit } from './item_details_attachments_cubit'
import { ItemDetailsCubit } from './item_details_cubit'
import { ItemDetailsStateError, ItemDetailsStateLoaded, ItemDetailsStateLoading } from './item_details_state'

const item = MerchantItemModel.fromJson({ _id: 'i', corporate_id: 'c', parent_item: 'p', name: 'Burger', price: 5.5 })

/** Its options are "a", "b" and so on; those in capitals are sold out. */
function groupOf(id: string, selection_type: string, [lower_limit, upper_limit]: [number, number], options = 'abc') {
  const items = Array.from(options).map((name) => {
    const option = name.toLowerCase()
    return { _id: `${id}-${option}`, name: option, active: name === option, price: option === 'a' ? 1 : 0.75 }
  })
  const group = { _id: id, title: id, enabled: true, corporate_id: 'c', items_count: items.length }
  return AttachmentModel.fromJson({ ...group, selection_type, lower_limit, upper_limit, items })
}
const radio = groupOf('radio', 'radio', [0, 1])
const oneOfOne = groupOf('one of one', 'check', [1, 1])
const twoToTwo = groupOf('two', 'check', [2, 2])
const upToTwo = groupOf('extras', 'check', [0, 2])

function create(...groups: AttachmentModel[]) {
  const lines: CartItem[] = []
  const cubit = new ItemDetailsAttachmentsCubit({ addCartItem: (line) => void lines.push(line) })
  cubit.item = item
  cubit.setItemMainPrice(5.5)
  for (const group of groups) if (group.isRequired) cubit.addRequiredAttachment(group)
  const tap = (group: AttachmentModel, options: string) => {
    for (const name of options) {
      cubit.attachmentItemPressed(
        group,
        group.items.find((option) => option.name === name)!,
      )
    }
  }
  const chosen = () =>
    cubit.state.selectedAttachments.map((entry) => entry.selectedItems.map(({ name }) => name).join('')).join()
  return { cubit, lines, tap, chosen }
}

test.for([
  [radio, 'a', 'a', false],
  [radio, 'ab', 'b', false],
  [radio, 'aa', 'a', false],
  [oneOfOne, 'ab', 'b', false],
  [oneOfOne, 'aa', 'a', false],
  [upToTwo, 'ab', 'ab', false],
  [upToTwo, 'abc', 'ab', true],
  [upToTwo, 'abcac', 'bc', false],
  [upToTwo, 'aa', '', false],
  [groupOf('none at all', 'check', [0, 0]), 'ab', 'a', true],
  [groupOf('none at all', 'check', [0, 0]), 'aa', 'a', true],
] as const)('in %s, tapping %s chooses "%s"', ([group, taps, result, isRefused]) => {
  const { cubit, tap, chosen } = create(group)
  tap(group, taps)
  expect([chosen(), cubit.state.outcome]).toEqual([result, isRefused ? 'optionsLimitReached' : undefined])
})

test('which groups are shown, and which must be chosen from', () => {
  const looks = [
    radio,
    oneOfOne,
    upToTwo,
    groupOf('sold out', 'radio', [0, 1], 'AB'),
    groupOf('few', 'check', [2, 2], 'aB'),
  ]
  expect(looks.map(({ isListed, isRequired, look }) => [isListed, isRequired, look])).toEqual([
    [true, true, 'radio'],
    [true, true, 'radio'],
    [true, false, 'check'],
    [false, true, 'radio'],
    [false, true, 'check'],
  ])
})

test('the price of the line is exact to the cent', () => {
  const { cubit, tap } = create()
  tap(upToTwo, 'ab')
  cubit.setQuantity(3)
  expect(cubit.state.finalPrice).toBe(21.75)
  cubit.setItemMainPrice(0.95)
  expect(cubit.state.finalPrice).toBe(8.1)
})

test('nothing incomplete reaches the cart, and nothing reaches it twice', () => {
  const { cubit, lines, tap } = create(radio, twoToTwo, upToTwo)
  tap(radio, 'a')
  tap(twoToTwo, 'a')
  cubit.submit()
  expect(lines).toEqual([])
  expect(cubit.state).toMatchObject({
    showSubmitError: true,
    attachmentsWithError: [twoToTwo],
    outcome: 'requiredOptionsMissing',
  })

  tap(twoToTwo, 'b')
  expect(cubit.state).toMatchObject({ showSubmitError: false, attachmentsWithError: [], outcome: undefined })
  cubit.notes = 'Sin cebolla'
  cubit.submit('uid')
  cubit.submit('uid')
  expect(cubit.state.outcome).toBe('isSubmitted')
  expect(lines).toMatchObject([
    { uid: 'uid', price: 8.25, quantity: 1, description: 'Sin cebolla', merchantItem: item },
  ])
})

test('without an item nothing is added, and nothing says so', () => {
  const { cubit, lines } = create()
  cubit.item = undefined
  cubit.submit()
  expect([lines, cubit.state.outcome]).toEqual([[], undefined])
})

test('an edited line begins with all that is still to be had, at its present price', () => {
  const { cubit, lines, tap } = create()
  tap(upToTwo, 'ab')
  tap(oneOfOne, 'c')
  tap(radio, 'b')
  cubit.setQuantity(2)
  cubit.notes = 'Sin cebolla'
  cubit.submit('uid')
  const [line] = lines as [CartItem]

  const open = (line: CartItem) => {
    const { cubit, chosen } = create()
    const cheaper = upToTwo.copyWith({
      items: upToTwo.items.map((option) => option.copyWith({ price: 0.5, active: option.name !== 'b' })),
    })
    cubit.preloadSelectedAttachments(line, [cheaper, oneOfOne])
    return [chosen(), cubit.state.finalPrice, cubit.state.quantity, cubit.notes]
  }
  expect(open(line)).toEqual(['a,c', 13.5, 2, 'Sin cebolla'])
  expect(open(line.copyWith({ disabled: true }))).toEqual(['', 11, 2, 'Sin cebolla'])
  const [extras, ...others] = line.selectecAttachments
  const marked = line.copyWith({ selectecAttachments: [extras!.copyWith({ disabled: true }), ...others] })
  expect(open(marked)).toEqual(['c', 12.5, 2, 'Sin cebolla'])
})

test('every tap is told, also in vain; fewer than one unit is none', async () => {
  const { cubit, tap } = create()
  tap(upToTwo, 'ab')
  const told: unknown[] = []
  cubit.listen(({ quantity, outcome }) => told.push(outcome ?? quantity))
  cubit.removeQuantity()
  cubit.addQuantity()
  cubit.removeQuantity()
  tap(upToTwo, 'cc')
  await Promise.resolve()
  expect(told).toEqual([2, 1, 'optionsLimitReached', 'optionsLimitReached'])
})

test('the option groups come from the generation of the backend that the cart is ordered from', async () => {
  const getItemAttachments = vi.fn(
    async (_id: string, _merchant: MerchantModel): Promise<Result<readonly AttachmentModel[]>> => ({ value: [radio] }),
  )
  const cart = { merchant: { id: 'm' }, cartItems: [1], apisVersion: EnumApisVersion.v2 }
  const cubit = new ItemDetailsCubit({ getItemAttachments }, { restored: Promise.resolve(), ...cart })
  const states: unknown[] = []
  cubit.listen((state) => states.push(state))
  const merchant = MerchantModel.fromJson({ _id: 'm', settings: { metadata: { api_version: 'v3' } } })
  await cubit.getItemAttachments('i', merchant)
  for (const code of ['500', '404']) {
    getItemAttachments.mockResolvedValueOnce({ failure: new ServerFailure(code) })
    await cubit.getItemAttachments('i', merchant)
  }
  await Promise.resolve()
  expect(getItemAttachments.mock.lastCall![1].settings!.metadata!.apiVersion).toBe(EnumApisVersion.v2)
  expect(states).toStrictEqual([
    new ItemDetailsStateLoading(),
    new ItemDetailsStateLoaded([radio]),
    new ItemDetailsStateLoading(),
    new ItemDetailsStateError(false),
    new ItemDetailsStateLoading(),
    new ItemDetailsStateError(true),
  ])
})
