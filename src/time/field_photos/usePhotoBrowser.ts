/*
 * Joins filters, page number, photo list and preview links into the one object that the photo view
 * works with. Filters and today's date become request parameters, which go into both the paging
 * and the list's key. The shift is read from the address, the other filters from state, and typed
 * search text waits apart until a change applies it.
 */
import { useEffect, useState } from 'react'
import { useNavigate, useSearchParams } from 'react-router'
import { useServerPage } from '@/core/ui/table/Pager'
import { managerViewPath } from '@/manager/shared/managerViews'
import { localToday } from '../filters/timeFilters'
import { getFieldPhotoUrl } from '../shared/fieldPhotos'
import { isPhotoReady } from '../shared/photos/photoSessions'
import { usePhotoList } from '../shared/photos/usePhotoList'
import { usePreviewLinks } from '../shared/photos/usePreviewLinks'
import { listFieldPhotos, type ManagerPhotoPage } from './managerPhotosApi'
import { DEFAULT_PHOTO_FILTERS, type PhotoFilters, photoParams } from './photoFilters'

/** The filters of the manager's photo browser, the page of photos under them, and their previews. */
export function usePhotoBrowser() {
  const [address] = useSearchParams()
  const navigate = useNavigate()
  const [chosen, setChosen] = useState(DEFAULT_PHOTO_FILTERS)
  // The address wins over the state, which is why clearShift navigates instead of calling change.
  const filters = { ...chosen, shiftId: address.get('shift_id') ?? '' }
  // Held as state so that the parameters stay the same between renders; passing midnight alters
  // nothing until the next change.
  const [today, setToday] = useState(localToday)
  const [typedSearch, setTypedSearch] = useState('')
  const params = photoParams(filters, today)
  const { page, onPageChange: setPage } = useServerPage(filters.pageSize, params)
  const list = usePhotoList<ManagerPhotoPage>(['manager', page, params], () => listFieldPhotos({ page, ...params }))

  const { links, preload } = usePreviewLinks(getFieldPhotoUrl)
  useEffect(() => {
    for (const photo of list.photos.filter(isPhotoReady)) void preload(photo.id)
  }, [list.photos, preload])

  /** Typing alone loads nothing: what was typed goes along with the next change. */
  function change(changes: Partial<PhotoFilters>) {
    // The changes are spread last, so that a search given explicitly beats the typed text.
    // typeSearch needs this: when the box is emptied, typedSearch still holds the old text until
    // the next render.
    setChosen({ ...chosen, search: typedSearch, ...changes })
    setToday(localToday())
  }

  function typeSearch(text: string) {
    setTypedSearch(text)
    if (!text && filters.search) change({ search: text })
  }

  // Unapplied text is applied, which alters the parameters; if the text is already applied they
  // could stay equal, so the list is reloaded explicitly.
  const reload = () => (typedSearch === filters.search ? list.reload() : change({}))
  const clearShift = () => void navigate(managerViewPath('field-photos'), { replace: true })

  // On page 1 setting the page would change nothing, hence the plain reload.
  function loadFirstPage() {
    if (page === 1) return reload()
    setPage(1)
    change({})
  }

  return { list, links, filters, change, clearShift, typedSearch, typeSearch, setPage, reload, loadFirstPage }
}

export type PhotoBrowser = ReturnType<typeof usePhotoBrowser>
