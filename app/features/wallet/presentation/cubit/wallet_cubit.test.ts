import { expect, test } from 'vitest'
import { forgetCustomer } from '@/app/core/cubit/cubit'
import { NoInternetFailure, ServerFailure, type Failures } from '@/app/core/error/failures'
import type { DebtInfoCubit } from '@/app/features/debt/presentation/cubit/debt_info_cubit'
import type { CardRequestModel } from '../../data/models/card_request_model'
import { CardResponseModel } from '../../data/models/card_response_model'
import type { IWalletRepository } from '../../data/repositories/wallet_repository'
import { CardListCubit } from './card_list_cubit'
import { WalletCubit } from './wallet_cubit'

const createCard = (id: string) =>
  new CardResponseModel({ id, lastNumbers: id, ccexp: '08/28', createdAt: new Date() } as CardResponseModel)
const old = createCard('2093')
const request = { ccnumber: '4111111111111111', ccexp: '08/28' } as CardRequestModel

const lost = new NoInternetFailure()
const refused = new ServerFailure('422')

/** The vault does what it is asked, or not, and its answer arrives, or gets lost. */
async function create() {
  const vault = new Map([[old.id, old]])
  const play = { isDone: true, failure: undefined as Failures | undefined, isOnline: true }
  const act = async (change: () => void) => {
    if (play.isDone) change()
    return play.failure ? { failure: play.failure } : { value: createCard('1111') }
  }
  const repository = {
    getAllCustomerVault: async () => (play.isOnline ? { value: [...vault.values()] } : { failure: lost }),
    createCustomerVault: () => act(() => vault.set('1111', createCard('1111'))),
    updateCustomerVault: ({ name, ccexp }: CardRequestModel, id: string) =>
      act(() => vault.set(id, vault.get(id)!.copyWith({ name, ccexp }))),
    deleteVault: () => act(() => vault.delete(old.id)),
  }
  const cardList = new CardListCubit(repository as unknown as IWalletRepository)
  await cardList.getAllCards()
  const cubit = new WalletCubit(repository as unknown as IWalletRepository, {} as DebtInfoCubit, cardList)
  return { cubit, cardList, play }
}

test.each([
  ['is answered', { isDone: true }, 'saved'],
  ['is done, but the answer gets lost', { isDone: true, failure: lost }, 'saved'],
  ['does not arrive', { isDone: false, failure: lost }, 'unknown'],
  ['is refused', { isDone: false, failure: refused }, 'refused'],
  ['comes without a session', { isDone: false, failure: new ServerFailure('401') }, 'not_saved'],
])('a new card that %s: %o tells "%s"', async (_, how, status) => {
  const { cubit, cardList, play } = await create()
  Object.assign(play, how)
  await cubit.createCustomerVault(request)
  expect(cubit.state.status).toBe(status)
  expect(cardList.cards?.some(({ id }) => id === '1111')).toBe(status === 'saved')
})

test('a card whose answer was lost is no duplicate of itself, but one that stood in the list is', async () => {
  const { cubit, play } = await create()
  Object.assign(play, { failure: lost, isOnline: false })
  await cubit.createCustomerVault(request)
  expect(cubit.state.status).toBe('unknown')
  Object.assign(play, { failure: refused, isDone: false, isOnline: true })
  await cubit.createCustomerVault(request)
  expect(cubit.state.status).toBe('saved')
  await cubit.createCustomerVault(request)
  expect(cubit.state.status).toBe('refused')
})

test.each([
  [{ isDone: true, failure: lost }, '09/50', 'saved'],
  [{ isDone: false, failure: lost }, '09/50', 'not_saved'],
  // Perhaps another code was typed, of which the vault tells nothing.
  [{ isDone: true, failure: lost }, old.ccexp, 'not_saved'],
])('a card has changed when the vault says so: %o to %s tells "%s"', async (how, ccexp, status) => {
  const { cubit, play } = await create()
  Object.assign(play, how)
  await cubit.updateCustomerVault({ name: old.name, ccexp } as CardRequestModel, old.id, old.defaultCard)
  expect(cubit.state.status).toBe(status)
})

test.each([
  [{ isDone: true, failure: lost }, 'deleted', 'deleted'],
  [{ isDone: false, failure: lost }, 'not_deleted', 'not_saved'],
])('a card is gone when it is gone: %o tells "%s", and "%s" to whoever edits it', async (how, status, edited) => {
  const { cubit, play } = await create()
  Object.assign(play, how)
  await cubit.deleteVault(old)
  expect(cubit.state.status).toBe(status)
  play.isDone = false
  await cubit.updateCustomerVault({ name: 'Ana', ccexp: '09/50' } as CardRequestModel, old.id, old.defaultCard)
  expect(cubit.state.status).toBe(edited)
})

test('nobody hears what became of the card of a customer who has left', async () => {
  const { cubit, play } = await create()
  Object.assign(play, { isDone: false, failure: refused })
  const late = cubit.createCustomerVault(request)
  forgetCustomer()
  await late
  expect(cubit.state.status).toBe('initial')
})
