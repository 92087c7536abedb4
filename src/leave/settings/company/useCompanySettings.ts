/*
 * Loads the company leave settings, keeps an editable draft of them and saves only the fields that
 * changed. The query feeds useEditor, and leaveSettingsPatch both decides whether the draft
 * differs and builds the request. The reply then goes to the query cache and back to the editor.
 */
import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query'
import { useCallback } from 'react'
import { getLeaveSettings, type LeaveSettings, putLeaveSettings } from '../leaveSettingsApi'
import { useEditor } from '../useEditor'
import { leaveSettingsPatch, normalizeLeaveSettings } from './leaveSettings'

const TEXTS = {
  saved: 'Leave settings saved.',
  loadFailure: 'Unable to load leave settings.',
  saveFailure: 'Unable to save leave settings.',
}

const leaveSettingsQuery = queryOptions({
  queryKey: ['leave-settings'],
  // Normalized here and again after a save, so the cache holds the same form from either source.
  queryFn: () => getLeaveSettings().then(normalizeLeaveSettings),
})

export function useCompanySettings() {
  const queryClient = useQueryClient()
  const { editor, edited, edit } = useEditor<LeaveSettings>({
    query: useQuery(leaveSettingsQuery),
    texts: TEXTS,
    differs: (draft, saved) => Object.keys(leaveSettingsPatch(draft, saved)).length > 0,
    async send(sent, saved, takeOver) {
      const stored = normalizeLeaveSettings(await putLeaveSettings(leaveSettingsPatch(sent, saved)))
      queryClient.setQueryData(leaveSettingsQuery.queryKey, stored)
      takeOver(stored, sent)
    },
  })
  // Fields missing from the changes keep their value from the draft that edit passes in.
  const setLeaveSetting = useCallback(
    (changes: Partial<LeaveSettings>) => edit((before) => ({ ...before, ...changes })),
    [edit],
  )
  return { editor, edited, setLeaveSetting }
}

export type CompanySettings = ReturnType<typeof useCompanySettings>
