/*
 * Registers the routes through which a manager reads and changes a website's settings, navigation
 * style and pages. Each handler first resolves the caller's company, so a caller who manages none
 * is refused before a body is read. Settings go through the site keeper, pages straight to the
 * `site_pages` table. A page write checks the address, stores the page and then settles which page
 * is home.
 */
import type { Context, Hono } from 'hono'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import type { Company } from '../business/companies'
import type { Backend } from '../core/backend'
import { refuse, requireAccount } from '../core/session'
import { type StoredPage, siteKeeper, siteThemes } from './sites'

interface SettingsSave extends SiteSettings {
  _publish_now?: boolean
  _draft_only?: boolean
  _schema_version?: unknown
  website?: unknown
}

/** The business whose website the caller may edit. */
export function managedCompany(context: Context, backend: Backend): Company {
  const { company_id } = requireAccount(context, backend, 'manager')
  return backend.store.table('companies').get(company_id ?? 0) ?? refuse(403, 'You manage no business.')
}

export async function requestBody<T extends object>(context: Context): Promise<T> {
  const value: unknown = await context.req.json().catch(() => null)
  // Only the outer shape is checked: null, a string or a number gives 400, while `T` is a cast and
  // proves nothing about the fields.
  return value && typeof value === 'object' ? (value as T) : refuse(400, 'The request has no readable body.')
}

/** What a manager reads and changes of the website. Everything is a draft until it is published. */
export function siteEditing(app: Hono, backend: Backend) {
  const keeper = siteKeeper(backend)
  const pages = backend.store.table('site_pages')

  const companyOf = (context: Context) => managedCompany(context, backend)

  for (const path of ['/admin/website/settings', '/api/website/settings']) {
    app.get(path, (context) => context.json(keeper.settingsOf(companyOf(context))))
    app.put(path, async (context) => {
      const company = companyOf(context)
      const { _publish_now, _draft_only, _schema_version, settings, website, is_live, ...changes } =
        await requestBody<SettingsSave>(context)
      // The answer to a GET carries the settings twice, at the top level and under `settings`, and
      // a client may send both back. The inner copy's own `settings` and `is_live` are dropped
      // here.
      const { settings: _copy, is_live: _state, ...nested } = settings ?? {}
      // Top-level values win: `{ settings: { theme_id: 1 }, theme_id: 2 }` saves 2. Saving comes
      // before publishing, because publishing takes its snapshot from the stored draft.
      keeper.saveSettings(company.id, { ...nested, ...changes })
      // An explicit `false` beats `_publish_now`; a missing `is_live` takes nothing off line.
      if (is_live === false) keeper.takeOffline(company.id)
      else if (_publish_now) keeper.publish(company.id)
      return context.json(keeper.settingsOf(company))
    })
  }

  app.post('/admin/website/publish', (context) => {
    const company = companyOf(context)
    keeper.publish(company.id)
    return context.json(keeper.settingsOf(company))
  })

  app.get('/admin/website/themes', (context) => {
    // Called for its refusal alone, since the list is the same for every company.
    companyOf(context)
    return context.json(siteThemes)
  })

  app.get('/admin/website/nav-style', (context) =>
    context.json(keeper.settingsOf(companyOf(context)).nav_style ?? null),
  )
  app.put('/admin/website/nav-style', async (context) => {
    const company = companyOf(context)
    const { style = null } = await requestBody<{ style?: SiteSettings['nav_style'] }>(context)
    // Without a `theme_id` in the changes no theme is found, so the stored colours stay as they
    // are.
    keeper.saveSettings(company.id, { nav_style: style })
    return context.json(style)
  })

  const ownPage = (context: Context): StoredPage => {
    const { id } = companyOf(context)
    const page = pages.get(context.req.param('id') ?? '')
    // Another company's page gets the same 404 as a missing one.
    return page?.company_id === id ? page : refuse(404, 'There is no such page.')
  }

  // `ownId` exempts the page being changed, which would otherwise clash with itself. A new page
  // passes none.
  function refuseTakenSlug(companyId: number, { slug }: { slug?: string }, ownId?: number) {
    if (!slug?.trim()) refuse(422, 'A page needs an address.')
    const taken = keeper.draftPages(companyId).some((page) => page.slug === slug && page.id !== ownId)
    if (taken) refuse(409, 'Another page has this address.')
  }

  /** A site has one home page: the one that was chosen last. */
  function keepOneHome({ id, company_id, is_homepage }: StoredPage) {
    if (!is_homepage) return
    for (const other of keeper.draftPages(company_id))
      if (other.id !== id && other.is_homepage) pages.update(other.id, { is_homepage: false })
  }

  app.get('/api/website/pages', (context) => context.json(keeper.draftPages(companyOf(context).id)))
  app.get('/api/website/pages/:id', (context) => context.json(ownPage(context)))
  app.post('/api/website/pages', async (context) => {
    const company = companyOf(context)
    const { id, ...page } = await requestBody<StoredPage>(context)
    refuseTakenSlug(company.id, page)
    // `company_id` comes last, so a value in the body can't place the page with another company.
    const saved = pages.insert({ ...page, company_id: company.id })
    keepOneHome(saved)
    return context.json(saved, 201)
  })
  app.put('/api/website/pages/:id', async (context) => {
    const { id, company_id } = ownPage(context)
    const changes = await requestBody<StoredPage>(context)
    // The stored page fills in what the body omits: `{ title: 'Us' }` for the page `about` is
    // checked as `about`. It is read again because the wait for the body leaves time for a change.
    refuseTakenSlug(company_id, { ...ownPage(context), ...changes }, id)
    const saved = pages.update(id, { ...changes, company_id }) as StoredPage
    keepOneHome(saved)
    return context.json(saved)
  })
  app.delete('/api/website/pages/:id', (context) => {
    pages.remove(ownPage(context).id)
    return context.json({ ok: true })
  })
}
