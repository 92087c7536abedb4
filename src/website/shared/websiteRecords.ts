import type { SitePage } from '@/public_site/shared/siteRecords'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'

export interface SiteThemeChoice {
  id: number | string
  name?: string
  key?: string
}

/** What the back end says of a domain that was saved or checked; the editor shows all of it. */
export interface DomainCheck {
  connected?: boolean
  [field: string]: unknown
}

/** An entry of the template list. Older lists name a template by `id` or `title` instead of `key`. */
export interface SiteTemplate {
  key?: string
  id?: string
  title?: string
  name?: string
  latest?: string
  versions?: string[]
  /** The address of its thumbnail. */
  preview?: string
  /** Imported into a site without pages. */
  is_default?: boolean
}

export interface SiteTemplateDetail extends SiteTemplate {
  theme_key?: string
  pages?: SitePage[]
}

export interface TemplateImport {
  key: string
  template_key?: string
  version?: string
  clear_existing?: boolean
  publish?: boolean
  set_theme_from_template?: boolean
}

export interface TemplateImportAnswer extends Pick<SiteSettings, 'branding_published_at'> {
  imported_pages?: number
  theme_applied?: boolean
  is_live?: boolean
}

/** A named restore point of the whole draft: its pages and its settings. */
export interface SiteCheckpoint {
  id: number | string
  name?: string | null
  note?: string | null
  created_at?: string | null
  created_by_name?: string | null
  created_by_email?: string | null
  page_count?: number
  /** Only in the detail. */
  snapshot?: { pages?: (Partial<SitePage> & { locale?: string })[] } | null
}

export interface CheckpointRestore {
  publish_now?: boolean
  restore_live_state?: boolean
}

export interface CheckpointRestoreAnswer extends Pick<SiteSettings, 'branding_published_at'> {
  draft?: SiteSettings | null
  reload_required?: boolean
  page_count?: number
  result?: { restored_pages?: number } | null
}
