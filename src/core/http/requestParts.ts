import type { ApiResponse, companyIdHeader } from './apiClient'

export type CompanyId = Parameters<typeof companyIdHeader>[0]
export interface CompanyOption {
  companyId?: CompanyId
}

export const bodyOf = async <T>(answer: Promise<ApiResponse<T>>): Promise<T> => (await answer).data

/** A value as one segment of a request path; one that would lead to another path is refused. */
export function pathSegment(value: unknown): string {
  const text = String(value ?? '')
  if (['', '.', '..'].includes(text)) throw new Error(`"${text}" cannot be part of a request path.`)
  return encodeURIComponent(text)
}
