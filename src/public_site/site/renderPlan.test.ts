// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { siteAddress } from '../shared/siteAddress'
import type { SitePage } from '../shared/siteRecords'
import { postsOf } from './blogPosts'
import { checkoutTextMode } from './embeddedCheckout'
import { type PlanContext, resolvePageRender } from './renderPlan'
import { withSiteAddresses } from './richTextAddresses'

const pages: SitePage[] = [{ slug: 'home', is_homepage: true }, { slug: 'about' }]
/**
 * The same slug under both kinds of address: here links start with /acme, on the site's own domain
 * the slug is left out of the path.
 */
const onPlatform = siteAddress('acme', 'primary')
const onDomain = siteAddress('acme', 'custom')

/**
 * Plans a page with defaults for whatever a test leaves out; without a slug it is the home page.
 */
const plan = (page: Partial<SitePage>, context: Partial<PlanContext> = {}) => {
  const address = context.address ?? onPlatform
  // Derived from the address in use, so a test that changes the address gets a matching services
  // link.
  const servicesHref = `${address.homeHref}?page=services-classic`
  const rest = { pages, address, post: '', isClient: false, servicesHref, defaultStyle: null }
  // The test's context is spread last, so its pages, post or isClient replace the defaults.
  return resolvePageRender({ slug: 'home', ...page }, { ...rest, ...context })
}

/**
 * Resolves one link on both addresses and returns the results in the order platform, own domain.
 */
const linksOf = (link: string) =>
  [onPlatform, onDomain].map((address) => {
    // The link is also hidden in JSON text, because a section may hold its items that way; both
    // copies must come out the same.
    const items = JSON.stringify([{ ctaLink: link }])
    const page = { content: { sections: [{ type: 'cta', props: { buttonLink: link, items } }] } }
    const props = plan(page, { address }).sections[0]?.props as { buttonLink: string; items: string }
    expect(JSON.parse(props.items)).toEqual([{ ctaLink: props.buttonLink }])
    return props.buttonLink
  })

test.each([
  ['/services', '/acme?page=services-classic', '/?page=services-classic'],
  ['?page=services', '/acme?page=services-classic', '/?page=services-classic'],
  ['/careers', '/acme/jobs', '/jobs'],
  ['reviews', '/acme?page=reviews', '/?page=reviews'],
  ['/about', '/acme?page=about', '/?page=about'],
  ['?page=blog&post=a', '/acme?page=blog&post=a', '/?page=blog&post=a'],
  ['/dashboard', '/dashboard?site=acme', '/dashboard?site=acme'],
  ['#faq', '#faq', '#faq'],
  ['https://else.where/a', 'https://else.where/a', 'https://else.where/a'],
])('a section’s link to %s leads to %s, on the site’s own domain to %s', (link, platform, domain) => {
  expect(linksOf(link)).toEqual([platform, domain])
})

// The blog row has a first list without props and a post without a slug: the search must get past
// the one and match the other by its title, "My First Post!" as my-first-post.
test.each([
  [{ slug: 'Products' }, {}, 'products'],
  [{ slug: 'my-bookings' }, {}, 'my-bookings-auth'],
  [{ slug: 'my-bookings' }, { isClient: true }, 'my-bookings'],
  [
    {
      slug: 'blog',
      content: {
        sections: [{ type: 'blogList' }, { type: 'blogList', props: { posts: [{ title: 'My First Post!' }] } }],
      },
    },
    { post: 'my-first-post' },
    'blog-post',
  ],
])('%o with %o shows the site’s own screen %s', (page, context, type) => {
  expect(plan(page, context).renderOverride?.type).toBe(type)
})

test('posts of two blocks that began as the same sample lead to their own texts', () => {
  const list = (title: string, slug = 'welcome') => ({
    type: 'blogList',
    props: { posts: [{ slug, title, body: '<a href="about">us</a>' }] },
  })
  // Both lists on the home page give their post the slug "welcome", but under different titles.
  const home = { slug: 'home', is_homepage: true, content: { sections: [list('Hours'), list('Новые мастера')] } }
  const site = [home, { slug: 'blog', content: { sections: [list('Hours')] } }]
  const slugs = plan(home, { pages: site }).sections.flatMap(({ props }) =>
    postsOf(props?.posts).map(({ slug }) => slug),
  )
  // The first post keeps the shared slug; the second gets one made from its title, with its
  // Cyrillic letters kept.
  expect(slugs).toEqual(['welcome', 'новые-мастера'])
  // The second post stands only on the home page, yet it is opened from the blog page, so the
  // search has to cover the site's other pages.
  const opened = slugs.map((post) => plan({ slug: 'blog' }, { pages: site, post }).renderOverride?.post)
  expect(opened).toMatchObject([
    { title: 'Hours' },
    { title: 'Новые мастера', body: '<a href="/acme?page=about">us</a>' },
  ])
})

test('the checkout stands in the page with the page’s colours', () => {
  // No primary colour is given, so the address expected below repeats the link colour #b8492c as
  // primary.
  const look = { id: 'look', type: 'pageStyle', props: { headingColor: '#111111', linkColor: '#b8492c' } }
  const { sections } = plan({ slug: 'checkout', content: { sections: [look] } })
  // The look stays in front of the frame with its id; the checkout itself is the second section.
  expect(sections[0]).toMatchObject({ id: 'look', type: 'pageStyle' })
  // The address stands in an HTML attribute, hence &amp; between parameters, and %23 because a
  // bare # would start a fragment.
  expect(sections[1]?.props?.body).toContain(
    'src="/acme/checkout?embed=1&amp;site=acme&amp;primary=%23b8492c&amp;text=light&amp;h=%23111111&amp;link=%23b8492c"',
  )
})

// A dark text colour gives "light" even beside a white heading, and a style without colours gives
// "dark".
test.each([
  [{ headingColor: '#111111' }, 'light'],
  [{ backgroundColor: '#000000' }, 'light'],
  [{}, 'dark'],
  [{ headingColor: '#ffffff', bodyColor: '#222' }, 'light'],
  [{ headingColor: '#eeeeee', backgroundColor: '#000' }, 'dark'],
])('a page in %o gets the checkout’s %s palette', (style, mode) => expect(checkoutTextMode(style)).toBe(mode))

// The placeholder may be plain, spaced or percent-encoded in either case. On the site's own domain
// it becomes nothing and one slash goes with it, so "/{{ slug }}/reviews" turns into "/reviews"
// and not "//reviews". The dashboard frame keeps its embed=0, and a frame from another host stays
// as it was.
test.each([
  ['<a href="/{{slug}}?page=a">', '<a href="/acme?page=a">', '<a href="/?page=a">'],
  ['<a href="/{{ slug }}/reviews">', '<a href="/acme/reviews">', '<a href="/reviews">'],
  ['<a href="/%7b%7b%20Slug %7D%7D/jobs">', '<a href="/acme/jobs">', '<a href="/jobs">'],
  [
    '<iframe src="/dashboard?embed=0">',
    '<iframe src="/acme?embed=0&amp;page=my-bookings&amp;site=acme">',
    '<iframe src="/?embed=0&amp;page=my-bookings&amp;site=acme">',
  ],
  [
    '<iframe src="https://maps.test/a?b=1">',
    '<iframe src="https://maps.test/a?b=1">',
    '<iframe src="https://maps.test/a?b=1">',
  ],
])('the text %s knows whose site it stands on', (html, platform, domain) => {
  expect([onPlatform, onDomain].map((address) => withSiteAddresses(html, address))).toEqual([platform, domain])
})
