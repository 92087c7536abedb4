import type { EditedPage } from '@/public_site/shared/sitePages'
import { isDomainVerified } from '@/website/shared/domainDiagnosis'
import { settingOf } from '../draft/chrome'
import type { BuilderState } from './builderState'

type Named = Pick<BuilderState, 'settings' | 'companySlug'>

const WEB_ADDRESS = /^https?:\/\//i

/** The tenant's slug, or one that stands in for it on the canvas. */
export function previewSlug({ settings, companySlug }: Named, companyId: number): string {
  const slugs = [settings.company?.slug, companySlug, settings.company_slug, settingOf(settings, 'slug')]
  return slugs.map((slug) => slug?.trim()).find(Boolean) ?? `preview-${companyId}`
}

/** Until its own domain works, visitors find the site under its slug. */
export function liveSiteUrl(state: Named, companyId: number, origin: string): string {
  const domain = settingOf(state.settings, 'custom_domain')?.trim()
  if (domain && isDomainVerified(state.settings)) return WEB_ADDRESS.test(domain) ? domain : `https://${domain}`
  return `${origin}/${encodeURIComponent(previewSlug(state, companyId))}`
}

type Addressed = Pick<EditedPage, 'slug' | 'is_homepage' | 'canonical_path' | 'path'>

/** The address under which search engines will list a page; empty while the site's own is unknown. */
export function canonicalPreviewUrl(page: Addressed, base: string): string {
  const root = base.replace(/\/$/, '')
  const canonical = page.canonical_path.trim()
  const slug = page.slug.trim()
  const below = (path: string) => `${root}${/^[/?]/.test(path) ? '' : '/'}${path}`
  if (!root) return ''
  if (canonical) return WEB_ADDRESS.test(canonical) ? canonical : below(canonical)
  if (page.is_homepage || slug.toLowerCase() === 'home') return root
  if (page.path) return below(page.path)
  return slug ? `${root}${root.includes('?') ? '&' : '?'}page=${encodeURIComponent(slug)}` : root
}
