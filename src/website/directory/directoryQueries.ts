import { keepPreviousData, queryOptions, useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { ALL_INDUSTRIES, type DirectoryCompany, type DirectoryPreview, readDirectory } from './industryDirectory'

const PREVIEWS_AT_ONCE = 30

export const directoryQuery = (industry: string) =>
  queryOptions({
    queryKey: ['industry-directory', industry],
    async queryFn() {
      const params = { industry: industry === ALL_INDUSTRIES ? undefined : industry }
      return readDirectory(await bodyOf(apiClient.get('/public/industry-directory', { params, noCompanyHeader: true })))
    },
    placeholderData: keepPreviousData,
  })

/** Null for a site that gives none: its card stands without a picture. */
async function readPreview(slug: string): Promise<[string, DirectoryPreview | null]> {
  const request = apiClient.get<{ preview?: DirectoryPreview } | null>(`/api/public/${pathSegment(slug)}/website`, {
    params: { fields: 'preview' },
    noCompanyHeader: true,
    noAuth: true,
  })
  const site = await bodyOf(request).catch(() => null)
  return [slug, site?.preview ?? null]
}

/** The previews by slug, fetched in passes and kept while the page is open. */
export function useSitePreviews(companies: readonly DirectoryCompany[]) {
  const [previews, setPreviews] = useState(new Map<string, DirectoryPreview | null>())
  const missing = companies.map(({ slug }) => slug).filter((slug) => !previews.has(slug))
  const slugs = missing.slice(0, PREVIEWS_AT_ONCE)
  const pass = useQuery({
    queryKey: ['industry-directory', 'previews', slugs],
    queryFn: () => Promise.all(slugs.map(readPreview)),
    enabled: slugs.length > 0,
  })
  // Taking a pass's answers makes the missing slugs others, which starts the next pass.
  if (pass.data) setPreviews(new Map([...previews, ...pass.data]))
  return previews
}
