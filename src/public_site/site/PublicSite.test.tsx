/*
 * Runs the whole app against a sandbox back end and checks what visitors, clients and managers see
 * of a public site. A test usually changes the sandbox in prepare, before the app renders, then
 * opens an address and waits for a text. Pages are edited as a draft in the store and reach
 * visitors when siteKeeper publishes them, so a preparation that skips this step leaves the site
 * as it was. Faults replace the next answer to one request, and backend.seen tells how often a
 * request was made.
 */
import type { Sandbox } from '@sandbox/createSandbox'
import { siteKeeper } from '@sandbox/public_site/sites'
import { cleanup, screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

/**
 * Serves both as the company_id of pages and as the key in the table of sites.
 */
const SUNRISE = 1
const text = (title: string, body = '') => ({ type: 'richText', props: { title, body } })
/**
 * Waits for the text to appear, so it also serves to let loading finish before a test looks at
 * anything else.
 */
const heading = (name: string) => screen.findByText(name)
/**
 * Open Graph tags carry their key in property, the others in name, so both are tried.
 */
const meta = (name: string) => document.head.querySelector(`meta[name="${name}"], meta[property="${name}"]`)

/** Adds a page to the draft of the demo site and, unless told otherwise, publishes it. */
const withPage =
  (slug: string, extra: object, isPublished = true) =>
  (sandbox: Sandbox) => {
    // The extra fields come last and may therefore replace the slug or the company.
    sandbox.store.table('site_pages').insert({ slug, company_id: SUNRISE, ...extra })
    if (isPublished) siteKeeper(sandbox).publish(SUNRISE)
  }

test.each([
  ['localhost:3000', '/sunrise-studio?page=policies', 'GET /api/public/sunrise-studio/website'],
  ['sunrise-studio.test', '/?page=policies', 'GET /public/website'],
])('on %s the site shows its page, title and canonical address', async (host, path, request) => {
  // On the shared host the path names the tenant; on its own domain the host does, and a different
  // request looks it up.
  const { backend } = await renderApp(path, { host })
  expect(await heading('Changing your mind')).toBeVisible()
  expect(backend.seen(request)).toHaveLength(1)
  expect(document.title).toBe('Studio policies — Sunrise Studio')
  expect(meta('og:description')).toHaveAttribute('content', expect.stringContaining('Cancellations'))
  // Both addresses must give the same canonical one, on the tenant's own domain, or search engines
  // would see two pages.
  expect(document.head.querySelector('link[rel="canonical"]')).toHaveAttribute(
    'href',
    'http://sunrise-studio.test:3000?page=policies',
  )
  expect(document.querySelector('script[type="application/ld+json"]')).toHaveTextContent('48 Harbour Lane')
})

// Three ways for a value to be wrong: null breaks reading a property, a number breaks text
// methods, and React throws when it is asked to render an object such as the last one.
test.each([[null], [7], [{ en: 'Hello' }]])(
  'a %j among the sections and in the place of texts costs nothing else',
  async (bad) => {
    // The wrong value stands as a whole section, as a type and as props; one good section among
    // them shows that the rest survives.
    const sections = [bad, { type: bad }, text('Still here'), { type: 'hero', props: bad }]
    const site = {
      company: { id: SUNRISE, name: bad, slug: bad, logo_url: bad },
      header: { logo_url: bad },
      nav_overrides: { services_page_slug: bad, products_tab_label: bad, jobs_tab_target: bad },
      pages: [bad, { slug: 'home', title: bad, content: { sections } }, { slug: 'about', menu_title: bad, path: bad }],
    }
    await renderApp('/sunrise-studio', {
      // With status 200 the fault does not fail the request but puts this made-up site in place of
      // the real answer.
      prepare: ({ faults }) => faults.failNext('GET /api/public/sunrise-studio/website', 200, site),
    })
    expect(await heading('Still here')).toBeVisible()
    expect(within(screen.getByRole('banner')).getByText('My Basket')).toBeInTheDocument()
  },
)

test('a domain whose lookup fails shows the site of the tenant’s slug', async () => {
  // Fails the lookup by domain, so the page can appear only if the app goes on to ask by slug.
  const prepare = ({ faults }: Sandbox) => faults.failNext('GET /public/website', 500)
  await renderApp('/?page=policies', { host: 'sunrise-studio.test', prepare })
  expect(await heading('Changing your mind')).toBeVisible()
})

test.each<[string, string, (sandbox: Sandbox) => void]>([
  ['/sunrise-studio', 'This website is currently unpublished.', (sandbox) => siteKeeper(sandbox).takeOffline(SUNRISE)],
  ['/nobody-at-all', 'Failed to load the public website for this company.', () => undefined],
  ['/blank-studio', 'This site is not published yet.', () => undefined],
])('%s says: %s', async (path, notice, prepare) => {
  await renderApp(path, { prepare })
  expect(await heading(notice)).toBeVisible()
})

// The account used here manages the blank studio, which is why it gets a link instead of the
// visitors' notice.
test('a site without pages leads its manager to where they are made', async () => {
  await renderApp('/blank-studio', { as: 'blank' })
  expect(await heading('Open Website & Pages')).toHaveAttribute(
    'href',
    expect.stringMatching(/\/manager\/website-pages$/),
  )
})

test.each(['/sunrise-studio', '/blank-studio'])('off line, %s still leads to the own bookings', async (path) => {
  // This touches the first address only; the blank studio has no published site to begin with.
  const prepare = (sandbox: Sandbox) => siteKeeper(sandbox).takeOffline(SUNRISE)
  await renderApp(`${path}?page=my-bookings`, { prepare })
  expect(await heading('Please sign in to view your bookings and manage appointments.')).toBeVisible()
})

test('the notice of a site that is off line leads a client to the own bookings', async () => {
  const prepare = (sandbox: Sandbox) => siteKeeper(sandbox).takeOffline(SUNRISE)
  const { user } = await renderApp('/sunrise-studio', { as: 'client', prepare })
  await user.click(await screen.findByRole('link', { name: 'My bookings' }))
  expect(await heading('Next Booking')).toBeVisible()
})

test('a site that could not be loaded is there after another try', async () => {
  // Just the next answer fails, so the button's second request meets a working back end.
  const prepare = ({ faults }: Sandbox) => faults.failNext('GET /api/public/sunrise-studio/website', 500)
  const { user } = await renderApp('/sunrise-studio?page=policies', { prepare })
  await user.click(await screen.findByRole('button', { name: 'Try again' }))
  expect(await heading('Changing your mind')).toBeVisible()
})

test('a long page comes by itself, once, and is kept from search engines when it asks for that', async () => {
  // Thirty sections are enough for the site's answer to leave the content out, so that the page is
  // fetched by a request of its own.
  const sections = Array.from({ length: 30 }, (_, index) => text(`Part ${index}`))
  const prepare = withPage('long', { title: 'Long', noindex: true, content: { sections } })
  const { user, backend } = await renderApp('/sunrise-studio?page=long', { prepare })
  expect(await heading('Part 29')).toBeVisible()
  expect(meta('robots')).toHaveAttribute('content', 'noindex, nofollow')

  await user.click(await screen.findByRole('link', { name: 'Studio policies' }))
  expect(await heading('Changing your mind')).toBeVisible()
  // Going back must show the page from what was already fetched; the count of one below would be
  // two if it were asked for again.
  window.history.back()
  expect(await heading('Part 29')).toBeVisible()
  expect(backend.seen('GET /api/public/sunrise-studio/page/long')).toHaveLength(1)
})

test('an address that names no page shows the home page, also when that comes by itself', async () => {
  const sections = Array.from({ length: 30 }, (_, index) => text(`Part ${index}`))
  const prepare = (sandbox: Sandbox) => {
    const home = sandbox.store
      .table('site_pages')
      .find((page) => page.company_id === SUNRISE && page.is_homepage === true)
    // The home page is made long here, so the fallback for an unknown slug has to fetch its
    // content as well.
    sandbox.store.table('site_pages').update(home?.id ?? 0, { content: { sections } })
    siteKeeper(sandbox).publish(SUNRISE)
  }
  await renderApp('/sunrise-studio?page=long-gone', { prepare })
  expect(await heading('Part 29')).toBeVisible()
})

test('the reviews are there although the words around them did not come', async () => {
  const prepare = (sandbox: Sandbox) => {
    const pages = sandbox.store.table('site_pages')
    // With its page removed and the request for it failing, nothing is left but the built-in
    // screen, which must show all the same.
    for (const { id } of pages.list(({ slug }) => slug === 'reviews')) pages.remove(id)
    siteKeeper(sandbox).publish(SUNRISE)
    sandbox.faults.failNext('GET /api/public/sunrise-studio/page/reviews', 500)
  }
  const { backend } = await renderApp('/sunrise-studio?page=reviews', { prepare })
  expect(await screen.findByRole('heading', { name: 'What clients are saying' })).toBeVisible()
  // Exactly one request: the failure is neither repeated nor does it keep the screen from showing.
  expect(backend.seen('GET /api/public/sunrise-studio/page/reviews')).toHaveLength(1)
})

test.each(['blog', 'news'])('a post on the page “%s” has a page, a title and a date of its own', async (slug) => {
  const posts = [{ title: 'Good Morning!', date: '2026-01-09', body: '<p>Hello.</p><script>alert(1)</script>' }]
  const blog = { slug, title: 'Journal', content: { sections: [{ type: 'blogList', props: { posts } }] } }
  const prepare = (sandbox: Sandbox) => {
    // The existing blog page is overwritten, slug included. In the second case no page is called
    // "blog" any more, yet the address below still asks for it and must find the post.
    const { id } = sandbox.store.table('site_pages').find(({ slug }) => slug === 'blog') ?? { id: 0 }
    sandbox.store.table('site_pages').update(id, blog)
    siteKeeper(sandbox).publish(SUNRISE)
  }
  // The post is addressed by a slug made from its title: "Good Morning!" becomes good-morning. The
  // time zone matters because midnight UTC on the 9th is 4 pm on the 8th in Vancouver, so a day
  // read as a moment in time would show one day early.
  await renderApp('/sunrise-studio?page=blog&post=good-morning', { prepare, timezone: 'America/Vancouver' })
  expect(await screen.findByRole('heading', { name: 'Good Morning!' })).toBeVisible()
  // Either order of day and month will do, but the day must be the 9th.
  expect(screen.getByText(/Jan 9, 2026|9 Jan 2026/)).toBeVisible()
  expect(await heading('Hello.')).toBeVisible()
  expect(document.title).toBe('Good Morning! — Sunrise Studio')
  expect(screen.getByRole('link', { name: '← Back to Blog' })).toHaveAttribute('href', '/sunrise-studio?page=blog')
})

test('whoever comes back from a hosted checkout lands on its confirmation', async () => {
  // The id contains an encoded slash, which must arrive still encoded: the query is compared
  // letter by letter after the redirect.
  await renderApp('/sunrise-studio?session_id=cs_1%2F2')
  await waitFor(() => expect(window.location.pathname).toBe('/sunrise-studio/checkout/return'))
  expect(window.location.search).toBe('?session_id=cs_1%2F2')
})

test('what the manager publishes is what visitors see', async () => {
  const page = { title: 'News', show_in_menu: false, content: { sections: [text('Fresh from the draft')] } }
  // The false leaves the page in the draft, so there is something to publish.
  const options = { as: 'manager', prepare: withPage('news', page, false) }
  const { user } = await renderApp('/sunrise-studio?page=news', options)
  const bar = within(await screen.findByRole('region', { name: 'Manage this site' }))
  expect(await bar.findByText('Draft changes pending')).toBeVisible()
  // The manager, too, sees the published site and not the draft. Waiting for the chip first makes
  // sure that the settings have loaded.
  expect(screen.queryByText('Fresh from the draft')).not.toBeInTheDocument()

  await user.click(bar.getByRole('button', { name: 'Publish' }))
  // The new page appears without a reload, so publishing must also renew what the site has already
  // fetched.
  expect(await heading('Fresh from the draft')).toBeVisible()
  expect(await heading('Site published')).toBeVisible()
  expect(bar.queryByText('Draft changes pending')).not.toBeInTheDocument()
})

test('a draft that was begun since the page was loaded is not published unasked', async () => {
  const { user, backend } = await renderApp('/sunrise-studio?page=policies', { as: 'manager' })
  const bar = within(await screen.findByRole('region', { name: 'Manage this site' }))
  const pages = backend.store.table('site_pages')
  // Changes the draft directly in the store, behind the back of the loaded page, as a second
  // window would.
  pages.update(pages.find(({ slug }) => slug === 'policies')?.id ?? 0, { title: 'To do' })
  await user.click(await bar.findByRole('button', { name: 'Publish' }))
  await user.click(within(await screen.findByRole('dialog')).getByRole('button', { name: 'Go back' }))
  // Going back in the dialog must stop the action before anything is sent.
  expect(backend.seen('POST /admin/website/publish')).toEqual([])
})

test('another theme is a draft, and the site stays on line', async () => {
  const { user, backend } = await renderApp('/sunrise-studio?page=policies', { as: 'manager' })
  await user.click(await screen.findByRole('button', { name: 'Pick theme' }))
  await user.click(await screen.findByRole('menuitem', { name: 'Plum' }))
  expect(await heading('Theme saved')).toBeVisible()
  const site = backend.store.table('sites').get(SUNRISE)
  // The draft holds theme 4 while the live copy keeps theme 1, and saving has not switched the
  // site off.
  expect([site?.settings.theme_id, site?.live?.settings.theme_id, site?.is_live]).toEqual([2 + 2, 1, true])
})

// Neither a client nor the manager of another site may get the bar.
test.each(['client', 'blank@demo.test'])('%s cannot manage the site', async (as) => {
  await renderApp('/sunrise-studio?page=policies', { as })
  // The page has to be there first, or the missing bar would prove nothing.
  expect(await heading('Changing your mind')).toBeVisible()
  expect(screen.queryByRole('region', { name: 'Manage this site' })).not.toBeInTheDocument()
})

test('only a site that exists is remembered, and only its own manager is offered to manage it', async () => {
  await renderApp('/sunrise-studio', { as: 'manager' })
  expect(await screen.findByRole('link', { name: 'Manage Site' })).toBeVisible()
  expect(localStorage.getItem('site')).toBe('sunrise-studio')
  // Takes the first app off the screen but leaves localStorage alone, which the next part relies
  // on.
  cleanup()

  // The slug is misspelled on purpose: a failed load must not replace the site remembered before.
  await renderApp('/sunrise-stdio', { as: 'manager' })
  await screen.findByText(/^Failed to load the public website/)
  expect(localStorage.getItem('site')).toBe('sunrise-studio')
  cleanup()

  await renderApp('/sunrise-studio', { as: 'blank' })
  // The log-out button shows that the session is known, so the missing link is a decision and not
  // just a matter of loading.
  expect(await screen.findByRole('button', { name: 'Log out' })).toBeVisible()
  expect(screen.queryByRole('link', { name: 'Manage Site' })).toBeNull()
})
