/*
 * Posts a prompt and a locale to the server's copy endpoint and resolves to the body of the
 * answer, which may be null instead of a set of texts.
 */
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'

/** Texts proposed for a website. Every part may be missing. */
export interface WebsiteCopy {
  hero?: { title?: string; subtitle?: string; primary_cta?: string; secondary_cta?: string } | null
  sections?: { key?: string; headline?: string; body?: string }[] | null
  faq?: { q?: string; a?: string }[] | null
  seo?: { title?: string; meta_description?: string } | null
}

export const generateWebsiteCopy = (request: { prompt: string; locale: string }) =>
  bodyOf(apiClient.post<WebsiteCopy | null>('/api/ai/website-copy', request))
