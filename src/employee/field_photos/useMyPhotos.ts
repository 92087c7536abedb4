/*
 * Holds the state behind the employee's photo page: the page number, the loaded sessions, their
 * preview links and the viewed photo. Sessions flow from the list into a preload of their covers,
 * while opening a session fetches a link first and then sets the viewed id.
 */
import { useEffect, useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { isPhotoBlocked, isPhotoReady, newestReadyPhoto, type PhotoSession } from '@/time/shared/photos/photoSessions'
import { usePhotoList } from '@/time/shared/photos/usePhotoList'
import { usePreviewLinks } from '@/time/shared/photos/usePreviewLinks'
import { getMyPhotoUrl, listMyPhotos } from './myPhotosApi'

export const BLOCKED_TEXT = 'This photo was blocked. Please upload another photo or contact your manager.'
const WAITING_TEXT = 'Security check in progress. Available after scan completes.'

/** The employee's page of photos, their previews, and the one that the viewer shows. */
export function useMyPhotos() {
  const [page, setPage] = useState(1)
  const list = usePhotoList(['mine', page], () => listMyPhotos(page))
  const { links, fetchLink, preload } = usePreviewLinks(getMyPhotoUrl)
  const [viewedId, view] = useState<number | null>(null)
  // The viewed photo is looked up in the current list by its id. Once it is deleted or the page
  // changes, nothing is found and the viewer closes by itself.
  const viewedRows = list.sessions.find(({ photos }) => photos.some(({ id }) => id === viewedId))?.photos ?? []
  const viewed = viewedRows.find(({ id }) => id === viewedId)

  // One cover after another, which spares a phone's connection.
  useEffect(() => {
    // A changed list or an unmount clears this flag, which stops the loop before its next cover. A
    // preload already under way is not cancelled.
    let isCurrent = true
    async function preloadCovers() {
      for (const { primary } of list.sessions) if (isCurrent && isPhotoReady(primary)) await preload(primary.id)
    }
    void preloadCovers()
    return () => {
      isCurrent = false
    }
  }, [list.sessions, preload])

  useEffect(() => {
    if (viewed && isPhotoReady(viewed)) void preload(viewed.id)
  }, [viewed, preload])

  const opening = useAction({
    async mutationFn(session: PhotoSession) {
      const photo = newestReadyPhoto(session)
      if (!photo) throw new UserError(isPhotoBlocked(session.primary) ? BLOCKED_TEXT : WAITING_TEXT)
      // An empty link counts as a failure, so the viewer does not open without an address.
      if (!(await fetchLink(photo.id))) throw new Error('The back end named no address for the photo.')
      view(photo.id)
    },
  })

  return { list, setPage, links, opening, viewed, viewedRows, view }
}
