/*
 * Takes in the files that announcements and shares link to. A manager reserves a file by name and
 * size, sends its bytes, confirms that they arrived, and then saves the id in a communication. A
 * mark set on reservation tells these files from the tenant's others, and every later step depends
 * on it. Files that no communication links to can be deleted singly or swept up by the cleanup.
 */
import type { CommunicationFile } from '@/training/communications/communication'
import { fillFile, reserveFile, type StoredFile, scanFields, uploadedFile, uploadTarget } from '../../business/files'
import type { StaffRequest, StaffRoutes } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'

const UPLOADS = '/manager/communications/uploads'
/**
 * 20,971,520 bytes; a declared size of exactly that still passes.
 */
const MAX_BYTES = 20 * 1024 * 1024

export function fileView(backend: Backend, file: StoredFile): CommunicationFile {
  const { id, name, size, content_type, uploaded_at } = file
  return {
    id,
    file_name: name,
    original_filename: name,
    file_size: size,
    content_type,
    created_at: uploaded_at,
    ...scanFields(backend, file),
  }
}

/**
 * Drafts and archived rows count as use too, so their files survive deletion and cleanup.
 */
export const isInUse = ({ rows }: Pick<StaffRequest, 'rows'>, id: number) =>
  rows('communications', ({ file_id }) => file_id === id).length > 0

/** One of this area's own uploads: the tenant's other files (a résumé, a doctor's note) are not for sharing. */
export function communicationUpload({ find }: Pick<StaffRequest, 'find'>, id: number | string | undefined) {
  const file = find('stored_files', id)
  // An unmarked file gets the same answer as a missing one, which does not reveal that it exists.
  return file.reserved_for_communication_at ? file : refuse(404, 'Not found.')
}

export function uploadRoutes(manager: StaffRoutes, backend: Backend) {
  const uploadOf = (request: StaffRequest) => communicationUpload(request, request.params.id)

  manager.post<{ filename: string; content_type: string; size: number }>(UPLOADS, ({ body, company, change, now }) => {
    const { filename: name = '', content_type = '', size = 0 } = body
    // The ending of the name decides, in either case: `Plan.DOCX` passes, and a missing name
    // becomes empty and is refused.
    if (!/\.(pdf|docx?|xlsx?|txt|jpe?g|png|webp)$/i.test(name)) refuse(415, 'This type of file cannot be shared.')
    if (size > MAX_BYTES) refuse(413, 'A file may have 20 MB at most.')
    const { id } = reserveFile(backend, { company_id: company.id, name, content_type, size })
    // Has to follow the reservation at once, as the routes below find the file only by this mark.
    const file = change('stored_files', id, { reserved_for_communication_at: now })
    return { file: fileView(backend, file), upload: uploadTarget(backend, file, `${UPLOADS}/${id}/local`) }
  })

  manager.post(`${UPLOADS}/:id/local`, async (request) => ({
    file: fileView(backend, await fillFile(backend, uploadOf(request).id, await uploadedFile(request.context))),
  }))

  // Changes nothing; it only reports whether the bytes are there.
  manager.post(`${UPLOADS}/:id/complete`, (request) => {
    const file = uploadOf(request)
    return file.bytes ? { file: fileView(backend, file) } : refuse(409, 'The file has not arrived.')
  })

  manager.delete(`${UPLOADS}/:id`, (request) => {
    const { id } = uploadOf(request)
    if (isInUse(request, id)) refuse(409, 'This file is in use.')
    request.remove('stored_files', id)
  })

  manager.post(`${UPLOADS}/cleanup-orphans`, (request) => {
    // Times are compared as text, which works as long as both are ISO strings of the same form and
    // offset.
    const dayAgo = backend.now().minus({ days: 1 }).toISO() ?? ''
    const stale = request.rows(
      'stored_files',
      ({ id, reserved_for_communication_at: at }) => at && at < dayAgo && !isInUse(request, id),
    )
    for (const { id } of stale) request.remove('stored_files', id)
    // A reservation whose bytes never came counts as a file but not as a storage object: two stale
    // files, one of them filled, give 2 and 1.
    return { deleted_files: stale.length, deleted_storage_objects: stale.filter(({ bytes }) => bytes).length }
  })
}
