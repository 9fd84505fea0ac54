import { expect, test, vi } from 'vitest'
import { HttpClient, type HttpResponse } from '@/app/core/http/http_client'
import { URLHandlerRepositoryImpl } from '../../data/repositories/url_handler_repository'
import { URLHandlerRemoteSource } from '../../data/sources/url_handler_remote_source'
import { URLShortenerCubit } from './url_shortener_cubit'
import { UrlcubitCubit } from './urlcubit_cubit'

function answering(data: unknown) {
  const client = new HttpClient()
  const send = vi.spyOn(client, 'send').mockResolvedValue({ data } as HttpResponse)
  return { send, repository: new URLHandlerRepositoryImpl(new URLHandlerRemoteSource(client)) }
}

test.for([
  [
    'the first link counts',
    [{ url: 'https://zuvi.example/merchant/detail/7' }, {}],
    'https://zuvi.example/merchant/detail/7',
  ],
  ['a link that leads nowhere', [{}], 'null'],
  ['an unknown code', [], undefined],
  ['no list', { url: 'https://zuvi.example' }, undefined],
] as const)('expands a short link: %s', async ([, answer, url]) => {
  const { send, repository } = answering(answer)
  const cubit = new UrlcubitCubit(repository)
  await cubit.getFullUrlByShortLink('a1')
  expect(cubit.state).toEqual({ url })
  expect(send.mock.lastCall![0].query).toEqual({ filter: '{"where":[{"external_id":"a1"}]}' })
})

test('shortens a link, or says that it could not', async () => {
  const { send, repository } = answering({ short_url: 'https://link.zuvi.example/a1' })
  const cubit = new URLShortenerCubit(repository)
  await cubit.getURLShortened('https://zuvi.example/merchant/detail/7')
  expect(send.mock.lastCall![0].body).toEqual({ url: 'https://zuvi.example/merchant/detail/7' })
  expect(cubit.state).toEqual({ shortUrl: 'https://link.zuvi.example/a1' })

  send.mockResolvedValue({ data: { short_url: 7 } } as HttpResponse)
  await cubit.getURLShortened('https://zuvi.example')
  expect(cubit.state).toEqual({})
})
