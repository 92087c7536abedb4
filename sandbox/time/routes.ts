import { fileUrl, scanStatus } from '../business/files'
import { staffRoutes } from '../business/staffRoutes'
import { fieldPhotoView, timePolicyOf } from '../business/timeRecords'
import type { SandboxArea } from '../core/area'
import { refuse } from '../core/session'
import { listTimeEntries } from './entries'

/** The manager's side of the clock. */
export const timeTracking: SandboxArea = {
  routes(app, backend) {
    const supervisor = staffRoutes(app, backend, 'can_manage_shifts')

    supervisor.get('/manager/time-entries', (request) => listTimeEntries(backend, request))
    supervisor.get('/manager/time-tracking-policy', ({ company }) => ({ policy: timePolicyOf(backend, company.id) }))
    supervisor.get('/manager/shifts/:id/field-photos', ({ find, rows, params }) => {
      const { id } = find('shifts', params.id)
      const photos = rows('field_photos', ({ shift_id, is_archived }) => shift_id === id && !is_archived).reverse()
      return { count: photos.length, items: photos.map((photo) => fieldPhotoView(backend, photo)) }
    })
    supervisor.get('/manager/field-photos/:id/download', ({ find, params }) => {
      const file = find('stored_files', find('field_photos', params.id).file_id)
      if (scanStatus(backend, file) !== 'clean') refuse(409, 'This photo has not passed its security check.')
      return { url: fileUrl(backend, file) }
    })
  },
}
