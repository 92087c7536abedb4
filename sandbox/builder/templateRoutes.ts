/*
 * Lists the site templates, shows one with its pages, and imports one into a tenant's draft.
 * Import adds pages first, then the look, and publishes last if asked, so that what goes live
 * includes both. Pages and settings that the tenant already has take part in the result: they
 * decide which template pages are added and which header and footer values remain.
 */
import type { Hono } from 'hono'
import type {
  SiteTemplate,
  SiteTemplateDetail,
  TemplateImport,
  TemplateImportAnswer,
} from '@/website/shared/websiteRecords'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { managedCompany, requestBody } from '../public_site/editing'
import { siteKeeper } from '../public_site/sites'
import { pagesOf, settingsOf, type TemplateDesign } from './templates/design'
import { picturesOf, siteTemplates } from './templates/siteTemplates'

export function templateRoutes(app: Hono, backend: Backend) {
  const keeper = siteKeeper(backend)
  const pages = backend.store.table('site_pages')
  const picture = picturesOf(backend)

  function entryOf({ key, name, versions, is_default, thumbnail }: TemplateDesign): SiteTemplate {
    // The first version in the list counts as the latest, so designs must list their newest
    // version first.
    return { key, name, versions, is_default, latest: versions[0], preview: picture(thumbnail) }
  }

  function template(key: string | undefined, wanted?: string) {
    const design = siteTemplates.find((entry) => entry.key === key) ?? refuse(404, 'There is no such template.')
    // Without a wanted version the first entry matches, which is the one that entryOf calls
    // latest. An unknown version is refused rather than replaced by another.
    const version =
      design.versions.find((entry) => !wanted || entry === wanted) ?? refuse(404, 'The template has no such version.')
    return { design, pages: pagesOf(design, picture, version) }
  }

  app.get('/api/website/templates', (context) => {
    // Called for its check alone; the list does not depend on the company.
    managedCompany(context, backend)
    return context.json(siteTemplates.map(entryOf))
  })

  app.get('/api/website/templates/:key', (context) => {
    managedCompany(context, backend)
    const { design, pages } = template(context.req.param('key'), context.req.query('version'))
    return context.json({ ...entryOf(design), theme_key: design.theme_key, pages } satisfies SiteTemplateDetail)
  })

  app.post('/api/website/templates/import', async (context) => {
    const company = managedCompany(context, backend)
    const request = await requestBody<TemplateImport>(context)
    // Resolved before anything is removed, so an unknown key or version ends in a 404 with the
    // tenant's pages still in place.
    const chosen = template(request.key, request.version)
    // The draft is read again below, so after clearing, own reflects the removal and the
    // template's home page can become the site's.
    if (request.clear_existing) for (const { id } of keeper.draftPages(company.id)) pages.remove(id)

    // The site's own pages keep their addresses, and its home page stays its home page.
    const own = keeper.draftPages(company.id)
    // If the site has 'about' and the template brings 'about' and 'contact', just 'contact' is
    // added, and imported_pages is 1.
    const added = chosen.pages.filter(({ slug }) => !own.some((page) => page.slug === slug))
    const hasHome = own.some(({ is_homepage }) => is_homepage)
    // The template's own id is left out, since the same template can be imported by many tenants.
    for (const { id, ...page } of added)
      pages.insert({ ...page, company_id: company.id, is_homepage: Boolean(page.is_homepage) && !hasHome })

    // Leaving the choice out means yes; only an explicit false keeps the present theme.
    const theme_applied = request.set_theme_from_template ?? true
    const look = settingsOf(chosen.design)
    // The business keeps its logo and its links.
    const { header, footer } = keeper.settingsOf(company)
    // Template values win where both sides have one, and header or footer fields that the template
    // does not set stay as they were.
    const frame = { header: { ...header, ...look.header }, footer: { ...footer, ...look.footer } }
    // The template's key is saved even when its theme is not applied; in that case spreading false
    // adds no further settings.
    keeper.saveSettings(company.id, { template_key: request.key, ...(theme_applied && { ...look, ...frame }) })
    if (request.publish) keeper.publish(company.id)
    const is_live = Boolean(keeper.settingsOf(company).is_live)
    return context.json({ imported_pages: added.length, theme_applied, is_live } satisfies TemplateImportAnswer)
  })
}
