import { queryOptions, useQuery } from '@tanstack/react-query'
import { resolveTimezone } from '@/core/dates/zones'
import { bodyOf } from '@/core/http/requestParts'
import { platformAdminApi } from '../shared/platformAdminApi'
import type { PlatformAdminUser } from './platformAdminUser'

/** Asked once for the frame and all its pages. */
export const adminUserQuery = queryOptions({
  queryKey: ['platform-admin', 'me'],
  queryFn: async () => (await bodyOf(platformAdminApi.get<PlatformAdminUser | ''>('/auth/me'))) || null,
  staleTime: Number.POSITIVE_INFINITY,
})

/** Who is signed in to the console, once that is known, and the zone in which they read times. */
export function useAdminUser() {
  const user = useQuery(adminUserQuery).data ?? undefined
  return { user, zone: resolveTimezone(user?.timezone) }
}
