import { type ApiRequestOptions, apiClient } from '../http/apiClient'

/** Where a reserved file is to be sent, as the back end names it. */
export interface UploadTarget {
  provider?: string | null
  method?: string | null
  url?: string | null
  fields?: Record<string, unknown> | null
  headers?: Record<string, string> | null
}

/** Told how far an upload has come, from 0 to 100. */
export type UploadProgress = (percent: number) => void

/** A multipart body; empty values are left out. */
export function formOf(parts: Record<string, unknown>): FormData {
  const form = new FormData()
  for (const [name, value] of Object.entries(parts))
    if (value !== null && value !== undefined) form.append(name, value instanceof Blob ? value : String(value))
  return form
}

/** The request option that reports progress. */
export const withProgress = (onProgress?: UploadProgress): ApiRequestOptions =>
  onProgress
    ? { onUploadProgress: ({ loaded, total }) => onProgress(total ? Math.round((loaded / total) * 100) : 0) }
    : {}

interface Steps<Answer> {
  /** Where the back end takes the file itself, when the target names no address. */
  localUrl: string
  /** Tells the back end that the object store has the file. */
  complete: () => Promise<Answer>
  /** Further parts and options of the request to the back end. */
  localParts?: Record<string, unknown>
  localOptions?: ApiRequestOptions
  onProgress?: UploadProgress
  signal?: AbortSignal
}

/** The second step of an upload: straight to the object store, which never sees the session, or to the back end. */
export async function sendToUploadTarget<Answer>(
  target: UploadTarget | null | undefined,
  file: File,
  steps: Steps<Answer>,
): Promise<Answer> {
  const options = { ...withProgress(steps.onProgress), signal: steps.signal }
  if (target?.provider?.toLowerCase() !== 's3') {
    const form = formOf({ ...steps.localParts, file })
    return (await apiClient.post<Answer>(target?.url || steps.localUrl, form, { ...steps.localOptions, ...options }))
      .data
  }
  await apiClient.request({
    ...options,
    method: target.method || 'POST',
    url: target.url ?? '',
    data: formOf({ ...target.fields, file }),
    headers: target.headers ?? undefined,
    responseType: 'text',
    noAuth: true,
    noCompanyHeader: true,
  })
  return steps.complete()
}
