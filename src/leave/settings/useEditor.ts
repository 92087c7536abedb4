import useEventCallback from '@mui/utils/useEventCallback'
import type { UseQueryResult } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { changedFields } from '@/core/ui/form/changedFields'
import { changedByLeave } from '../page/leaveChanges'
import { SETTINGS_NOTICE } from './notices'

/** What a card's buttons and the reminder need to know of a record that is being edited. */
export interface Editor {
  isLoaded: boolean
  isLoading: boolean
  isDirty: boolean
  isSaving: boolean
  canSave: boolean
  failure: { error: unknown; fallback: string }
  save: () => void
  reload: () => void
}

/** The stored record, with what was changed since its save set out laid over it again. */
export const keepLaterEdits = <Fields extends object>(stored: Fields, sent: Fields, current: Fields): Fields => ({
  ...stored,
  ...changedFields(sent, current),
})

export type Edit<Value> = (change: (edited: Value) => Value) => void

interface Options<Value> {
  query: UseQueryResult<Value>
  differs: (edited: Value, saved: Value) => boolean
  /** Sends the changes, and puts each answer into the query and, through `edit`, into the edited copy. */
  send: (edited: Value, saved: Value, edit: Edit<Value>) => Promise<void>
  texts: { saved: string; loadFailure: string; saveFailure: string }
}

/** The edited copy of a loaded record. There is none before the load, so defaults are never saved over what is stored. */
export function useEditor<Value>({ query, differs, send, texts }: Options<Value>) {
  const saved = query.data
  const [draft, setDraft] = useState<Value>()
  const edited = draft ?? saved
  const edit: Edit<Value> = useEventCallback((change) => {
    if (saved) setDraft((before) => change(before ?? saved))
  })

  const saving = useAction({
    mutationFn: (copies: { edited: Value; saved: Value }) => send(copies.edited, copies.saved, edit),
    invalidates: changedByLeave,
    async findDone(copies) {
      const { data, isSuccess } = await query.refetch()
      return isSuccess && !differs(copies.edited, data)
    },
    successText: texts.saved,
    failureText: texts.saveFailure,
    notice: SETTINGS_NOTICE,
  })

  const copies = edited && saved && { edited, saved }
  const isDirty = Boolean(copies && differs(copies.edited, copies.saved))
  const editor: Editor = {
    isLoaded: Boolean(saved),
    isLoading: query.isFetching,
    isDirty,
    isSaving: saving.isPending,
    canSave: isDirty && !saving.isPending && !query.isFetching,
    failure: saving.isIdle
      ? { error: query.error, fallback: texts.loadFailure }
      : { error: saving.error, fallback: texts.saveFailure },
    save: () => copies && saving.run(copies),
    async reload() {
      saving.reset()
      const { isSuccess } = await query.refetch()
      if (isSuccess) setDraft(undefined)
    },
  }
  return { editor, saved, edited, edit }
}

/** Ties the kit's controls to the fields of a record: `<SwitchField {...field('count_weekends')} />`. */
export const fieldsOf =
  <Fields>(record: Fields, onChange: (changes: Partial<Fields>) => void) =>
  <Name extends keyof Fields>(name: Name) => ({
    value: record[name],
    onChange(value: Fields[Name]) {
      const changes: Partial<Fields> = {}
      changes[name] = value
      onChange(changes)
    },
  })
