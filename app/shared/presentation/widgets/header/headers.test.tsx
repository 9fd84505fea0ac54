// @vitest-environment happy-dom
import { act, type ReactNode } from 'react'
import { createRoot } from 'react-dom/client'
import { beforeEach, expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import { Page, PageContext } from '@/app/core/routes/page'
import { ZuviRouter } from '@/app/core/routes/router'
import { PageHeader } from '../page_header/page_header'
import { SharedHeader, SharedHeaderWhite } from './shared_header'

const { router } = ZuviRouter

beforeEach(() => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
  router.go('/home')
})

async function draw(view: ReactNode): Promise<HTMLElement> {
  const box = document.createElement('div')
  const page = new Page(router, router.top!)
  await act(async () => createRoot(box).render(<PageContext value={page}>{view}</PageContext>))
  return box
}

test.each([
  { inset: 0, offsets: ['20px', '16px', '18px'] },
  { inset: 10, offsets: ['0px', '16px', '7px'] },
  { inset: 40, offsets: ['24px', '24px', '37px'] },
])('under a status bar of $inset, headers begin at $offsets', async ({ inset, offsets }) => {
  vi.spyOn(device.insets, 'top', 'get').mockReturnValue(inset)
  const page = { title: 'Título', onBack: () => {}, children: null }
  const headers = await draw(
    <>
      <SharedHeader {...page} />
      <SharedHeaderWhite {...page} />
      <PageHeader title="Título" />
    </>,
  )
  expect(Array.from(headers.children, (header) => (header as HTMLElement).style.paddingTop)).toEqual(offsets)
})
