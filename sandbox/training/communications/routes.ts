/*
 * Serves announcements and shared files to the managers who publish them and to the employees they
 * are addressed to. One set of handlers is registered twice, once for each kind, and a small table
 * supplies the path segments and field names that differ. Every handler works on the same table,
 * so each lookup checks the kind as well as the id. Create and edit pass through one validating
 * merge, while the employee routes see a row only when it is published and its audience includes
 * the caller.
 */
import type { Hono } from 'hono'
import type {
  Announcement,
  CommunicationKind,
  CommunicationsSummary,
  SharedFile,
} from '@/training/communications/communication'
import { audiences, audienceType, reaches, type StoredAudience } from '../../business/audience'
import { fileUrl, scanStatus } from '../../business/files'
import { type StaffRequest, staffRoutes } from '../../business/staffRoutes'
import type { SandboxArea } from '../../core/area'
import type { Backend } from '../../core/backend'
import { mentions, only, pageOf } from '../../core/lists'
import { refuse } from '../../core/session'
import { type StoredCommunication, seedCommunications } from './data'
import { communicationUpload, fileView, isInUse, uploadRoutes } from './uploadRoutes'

/**
 * The request body with the fields of both kinds together, since the same handlers read `body` or
 * `description` depending on the kind.
 */
type Saved = Announcement & SharedFile & StoredAudience
type Request = StaffRequest<Saved>

/**
 * What differs between the kinds on the wire. For a shared file the stored `text` travels as
 * `description`, for an announcement as `body`.
 */
const NAMES = {
  announcement: { list: 'announcements', opened: 'attachment', textField: 'body', fileField: 'attachment_file_id' },
  file: { list: 'files', opened: 'document', textField: 'description', fileField: 'file_id' },
} as const

/**
 * Archived wins over published: a row with both flags set counts as archived and is no longer
 * shown to employees.
 */
function statusOf({ is_archived, is_published }: StoredCommunication) {
  if (is_archived) return 'archived'
  return is_published ? 'published' : 'draft'
}

function kindRoutes(app: Hono, backend: Backend, kind: CommunicationKind) {
  const manager = staffRoutes(app, backend)
  const employee = staffRoutes(app, backend, 'employee')
  const { list, opened, textField, fileField } = NAMES[kind]
  const path = `/manager/communications/${list}`

  const fileOf = ({ file_id }: StoredCommunication) => backend.store.table('stored_files').get(file_id)
  const scanOf = (row: StoredCommunication) => {
    const file = fileOf(row)
    return file && scanStatus(backend, file)
  }
  // Relies on rows being stored in the order they were added; no date is compared.
  const newestFirst = ({ rows }: Request) => rows('communications', (row) => row.kind === kind).reverse()
  // Ids are shared by both kinds, so the id of an announcement under the files path has to answer
  // 404 like an unknown one.
  const named = ({ find, params }: Request) => {
    const row = find('communications', params.id)
    return row.kind === kind ? row : refuse(404, 'Not found.')
  }

  // Turns a stored row into the shape of its kind. Only announcements carry a priority, and the
  // file view is null when no stored file is found.
  function content(row: StoredCommunication): Announcement | SharedFile {
    const { id, title, text, priority, category, file_id } = row
    const stored = fileOf(row)
    const file = stored ? fileView(backend, stored) : null
    return kind === 'file'
      ? { id, title, description: text, category, file_id, file }
      : { id, title, body: text, priority, attachment_file_id: file_id, attachment_file: file }
  }

  // The filters narrow the items, but the summary and the categories are taken from the whole
  // table, both kinds included, so the counts stay put while a manager filters.
  manager.get<Saved>(path, (request) => {
    const { query, rows } = request
    const { choices, describe } = audiences(request)
    // A filter that is absent or empty lets every row through.
    const fits = (name: string, value: unknown) => !query[name] || query[name] === value
    // Without a status, archived rows are hidden; `status=archived` is the way to see them. All
    // filters have to match at once.
    const found = newestFirst(request).filter(
      (row) =>
        (query.status ? fits('status', statusOf(row)) : !row.is_archived) &&
        fits('audience_type', audienceType(row)) &&
        fits('priority', row.priority) &&
        fits('category', row.category) &&
        fits('scan_status', scanOf(row)) &&
        mentions(query.search, row.title, row.text),
    )
    const active = rows('communications', (row) => !row.is_archived)
    const summary: CommunicationsSummary = {
      total_announcements: active.filter((row) => row.kind === 'announcement').length,
      total_shared_files: active.filter((row) => row.kind === 'file').length,
      pending_scan_files: active.filter((row) => scanOf(row) === 'scanning').length,
      blocked_files: active.filter((row) => scanOf(row) === 'blocked').length,
    }
    const { items, pagination } = pageOf(found, query)
    return {
      items: items.map((row) => ({
        ...content(row),
        ...describe(row),
        ...only(row, ['is_published', 'is_archived', 'created_by', 'created_at', 'updated_at']),
        status: statusOf(row),
      })),
      pagination,
      summary,
      context: { ...choices, categories: rows('communications').flatMap(({ category }) => category || []) },
    }
  })

  // Merges a request into a row for both create and edit, and returns a new object, so a refusal
  // leaves the stored row as it was.
  function withChanges<Row extends Omit<StoredCommunication, 'id' | 'company_id'>>(row: Row, request: Request): Row {
    const { body, now } = request
    // Leaving the field out keeps the current file, while null takes it off. For a shared file,
    // taking it off runs into the refusal below.
    const fileId = body[fileField] === undefined ? row.file_id : body[fileField]
    // A kept file is checked again too, so even an edit of the title needs the bytes to be there.
    if (fileId && !communicationUpload(request, fileId).bytes) refuse(409, 'The file has not arrived.')
    if (kind === 'file' && !fileId) refuse(400, 'A file is required.')
    const saved = {
      ...row,
      ...only(body, ['title', 'priority', 'category', 'department_ids', 'employee_ids', 'is_published', 'is_archived']),
      text: body[textField] ?? row.text,
      file_id: fileId || null,
      updated_at: now,
    }
    // Title and audience are judged on the merged row, not on the body alone.
    if (!saved.title.trim()) refuse(400, 'A title is required.')
    if (!saved.department_ids.length && !saved.employee_ids.length) refuse(400, 'An audience is required.')
    return saved
  }

  manager.post<Saved>(path, (request) => {
    const { me, now, add } = request
    // A post has to bring its own title and audience, since these blanks would be refused by
    // `withChanges`.
    const empty = {
      title: '',
      text: '',
      priority: 'normal',
      category: '',
      file_id: null,
      department_ids: [],
      employee_ids: [],
    }
    // The body may override the two flags, so a post can start as a draft. The kind, the author
    // and the creation time are not among the fields taken from it.
    const stamp = {
      kind,
      is_published: true,
      is_archived: false,
      created_by: me.full_name,
      created_at: now,
      updated_at: now,
    }
    return content(add('communications', withChanges({ ...empty, ...stamp }, request)))
  })
  manager.patch<Saved>(`${path}/:id`, (request) =>
    content(request.change('communications', request.params.id, withChanges(named(request), request))),
  )
  manager.delete<Saved>(`${path}/:id`, (request) => {
    const { id, file_id } = named(request)
    // The row goes first: `isInUse` would otherwise find this very row and the file would never be
    // removed. A file that another row still links to stays.
    request.remove('communications', id)
    if (file_id && !isInUse(request, file_id)) request.remove('stored_files', file_id)
  })

  // The one gate for employees, used by the list and by opening a file, so that both agree on what
  // the caller may see.
  const addressed = (request: Request) =>
    newestFirst(request).filter((row) => statusOf(row) === 'published' && reaches(row, request.me))

  employee.get<Saved>(`/employee/communications/${list}`, (request) =>
    pageOf(
      addressed(request).map((row) => ({ ...content(row), shared_by: row.created_by, shared_date: row.created_at })),
      request.query,
    ),
  )
  employee.get<Saved>(`/employee/communications/${list}/:id/${opened}`, (request) => {
    // Searching the addressed rows gives a draft, someone else's row and an unknown id the same
    // 404.
    const row = addressed(request).find(({ id }) => id === Number(request.params.id))
    const file = (row && fileOf(row)) ?? refuse(404, 'Not found.')
    // A file still being scanned is refused here just like a blocked one.
    return scanStatus(backend, file) === 'clean'
      ? { url: fileUrl(backend, file) }
      : refuse(403, 'This file has not passed the security check.')
  })
}

/** Announcements and shared files, for those who publish them and for their audiences. */
export const communications: SandboxArea = {
  seed: (backend) => backend.store.seedOnUse(['communications'], () => seedCommunications(backend)),
  routes(app, backend) {
    // Registered once, outside `kindRoutes`, because both kinds draw on the same uploads.
    uploadRoutes(staffRoutes(app, backend), backend)
    kindRoutes(app, backend, 'announcement')
    kindRoutes(app, backend, 'file')
  },
}
