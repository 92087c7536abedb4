/*
 * Loads the templates and one version's details through React Query, and picks what is offered
 * first. A choice is a key with a version, and that pair identifies both the request and the
 * cached detail.
 */
import { queryOptions } from '@tanstack/react-query'
import { listIn } from '@/core/http/listIn'
import type { SitePage } from '@/public_site/shared/siteRecords'
import { websiteContentApi } from '../shared/websiteContentApi'
import type { SiteTemplate, SiteTemplateDetail } from '../shared/websiteRecords'

/**
 * The last resort when a template names neither a latest version nor a list of them.
 */
const DEFAULT_TEMPLATE_VERSION = '1.0.0'

/**
 * A template that has passed the filter below, so its key can serve as identity in lists, queries
 * and imports.
 */
export type ListedTemplate = SiteTemplate & { key: string }

export interface TemplateChoice {
  key: string
  version: string
}

export const templatesQuery = queryOptions({
  queryKey: ['website', 'templates'],
  // Entries that are null or have no key, or an empty one, are dropped here, so later code need
  // not check.
  queryFn: async () =>
    listIn<SiteTemplate>(await websiteContentApi.listTemplates(), 'templates', 'items').filter(
      (template): template is ListedTemplate => Boolean(template?.key),
    ),
})

export const templateQuery = ({ key, version }: TemplateChoice) =>
  queryOptions({
    queryKey: ['website', 'template', key, version],
    // Spreading an absent answer gives an empty object; React Query treats undefined data as an
    // error.
    queryFn: async (): Promise<SiteTemplateDetail> => ({ ...(await websiteContentApi.getTemplate(key, version)) }),
    // A version of a template never changes.
    staleTime: Number.POSITIVE_INFINITY,
  })

/** A template in the version that is offered first. */
export const firstChoice = ({ key, latest, versions }: ListedTemplate): TemplateChoice => ({
  key,
  version: latest || versions?.[0] || DEFAULT_TEMPLATE_VERSION,
})

export const templatePages = (detail?: SiteTemplateDetail) => listIn<SitePage>(detail?.pages)

/** The place of the page that a preview opens on. */
export const homeIndex = (pages: readonly SitePage[]) =>
  Math.max(
    0,
    pages.findIndex(({ is_homepage }) => is_homepage),
  )
