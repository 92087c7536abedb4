import { type QueryKey, useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { useAction } from '@/core/http/useAction'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { toList } from '@/core/toList'
import type { PagedListResponse } from '@/core/ui/table/PagedListFooter'
import type { FieldPhoto } from '../fieldPhotos'
import { groupPhotosBySession, isScanInProgress } from './photoSessions'

const SCAN_POLL_MS = 8000

/** For `invalidates`: every list of photos. */
export const allPhotoQueries = { queryKey: ['field-photos'] }

/**
 * A page of photos in sessions, which is asked for again while a scan runs. Only the loads that the user waits for
 * show their progress and their failure.
 */
export function usePhotoList<Page extends PagedListResponse<FieldPhoto>>(key: QueryKey, load: () => Promise<Page>) {
  const query = useQuery({
    queryKey: [...allPhotoQueries.queryKey, ...key],
    queryFn: load,
    refetchInterval: ({ state }) => !state.error && toList(state.data?.items).some(isScanInProgress) && SCAN_POLL_MS,
  })
  const reload = useAction({ mutationFn: () => query.refetch({ throwOnError: true }) })
  const answer = useLastLoaded(query.data).data
  const photos = useMemo(() => toList(answer?.items), [answer])
  const sessions = useMemo(() => groupPhotosBySession(photos), [photos])
  const isLoading = query.isLoading || reload.isPending
  return {
    answer,
    photos,
    sessions,
    isLoading,
    error: !isLoading && (query.isLoadingError || reload.isError) ? query.error : null,
    reload: () => void reload.run(),
  }
}
