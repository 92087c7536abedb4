/*
 * Carries a communication through its editor: a row becomes a form, the form is checked, and then
 * it is turned into a request body. One form type serves both kinds, so the body text and the file
 * id have neutral names here and get their kind's field names only when sent. The wording that
 * differs between the two editors is kept alongside.
 */
import { type Audience, hasAudience } from '../audience/AudiencePicker'
import { type Communication, type CommunicationFile, type CommunicationKind, fileOf, textOf } from './communication'

/** What both editors hold; each shows and sends its own part of it. */
export interface CommunicationForm extends Audience {
  id: number | null
  title: string
  text: string
  priority: string
  category: string
  /**
   * This id is what gets sent and checked, while the file beside it is there for display. The two
   * have to change together.
   */
  fileId: number | null
  file: CommunicationFile | null
  is_published: boolean
  is_archived: boolean
}

/**
 * A new form starts as published with normal priority. An existing row keeps its own state, and
 * there a missing published flag counts as false. The file id is taken from whichever of the two
 * id fields is filled.
 */
export const formOf = (row?: Communication): CommunicationForm => ({
  id: row?.id ?? null,
  title: row?.title ?? '',
  text: row ? textOf(row) : '',
  priority: row?.priority || 'normal',
  category: row?.category ?? '',
  fileId: row?.attachment_file_id || row?.file_id || null,
  file: row ? fileOf(row) : null,
  department_ids: row?.departments?.map(({ id }) => id) ?? [],
  employee_ids: row?.employees?.map(({ id }) => id) ?? [],
  is_published: row ? Boolean(row.is_published) : true,
  is_archived: Boolean(row?.is_archived),
})

/** The first thing that keeps a form from being saved. */
export function formProblem(kind: CommunicationKind, form: CommunicationForm): string | undefined {
  // Whitespace counts as empty. An announcement without a title stops here, so the separate title
  // check below is reached with an empty title only by shared files. A file form with fileId 7 and
  // a blank title gets 'Title is required.'
  if (kind === 'announcement' && !(form.title.trim() && form.text.trim())) return 'Title and message are required.'
  if (kind === 'file' && !form.fileId) return 'Upload a file before sharing it.'
  if (!form.title.trim()) return 'Title is required.'
  // The audience comes last, so it is asked for once everything else is filled in.
  return hasAudience(form) ? undefined : 'Choose at least one department or employee audience.'
}

/**
 * Drops the file object and renames text and fileId for the kind. Everything not named in the
 * parameter, such as the id, title, flags and audience, goes out for both kinds, so a field added
 * to the form is sent too unless it is taken out here.
 */
export function requestBody(
  kind: CommunicationKind,
  { text, priority, category, fileId, file: _, ...shared }: CommunicationForm,
) {
  return kind === 'announcement'
    ? { ...shared, body: text, priority, attachment_file_id: fileId }
    : { ...shared, description: text, category, file_id: fileId }
}

/**
 * A shared file cannot be saved without an upload, so its text mentions the check without testing
 * for a file.
 */
export function savedText(kind: CommunicationKind, { fileId }: CommunicationForm) {
  if (kind === 'file') return 'Shared file saved. File will become available after the security check.'
  return fileId
    ? 'Announcement saved. Attachment will become available after the security check.'
    : 'Announcement saved.'
}

export const editorTexts = {
  announcement: {
    create: 'New announcement',
    edit: 'Edit announcement',
    upload: 'Upload attachment',
    replace: 'Replace attachment',
    pending: 'Uploaded. Security check in progress. It will not be sent until you save this announcement.',
    audience:
      'Choose departments, employees, or both. Employees included by department do not need to be selected again.',
    failure: 'Unable to save announcement.',
  },
  file: {
    create: 'Share file',
    edit: 'Edit shared file',
    upload: 'Upload file',
    replace: 'Replace file',
    pending:
      'Uploaded. Security check in progress. It will not appear in Shared Files or employee Communications until you save this share.',
    audience:
      'Choose departments, employees, or both. This does not create training progress or completion requirements.',
    failure: 'Unable to save shared file.',
  },
}
