/*
 * Answers visitors' requests for a published website. Each read exists twice, once with the
 * company found by slug and once by the request's host; both then share the same functions. These
 * take the site from `liveSite`, so drafts stay out and a site that is off line gives 404. The
 * full website, the shell and the single page differ in how much page content they send.
 */
import type { Context, Hono } from 'hono'
import { labPageSections, pageStyleOf } from '@/public_site/shared/sitePages'
import type { PublicSiteShell, SitePage } from '@/public_site/shared/siteRecords'
import type { Company } from '../business/companies'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { companyByHost, companyBySlug } from '../core/tenants'
import { type StoredPage, siteKeeper } from './sites'

/** Pages with more sections than this travel by themselves, when somebody opens them. */
const LONG_PAGE = 20

const styleOf = (content: SitePage['content']) => {
  const style = pageStyleOf({ content })
  return style && { ...style }
}

/**
 * Keeps a page's `meta` and drops the rest of its content. The style is worked out from the full
 * content first, as it could not be found afterwards.
 */
const outline = ({ content, ...page }: StoredPage): SitePage => ({
  ...page,
  page_style: styleOf(content),
  content: { meta: content?.meta ?? {} },
})

/** The first picture that a visitor sees, so that browsers and link previews can fetch it early. */
export function preview(pages: StoredPage[]) {
  // Without a chosen home page the first in the list stands in.
  const home = pages.find(({ is_homepage }) => is_homepage) ?? pages[0]
  // With no hero section the props are empty, which leaves the headings undefined and the image
  // null.
  const props = labPageSections(home).find(({ type }) => type.startsWith('hero'))?.props ?? {}
  const [slide] = Array.isArray(props.slides) ? props.slides : []
  // The first slide overrides the section: with heading 'A' on the section and 'B' on the slide,
  // 'B' is shown, and whatever the slide lacks comes from the section.
  const { heading, subheading, backgroundUrl, image } = { ...props, ...slide }
  const page_style = { linkColor: pageStyleOf(home)?.linkColor }
  return { hero: { heading, subheading, image: backgroundUrl ?? image ?? null }, page_style }
}

export function publicReads(app: Hono, backend: Backend) {
  const keeper = siteKeeper(backend)

  const byHost = (context: Context) => companyByHost(context, backend) ?? refuse(404, 'This domain has no website.')
  const bySlug = (context: Context) => companyBySlug(context, backend)

  const liveSite = (company: Company) =>
    keeper.liveSite(company) ?? refuse(404, { error: 'website_unpublished', message: 'This website is not published.' })

  // Joins the published settings with the company's current name and slug. The settings are spread
  // first, so the keys written after them win over settings of the same name. The preview needs
  // full pages and is therefore made before a caller outlines them.
  function shared(company: Company) {
    const { settings, pages, published_at } = liveSite(company)
    const { id, name, slug } = company
    // The logo in the published header comes before the company's own. `??` passes over null and
    // undefined only, so an empty string in the header is kept.
    const logo_url = (settings.header as { logo_url?: string } | null | undefined)?.logo_url ?? company.logo_url ?? null
    return {
      pages,
      site: {
        ...settings,
        settings: settings as PublicSiteShell['settings'],
        company: { id, name, slug, logo_url },
        company_id: id,
        preview: preview(pages),
        branding_published_at: published_at,
      },
    }
  }

  function website(company: Company, fields?: string) {
    const { site, pages } = shared(company)
    if (fields === 'preview') return { title: site.site_title, company_name: company.name, preview: site.preview }
    // A page with 20 sections is sent whole, one with 21 as an outline.
    const isLong = (page: StoredPage) => labPageSections(page).length > LONG_PAGE
    return { ...site, pages: pages.map((page) => (isLong(page) ? outline(page) : page)) }
  }

  function shell(company: Company) {
    const { site, pages } = shared(company)
    return { ...site, pages: pages.map(outline) }
  }

  function page(company: Company, slug = '') {
    // Case is ignored, so `About` finds `about`, and a missing slug looks for a page whose slug is
    // empty. Pages marked unpublished are already filtered out and give null too.
    const found = liveSite(company).pages.find((entry) => entry.slug.toLowerCase() === slug.toLowerCase())
    // Every site has more pages than its owner wrote; asking for one of them is no mistake.
    return { page: found ?? null }
  }

  app.get('/api/public/:slug/website', (context) => context.json(website(bySlug(context), context.req.query('fields'))))
  app.get('/public/website', (context) => context.json(website(byHost(context))))
  app.get('/api/public/:slug/website-shell', (context) => context.json(shell(bySlug(context))))
  app.get('/public/website-shell', (context) => context.json(shell(byHost(context))))
  app.get('/api/public/:slug/page/:page', (context) => context.json(page(bySlug(context), context.req.param('page'))))
  app.get('/public/page/:page', (context) => context.json(page(byHost(context), context.req.param('page'))))
}
