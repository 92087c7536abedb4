/*
 * Loads the two embed snippets; one that is missing or null becomes an empty string, so
 * `EmbedSnippets` holds strings throughout.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { withDefaults } from '../fields/withDefaults'
import type { EmbedSnippets } from './embedSnippets'

export const embedSnippetsQuery = queryOptions({
  queryKey: ['embed-snippets'],
  queryFn: async (): Promise<EmbedSnippets> => {
    const { data } = await apiClient.get<Partial<EmbedSnippets> | null>('/embed-snippet')
    return withDefaults({ snippet_widget: '', snippet_iframe: '' }, data)
  },
})
