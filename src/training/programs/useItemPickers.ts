import { useQuery } from '@tanstack/react-query'
import { pickerQuery } from '../admin/trainingApi'
import type { ProgramKind } from './program'

/** What a tab's dialogs choose from, loaded when the tab opens. */
export const useItemPickers = (kind: ProgramKind) => ({
  assets: useQuery(pickerQuery('assets')),
  quizzes: useQuery(pickerQuery('quizzes')),
  collections: useQuery({ ...pickerQuery('collections'), enabled: kind === 'sets' }),
})

export type ItemPickers = ReturnType<typeof useItemPickers>
