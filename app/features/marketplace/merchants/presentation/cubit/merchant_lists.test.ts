import { expect, test, vi } from 'vitest'
import { ErrorItemNotFoundByLocationDeeplinkMerchantItemFailure, ServerFailure } from '@/app/core/error/failures'
import { MerchantCorporateModel } from '../../data/models/merchant_corporate_model'
import { MerchantListModel } from '../../data/models/merchant_list_model'
import { MerchantModel } from '../../data/models/merchant_model'
import { MerchantsRepository } from '../../data/repositories/merchants_repository'
import { MerchantListCorporateCubit } from './merchant_list_corporate_cubit'
import { MerchantListCorporateItemsCubit } from './merchant_list_corporate_items_cubit'
import { PromotionsCubit } from './promotions_cubit'

const merchants = ['a', 'b'].map((_id) => MerchantModel.fromJson({ _id }))
const failure = { failure: new ServerFailure() }
const repository = new MerchantsRepository(null!)

test('the list of a corporate is empty while that is switched off, and never shows another corporate', async () => {
  const getCorporateById = vi.fn((id: string) =>
    Promise.resolve({ value: new MerchantCorporateModel({ id, name: id, businessType: '', enabled: id !== 'off' }) }),
  )
  const getMerchants = vi.spyOn(repository, 'getMerchantByCorporateId').mockResolvedValue({ value: merchants })
  const cubit = new MerchantListCorporateCubit(repository, { getCorporateById })

  await cubit.initialize('off')
  expect(cubit.state).toMatchObject({ merchants: [], corporate: { id: 'off' } })
  await Promise.all([cubit.initialize('slow'), cubit.initialize('wanted')])
  expect(cubit.state).toMatchObject({ merchants, corporate: { id: 'wanted' } })
  expect(getMerchants).toHaveBeenCalledExactlyOnceWith('wanted')

  getMerchants.mockResolvedValueOnce(failure)
  await cubit.initialize('wanted')
  expect(cubit.state).toMatchObject({ hasFailed: true, corporate: { id: 'wanted' } })
})

test('the shops of a former address, which come late, do not take the place of those of the new one', async () => {
  const [former, present] = merchants
  const answers: ((result: { value: MerchantModel[] }) => void)[] = []
  vi.spyOn(repository, 'getMerchantByCorporateId').mockImplementation(
    () => new Promise((resolve) => void answers.push(resolve)),
  )
  const getCorporateById = async (id: string) => ({
    value: new MerchantCorporateModel({ id, name: id, businessType: '' }),
  })
  const cubit = new MerchantListCorporateCubit(repository, { getCorporateById })
  const loads = [cubit.initialize('c')]
  await vi.waitFor(() => expect(answers).toHaveLength(1))
  loads.push(cubit.initialize('c'))
  await vi.waitFor(() => expect(answers).toHaveLength(2))
  answers[1]!({ value: [present!] })
  answers[0]!({ value: [former!] })
  await Promise.all(loads)
  expect(cubit.state).toMatchObject({ merchants: [{ id: present!.id }] })
})

test('the merchants of an item wait for the delivery position and tell when none of them is near', async () => {
  const getMerchants = vi.spyOn(repository, 'getMerchantAndItemsByCorporateId').mockResolvedValue({ value: merchants })
  const place: { location?: object } = {}
  const getCurrentLocation = async () => void (place.location = {})
  const cubit = new MerchantListCorporateItemsCubit(repository, Object.assign(place, { getCurrentLocation }) as never)
  await cubit.initialize('c', 'p')
  expect(cubit.state).toMatchObject({ merchants })

  getMerchants.mockResolvedValue({ failure: new ErrorItemNotFoundByLocationDeeplinkMerchantItemFailure() })
  await cubit.initialize('c', 'p')
  expect(cubit.state).toMatchObject({ status: 'not_near' })
})

test('promotions come page by page, one request at a time, and begin anew after an error', async () => {
  const [a, b] = merchants.map((merchant) => ({
    value: new MerchantListModel({ merchants: [merchant], hasReachedMax: merchant.id === 'b' }),
  }))
  const getPage = vi
    .spyOn(repository, 'getMerchantsPromotionsByPage')
    .mockResolvedValueOnce(a!)
    .mockResolvedValueOnce(failure)
  const cubit = new PromotionsCubit(repository)
  await cubit.getFeatureMerchantsPaginated()
  await Promise.all([cubit.getNextPage(), cubit.getNextPage()])
  expect(cubit.state).toMatchObject({ status: 'failed' })

  getPage.mockResolvedValueOnce(a!).mockResolvedValueOnce(b!)
  await cubit.getFeatureMerchantsPaginated()
  for (let scrolls = 0; scrolls < 3; scrolls++) await cubit.getNextPage()
  expect(cubit.state).toMatchObject({ merchants, hasReachedMax: true })
  expect(getPage.mock.calls).toEqual([[1], [2], [1], [2]])
})

test('a page of promotions that comes late does not join the list that has begun since', async () => {
  const pageOf = (name: string) => {
    const merchants = [MerchantModel.fromJson({ _id: name })]
    return { value: new MerchantListModel({ merchants, hasReachedMax: false }) }
  }
  let answerLate: (page: ReturnType<typeof pageOf>) => void = () => {}
  const cubit = new PromotionsCubit(repository)
  vi.spyOn(repository, 'getMerchantsPromotionsByPage')
    .mockResolvedValueOnce(pageOf('old'))
    .mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)))
    .mockResolvedValueOnce(pageOf('new'))
  await cubit.getFeatureMerchantsPaginated()
  const late = cubit.getNextPage()
  await cubit.getFeatureMerchantsPaginated()
  answerLate(pageOf('late'))
  await late
  expect(cubit.state.merchants.map(({ id }) => id)).toEqual(['new'])
})
