import { apiClient, companyIdHeader } from '@/core/http/apiClient'
import type { CompanyId } from '@/core/http/requestParts'

/** The settings of the site's chat assistant. Both operations resolve to the full response. */
export const chatbotSettingsApi = {
  getSettings: <T = unknown>(companyId?: CompanyId) =>
    apiClient.get<T>('/api/chatbot/settings', { ...companyIdHeader(companyId), params: { _ts: Date.now() } }),
  saveSettings: <T = unknown>(companyId: CompanyId, settings: unknown) =>
    apiClient.put<T>('/api/chatbot/settings', settings, companyIdHeader(companyId)),
}
