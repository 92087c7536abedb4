import { queryOptions, useQueryClient } from '@tanstack/react-query'
import { useCallback } from 'react'
import { bodyOf } from '@/core/http/requestParts'
import { isRecord } from '@/core/isRecord'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { websiteBuilderApi } from './websiteBuilderApi'

/** The draft of the site's settings as it is stored at this moment. */
export async function readWebsiteSettings(companyId: number): Promise<SiteSettings> {
  const body = await bodyOf(websiteBuilderApi.getSettings(companyId))
  return isRecord(body?.data) ? (body.data as SiteSettings) : { ...body }
}

/** For a query that a page loads for its cards: one that appears later takes the page's answer, or its failure. */
export const loadedOnce = { refetchOnMount: false } as const

/** The draft of the site's settings, as every card of the website tools reads it. */
export const websiteSettingsQuery = (companyId: number) =>
  queryOptions({
    queryKey: ['website', companyId, 'settings'],
    queryFn: () => readWebsiteSettings(companyId),
    ...loadedOnce,
  })

/**
 * Gives the way to lay a save's answer, or a card's news, over the held settings: what it lacks stays. Settings that
 * have not loaded are left alone, since a part of the record must not pass for the whole.
 */
export function useMergeSettings(companyId: number) {
  const queryClient = useQueryClient()
  return useCallback(
    (changes: SiteSettings | null | undefined) => {
      queryClient.setQueryData(websiteSettingsQuery(companyId).queryKey, (held) => held && { ...held, ...changes })
    },
    [queryClient, companyId],
  )
}

/** The slug of the site that the settings belong to; empty when they name none. */
export const settingsSlug = (settings?: SiteSettings | null): string =>
  settings?.slug || settings?.company?.slug || settings?.company_slug || ''
