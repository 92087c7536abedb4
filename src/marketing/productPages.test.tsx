/*
 * Loads marketing pages through the real route table and checks what they put into the document.
 * The first test compares title, canonical link, structured data, pictures and event names with
 * the addresses, files and catalog they refer to. The others check the event list of the Zapier
 * page and rendering to HTML without a window. A new product page joins the first test by an entry
 * in the table of pages, with its record types in order.
 */
import { existsSync } from 'node:fs'
import { render } from '@testing-library/react'
import { renderToString } from 'react-dom/server'
import { MemoryRouter } from 'react-router'
import { expect, test, vi } from 'vitest'
import { isScreen } from '@/app/routes/entries'
import { marketingRoutes } from '@/app/routes/marketing'
import { publicWebOrigin, publicWebUrl } from '@/core/hosts/origins'
import { webhookEventCatalog } from '@/settings/shared/webhookEvents'

const APPLICATION = ['SoftwareApplication']
const PAYROLL = ['SoftwareApplication', 'BreadcrumbList', 'FAQPage']

/** Each page with the types of its structured data. */
const pages = Object.entries({
  '/features': APPLICATION,
  '/workforce': ['WebApplication'],
  '/website-builder': ['SoftwareApplication', 'HowTo', 'FAQPage', 'BreadcrumbList'],
  '/booking': APPLICATION,
  '/booking/salon': APPLICATION,
  '/booking/spa': APPLICATION,
  '/booking/tutor': APPLICATION,
  '/booking/doctor': APPLICATION,
  '/marketing': APPLICATION,
  '/marketing/email-campaigns': APPLICATION,
  '/marketing/analytics-dashboard': APPLICATION,
  '/marketing/clients-360': APPLICATION,
  '/zapier': ['WebPage'],
  '/payroll': ['WebApplication', 'BreadcrumbList', 'FAQPage'],
  '/payroll/canada': PAYROLL,
  '/payroll/usa': PAYROLL,
  '/payroll/tools/roe': PAYROLL,
  '/payroll/tools/t4': PAYROLL,
  '/payroll/tools/w2': PAYROLL,
  '/payslips': PAYROLL,
})

/** The page of a route without the application around it. */
async function pageAt(path: string) {
  // The await covers the whole chain, so an unknown path and a route without a loader both give
  // undefined and reach the error below.
  const Page = await marketingRoutes
    .filter(isScreen)
    .find((route) => route.path === path)
    ?.load?.()
  if (!Page) throw new Error(`No page at ${path}`)
  // The router makes links work, but it starts at "/" and not at the tested path.
  return (
    <MemoryRouter>
      <Page />
    </MemoryRouter>
  )
}

const metaContent = (selector: string) =>
  document.head.querySelector(`meta[${selector}]`)?.getAttribute('content') ?? ''

const knownEvents: string[] = webhookEventCatalog.map(({ key }) => key)
const EVENT_NAME = /\b(?:public_booking|booking|shift|swap|timeclock|break|leave|onboarding|payroll)\.[a-z_]+/g

/**
 * Tags become spaces so that neighboring texts do not run together: "payroll.details" followed
 * directly by "when" would otherwise be read as one event name. Scripts go with their contents.
 */
const textOf = (element: Element) => element.innerHTML.replace(/<script.*?<\/script>|<[^>]+>/gs, ' ')

test.each(pages)('%s describes itself and shows only pictures and events that exist', async (path, types) => {
  const { container } = render(await pageAt(path))
  const all = (selector: string) => [...container.querySelectorAll(selector)]
  const records = all('script').map((script) => JSON.parse(script.textContent))

  expect(document.title).toMatch(/Korvanta|Workforce/)
  expect(document.head.querySelector('link[rel="canonical"]')).toHaveAttribute('href', publicWebUrl(path))
  // The order counts here, and the next check relies on it: the first record must be the one that
  // describes the page itself.
  expect(records.map((record) => record['@type'])).toEqual(types)
  expect(records[0].url).toBe(publicWebUrl(path))
  expect(all('h1')).toHaveLength(1)

  const sharingPicture = metaContent('property="og:image"').replace(publicWebOrigin, '')
  const pictures = [sharingPicture, ...all('img').map((image) => image.getAttribute('src'))]
  // An absent og:image arrives as an empty string. It needs the check for an empty value, because
  // "public" alone is an existing folder and would pass.
  expect(pictures.filter((picture) => !picture || !existsSync(`public${picture}`))).toEqual([])

  const events = textOf(container).match(EVENT_NAME) ?? []
  expect(events.filter((event) => !knownEvents.includes(event))).toEqual([])
})

test('the Zapier page lists every event once, and explains only the payroll rows', async () => {
  const { container } = render(await pageAt('/zapier'))
  const names = [...container.querySelectorAll('code')].filter((name) => name.textContent.includes('.'))
  // Sorted arrays are compared, not sets, so an event listed twice fails as well. The catalog is
  // copied first because sort changes its array in place.
  expect(names.map((name) => name.textContent).sort()).toEqual([...knownEvents].sort())
  expect(names.filter((name) => name.nextElementSibling).map((name) => name.textContent)).toEqual(['payroll.details'])
})

test.each(['/features', '/website-builder', '/booking', '/marketing', '/payroll', '/workforce', '/zapier'])(
  '%s can be written out as HTML without a window',
  async (path) => {
    const page = await pageAt(path)
    // The page is loaded before window goes away, so only rendering runs without it. The finally
    // block brings window back even when rendering throws, or later tests would fail too.
    vi.stubGlobal('window', undefined)
    try {
      expect(renderToString(page)).toContain('<h1')
    } finally {
      vi.unstubAllGlobals()
    }
  },
)
