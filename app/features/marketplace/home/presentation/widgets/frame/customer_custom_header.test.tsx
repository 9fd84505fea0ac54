// @vitest-environment happy-dom
import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import { Page, PageContext } from '@/app/core/routes/page'
import { ZuviRouter } from '@/app/core/routes/router'
import { CustomerCustomHeader } from './customer_custom_header'

const { router } = ZuviRouter

test.each([
  { selectedColor: '#00C4B3', pushed: ['/search_home'], events: 0 },
  {
    selectedColor: '#33CC99',
    pushed: ['/search_home', { extra: { businessTypeId: '607ee56c242d8b368c41b958' } }],
    events: 1,
  },
])('on the tab coloured $selectedColor the search opens with $pushed', async ({ selectedColor, pushed, events }) => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
  router.go('/home')
  const push = vi.spyOn(router, 'push').mockResolvedValue(undefined)
  const logEvent = vi.spyOn(device.analytics, 'logEvent').mockResolvedValue()
  const nothing = () => {}
  const header = document.createElement('div')
  await act(async () =>
    createRoot(header).render(
      <PageContext value={new Page(router, router.top!)}>
        <CustomerCustomHeader
          hintText="Buscar"
          selectedColor={selectedColor}
          isSignedIn
          onTapAccount={nothing}
          onTapLocation={nothing}
        />
      </PageContext>,
    ),
  )
  const buttons = [...header.querySelectorAll('button')]
  expect(buttons.map((button) => button.getAttribute('aria-label') ?? button.textContent)).toEqual([
    'Tu cuenta',
    'Buscar',
  ])
  buttons[1]!.click()
  expect(push.mock.calls).toEqual([pushed])
  expect(logEvent).toHaveBeenCalledTimes(events)
})
