import { useQuery } from '@tanstack/react-query'
import { bodyOf } from '@/core/http/requestParts'
import { SettingsCard } from '@/core/ui/form/SettingsCard'
import { useRefreshPublicSite } from '../publishing/useRefreshPublicSite'
import { ChatbotFields } from './ChatbotFields'
import { type ChatbotFormValues, chatbotBody, chatbotFormValues } from './chatbotForm'
import { chatbotSettingsApi } from './chatbotSettingsApi'
import { chatbotSettingsQuery } from './chatbotSettingsQuery'

export function ChatbotSettingsCard({ companyId }: { companyId: number }) {
  const query = useQuery(chatbotSettingsQuery(companyId))
  const refreshPublicSite = useRefreshPublicSite(companyId)

  async function save(values: ChatbotFormValues) {
    const body = chatbotBody(values)
    const stored = await bodyOf(chatbotSettingsApi.saveSettings(companyId, body))
    await refreshPublicSite()
    return chatbotFormValues(stored || body)
  }

  return (
    <SettingsCard
      title="Chatbot"
      description="Control the assistant shown on your public website."
      query={query}
      loadFailureText="Unable to load chatbot settings."
      save={{ mutationFn: save, successText: 'Chatbot settings saved.' }}
      storedValues={(stored) => stored}
      saveLabel="Save chatbot settings"
      busyLabel="Saving…"
      saveFailureText="Unable to save chatbot settings."
    >
      {({ control }) => <ChatbotFields control={control} />}
    </SettingsCard>
  )
}
