/*
 * Takes in the files that managers attach to communications. An upload starts as a reserved record
 * marked with `reserved_for_communication_at`, receives its bytes through the `/local` route, and
 * is confirmed by `/complete`. The later routes accept only records with that mark. Deleting and
 * the cleanup both ask `isInUse` first, so a file that a communication refers to stays.
 */
import type { CommunicationFile } from '@/training/communications/communication'
import { fillFile, reserveFile, type StoredFile, scanStatus, uploadedFile, uploadTarget } from '../business/files'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'

const UPLOADS = '/manager/communications/uploads'
const MAX_BYTES = 20 * 1024 * 1024
const DOWNLOAD_STATES = { pending: 'processing', scanning: 'processing', clean: 'ready', blocked: 'blocked' }

export function fileView(backend: Backend, file: StoredFile): CommunicationFile {
  const { id, name, size, content_type, uploaded_at } = file
  const scan_status = scanStatus(backend, file)
  const scan = {
    scan_status,
    download_status: DOWNLOAD_STATES[scan_status],
    is_download_ready: scan_status === 'clean',
  }
  return {
    id,
    file_name: name,
    original_filename: name,
    file_size: size,
    content_type,
    created_at: uploaded_at,
    ...scan,
  }
}

export const isInUse = ({ rows }: Pick<StaffRequest, 'rows'>, id: number) =>
  rows('communications', ({ file_id }) => file_id === id).length > 0

export function uploadRoutes(manager: StaffRoutes, backend: Backend) {
  // Finds the file within the tenant; one that was stored for another purpose answers 404 just
  // like one that does not exist.
  function uploadOf({ find, params }: StaffRequest) {
    const file = find('stored_files', params.id)
    return file.reserved_for_communication_at ? file : refuse(404, 'Not found.')
  }

  manager.post<{ filename: string; content_type: string; size: number }>(UPLOADS, ({ body, company, change, now }) => {
    // A missing name becomes empty and fails the check of the extension with 415; a missing size
    // counts as 0 and passes the limit.
    const { filename: name = '', content_type = '', size = 0 } = body
    if (!/\.(pdf|docx?|xlsx?|txt|jpe?g|png|webp)$/i.test(name)) refuse(415, 'This type of file cannot be shared.')
    if (size > MAX_BYTES) refuse(413, 'A file may have 20 MB at most.')
    const { id } = reserveFile(backend, { company_id: company.id, name, content_type, size })
    // Sets the mark that `uploadOf` and the cleanup look for; without it the next steps would
    // answer 404.
    const file = change('stored_files', id, { reserved_for_communication_at: now })
    return { file: fileView(backend, file), upload: uploadTarget(backend, file, `${UPLOADS}/${id}/local`) }
  })

  manager.post(`${UPLOADS}/:id/local`, async (request) => ({
    file: fileView(backend, await fillFile(backend, uploadOf(request).id, await uploadedFile(request.context))),
  }))

  manager.post(`${UPLOADS}/:id/complete`, (request) => {
    // Changes nothing: it answers 409 until the bytes are there.
    const file = uploadOf(request)
    return file.bytes ? { file: fileView(backend, file) } : refuse(409, 'The file has not arrived.')
  })

  manager.delete(`${UPLOADS}/:id`, (request) => {
    const { id } = uploadOf(request)
    if (isInUse(request, id)) refuse(409, 'This file is in use.')
    request.remove('stored_files', id)
  })

  manager.post(`${UPLOADS}/cleanup-orphans`, (request) => {
    const dayAgo = backend.now().minus({ days: 1 }).toISO() ?? ''
    // The day of grace spares files whose communication is still being written.
    const stale = request.rows(
      'stored_files',
      ({ id, reserved_for_communication_at: at }) => at && at < dayAgo && !isInUse(request, id),
    )
    for (const { id } of stale) request.remove('stored_files', id)
    // Counts as storage objects only files whose bytes arrived: three stale records, one never
    // filled, give 3 and 2.
    return { deleted_files: stale.length, deleted_storage_objects: stale.filter(({ bytes }) => bytes).length }
  })
}
