import { apiClient, companyIdHeader } from '@/core/http/apiClient'
import type { CompanyId } from '@/core/http/requestParts'
import type { ChatbotSettings } from '@/public_site/shared/chatbotSettings'

/** The settings of the site's chat assistant. Both operations resolve to the full response. */
export const chatbotSettingsApi = {
  getSettings: (companyId?: CompanyId) =>
    apiClient.get<Partial<ChatbotSettings> | null>('/api/chatbot/settings', {
      ...companyIdHeader(companyId),
      params: { _ts: Date.now() },
    }),
  saveSettings: (companyId: CompanyId, settings: Partial<ChatbotSettings>) =>
    apiClient.put<Partial<ChatbotSettings> | null>('/api/chatbot/settings', settings, companyIdHeader(companyId)),
}
