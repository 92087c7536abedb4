import { isDeepStrictEqual } from 'node:util'
import { normalizeNavStyle } from '@/public_site/shared/navStyle'
import { normalizePage } from '@/public_site/shared/sitePages'
import type { SitePage } from '@/public_site/shared/siteRecords'
import type { SiteSeoSettings, SiteSettings } from '@/public_site/shared/websiteSettings'
import type { Company } from '../business/companies'
import type { Backend } from '../core/backend'
import type { Row } from '../core/store'
import { domainSettingsOf } from '../website/domainRecords'

export interface StoredPage extends SitePage, Row {
  id: number
  company_id: number
  published?: boolean
}

/** The drafts at one moment. */
interface SiteSnapshot {
  settings: SiteSettings
  pages: StoredPage[]
}

/** A tenant's website. Its id is the company's. */
export interface Site extends Row {
  settings: SiteSettings
  /** What visitors see: the drafts as they were when the site was last published. */
  live: SiteSnapshot | null
  is_live: boolean
  published_at: string | null
}

declare module '../core/store' {
  interface Tables {
    sites: Site
    site_pages: StoredPage
  }
}

export const siteThemes = [
  { id: 1, key: 'sunrise', name: 'Sunrise', primary: '#b8492c', secondary: '#4c7055' },
  { id: 2, key: 'harbour', name: 'Harbour', primary: '#1f6377', secondary: '#b8492c' },
  { id: 3, key: 'garden', name: 'Garden', primary: '#3f6b4a', secondary: '#a3562f' },
  { id: 4, key: 'plum', name: 'Plum', primary: '#7a3561', secondary: '#3f5a4b' },
]

const themeOverrides = (id: unknown) => {
  const theme = siteThemes.find((entry) => entry.id === Number(id))
  return theme && { palette: { primary: { main: theme.primary }, secondary: { main: theme.secondary } } }
}

/** A custom domain is the site's canonical host, unless its manager chose the platform's address or another host. */
const canonicalHostOf = ({ canonicalMode, canonicalHost }: SiteSeoSettings, { custom_domain }: Company) =>
  custom_domain && canonicalMode !== 'slug' ? canonicalHost || custom_domain : null

function effectiveSeo(seo: SiteSeoSettings, company: Company) {
  const effective = { ...seo, canonicalMode: null, canonicalHost: canonicalHostOf(seo, company) }
  return Object.fromEntries(Object.entries(effective).filter(([, value]) => value))
}

/** With every default written down, as the tools send it back: a form saved untouched is no change. */
const spelledOut = ({ settings, pages }: SiteSnapshot, company: Company) => ({
  settings: {
    ...settings,
    theme_id: settings.theme_id ?? null,
    nav_style: normalizeNavStyle(settings.nav_style),
    favicon_url: settings.favicon_url || null,
    seo: effectiveSeo(settings.seo ?? {}, company),
  },
  pages: pages.map((page) => ({ ...page, ...normalizePage(page) })),
})

/** What the back end keeps of tenants' websites: a draft that managers edit, and the copy that visitors see. */
export function siteKeeper({ store, now, appOrigin }: Backend) {
  const sites = store.table('sites')
  const pages = store.table('site_pages')

  const draftPages = (companyId: number) => pages.list(({ company_id }) => company_id === companyId)
  const draftOf = (companyId: number): Site =>
    sites.get(companyId) ??
    sites.insert({ id: companyId, settings: {}, live: null, is_live: false, published_at: null })

  const snapshot = (companyId: number): SiteSnapshot => ({
    settings: draftOf(companyId).settings,
    pages: draftPages(companyId),
  })

  function ownAddress(host: string | null): string | null {
    const { protocol, port } = new URL(appOrigin)
    return host && `${protocol}//${host}${port && `:${port}`}`
  }

  /** The settings as every reader gets them: with what only the back end knows. */
  function withFacts(settings: SiteSettings, company: Company): SiteSettings {
    const slugBaseUrl = `${appOrigin}/${company.slug}`
    const canonicalUrl = ownAddress(canonicalHostOf(settings.seo ?? {}, company)) ?? slugBaseUrl
    const theme = siteThemes.find(({ id }) => id === Number(settings.theme_id))
    return {
      ...settings,
      seo: { ...settings.seo, slugBaseUrl, canonicalUrl },
      theme: theme ? { id: theme.id, name: theme.name } : null,
    }
  }

  return {
    draftPages,

    /** The manager's view of the website. */
    settingsOf(company: Company): SiteSettings {
      const site = draftOf(company.id)
      const draft = withFacts(site.settings, company)
      const isPublished =
        site.live && isDeepStrictEqual(spelledOut(site.live, company), spelledOut(snapshot(company.id), company))
      return {
        ...draft,
        settings: draft as SiteSettings['settings'],
        company: { id: company.id, name: company.name, slug: company.slug, contact_email: company.email },
        company_id: company.id,
        company_slug: company.slug,
        slug: company.slug,
        ...domainSettingsOf({ store }, company.id),
        primary_host: new URL(appOrigin).host,
        is_live: site.is_live,
        has_unpublished_changes: !isPublished,
        branding_published_at: site.published_at,
      }
    },

    saveSettings(companyId: number, changes: SiteSettings) {
      const { settings } = draftOf(companyId)
      const colors = changes.theme_id !== settings.theme_id && !changes.theme_overrides
      const theme = colors ? themeOverrides(changes.theme_id) : undefined
      const theme_overrides = {
        ...settings.theme_overrides,
        palette: { ...settings.theme_overrides?.palette, ...theme?.palette },
      }
      sites.update(companyId, { settings: { ...settings, ...(theme && { theme_overrides }), ...changes } })
    },

    publish(companyId: number) {
      // The demo's checkpoints are copies of the first site, and made when they are first used.
      if (sites.get(companyId)?.live) store.table('site_checkpoints').get(0)
      sites.update(companyId, { live: snapshot(companyId), is_live: true, published_at: now().toISO() })
    },

    snapshot,

    /** Makes the draft what a snapshot holds. Its pages come back under their old ids. */
    restore(companyId: number, saved: SiteSnapshot) {
      for (const { id } of draftPages(companyId)) pages.remove(id)
      for (const page of saved.pages) pages.insert(page)
      sites.update(companyId, { settings: saved.settings })
    },

    takeOffline: (companyId: number) => void (draftOf(companyId) && sites.update(companyId, { is_live: false })),

    /** The site as visitors see it; nothing while it is off line. */
    liveSite(company: Company) {
      const site = sites.get(company.id)
      if (!site?.is_live || !site.live) return undefined
      return {
        published_at: site.published_at,
        settings: withFacts(site.live.settings, company),
        pages: site.live.pages.filter(({ published }) => published !== false),
      }
    },
  }
}
