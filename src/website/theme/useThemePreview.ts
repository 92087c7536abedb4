import { useQuery } from '@tanstack/react-query'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import type { ThemeOverrides } from '@/public_site/shared/siteRecords'
import { websiteContentApi } from '../shared/websiteContentApi'

/** A page as the back end draws it with these overrides. The last one stays while the next loads, or fails to. */
export function useThemePreview(companyId: number, page: string, theme_overrides: ThemeOverrides) {
  const { data, isFetching, error, refetch } = useQuery({
    queryKey: ['website', companyId, 'preview', page, theme_overrides],
    async queryFn() {
      const answer = await websiteContentApi.preview({ companyId, page, theme_overrides })
      const html = typeof answer === 'string' ? answer : answer?.html
      return typeof html === 'string' ? html : ''
    },
  })
  return { html: useLastLoaded(data).data ?? '', isFetching, error, refetch }
}
