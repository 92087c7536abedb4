/*
 * Loads, edits and saves the chat assistant's settings for one company. The query delivers ready
 * form values, `SettingsCard` runs the form around `ChatbotFields`, and `save` turns the values
 * into a request body and the answer back into values.
 */
import { useQuery } from '@tanstack/react-query'
import { bodyOf } from '@/core/http/requestParts'
import { chatbotTexts } from '@/core/i18n/resources/en/management.website.assistant'
import { useTexts } from '@/core/i18n/useTexts'
import { SettingsCard } from '@/core/ui/form/SettingsCard'
import { useRefreshPublicSite } from '../publishing/useRefreshPublicSite'
import { ChatbotFields } from './ChatbotFields'
import { type ChatbotFormValues, chatbotBody, chatbotFormValues } from './chatbotForm'
import { chatbotSettingsApi } from './chatbotSettingsApi'
import { chatbotSettingsQuery } from './chatbotSettingsQuery'

export function ChatbotSettingsCard({ companyId }: { companyId: number }) {
  const texts = useTexts(chatbotTexts)
  const query = useQuery(chatbotSettingsQuery(companyId))
  const refreshPublicSite = useRefreshPublicSite(companyId)

  async function save(values: ChatbotFormValues) {
    const body = chatbotBody(values)
    // Must come before the refresh, which is meant to follow stored settings; a failed request
    // throws here and no refresh is started.
    const stored = await bodyOf(chatbotSettingsApi.saveSettings(companyId, body))
    await refreshPublicSite()
    // An answer without a body falls back to what was sent, so the result still has the trimmed
    // and capped replies. That body carries no `updated_at`, which then becomes null.
    return chatbotFormValues(stored || body)
  }

  return (
    <SettingsCard
      title={texts.title}
      description={texts.description}
      query={query}
      loadFailureText={texts.loadFailed}
      save={{ mutationFn: save, successText: texts.saved }}
      storedValues={(stored) => stored}
      saveLabel={texts.save}
      busyLabel={texts.saving}
      saveFailureText={texts.saveFailed}
    >
      {({ control }) => <ChatbotFields control={control} />}
    </SettingsCard>
  )
}
