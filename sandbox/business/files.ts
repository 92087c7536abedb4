import { randomUUID } from 'node:crypto'
import type { Context, Hono } from 'hono'
import type { Backend } from '../core/backend'
import { fileAnswer } from '../core/fileAnswers'
import { refuse } from '../core/session'
import type { OfTenant } from '../core/store'

/** Every uploaded file, whichever record it belongs to. */
export interface StoredFile extends OfTenant {
  name: string
  content_type: string
  size: number
  /** Null while the file is only reserved. */
  bytes: Uint8Array | null
  /** Opens it without a session, like a signed address. */
  token: string
  uploaded_at: string | null
  /** When its security scan is over. */
  scanned_at: string | null
}

declare module '../core/store' {
  interface Tables {
    stored_files: StoredFile
  }
}

const SCAN_SECONDS = 3
/** The scanner's whole wisdom. */
const DANGEROUS_NAME = /virus|blocked/i

export const reserveFile = (
  { store }: Backend,
  fields: Pick<StoredFile, 'company_id' | 'name' | 'content_type' | 'size'>,
) =>
  store
    .table('stored_files')
    .insert({ ...fields, bytes: null, token: randomUUID(), uploaded_at: null, scanned_at: null })

/** Takes a reserved file's content and starts its scan. */
export async function fillFile({ store, now }: Backend, id: number, upload: Blob, scanSeconds = SCAN_SECONDS) {
  const bytes = new Uint8Array(await upload.arrayBuffer())
  const times = { uploaded_at: now().toISO(), scanned_at: now().plus({ seconds: scanSeconds }).toISO() }
  return store.table('stored_files').update(id, { bytes, size: bytes.length, ...times }) as StoredFile
}

/** Stores a file that came in one step. Pictures that are shown at once pass 0 as their scan's time. */
export function storeUpload(backend: Backend, company_id: number, upload: File, scanSeconds?: number) {
  const { id } = reserveFile(backend, { company_id, name: upload.name, content_type: upload.type, size: upload.size })
  return fillFile(backend, id, upload, scanSeconds)
}

/** A demo file whose scan is long over. */
export function seedFile(
  { store, now }: Backend,
  company_id: number,
  name: string,
  content: string | Uint8Array,
  content_type = 'text/plain',
) {
  const bytes = typeof content === 'string' ? new TextEncoder().encode(content) : content
  const at = now().minus({ days: 3 }).toISO()
  return store.table('stored_files').insert({
    company_id,
    name,
    content_type,
    size: bytes.length,
    bytes,
    token: randomUUID(),
    uploaded_at: at,
    scanned_at: at,
  })
}

/** The file of a multipart request. */
export async function uploadedFile(context: Context, field = 'file'): Promise<File> {
  const part = (await context.req.formData().catch(() => null))?.get(field)
  return part && typeof part !== 'string' ? part : refuse(400, 'No file was sent.')
}

export function scanStatus({ now }: Backend, { scanned_at, name }: StoredFile) {
  if (!scanned_at) return 'pending'
  if (Date.parse(scanned_at) > now().toMillis()) return 'scanning'
  return DANGEROUS_NAME.test(name) ? 'blocked' : 'clean'
}

const DOWNLOAD_STATES = { pending: 'processing', scanning: 'processing', clean: 'ready', blocked: 'blocked' }

/** What a file's record tells of its scan. */
export function scanFields(backend: Backend, file: StoredFile) {
  const scan_status = scanStatus(backend, file)
  return { scan_status, download_status: DOWNLOAD_STATES[scan_status], is_download_ready: scan_status === 'clean' }
}

export const fileUrl = ({ apiOrigin }: Backend, { token, name }: StoredFile) =>
  `${apiOrigin}/stored-files/${token}/${encodeURIComponent(name)}`

/** The file itself, unless its scan forbids it. */
export function storedFileAnswer(backend: Backend, file: StoredFile, disposition?: 'inline') {
  const status = scanStatus(backend, file)
  if (status === 'blocked') refuse(403, 'This file was blocked by the security check.')
  if (status !== 'clean' || !file.bytes) refuse(409, 'The security check of this file is still running.')
  return fileAnswer(file.name, file.content_type || 'application/octet-stream', file.bytes, disposition)
}

/** Where to send a reserved file. PDFs go to the object store, on another origin, and all else to `localUrl`: so both ways get used. */
export function uploadTarget({ apiOrigin }: Backend, file: StoredFile, localUrl: string) {
  if (file.content_type !== 'application/pdf')
    return { provider: 'local', method: 'POST', url: localUrl, fields: {}, headers: {} }
  const url = `${apiOrigin.replace('//localhost', '//127.0.0.1')}/object-store`
  return { provider: 's3', method: 'POST', url, fields: { key: file.token }, headers: {} }
}

export function fileRoutes(app: Hono, backend: Backend) {
  const byToken = (token: unknown) =>
    backend.store.table('stored_files').find((file) => file.token === token) ?? refuse(404, 'There is no such file.')

  app.get('/stored-files/:token/:name', (context) =>
    storedFileAnswer(backend, byToken(context.req.param('token')), 'inline'),
  )

  app.post('/object-store', async (context) => {
    if (context.req.header('Authorization') || context.req.header('X-Company-Id'))
      refuse(400, 'The object store must never see a session.')
    const upload = await uploadedFile(context)
    await fillFile(backend, byToken((await context.req.formData()).get('key')).id, upload)
    return context.body(null, 204)
  })
}
