/*
 * Answers three requests about tenants' websites: a theme preview for the manager, the sharing
 * page of a live site, and the public directory by industry. Only the preview reads draft pages;
 * the other two ask the site keeper for the live site and refuse or leave out a company that has
 * none.
 */
import type { Hono } from 'hono'
import { isRecord } from '@/core/isRecord'
import { siteHeader } from '@/public_site/shared/siteReaders'
import type { DirectoryCompany } from '@/website/directory/industryDirectory'
import { NIGHTJAR_ID } from '../business/companies'
import type { SandboxArea } from '../core/area'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { companyByHost } from '../core/tenants'
import { managedCompany } from '../public_site/editing'
import { siteKeeper } from '../public_site/sites'
import { changeSettings, settingsOf } from '../settings/data'
import { sharingPage } from './sharingPage'
import { themePreview } from './themePreview'

/**
 * Only text that does not parse is refused. Valid JSON that is not a record, such as 5, counts as
 * no overrides.
 */
function readOverrides(text = '{}') {
  try {
    const overrides: unknown = JSON.parse(text)
    return isRecord(overrides) ? overrides : {}
  } catch {
    return refuse(400, 'The theme overrides cannot be read.')
  }
}

/** Every business whose site is live and has something to show. */
function directory(backend: Backend): DirectoryCompany[] {
  const keeper = siteKeeper(backend)
  const companies = backend.store.table('companies').list(({ disabled }) => !disabled)
  return companies.flatMap((company) => {
    const site = keeper.liveSite(company)
    // An empty array makes flatMap drop the company from the directory.
    if (!site?.pages.length) return []
    return {
      slug: company.slug,
      name: company.name,
      industry: settingsOf(backend, company.id).workspace.default_profession,
      tagline: company.description,
      logo_url: company.logo_url || siteHeader({ header: site.settings.header })?.logo_url,
    }
  })
}

function routes(app: Hono, backend: Backend) {
  const keeper = siteKeeper(backend)

  app.get('/api/website/preview', (context) => {
    const company = managedCompany(context, backend)
    // The merge is shallow: a palette in the query replaces the whole saved palette, not just the
    // colors it names.
    const theme = {
      ...keeper.settingsOf(company).theme_overrides,
      ...readOverrides(context.req.query('theme_overrides')),
    }
    const html = themePreview(company.name, keeper.draftPages(company.id), context.req.query('page') ?? '', theme)
    return context.json({ html })
  })

  app.get('/__og', (context) => {
    const slug = context.req.query('slug')
    // A slug in the query wins over the host of the request.
    const company = slug
      ? backend.store.table('companies').find((row) => row.slug === slug)
      : companyByHost(context, backend)
    const site = company && keeper.liveSite(company)
    if (!company || !site) return refuse(404, 'This website is not published.')
    return context.html(sharingPage(company.name, site))
  })

  app.get('/public/industry-directory', (context) => {
    const wanted = context.req.query('industry')
    // A business without an industry is found under "general", although its own entry is sent
    // without one.
    const companies = directory(backend).filter(({ industry }) => !wanted || (industry ?? 'general') === wanted)
    return context.json({ companies })
  })
}

/** What the website tools ask besides pages and settings, and the public directory of sites. */
export const website: SandboxArea = {
  routes,
  // void drops the result, so seeding returns nothing.
  seed: (backend) => void changeSettings(backend, NIGHTJAR_ID, 'workspace', { default_profession: 'barbershop' }),
}
