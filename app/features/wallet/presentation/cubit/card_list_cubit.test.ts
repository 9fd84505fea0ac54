import { expect, test, vi } from 'vitest'
import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { NoInternetFailure } from '@/app/core/error/failures'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { CardResponseModel } from '../../data/models/card_response_model'
import type { IWalletRepository } from '../../data/repositories/wallet_repository'
import { CardListCubit } from './card_list_cubit'

type Answer = Result<readonly CardResponseModel[]>

/** "a" is the oldest, and the default card. */
const cardsOf = (ids: string) =>
  Array.from(ids, (id) => {
    const createdAt = new Date(id.charCodeAt(0) * 1000)
    return { id, createdAt, defaultCard: id === 'a' } as Partial<CardResponseModel>
  }).map((card) => new CardResponseModel(card as CardResponseModel))

/** The vault answers with the newest first. */
const ofVault = (ids: string): Answer => ({ value: cardsOf(ids).toReversed() })

function create(...answers: (Answer | Promise<Answer>)[]) {
  const repository = { getAllCustomerVault: async () => answers.shift()! }
  return new CardListCubit(repository as unknown as IWalletRepository)
}

/** Such as "a *b* c credit". */
function shown({ state }: CardListCubit): string {
  const { status, cards = [], paymentType } = state
  if (status !== 'loaded') return status
  return [...cards.map(({ id, selected }) => (selected ? `*${id}*` : id)), paymentType].join(' ')
}

test('a load chooses the default card, and a card that was just added is there at once, and chosen', async () => {
  const cubit = create(ofVault('ab'), ofVault('abc'), ofVault('abc'))
  await cubit.getAllCards()
  expect(shown(cubit)).toBe('*a* b credit')
  cubit.addLastCard(cardsOf('c')[0]!)
  expect([cubit.getSelectedCard()?.id, cubit.state.isShown]).toEqual(['c', true])
  await vi.waitFor(() => expect(shown(cubit)).toBe('a b *c* credit'))
  await cubit.getAllCards()
  expect(shown(cubit)).toBe('*a* b c credit')
})

test('what the customer has chosen outlives another load, as long as it is there', async () => {
  const cubit = create(ofVault('abc'), ofVault('abc'), ofVault('abc'), ofVault('ab'), ofVault('ab'))
  await cubit.getAllCards()
  cubit.selectYappy()
  await cubit.getAllCardsKeepingSelected()
  expect(shown(cubit)).toBe('a b c yappy')
  expect(cubit.getSelectedCard()).toBeUndefined()
  cubit.selectCard('c')
  await cubit.getAllCardsKeepingSelected()
  expect(shown(cubit)).toBe('a b *c* credit')
  await cubit.getAllCardsKeepingSelected()
  expect(shown(cubit)).toBe('*a* b credit')
  expect(cubit.getSelectedCard()?.id).toBe('a')
  const running = cubit.getAllCardsKeepingSelected()
  cubit.selectCard('b')
  await running
  expect(shown(cubit)).toBe('a *b* credit')
})

test('without cards Yappy can still be chosen, but no card', () => {
  const cubit = create()
  cubit.selectYappy()
  expect(shown(cubit)).toBe('yappy')
  cubit.unselectYappy()
  expect(cubit.paymentType).toBe(EnumPaymentType.credit)
  cubit.selectCard('a')
  expect(shown(cubit)).toBe('failed')
})

test('a failed load keeps the cards for orders, and a late answer undoes nothing', async () => {
  let answerLate: (answer: Answer) => void = () => {}
  const late = new Promise<Answer>((resolve) => (answerLate = resolve))
  const cubit = create(ofVault('a'), { failure: new NoInternetFailure() }, late, ofVault('ab'))
  await cubit.getAllCards()
  await cubit.getAllCards()
  expect(shown(cubit)).toBe('failed')
  expect(cubit.getSelectedCard()?.id).toBe('a')

  const slow = cubit.getAllCards()
  expect(shown(cubit)).toBe('loading')
  await cubit.getAllCards()
  answerLate(ofVault('a'))
  await slow
  expect(shown(cubit)).toBe('*a* b credit')
})

test('who is back after their session has run out pays as they had chosen, and the next customer finds nothing of it', async () => {
  const cubit = create(ofVault('ab'), ofVault('ab'), ofVault('ab'), ofVault('ab'), ofVault('b'))
  const comeBack = async () => {
    cubit.forgetCustomer({ mayReturn: true })
    expect(cubit.cards).toBeUndefined()
    await cubit.getAllCardsKeepingSelected()
    return shown(cubit)
  }
  await cubit.getAllCards()
  cubit.selectCard('b')
  expect(await comeBack()).toBe('a *b* credit')
  cubit.selectYappy()
  expect(await comeBack()).toBe('a b yappy')
  const late = cubit.getAllCardsKeepingSelected()
  cubit.forgetCustomer()
  await late
  expect(shown(cubit)).toBe('initial')
  cubit.initDefaultCard()
  expect(shown(cubit)).toBe('initial')
  expect([cubit.getSelectedCard(), cubit.paymentType]).toEqual([undefined, EnumPaymentType.credit])
  await cubit.getAllCards()
  expect(shown(cubit)).toBe('b credit')
})
