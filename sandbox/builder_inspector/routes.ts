/*
 * Serves a business's media library from the sandbox's store: upload, list, delete and load. The
 * first three routes take the business from the signed-in account through `companyOf`, while
 * loading takes it from the address and asks for no account. File contents stay in the table as
 * bytes, and `asItem` turns a row into what clients see. The checks rely on `refuse` not
 * returning.
 */
import { randomUUID } from 'node:crypto'
import type { Context } from 'hono'
import type { MediaItem } from '@/core/http/endpoints/mediaItem'
import type { SandboxArea } from '../core/area'
import { refuse, requireAccount } from '../core/session'

interface StoredMedia {
  id: number
  company_id: number
  stored_name: string
  original_name: string
  content_type: string
  bytes: Uint8Array<ArrayBuffer>
}

declare module '../core/store' {
  interface Tables {
    site_media: StoredMedia
  }
}

const MEDIA = '/api/website/media'
const MEGABYTE = 1024 * 1024
const LIMITS = new Map([
  ['image', 5 * MEGABYTE],
  ['video', 12 * MEGABYTE],
])

/**
 * Leaves out the bytes and the company, but puts the company's id into the address, where the
 * loading route needs it.
 */
const asItem = ({ bytes, company_id, ...media }: StoredMedia): MediaItem => ({
  ...media,
  size: bytes.length,
  url: `${MEDIA}/file/${company_id}/${media.stored_name}`,
})

/** A business's media library: its staff put pictures and videos in, and everybody may load them. */
export const mediaLibrary: SandboxArea = {
  routes(app, backend) {
    const media = backend.store.table('site_media')
    const companyOf = (context: Context, ...roles: ('manager' | 'recruiter')[]) =>
      requireAccount(context, backend, ...roles).company_id ?? refuse(403, 'You belong to no business.')

    app.post(MEDIA, async (context) => {
      const company_id = companyOf(context, 'manager', 'recruiter')
      const { file } = await context.req.parseBody()
      if (!file || typeof file === 'string') return refuse(400, 'The request has no file.')
      // `image/png` is looked up as `image` and may have 5 MB. A file of exactly the limit still
      // passes.
      const limit =
        LIMITS.get(file.type.split('/')[0] ?? '') ?? refuse(422, 'Only pictures and videos can be uploaded.')
      if (file.size > limit) return context.json({ error: 'The file is too large.' }, 413)
      // The random name prevents clashes between equal file names; only the ending is kept, so
      // `beach.jpg` becomes a UUID with `.jpg`.
      const stored = media.insert({
        company_id,
        stored_name: `${randomUUID()}${file.name.match(/\.\w+$/)?.[0] ?? ''}`,
        original_name: file.name,
        content_type: file.type,
        bytes: new Uint8Array(await file.arrayBuffer()),
      })
      return context.json({ items: [asItem(stored)] }, 201)
    })

    app.get(MEDIA, (context) => {
      const companyId = companyOf(context, 'manager')
      // Reversing gives the newest first only as long as the table lists rows in the order they
      // were added.
      const newestFirst = media.list((row) => row.company_id === companyId).reverse()
      const offset = Number(context.req.query('offset')) || 0
      // A limit that is missing, zero or not a number becomes 30. `total` counts all rows, not
      // just this page.
      const limit = Number(context.req.query('limit')) || 30
      return context.json({ items: newestFirst.slice(offset, offset + limit).map(asItem), total: newestFirst.length })
    })

    app.delete(`${MEDIA}/:id`, (context) => {
      const companyId = companyOf(context, 'manager')
      const id = context.req.param('id')
      // An unknown id and another business's file get the same answer, so nobody learns which ids
      // exist.
      if (media.get(id)?.company_id !== companyId) refuse(404, 'There is no such file.')
      media.remove(id)
      return context.json({ ok: true })
    })

    app.get(`${MEDIA}/file/:company/:name`, (context) => {
      const { company, name } = context.req.param()
      const file = media.find((row) => row.company_id === Number(company) && row.stored_name === name)
      if (!file) return refuse(404, 'There is no such file.')
      // An SVG picture may hold a script.
      return context.body(file.bytes, 200, { 'Content-Type': file.content_type, 'Content-Security-Policy': 'sandbox' })
    })
  },
}
