/*
 * Holds the requests for Zapier keys and hooks, their data types, and the rule that turns a hook's
 * last call into a status. The cards read through the two query objects and pass the same objects
 * to `invalidates` after a change, which ties each change to the list it affects.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { zapierTexts } from '@/core/i18n/resources/en/settings.zapier'
import { fill } from '@/core/i18n/useTexts'
import type { StatusColor } from '@/core/ui/StatusChip'

export interface ZapierApiKey {
  id: number
  label: string
  created_at?: string | null
  last_used_at?: string | null
  is_revoked: boolean
  /** Only in the answer to its creation. */
  api_key?: string
}

export interface ZapierHook {
  id: number
  event_type: string
  target_url: string
  created_at?: string | null
  last_called_at?: string | null
  last_status_code?: number | null
  last_error?: string | null
}

export interface NewHook {
  event_type: string
  target_url: string
  secret: string
}

const KEYS = '/integrations/zapier/api-keys'
const HOOKS = '/integrations/zapier/hooks'

export const zapierKeysQuery = queryOptions({
  queryKey: ['zapier-keys'],
  queryFn: async () => listIn<ZapierApiKey>(await bodyOf(apiClient.get(KEYS)), 'api_keys'),
})

export const zapierHooksQuery = queryOptions({
  queryKey: ['zapier-hooks'],
  queryFn: async () => listIn<ZapierHook>(await bodyOf(apiClient.get(HOOKS)), 'hooks'),
})

export const zapierApi = {
  // A blank label is replaced by a default name. The answer nests the name `api_key` twice: the
  // outer one is the key's record, returned here, and the plain key is the field inside it.
  createKey: async (label: string) =>
    (
      await bodyOf(
        apiClient.post<{ api_key?: ZapierApiKey }>(KEYS, { label: label.trim() || 'Zapier integration key' }),
      )
    )?.api_key,
  revokeKey: ({ id }: ZapierApiKey) => apiClient.delete(`${KEYS}/${pathSegment(id)}`),
  // A blank secret is sent as `undefined`, not as an empty string.
  addHook: ({ event_type, target_url, secret }: NewHook) =>
    apiClient.post(HOOKS, { event_type, target_url: target_url.trim(), secret: secret.trim() || undefined }),
  deleteHook: ({ id }: ZapierHook) => apiClient.delete(`${HOOKS}/${pathSegment(id)}`),
}

/** How a hook's last call went. */
export function hookStatus(
  { last_called_at, last_status_code, last_error }: ZapierHook,
  texts: (typeof zapierTexts)['english']['hooks']['calls'],
): { label: string; color?: StatusColor } {
  // A missing code counts as 0, which fits neither range below. So 204 is a success, 404 a warning
  // and 503 an error, while 302 or no code at all is decided by `last_error`.
  const code = last_status_code ?? 0
  if (!last_called_at) return { label: texts.never }
  const answer = fill(texts.code, { code })
  if (code >= 200 && code < 300) return { label: answer, color: 'success' }
  if (code >= 400) return { label: answer, color: code < 500 ? 'warning' : 'error' }
  return last_error ? { label: texts.error, color: 'error' } : { label: texts.done }
}
