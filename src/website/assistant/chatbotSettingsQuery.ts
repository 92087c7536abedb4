/*
 * Loads one company's chatbot settings and converts them before they are cached, so readers of
 * this key get form values and not the server's shape.
 */
import { queryOptions } from '@tanstack/react-query'
import { bodyOf } from '@/core/http/requestParts'
import { loadedOnce } from '../shared/websiteSettingsQuery'
import { chatbotFormValues } from './chatbotForm'
import { chatbotSettingsApi } from './chatbotSettingsApi'

export const chatbotSettingsQuery = (companyId: number) =>
  queryOptions({
    queryKey: ['website', companyId, 'chatbot'],
    queryFn: async () => chatbotFormValues(await bodyOf(chatbotSettingsApi.getSettings(companyId))),
    ...loadedOnce,
  })
