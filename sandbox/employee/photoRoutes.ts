/*
 * Lists and takes in the photos that employees attach to their own shifts. Both routes pass
 * through ownShift first, so somebody else's shift ends in a 404 before a photo is read or stored.
 * An upload is checked, stored as a file and then tied to the shift by a field_photos row, and
 * both routes hand rows out through fieldPhotoView.
 */
import type { PunchLocation } from '@/time/shared/punchLocations'
import { storeUpload, uploadedFile } from '../business/files'
import type { StaffRoutes } from '../business/staffRoutes'
import { fieldPhotoView } from '../business/timeRecords'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { ownShift } from './ownShifts'

const PHOTO_TYPES = ['image/jpeg', 'image/png', 'image/webp']
/**
 * This makes 10,485,760 bytes; a photo of exactly that size still passes, because only a larger
 * one is refused.
 */
const MOST_BYTES = 10 * 1024 ** 2

function locationIn(form: FormData): PunchLocation | null {
  const text = (name: string) => form.get(`location[${name}]`)?.toString()
  // A missing or empty field becomes undefined, since Number('') would give 0 and look like a real
  // coordinate. The text "0" isn't empty, so a latitude of 0 is kept.
  const number = (name: string) => (text(name) ? Number(text(name)) : undefined)
  const permission_state = text('permission_state') as PunchLocation['permission_state'] | undefined
  // Without a permission state the whole location is null, even when coordinates were sent along.
  if (!permission_state) return null
  return {
    permission_state,
    lat: number('lat'),
    lng: number('lng'),
    accuracy_m: number('accuracy_m'),
    captured_at: text('captured_at'),
    capture_delay_ms: number('capture_delay_ms'),
  }
}

export function photoRoutes(employee: StaffRoutes, backend: Backend) {
  const path = '/employee/shifts/:id/field-photos'

  employee.get(path, (request) => {
    const { id } = ownShift(request, request.params.id)
    const photos = request.rows('field_photos', ({ shift_id, is_archived }) => shift_id === id && !is_archived)
    const items = photos.map((photo) => fieldPhotoView(backend, photo))
    return { count: items.length, latest_uploaded_at: photos.at(-1)?.created_at ?? null, items }
  })

  employee.post(path, async (request) => {
    const { context, company, me, now, add } = request
    const shift = ownShift(request, request.params.id)
    const upload = await uploadedFile(context)
    // Type and size are checked before storeUpload, so that a refused photo leaves no stored file
    // behind.
    if (!PHOTO_TYPES.includes(upload.type)) refuse(415, 'Only JPG, PNG and WebP photos are accepted.')
    if (upload.size > MOST_BYTES) refuse(413, 'This photo is larger than 10 MB.')
    const form = await context.req.formData()
    const file = await storeUpload(backend, company.id, upload)
    const photo = add('field_photos', {
      shift_id: shift.id,
      recruiter_id: me.id,
      file_id: file.id,
      note: String(form.get('note') ?? ''),
      location: locationIn(form),
      is_archived: false,
      created_at: now,
    })
    return Response.json({ photo: fieldPhotoView(backend, photo) }, { status: 201 })
  })
}
