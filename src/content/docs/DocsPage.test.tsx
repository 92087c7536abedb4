/*
 * Tests the docs page through the whole app: which accounting guide is open, whether the quick
 * links lead anywhere, and when the page scrolls. The open state is read from `aria-expanded` on
 * the guide headers, as assistive technology would.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderApp } from '@/testing/renderApp'

const header = (guide: string) => document.getElementById(`${guide}-onboarding-header`) as HTMLElement
/**
 * Reports in this fixed order, whatever the order on the page, and would reveal two guides open at
 * once.
 */
const openGuides = () =>
  ['quickbooks', 'xero'].filter((guide) => header(guide).getAttribute('aria-expanded') === 'true')

/**
 * The spy has to be in place before rendering, or a scroll made on arrival would go unrecorded.
 */
async function openDocs(path: string) {
  const scrollTo = vi.spyOn(window, 'scrollTo')
  const opened = await renderApp(path)
  await screen.findByText('Accounting guides')
  return { ...opened, scrollTo }
}

test('the first guide is open at first, and can be closed; every quick link has its section', async () => {
  const { user } = await openDocs('/docs')
  expect(openGuides()).toEqual(['quickbooks'])
  await user.click(header('quickbooks'))
  expect(openGuides()).toEqual([])

  const links = screen.getAllByText('Open section')
  expect(links).toHaveLength(8)
  // Each `href` is a fragment such as `#search`, which is also a valid id selector. A link without
  // one gives an empty selector, which throws and fails the test.
  for (const link of links) expect(document.querySelector(link.getAttribute('href') ?? '')).not.toBeNull()
})

test('a topic opens its guide and scrolls to it when it arrives, but not at a later click', async () => {
  // jsdom does no layout and reports zero for every position, so only the Xero guide is given a
  // place, 1000 pixels down.
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(function (this: Element) {
    return { top: this.id === 'accounting-guide-xero-onboarding' ? 1000 : 0 } as DOMRect
  })
  const { user, scrollTo } = await openDocs('/docs?topic=xero-onboarding')
  expect(openGuides()).toEqual(['xero'])
  // 840 is the mocked 1000 less 160, so the guide comes to rest below the top edge.
  await waitFor(() => expect(scrollTo).toHaveBeenLastCalledWith({ top: 840, behavior: 'smooth' }))

  // Forgets the scroll made on arrival, but keeps recording.
  scrollTo.mockClear()
  await user.click(header('quickbooks'))
  await user.click(header('xero'))
  // Waits until the reopening has fully ended. Checked sooner, the next line would pass before a
  // scroll could have happened.
  await waitFor(() =>
    expect(header('xero').closest('.MuiAccordion-root')?.querySelector('.MuiCollapse-entered')).not.toBeNull(),
  )
  expect(scrollTo).not.toHaveBeenCalled()
})
