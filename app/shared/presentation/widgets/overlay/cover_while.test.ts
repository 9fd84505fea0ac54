import { beforeEach, expect, test, vi } from 'vitest'
import { ZuviRouter } from '@/app/core/routes/router'
import { wait } from '@/app/utils/time/wait'
import { coverWhile } from './cover_while'

const { router } = ZuviRouter
const kinds = () => router.state.map(({ kind }) => kind)

beforeEach(() => {
  vi.useFakeTimers()
  router.go('/')
})

test('only what takes long covers the screen, and only until it is there', async () => {
  const quick = coverWhile(wait(299).then(() => 'quick'))
  const slow = coverWhile(wait(400).then(() => 'slow'))
  await vi.advanceTimersByTimeAsync(299)
  expect(kinds()).toEqual(['page'])
  await vi.advanceTimersByTimeAsync(1)
  expect(kinds()).toEqual(['page', 'dialog'])
  await vi.advanceTimersByTimeAsync(100)
  expect(kinds()).toEqual(['page'])
  expect(await Promise.all([quick, slow])).toEqual(['quick', 'slow'])
})

test('who turns back gets nothing, and what closes later closes nothing', async () => {
  const given = coverWhile(wait(400).then(() => 'late'))
  await vi.advanceTimersByTimeAsync(300)
  router.pop()
  void router.push('/x')
  expect(await given).toBeUndefined()
  await vi.advanceTimersByTimeAsync(100)
  expect(kinds()).toEqual(['page', 'page'])
})

test('who has been led elsewhere gets only what a link leads to', async () => {
  const asked = coverWhile(wait(400).then(() => 'asked'))
  const link = coverWhile(
    wait(400).then(() => 'linked'),
    { isOfLink: true },
  )
  await vi.advanceTimersByTimeAsync(300)
  void router.push('/x')
  await vi.advanceTimersByTimeAsync(100)
  expect(await Promise.all([asked, link])).toEqual([undefined, 'linked'])
})
