/*
 * Reads and changes the announcements and files that managers publish and employees open, through
 * two parallel list addresses that differ in one word. Each row read gets its list's kind stamped
 * on, and the addresses of later requests are built from that kind and the row's id. The query
 * loads both lists as one result, while the manager's actions work on a single row. An upload
 * stands apart from both lists: it has its own address and yields a file record, whose id a caller
 * can then save with an item.
 */
import { sendToUploadTarget, type UploadProgress, type UploadTarget } from '@/core/files/upload'
import { allPages } from '@/core/http/allPages'
import { apiClient } from '@/core/http/apiClient'
import { createOrFind } from '@/core/http/createOrFind'
import { UserError } from '@/core/http/errorMessage'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { PagedListResponse } from '@/core/ui/table/PagedListFooter'
import { guessContentType, isScanInProgress } from '../files/scannedFile'
import type { ListsQuery } from '../files/usePolledLists'
import { readStored } from '../readStored'
import {
  type Communication,
  type CommunicationFile,
  type CommunicationKind,
  type CommunicationsContext,
  type CommunicationsSummary,
  fileOf,
} from './communication'

const LISTS = { announcement: 'announcements', file: 'files' }
const UPLOADS = '/manager/communications/uploads'

type Side = 'manager' | 'employee'
type Params = Record<string, string | number | undefined>
type ListAnswer = PagedListResponse<Communication, CommunicationsContext, CommunicationsSummary>

const listPath = (kind: CommunicationKind, side: Side = 'manager') => `/${side}/communications/${LISTS[kind]}`
/**
 * An omitted side falls through as undefined to the default of listPath, so announcement 7 is at
 * /manager/communications/announcements/7 unless the employee side is asked for.
 */
const rowPath = ({ kind, id }: Pick<Communication, 'kind' | 'id'>, side?: Side) =>
  `${listPath(kind, side)}/${pathSegment(id)}`

/** What the screens have shown, so that a new announcement is told from an older one of the same title. */
const known = new Set<unknown>()

async function readList(side: Side, kind: CommunicationKind, params: Params) {
  // An empty answer becomes an empty object, so callers can rely on a list of items even when
  // there is no body.
  const answer: ListAnswer = (await bodyOf(apiClient.get<ListAnswer>(listPath(kind, side), { params }))) || {}
  // The kind comes from the list that was asked, not from the server's row; rowPath and
  // fileAddress need it to find the row again.
  const items = (answer.items ?? []).map((row) => ({ ...row, kind }))
  for (const { id } of items) known.add(id)
  return { ...answer, items }
}

/**
 * The shared beginning of every key that communicationsQuery builds, so that invalidating it
 * reaches both sides and all filters and pages.
 */
export const allCommunicationQueries = { queryKey: ['communications'] }

export type CommunicationLists = Record<CommunicationKind, ListAnswer & { items: Communication[] }>

/** Both lists, which travel and fail together. */
export const communicationsQuery = (
  side: Side,
  params: Record<CommunicationKind, Params>,
): ListsQuery<CommunicationLists> => ({
  queryKey: [...allCommunicationQueries.queryKey, side, params],
  async queryFn() {
    // One failed list rejects the pair, so a caller does not get one list without the other.
    const [announcement, file] = await Promise.all([
      readList(side, 'announcement', params.announcement),
      readList(side, 'file', params.file),
    ])
    return { announcement, file }
  },
})

/**
 * Looks through the loaded rows of both lists, so a scan in the list that is not on screen counts
 * as well.
 */
export const hasRunningScan = ({ announcement, file }: CommunicationLists) =>
  [...announcement.items, ...file.items].some((row) => isScanInProgress(fileOf(row)))

export interface CleanupCounts {
  deleted_files?: number
  deleted_storage_objects?: number
  storage_delete_failures?: number
}

interface FileAnswer {
  file?: CommunicationFile
  upload?: UploadTarget
}

export const communicationsApi = {
  // Goes through the row's own list in pages of 100. The page numbers are spread after the filters
  // and so win over any of the same name.
  read: (row: Communication) =>
    readStored(row, async (filters) => {
      const pages = await allPages(
        (page) => readList('manager', row.kind, { ...filters, page, page_size: 100 }),
        ({ pagination }) => pagination?.total_pages,
      )
      return pages.flatMap(({ items }) => items)
    }),
  // A body with an id changes that item; an id of null creates one. The server's search may match
  // more loosely than wanted, so the rows it finds are narrowed to those with exactly the same
  // title.
  save: (kind: CommunicationKind, body: { id: number | null; title?: string }): Promise<unknown> =>
    body.id
      ? apiClient.patch(rowPath({ kind, id: body.id }), body)
      : createOrFind(
          () => apiClient.post(listPath(kind), body),
          async () => (await readList('manager', kind, { search: body.title, page_size: 100 })).items,
          ({ title }) => title === body.title,
          known,
        ),
  // The new value is the opposite of what the caller's copy says, so a row without the flag is
  // archived.
  toggleArchive: (row: Communication) => apiClient.patch(rowPath(row), { is_archived: !row.is_archived }),
  remove: (row: Communication) => apiClient.delete(rowPath(row)),

  // Three steps in a fixed order: reserve a record, send the bytes to the target that came with
  // it, then report completion. The later addresses need the id from the first step.
  async upload(chosen: File, onProgress?: UploadProgress): Promise<CommunicationFile> {
    const reserve = { filename: chosen.name, content_type: guessContentType(chosen), size: chosen.size }
    const { file, upload } = (await bodyOf(apiClient.post<FileAnswer>(UPLOADS, reserve))) || {}
    // Without both an id and a target there is nowhere to send the bytes, so it stops before the
    // transfer starts.
    if (!file?.id || !upload) throw new UserError('Upload could not be prepared.')
    const path = `${UPLOADS}/${pathSegment(file.id)}`
    const complete = () => bodyOf(apiClient.post<FileAnswer>(`${path}/complete`, {}))
    const stored = await sendToUploadTarget(upload, chosen, { localUrl: `${path}/local`, complete, onProgress })
    // The record from the end of the transfer is preferred, as it is newer; the reserved one
    // serves when that answer carries no file.
    return stored?.file ?? file
  },
  /** An upload that cannot be deleted now is left to the cleanup. */
  discardUpload: (id: number) => void apiClient.delete(`${UPLOADS}/${pathSegment(id)}`).catch(() => undefined),
  // An answer without a body gives an empty object, so each count may be undefined.
  cleanupStaleUploads: async () =>
    (await bodyOf(apiClient.post<CleanupCounts>(`${UPLOADS}/cleanup-orphans`, {}))) || {},

  /** The address at which an employee can open an item's file. */
  async fileAddress(row: Communication) {
    const path = `${rowPath(row, 'employee')}/${row.kind === 'announcement' ? 'attachment' : 'document'}`
    // Undefined when the answer is empty or has no address; the caller has to handle that.
    return (await bodyOf(apiClient.get<{ url?: string }>(path)))?.url
  },
}
