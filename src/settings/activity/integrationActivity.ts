import { apiClient } from '@/core/http/apiClient'

/** One export to an accounting system. */
export interface IntegrationActivityEntry {
  id: number
  created_at: string
  provider: string
  object_type: string
  status: string
  external_id?: string | null
  triggered_by?: { name?: string | null } | null
  error_message?: string | null
}

/** An empty value means all. */
export const unfilteredActivity = { provider: '', object_type: '', status: '', start_date: '', end_date: '' }
export type ActivityFilter = typeof unfilteredActivity

export const integrationProviderOptions = [
  { value: 'quickbooks', label: 'QuickBooks' },
  { value: 'xero', label: 'Xero' },
]

export const integrationObjectTypeOptions = [
  { value: 'payroll', label: 'Payroll' },
  { value: 'revenue', label: 'Revenue' },
  { value: 'sales_documents', label: 'Sales documents' },
]

export const integrationStatusOptions = [
  { value: 'success', label: 'Success' },
  { value: 'error', label: 'Error' },
  { value: 'pending', label: 'Pending' },
]

export async function listIntegrationActivity(params: ActivityFilter & { limit: number }) {
  const { data } = await apiClient.get<{ results?: IntegrationActivityEntry[] } | null>('/integrations/activity', {
    params,
  })
  return data?.results ?? []
}
