// The supporting document of a leave request: its record, its label and its download.
import { type LaterTab, openLaterTab } from '@/core/files/laterTab'
import { fileNameOf, saveFile } from '@/core/files/saveFile'
import { type ApiResponse, apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { isRecord } from '@/core/isRecord'
import { staffFileUrl } from '@/manager/shared/absoluteMediaUrl'

export interface LeaveAttachment {
  present: boolean
  file_name: string | null
  content_type: string | null
  supporting_doc: string | null
}

/** A row tells of its document in a nested record, which wins, or in flat fields. */
export interface LeaveAttachmentRow {
  attachment?: Partial<LeaveAttachment> | null
  attachment_present?: boolean | null
  attachment_file_name?: string | null
  attachment_content_type?: string | null
  supporting_doc?: string | null
}

export function normalizeLeaveAttachment(row?: LeaveAttachmentRow | null): LeaveAttachment {
  const nested = row?.attachment
  const fileName = nested?.file_name ?? row?.attachment_file_name ?? row?.supporting_doc
  const contentType = nested?.content_type ?? row?.attachment_content_type
  const document = nested?.supporting_doc ?? row?.supporting_doc ?? fileName
  return {
    present: Boolean(nested?.present ?? row?.attachment_present ?? fileName ?? contentType ?? document),
    file_name: fileName || null,
    content_type: contentType || null,
    supporting_doc: document || null,
  }
}

export function leaveAttachmentLabel(attachment?: Partial<LeaveAttachment> | null): string {
  if (!attachment?.present) return 'No supporting document'
  return attachment.file_name || attachment.supporting_doc || 'Supporting document attached'
}

type LeaveAttachmentDownload =
  { kind: 'url'; url: string; fileName: string } | { kind: 'blob'; blob: Blob; fileName: string } | { kind: 'unknown' }

const FALLBACK_NAME = 'leave-attachment'

function linkedDownload(body: unknown): LeaveAttachmentDownload {
  if (!isRecord(body) || typeof body.url !== 'string') return { kind: 'unknown' }
  const name = body.file_name || (isRecord(body.attachment) && body.attachment.file_name)
  return { kind: 'url', url: body.url, fileName: String(name || FALLBACK_NAME) }
}

/** The back end answers with the file itself, or with JSON that says where it lies. */
export async function resolveLeaveAttachmentDownload(answer: ApiResponse<Blob>): Promise<LeaveAttachmentDownload> {
  const { data: blob, headers } = answer
  const type = headers['content-type'] || blob.type
  if (type.includes('application/json')) return linkedDownload(JSON.parse((await blob.text()) || '{}'))
  return { kind: 'blob', blob, fileName: fileNameOf(answer) || FALLBACK_NAME }
}

/** False when there was nothing to open or save. */
function openLeaveAttachmentDownload(download: LeaveAttachmentDownload, tab: LaterTab): boolean {
  if (download.kind === 'url' && /^(https?:\/\/|\/)/i.test(download.url)) return tab.show(staffFileUrl(download.url))
  tab.close()
  if (download.kind !== 'blob') return false
  saveFile(download.blob, download.fileName)
  return true
}

/** Fetches the document at a request's attachment path and opens or saves it. Open `tab` within the click. */
export async function downloadLeaveAttachment({ path, tab = openLaterTab() }: { path: string; tab?: LaterTab }) {
  try {
    const download = await resolveLeaveAttachmentDownload(await apiClient.get<Blob>(path, { responseType: 'blob' }))
    if (!openLeaveAttachmentDownload(download, tab)) throw new UserError('Document is not available.')
  } catch (error) {
    tab.close()
    throw error
  }
}
