/*
 * Decides what a chosen page shows: its own sections, or a screen or blog post in their place.
 * resolvePageRender tests the cases in a fixed order and returns at the first that fits, ending
 * with ordinary sections. Links in those sections and in an opened post go through sectionHref,
 * which knows a few fixed targets and leaves the rest to resolveNavHref. All it needs about the
 * site and visitor comes in through PlanContext.
 */
import { rewriteLinksDeep } from '../chrome/publicLinks'
import { resolveNavHref } from '../chrome/siteLinks'
import type { PageStyle } from '../shared/pageStyle'
import type { SiteAddress } from '../shared/siteAddress'
import { labPageSections, pageStyleFromSections, screenSlugs } from '../shared/sitePages'
import type { SitePage, SiteSection } from '../shared/siteRecords'
import { type BlogPost, findBlogPost, linkedPosts } from './blogPosts'
import { embeddedCheckout } from './embeddedCheckout'
import { homePageOf, selectPublicPage } from './pageSelection'
import { withSiteAddresses } from './richTextAddresses'

/**
 * "my-bookings-auth" is chosen for visitors who are not clients; the page's slug is "my-bookings"
 * in both cases.
 */
type BuiltInScreen = 'services-classic' | 'products' | 'basket' | 'jobs' | 'my-bookings' | 'my-bookings-auth'

/** What a page shows instead of sections of its own. */
export type RenderOverride = { styleProps: PageStyle } & (
  | { type: BuiltInScreen; post?: undefined }
  | { type: 'blog-post'; post: BlogPost }
)

interface RenderPlan {
  sections: SiteSection[]
  /**
   * For ordinary sections this is the page's own look alone, possibly null; screens, posts and the
   * checkout get the merged one.
   */
  styleProps: PageStyle | null
  renderOverride: RenderOverride | null
}

export interface PlanContext {
  pages: SitePage[]
  address: SiteAddress
  /** The blog post that the address names. */
  post: string
  isClient: boolean
  servicesHref: string
  /** The look of pages that have none of their own. */
  defaultStyle: PageStyle | null
}

/**
 * Anchored at both ends: "/services" and "?page=services" match, but "/services/hair" goes on to
 * resolveNavHref. Links are put in lower case before the test.
 */
const SERVICES = /^(?:\/?\?page=services(?:-classic)?|\/?services(?:-classic)?|\/?book)$/
const JOBS = /^(?:\/?\?page=jobs|\/?jobs|\/?careers)$/

/** Where a link inside a section leads on the site as it is being visited. */
function sectionHref(link: string, { address, pages, servicesHref }: PlanContext): string {
  // This form is for comparing only; the link is passed on as written, so its upper-case letters
  // survive.
  const name = link.trim().toLowerCase()
  if (!name) return link
  if (SERVICES.test(name)) return servicesHref
  if (/^\/?reviews$/.test(name)) return `${address.homeHref}?page=reviews`
  // Jobs have a path of their own, /acme/jobs or /jobs, while reviews are a query on the home
  // address.
  if (JOBS.test(name)) return `${address.basePath}/jobs`
  return resolveNavHref(link, address, pages)
}

const withSiteLinks = <T>(settings: T, context: PlanContext): T =>
  rewriteLinksDeep(settings, (link) => sectionHref(link, context))

function mapSection(section: SiteSection, context: PlanContext): SiteSection {
  if (!section.props) return section
  const props = withSiteLinks(section.props, context)
  if (section.type === 'blogList') {
    const { address, pages } = context
    props.siteSlug = address.siteSlug
    // Without a page for "blog", selectPublicPage can fall back to the home page, so the posts are
    // then linked with that one.
    props.posts = linkedPosts(props.posts, selectPublicPage(pages, 'blog'), pages)
  }
  if (section.type === 'richText' && typeof props.body === 'string')
    props.body = withSiteAddresses(props.body, context.address)
  return { ...section, props }
}

/** What the chosen page shows: its sections with links that lead somewhere here, or one of the site's own screens. */
export function resolvePageRender(page: SitePage | null, context: PlanContext): RenderPlan {
  if (!page) return { sections: [], styleProps: null, renderOverride: null }
  const { pages, post, isClient, address, defaultStyle } = context
  const slug = page.slug.toLowerCase()
  const own = pageStyleFromSections(page)
  const home = homePageOf(pages)
  // Later spreads win: the default look, then the home page's, then the page's own. A linkColor
  // set by the page replaces the home page's, while a missing one is inherited; null adds nothing.
  const styleProps: PageStyle = { ...defaultStyle, ...pageStyleFromSections(home), ...own }
  const instead = (renderOverride: RenderOverride): RenderPlan => ({ sections: [], styleProps, renderOverride })

  // The cast relies on screenSlugs holding only names of BuiltInScreen.
  if (screenSlugs.includes(slug)) return instead({ type: slug as BuiltInScreen, styleProps })
  // Looked up before the bookings and checkout cases, so a post that is found wins over both.
  const found = findBlogPost(page, pages, post)
  if (found) return instead({ type: 'blog-post', post: withSiteLinks(found, context), styleProps })
  if (slug === 'my-bookings') return instead({ type: isClient ? 'my-bookings' : 'my-bookings-auth', styleProps })
  // The checkout is drawn in a frame, so it is given the merged look to pass its colours on.
  if (slug === 'checkout')
    return { sections: embeddedCheckout(page, home, address, styleProps), styleProps, renderOverride: null }
  const sections = labPageSections(page).map((section) => mapSection(section, context))
  return { sections, styleProps: own, renderOverride: null }
}
