import { apiClient } from '@/core/http/apiClient'
import { isRecord } from '@/core/isRecord'

/** Sends a question, to the assistant of the tenant or, without one, of the platform. Resolves to its answer. */
export async function askAssistant(message: string, companySlug: string): Promise<string> {
  const { data } = await apiClient.post<unknown>(
    '/chat',
    { message },
    { noAuth: true, noCompanyHeader: true, headers: { 'X-Company-Slug': companySlug || undefined } },
  )
  if (!isRecord(data)) throw new Error('The answer cannot be read.')
  return typeof data.reply === 'string' ? data.reply : ''
}
