import { isScanBlocked } from '@/core/files/scanStatus'

/** One file of a document request. */
export interface CandidateDocument {
  id: number
  filename?: string
  /** "staff" for a file that came with the request; anything else is the candidate's. */
  uploaded_by?: string
  scan_status?: string | null
  uploaded_at?: string | null
  download_url?: string | null
}

/** Documents that staff ask of one candidate. Each reader is told only a part of it. */
export interface DocumentRequest {
  id: number
  subject?: string
  message?: string
  /** "sent", "returned" once the candidate has uploaded, or "closed". */
  status?: string
  token?: string
  created_at?: string
  returned_at?: string | null
  expires_at?: string | null
  expired?: boolean
  can_upload?: boolean
  company_name?: string
  company_slug?: string
  upload_url?: string | null
  files?: CandidateDocument[]
}

export interface DocumentRequestView {
  request: DocumentRequest | null
  /** What came with the request. */
  attachments: CandidateDocument[]
  /** What the candidate has sent. */
  uploads: CandidateDocument[]
}

export interface DocumentUploadError {
  filename?: string
  error: string
}

/** Files that were sent together may be stamped a moment apart. */
const SAME_UPLOAD_MS = 2000

/** The blocked files of the candidate's latest upload; earlier ones have been answered by it, though they stay listed. */
export function filesToReplace(uploads: CandidateDocument[]): CandidateDocument[] {
  const timeOf = ({ uploaded_at }: CandidateDocument) => Date.parse(uploaded_at ?? '') || 0
  const latest = Math.max(...uploads.map(timeOf))
  return uploads.filter((upload) => isScanBlocked(upload.scan_status) && latest - timeOf(upload) <= SAME_UPLOAD_MS)
}
