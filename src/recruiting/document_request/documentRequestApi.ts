/*
 * Reads a candidate's document request and uploads files to it, both as a guest identified by the
 * token in the path. Answers are brought into a dependable shape here, so components need not
 * check for missing lists.
 */
import { queryOptions } from '@tanstack/react-query'
import { type UploadProgress, withProgress } from '@/core/files/upload'
import { apiClient } from '@/core/http/apiClient'
import { pathSegment } from '@/core/http/requestParts'
import { isRecord } from '@/core/isRecord'
import type { DocumentRequestView, DocumentUploadError } from './documentRequest'

/**
 * Shared by both calls so that someone who is signed in still acts as a guest; the page test
 * checks that a manager's upload carries no authorization header.
 */
const asGuest = { noAuth: true, noCompanyHeader: true }
const path = (token: string) => `/api/document-requests/${pathSegment(token)}`

/** The refused files that an answer lists, be it a success or a failure. */
export const refusedFiles = (body: unknown): DocumentUploadError[] =>
  isRecord(body) && Array.isArray(body.errors) ? body.errors : []

export const documentRequestApi = {
  // An empty body becomes a null request with two empty lists, so callers can read length and map
  // at once.
  async get(token: string): Promise<DocumentRequestView> {
    const { data } = await apiClient.get<Partial<DocumentRequestView> | null>(path(token), asGuest)
    return {
      request: data?.request ?? null,
      attachments: Array.isArray(data?.attachments) ? data.attachments : [],
      uploads: Array.isArray(data?.uploads) ? data.uploads : [],
    }
  },
  async upload(token: string, files: File[], onProgress?: UploadProgress) {
    const form = new FormData()
    // Repeating one field name sends all the files in a single request.
    for (const file of files) form.append('documents', file)
    const { data } = await apiClient.post(`${path(token)}/upload`, form, { ...asGuest, ...withProgress(onProgress) })
    const refused = refusedFiles(data)
    // Assumes one listed error per refused file: 2 sent with 1 error gives true, 1 sent with 1
    // error gives false.
    return { refused, isAnyAccepted: refused.length < files.length }
  },
}

/**
 * The token is part of the key, so requests are cached apart and an upload reloads only its own.
 */
export const documentRequestQuery = (token: string) =>
  queryOptions({ queryKey: ['document-request', token], queryFn: () => documentRequestApi.get(token) })
