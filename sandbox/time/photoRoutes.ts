// The galleries of field photos: the manager's of the whole team, and each employee's own.
import type { ManagerPhotoPage } from '@/time/field_photos/managerPhotosApi'
import { fileUrl, scanStatus } from '../business/files'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import { fieldPhotoView, type StoredFieldPhoto } from '../business/timeRecords'
import type { Backend } from '../core/backend'
import { isOn, mentions, pageOf, sum, within } from '../core/lists'
import { refuse } from '../core/session'
import { dayOf } from '../core/zoneDay'
import { staffScope } from './staffScope'

/**
 * The power is taken before the product, so the quota is 524,288,000 bytes.
 */
const STORAGE = { storage_quota_bytes: 500 * 1024 ** 2, retention_days: 90 }

/**
 * Photos created at the same moment are ordered by id, the higher first, so the order stays the
 * same from page to page.
 */
const newestFirst = (photos: StoredFieldPhoto[]) =>
  photos.sort((a, b) => Date.parse(b.created_at) - Date.parse(a.created_at) || b.id - a.id)

/**
 * The filter mixes two kinds of value: 'captured' and 'missing' ask whether a latitude exists, and
 * anything else is compared with the permission state. A latitude of 0 counts as captured, since
 * only undefined means missing. An empty filter lets every photo through.
 */
function hasLocationStatus({ location }: StoredFieldPhoto, status?: string) {
  if (status === 'captured' || status === 'missing') return (location?.lat !== undefined) === (status === 'captured')
  return !status || location?.permission_state === status
}

function browse(backend: Backend, request: StaffRequest): ManagerPhotoPage {
  const { query, rows, find, company } = request
  // A shift's photos are found however old they are.
  const isWanted = ({ shift_id, created_at }: StoredFieldPhoto) =>
    query.shift_id
      ? shift_id === Number(query.shift_id)
      : within(dayOf(Date.parse(created_at), company.timezone).date, query.start_date, query.end_date)
  // Kept unfiltered because the storage figure below is summed over all of these photos, archived
  // ones included.
  const all = newestFirst(rows('field_photos'))
  // The archive flag must match exactly, so archived and current photos never share a list.
  const stored = all.filter(
    (photo) =>
      photo.is_archived === isOn(query.archived) && isWanted(photo) && hasLocationStatus(photo, query.location_status),
  )
  // Scan status and uploader name are read from the view, so these filters can only run after it
  // is built.
  const found = staffScope(request)(stored, (photo) => fieldPhotoView(backend, photo)).filter(
    (photo) =>
      (!query.status || photo.scan_status === query.status) &&
      mentions(query.search, photo.uploaded_by, photo.file_name, photo.note),
  )
  // Paging comes last, after all filters. The departments and employees offered as choices are not
  // narrowed by the query, so another one can still be picked.
  return {
    ...pageOf(found, query, 12),
    context: {
      departments: rows('departments').map(({ id, name }) => ({ id, name })),
      employees: rows('staff').map(({ id, full_name, department_id }) => ({ id, name: full_name, department_id })),
    },
    summary: { ...STORAGE, storage_used_bytes: sum(all, ({ file_id }) => find('stored_files', file_id).size) },
  }
}

export function photoRoutes(supervisor: StaffRoutes, employee: StaffRoutes, backend: Backend) {
  // Registers download and delete for one path. Both reach the photo through photoOf, so a check
  // made there guards both routes.
  function photoAt(routes: StaffRoutes, path: string, photoOf: (request: StaffRequest) => StoredFieldPhoto) {
    routes.get(`${path}/download`, (request) => {
      // The scan status is checked before the URL is made, so a photo that hasn't passed gets a
      // 409 and no link.
      const file = request.find('stored_files', photoOf(request).file_id)
      if (scanStatus(backend, file) !== 'clean') refuse(409, 'This photo has not passed its security check.')
      return { url: fileUrl(backend, file) }
    })
    routes.delete(path, (request) => {
      // The record and its file go together; a photo left without its file would break the storage
      // sum in browse, which looks up each file.
      const { id, file_id } = photoOf(request)
      request.remove('field_photos', id)
      request.remove('stored_files', file_id)
    })
  }

  supervisor.get('/manager/field-photos', (request) => browse(backend, request))
  supervisor.get('/manager/shifts/:id/field-photos', ({ find, rows, params }) => {
    // The stored id is used for the comparison below, because the path parameter may be text and
    // === doesn't convert.
    const { id } = find('shifts', params.id)
    const photos = newestFirst(rows('field_photos', ({ shift_id, is_archived }) => shift_id === id && !is_archived))
    return { count: photos.length, items: photos.map((photo) => fieldPhotoView(backend, photo)) }
  })
  // A body without the archived field takes the photo back out of the archive.
  supervisor.post('/manager/field-photos/:id/archive', ({ change, params, body }) => {
    change('field_photos', params.id, { is_archived: Boolean(body.archived) })
  })
  photoAt(supervisor, '/manager/field-photos/:id', ({ find, params }) => find('field_photos', params.id))

  // Employees see their archived photos as well, as only the owner is tested.
  employee.get('/employee/field-photos', ({ rows, me, query }) => {
    const { items, pagination } = pageOf(
      newestFirst(rows('field_photos', (one) => one.recruiter_id === me.id)),
      query,
      12,
    )
    return { items: items.map((photo) => fieldPhotoView(backend, photo)), pagination }
  })
  photoAt(employee, '/employee/field-photos/:id', ({ find, params, me }) => {
    // Someone else's photo is refused here, before download or delete touches its file.
    const photo = find('field_photos', params.id)
    return photo.recruiter_id === me.id ? photo : refuse(404, 'Not found.')
  })
}
