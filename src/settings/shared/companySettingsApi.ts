import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'

/** The tenant's workspace settings. */
export interface CompanySettings {
  workspace_name: string
  language: string
  theme: string
  text_theme: string
  primary_color: string
  default_profession: string
  /** These limit clients who cancel or move a booking themselves. */
  cancellation_window_hours: number
  max_cancels_per_month: number
  reschedule_window_hours: number
  max_reschedules_per_month: number
  /** These are only read. */
  is_manager: boolean
  effective_profession: string
  profession: string
  slug: string
}

/** An answer may lack any key. */
export type StoredCompanySettings = { [Key in keyof CompanySettings]?: CompanySettings[Key] | null }

export const companySettingsApi = {
  get: async () => (await apiClient.get<StoredCompanySettings | null>('/settings')).data || {},
  /** Each screen sends its own keys; the others keep their stored values. */
  update: async (changes: StoredCompanySettings) => void (await apiClient.post('/settings', changes)),
}

export const companySettingsQuery = queryOptions({ queryKey: ['company-settings'], queryFn: companySettingsApi.get })
