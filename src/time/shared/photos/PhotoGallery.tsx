/*
 * Frames one page of photo sessions and leaves the drawing of each session to the caller's render
 * function. The list state comes from usePhotoList, and page changes go back through a callback,
 * so no state is held here.
 */
import type { ReactNode } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { PagedListFooter } from '@/core/ui/table/PagedListFooter'
import type { PhotoSession } from './photoSessions'
import type { usePhotoList } from './usePhotoList'

interface Props {
  list: ReturnType<typeof usePhotoList>
  /**
   * Shown when there are no sessions and no error; after a failure the alert stands alone, so a
   * failed load does not read as an empty list.
   */
  empty: ReactNode
  onPageChange: (page: number) => void
  /** A session's card, with its key. */
  children: (session: PhotoSession) => ReactNode
}

/** A page of sessions, or that it is loading, failed or is empty. */
export function PhotoGallery({ list, empty, onPageChange, children }: Props) {
  const { answer, sessions, error } = list
  // Returns before the alert and the footer, so neither appears during loading.
  if (list.isLoading) return <LoadingRows label="Loading field photos..." rows={2} height={180} />
  return (
    <>
      <FailureAlert error={error} fallback="Unable to load Field Photos." onRetry={list.reload} />
      {sessions.length > 0 ? (
        <AutoGrid min={340} keepEmpty>
          {sessions.map((session) => children(session))}
        </AutoGrid>
      ) : (
        !error && empty
      )}
      <PagedListFooter label="photos" pagination={answer?.pagination} onChange={onPageChange} />
    </>
  )
}
