/*
 * Gathers the requests behind the candidate profile, together with the cached queries that they
 * feed. The profile is addressed by email, most other calls by numeric id. Mutations leave the
 * cache alone, so callers must write accepted changes themselves, for the profile through
 * useCandidatePatch.
 */
import { queryOptions, useQueryClient } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { DocumentRequest } from '../document_request/documentRequest'
import type { Candidate, CandidateDetailsUpdate, CandidateReminder } from './candidate'
import { DEFAULT_RETENTION, type ResumePolicy } from './resumePolicy'

export interface ReminderBody {
  title: string
  message: string
  /**
   * Null when no time was entered, as notifyAtInUtc returns it.
   */
  notify_at: string | null
  /** As typed: the back end splits it at commas and line breaks. */
  recipients: string
}

export interface DocumentRequestDraft {
  subject: string
  message: string
  files: File[]
}

const POLICY = '/manager/candidates/resume-policy'
const profile = (email: string) => `/api/candidates/${pathSegment(email)}`
const managed = (id: number) => `/manager/candidates/${pathSegment(id)}`
const reminder = (id: number, reminderId: number) => `${managed(id)}/reminders/${pathSegment(reminderId)}`
const documentPath = (id: number) => `/manager/candidate-documents/${pathSegment(id)}`

/**
 * Resolves to undefined when the answer is empty or has no url, so callers must be ready for a
 * missing address.
 */
const urlAt = async (path: string, params?: Record<string, string | undefined>) =>
  (await bodyOf(apiClient.get<{ url?: string } | null>(path, { params })))?.url

/**
 * The body is partial because a snooze sends nothing but notify_at. An answer without a reminder
 * gives null.
 */
const postReminder = async (path: string, body: Partial<ReminderBody>) =>
  (await bodyOf(apiClient.post<{ reminder?: CandidateReminder } | null>(path, body)))?.reminder ?? null

export const candidateApi = {
  saveDetails: (email: string, details: CandidateDetailsUpdate) => apiClient.put(profile(email), details),
  requestConversion: (id: number) => apiClient.post(`/recruiter/candidates/${pathSegment(id)}/request-conversion`, {}),

  resumeUrl: (email: string, object_key?: string) => urlAt(`${profile(email)}/resume-url`, { object_key }),
  // Prefers the limit that the back end reports over the one asked for: if 10 is sent and 5 comes
  // back, 5 is the result. A returned 0 also counts, as ?? lets it through.
  updateRetention: async (retention_limit: number) =>
    (await bodyOf(apiClient.put<Partial<ResumePolicy> | null>(POLICY, { retention_limit })))?.retention_limit ??
    retention_limit,
  deleteOldResumes: (id: number) => apiClient.post(`${managed(id)}/resume-versions/cleanup`, {}),

  saveReminder: (id: number, body: ReminderBody) => postReminder(`${managed(id)}/reminders`, body),
  snoozeReminder: (id: number, reminderId: number, notify_at: string | null) =>
    postReminder(`${reminder(id, reminderId)}/snooze`, { notify_at }),
  cancelReminder: (id: number, reminderId: number) => apiClient.delete(reminder(id, reminderId)),

  sendDocumentRequest(id: number, { files, ...texts }: DocumentRequestDraft) {
    const form = new FormData()
    // Covers each field of the draft except files, and leaves out blank ones. Each must be a
    // string, since trim is called on it.
    for (const [name, text] of Object.entries(texts)) if (text.trim()) form.append(name, text.trim())
    // The same name is appended once per file, which sends them as a repeated field.
    for (const file of files) form.append('attachments', file)
    return apiClient.post(`${managed(id)}/document-requests`, form)
  },
  closeDocumentRequest: (requestId: number) =>
    apiClient.post(`/manager/candidate-document-requests/${pathSegment(requestId)}/close`),
  deleteDocumentRequest: (id: number, requestId: number) =>
    apiClient.delete(`${managed(id)}/document-requests/${pathSegment(requestId)}`),
  documentUrl: (documentId: number) => urlAt(`${documentPath(documentId)}/download`),
  deleteDocument: (documentId: number) => apiClient.delete(documentPath(documentId)),
}

/**
 * The email is part of the cache key, so a patch reaches the profile only with the very same
 * spelling.
 */
export const candidateQuery = (email: string) =>
  queryOptions({
    queryKey: ['candidate', email],
    async queryFn() {
      const candidate = await bodyOf(apiClient.get<Candidate | null>(profile(email)))
      // Makes an empty answer a failed query, so data is never null for those who read it.
      if (!candidate) throw new UserError('Candidate not found.')
      return candidate
    },
  })

/**
 * A constant without any candidate in its key, because the policy is the same for the whole
 * company.
 */
export const retentionQuery = queryOptions({
  queryKey: ['resume-retention'],
  queryFn: async () =>
    (await bodyOf(apiClient.get<Partial<ResumePolicy> | null>(POLICY)))?.retention_limit ?? DEFAULT_RETENTION,
})

export const documentRequestsQuery = (id: number) =>
  queryOptions({
    queryKey: ['candidate-document-requests', id],
    queryFn: async () =>
      listIn<DocumentRequest>(await bodyOf(apiClient.get(`${managed(id)}/document-requests`)), 'results'),
  })

/** Shows a change that the back end has accepted, without loading the profile anew. */
export function useCandidatePatch(email: string) {
  const queryClient = useQueryClient()
  // The merge is shallow: a nested object such as custom_data must be passed whole. If no profile
  // is cached, the updater returns undefined and the cache stays as it is.
  return (changes: Partial<Candidate>) =>
    void queryClient.setQueryData(
      candidateQuery(email).queryKey,
      (candidate) => candidate && { ...candidate, ...changes },
    )
}
