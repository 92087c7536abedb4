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
  const [filters, setFilters] = useState({ ...DEFAULT_PHOTO_FILTERS, shiftId: address.get('shift_id') ?? '' })
  const [today, setToday] = useState(localToday)
  const [search, setSearch] = useState('')
  const params = photoParams(filters, today)
  const { page, onPageChange: setPage } = useServerPage(filters.pageSize, params)
  // The search is no part of the key: typing loads nothing, and what was typed goes with the next load.
  const list = usePhotoList<ManagerPhotoPage>(['manager', page, params], () =>
    listFieldPhotos({ page, ...params, search: search || undefined }),
  )

  const { links, preload } = usePreviewLinks(getFieldPhotoUrl)
  useEffect(() => {
    for (const photo of list.photos.filter(isPhotoReady)) void preload(photo.id)
  }, [list.photos, preload])

  function change(changes: Partial<PhotoFilters>) {
    setFilters({ ...filters, ...changes })
    setToday(localToday())
  }

  function clearShift() {
    change({ shiftId: '' })
    void navigate(managerViewPath('field-photos'), { replace: true })
  }

  const loadFirstPage = () => (page === 1 ? list.reload() : setPage(1))
  return { list, links, filters, change, clearShift, search, setSearch, setPage, loadFirstPage }
}

export type PhotoBrowser = ReturnType<typeof usePhotoBrowser>
