/*
 * Renders the site shell, the builder's preview and the page shell in jsdom and checks what is
 * shown, what is requested and where links lead. Before each test the queue of answers and the log
 * of requests are reset, and `fetch` and `browser.open` are replaced. A test sets its answers and
 * storage first and then calls `show`, which puts the address in place before it mounts the page,
 * since mounting can already send a request.
 */
import { QueryClientProvider } from '@tanstack/react-query'
import { act, render, screen, waitFor, within } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import type { ReactNode } from 'react'
import { BrowserRouter, Route, Routes } from 'react-router'
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { createQueryClient } from '@/core/http/queryClient'
import { browser } from '@/core/platform/browser'
import { ask } from '@/core/ui/ask'
import { OpenQuestion } from '@/core/ui/OpenQuestion'
import { SeoHead } from '@/core/ui/SeoHead'
import { PublicPageShell } from './PublicPageShell'
import { SitePreview } from './SitePreview'
import { SiteShell } from './SiteShell'
import type { PublicSiteShell } from './siteRecords'

/**
 * Has no footer settings, so the shell shows no footer unless a test adds them. The second page
 * gives the menu an entry to look for.
 */
const site: PublicSiteShell = {
  company_id: 7,
  company: { id: 7, name: 'Sunrise Studio', slug: 'sunrise' },
  pages: [
    { id: 1, slug: 'home', is_homepage: true },
    { id: 2, slug: 'about', title: 'About us' },
  ],
}

/** What the back end says to the next requests, the last answer again and again, and where they went. */
let answers: (object | null)[]
/**
 * Holds paths without host or query. It is emptied in place, being a constant.
 */
const asked: string[] = []

beforeEach(() => {
  answers = [site]
  asked.length = 0
  publicSiteApi.invalidate()
  vi.spyOn(browser, 'open').mockImplementation(() => undefined)
  vi.stubGlobal('fetch', async (input: Request | string) => {
    // The base lets relative addresses be parsed too; a full address ignores it.
    asked.push(new URL(input instanceof Request ? input.url : input, window.location.href).pathname)
    // The last answer is never taken out, so `[refusal, site]` refuses once and then gives the
    // site however often it is asked.
    const answer = answers.length > 1 ? answers.shift() : answers[0]
    // Null must be ruled out before `in`, which throws on it. A null answer thus goes out with
    // status 200, as a site without data and not as a failure.
    const isRefused = answer && 'error' in answer
    return Response.json(answer, { status: isRefused ? 404 : 200 })
  })
})

afterEach(() => vi.unstubAllGlobals())

/**
 * The address decides which route matches: "/sunrise/services" gives the page a `slug` parameter,
 * while others, such as "/dashboard", give none.
 */
function show(page: ReactNode, address = '/sunrise/services', host = 'localhost:3000') {
  // The history API cannot move to another host, so the jsdom instance itself is given the new
  // address. This must happen before rendering, because the router reads the location when it
  // mounts.
  const { jsdom } = globalThis as unknown as { jsdom: { reconfigure(settings: { url: string }): void } }
  jsdom.reconfigure({ url: `http://${host}${address}` })
  return render(
    <QueryClientProvider client={createQueryClient()}>
      <BrowserRouter>
        <Routes>
          <Route path="/:slug/services" element={page} />
          <Route path="*" element={page} />
        </Routes>
      </BrowserRouter>
    </QueryClientProvider>,
  )
}

describe('the site shell', () => {
  test('loads the site, and says when that fails', async () => {
    // One refusal has to be enough to show the failure. An automatic retry would take the second
    // answer and load the site before the button is pressed.
    answers = [{ error: 'gone' }, site]
    show(<SiteShell slug="sunrise">Basket</SiteShell>)
    expect(await screen.findByText('Failed to load site')).toBeVisible()
    await userEvent.click(screen.getByRole('button', { name: 'Try again' }))
    expect(await screen.findByText('Basket')).toBeVisible()
    expect(screen.getByRole('link', { name: 'Sunrise Studio' })).toHaveAttribute('href', '/sunrise')
    expect(screen.queryByRole('contentinfo')).toBeNull()
  })

  test('shows the site that it is given, or that there is none', async () => {
    const { unmount } = show(
      <SiteShell slug="sunrise" activeKey="about" initialSite={{ ...site, footer: { bg: '#111111' } }} />,
    )
    expect(within(screen.getByRole('banner')).getByRole('link', { current: 'page' })).toHaveTextContent('About us')
    // The footer sets just a background, so the legal links are the default ones. Their labels run
    // together because text content has no gaps between elements.
    expect(screen.getByRole('contentinfo')).toHaveTextContent('Privacy PolicyTerms of ServiceCookie Policy')
    expect(screen.queryByRole('button')).toBeNull()
    // A site handed in by the caller spares the request.
    expect(asked).toEqual([])
    unmount()
    answers = [null]
    show(<SiteShell slug="sunrise" />)
    expect(await screen.findByText('No site data.')).toBeVisible()
  })

  test("the browser's tab names the page as the menu does, unless the page names itself", () => {
    // A function, because the icon's element comes and goes with the shell and must be looked up
    // anew each time.
    const icon = () => document.head.querySelector('link[rel="icon"]')?.getAttribute('href')
    // Set before mounting, so that the test can see this title come back after the unmount.
    document.title = 'Korvanta'
    const frame = { slug: 'sunrise', activeKey: 'about', initialSite: { ...site, favicon_url: 'https://a.test/i.png' } }
    const { unmount } = show(<SiteShell {...frame} />)
    expect([document.title, icon()]).toEqual(['About us — Sunrise Studio', 'https://a.test/i.png'])
    unmount()
    expect([document.title, icon()]).toEqual(['Korvanta', undefined])
    show(
      <SiteShell {...frame}>
        <SeoHead title="Maya" />
      </SiteShell>,
    )
    expect(document.title).toBe('Maya')
  })

  test("asks in the site's own colours", async () => {
    const theme_overrides = { palette: { primary: { main: '#7a1f3d' } } }
    // The dialog stands beside the shell, not inside it, and still has to take the site's primary
    // color.
    show(
      <>
        <SiteShell slug="sunrise" initialSite={{ ...site, theme_overrides }} />
        <OpenQuestion />
      </>,
    )
    // `void` keeps the result of `ask` from `act`, which would otherwise wait for an answer that
    // nobody gives.
    act(() => void ask({ title: 'Leave?', text: '', confirmLabel: 'Leave' }))
    expect(await screen.findByRole('button', { name: 'Leave' })).toHaveStyle({ '--variant-containedBg': '#7a1f3d' })
  })

  test('in the website builder, parts of the frame can be taken away', async () => {
    const removed = vi.fn()
    const footer = { text: 'Hello', columns: [{ title: 'Visit', links: [{ label: 'Map', href: 'map' }] }] }
    show(
      <SitePreview
        slug="sunrise"
        site={{ ...site, header: { text: 'Sunrise' }, footer }}
        texts={{
          site: 'Previewed site',
          social: 'Social links',
          removeLogo: 'Remove logo',
          removeBrandText: 'Remove brand text',
          removeFooterLogo: 'Remove footer logo',
          removeFooterText: 'Remove footer text',
          remove: (name) => `Remove ${name}`,
          removeFromMenu: (name) => `Remove ${name} from the menu`,
        }}
        onTogglePageMenu={removed}
        onRemoveHeaderItem={removed}
        onRemoveFooterItem={removed}
      />,
      '/sunrise/services',
    )
    // The clicks follow the order of the expected calls. The footer has no legal links of its own,
    // so "Terms of Service" is index 1 of the default ones.
    for (const name of ['About us from the menu', 'brand text', 'footer text', 'Map', 'Terms of Service'])
      await userEvent.click(screen.getByRole('button', { name: `Remove ${name}` }))
    // One mock serves all three callbacks, so the flattened calls show their order, and a surplus
    // call or argument would appear as an extra entry.
    expect(removed.mock.calls.flat()).toEqual([
      2,
      { type: 'brand-text' },
      { type: 'text' },
      { type: 'column-link', columnIndex: 0, linkIndex: 0 },
      { type: 'legal', index: 1 },
    ])
    // Links in the preview must not lead away: the relative address "map" would otherwise change
    // the path.
    await userEvent.click(screen.getByRole('link', { name: 'Map' }))
    expect(window.location.pathname).toBe('/sunrise/services')
  })

  test('in a narrow window the menu opens from a button and gives the focus back', async () => {
    // Every media query answers "no match", which the shell takes for a narrow window. The
    // listeners do nothing, as the width never changes here.
    vi.spyOn(window, 'matchMedia').mockReturnValue({
      matches: false,
      addEventListener() {},
      removeEventListener() {},
    } as never)
    show(<SiteShell slug="sunrise" initialSite={site} />)
    const opener = screen.getByRole('button', { name: 'Open menu' })
    expect(screen.queryByRole('link', { name: 'About us' })).toBeNull()
    await userEvent.click(opener)
    await userEvent.click(await screen.findByRole('link', { name: 'About us' }))
    expect(window.location.search).toBe('?page=about')
    // The focus may return only after the menu has finished closing, hence the wait.
    await waitFor(() => expect(opener).toHaveFocus())
  })
})

describe('the page shell', () => {
  const page = <PublicPageShell activeKey="__reviews">What clients say</PublicPageShell>

  // The rows give the order of precedence: the slug in the path beats `site` in the query, which
  // beats the stored one.
  test.each([
    ['/sunrise/services?site=other', '/api/public/sunrise/website-shell'],
    ['/dashboard?site=other', '/api/public/other/website-shell'],
    ['/dashboard', '/api/public/stored/website-shell'],
  ])('finds the tenant of %s', async (address, request) => {
    // Stored for each row, also where it must lose.
    localStorage.setItem('site', 'stored')
    show(page, address)
    expect(await screen.findByText('What clients say')).toBeVisible()
    expect(asked).toEqual([request])
    // The tenant that was found is stored again: after the first row, "sunrise" has replaced
    // "stored".
    expect(request).toContain(localStorage.getItem('site'))
  })

  test('says that it lacks a tenant, and why a site did not load', async () => {
    const { unmount } = show(page, '/dashboard')
    expect(screen.getByText('Missing company slug.')).toBeVisible()
    unmount()
    answers = [{ error: 'This business has closed.' }]
    show(page)
    // The text comes from the answer's `error` field, not from a general message.
    expect(await screen.findByText('This business has closed.')).toBeVisible()
    expect(screen.queryByText('What clients say')).toBeNull()
  })

  test('on the tenant’s own domain the host names the site, and the slug only when that fails', async () => {
    // The first answer goes to the request by host, the second to the one by slug, so the order in
    // `asked` shows which was tried first.
    answers = [{ error: 'unknown host' }, site]
    show(<PublicPageShell slugOverride="sunrise">Services</PublicPageShell>, '/services', 'sunrise.test')
    expect(await screen.findByText('Services')).toBeVisible()
    expect(asked).toEqual(['/public/website-shell', '/api/public/sunrise/website-shell'])
    // On its own domain the site's home is the root, not "/sunrise" as on the platform.
    expect(screen.getByRole('link', { name: 'Home' })).toHaveAttribute('href', '/')
  })

  describe('inside a frame of another page', () => {
    // An object other than the window itself makes `window.top` differ from `window`, as in a
    // frame. `void` matters: Vitest would call a function returned from this hook as a cleanup,
    // and a spy is a function.
    beforeEach(() => void vi.spyOn(window, 'top', 'get').mockReturnValue({} as never))

    // Writes a copy of the site that claims to be so many minutes old: 4 gives a time 240,000
    // milliseconds back. The tests below use 4 and 6, one on each side of the age limit.
    const cache = (minutes: number) =>
      sessionStorage.setItem(
        'public_shell:sunrise',
        JSON.stringify({ savedAt: Date.now() - minutes * 60_000, data: site }),
      )

    test('a fresh copy of the site is enough, and the bar is hidden', () => {
      cache(4)
      show(page)
      // Looks at once instead of waiting, so the copy must be used in the first render.
      expect(screen.getByText('What clients say')).toBeVisible()
      expect(screen.queryByRole('banner')).toBeNull()
      expect(asked).toEqual([])
    })

    test('an old copy is none; the address may keep the bar', async () => {
      cache(6)
      // With `embed=0` the bar stays although the page is framed.
      show(page, '/sunrise/services?embed=0')
      expect(await screen.findByRole('banner')).toBeVisible()
      expect(asked).toHaveLength(1)
    })

    // The color needs `embed=1` in the address, even inside a frame, and must be a real color: the
    // last query decodes to "red;}" and is dropped.
    test.each([
      ['?embed=1&h=%23ff0000', '#ff0000'],
      ['?h=%23ff0000', ''],
      ['?embed=1&h=red%3B%7D', ''],
    ])('colours in the query %s', async (query, color) => {
      const { container } = show(page, `/sunrise/services${query}`)
      await screen.findByText('What clients say')
      const scope = container.querySelector<HTMLElement>('.page-scope')
      // `getPropertyValue` gives an empty text for a property that is not set. A missing scope
      // element gives undefined and fails the test in every row.
      expect(scope?.style.getPropertyValue('--page-heading-color')).toBe(color)
    })
  })

  test('whoever signs in elsewhere may sign out here, and stays on the site', async () => {
    show(page)
    expect(await screen.findByRole('link', { name: 'Login' })).toHaveAttribute('href', '/login?site=sunrise')
    // The keys are written once the page is up, so the button has to appear without a new mount.
    act(() => {
      localStorage.setItem('token', 'a')
      localStorage.setItem('clientToken', 'a')
      localStorage.setItem('role', 'client')
    })
    await userEvent.click(await screen.findByRole('button', { name: 'Log out' }))
    expect(['token', 'clientToken', 'role'].map((key) => localStorage.getItem(key))).toEqual([null, null, null])
    expect(browser.open).toHaveBeenCalledWith('/sunrise?page=my-bookings')
  })

  test('a link to edit the site asks a stranger to sign in first', async () => {
    show(page, '/sunrise/services?edit=1')
    // The address is encoded as a whole; otherwise its `&site=` would be read as a parameter of
    // the login page and not as part of `next`.
    const back = encodeURIComponent('/sunrise?edit=1&site=sunrise')
    await waitFor(() => expect(browser.open).toHaveBeenCalledWith(`/login?next=${back}`))
    // The site's company is remembered before the login, as text, since storage holds nothing
    // else.
    expect(localStorage.getItem('company_id')).toBe('7')
  })

  test('a link to edit another site leaves the company of a signed-in manager alone', async () => {
    localStorage.setItem('token', 'a')
    localStorage.setItem('company_id', '3')
    show(page, '/sunrise/services?edit=1')
    // Waits until the site has loaded. The two checks below expect that nothing happened and would
    // pass too early without this.
    await screen.findByText('What clients say')
    expect(localStorage.getItem('company_id')).toBe('3')
    expect(browser.open).not.toHaveBeenCalled()
  })
})
