import useEventCallback from '@mui/utils/useEventCallback'
import type { UseQueryResult } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { merged } from '@/core/merge/merged'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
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

export type Edit<Value> = (change: (edited: Value) => Value) => void

/** The edited copy, and the stored record that it is a copy of. */
interface Draft<Value> {
  from: Value
  edited: Value
}

interface Options<Value> {
  query: UseQueryResult<Value>
  differs: (edited: Value, saved: Value) => boolean
  /** Sends the changes, and puts each answer into the query and, with what was sent, into the edited copy. */
  send: (edited: Value, saved: Value, takeOver: (stored: Value, sent: Value) => void) => Promise<void>
  texts: { saved: string; loadFailure: string; saveFailure: string }
}

/** The edited copy of a loaded record. There is none before the load, so defaults are never saved over what is stored. */
export function useEditor<Value>({ query, differs, send, texts }: Options<Value>) {
  const saved = query.data
  const [draft, setDraft] = useState<Draft<Value>>()
  const edited = draft?.edited ?? saved
  // What somebody else has saved meanwhile must not be put back with the next save.
  const [seen, setSeen] = useState(saved)
  if (saved && saved !== seen) {
    setSeen(saved)
    if (draft) setDraft({ from: saved, edited: merged(draft.from, draft.edited, saved) })
  }
  const edit: Edit<Value> = useEventCallback((change) => {
    if (saved)
      setDraft(({ from, edited: before } = { from: saved, edited: saved }) => ({ from, edited: change(before) }))
  })
  const takeOver = (stored: Value, sent: Value) =>
    setDraft((before) => ({ from: stored, edited: merged(sent, before?.edited ?? sent, stored) }))

  const saving = useAction({
    mutationFn: (copies: { edited: Value; saved: Value }) => send(copies.edited, copies.saved, takeOver),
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
  useUnsavedGuard(() => isDirty)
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
