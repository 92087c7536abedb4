/*
 * Lets a manager edit the shipping settings without touching the cached record. Edits are held as
 * a partial record and merged over the stored one at each render, with the API key change kept
 * beside them. A save puts the edits on a freshly read record and caches the answer, while a
 * connection test updates only the connection fields.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { hasChanges } from '@/core/ui/form/changedFields'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import { useStateUnder } from '@/core/useStateUnder'
import { carrierConnectionOf, NO_KEY_CHANGE, type ShippingSettings } from './shippingSettings'
import { shippingSettingsApi, shippingSettingsQuery } from './shippingSettingsApi'

/** The stored settings with the manager's unsaved edits laid over them. */
export function useShippingSettings() {
  const queryClient = useQueryClient()
  const stored = useQuery(shippingSettingsQuery)
  const [edits, setEdits] = useState<Partial<ShippingSettings>>({})
  const [key, setKey] = useState(NO_KEY_CHANGE)
  const settings = stored.data && { ...stored.data, ...edits }
  // Compares values with the stored record, so an edit that is typed back to its old value no
  // longer counts.
  const isEdited = () =>
    Boolean(stored.data && settings && hasChanges(stored.data, settings)) || hasChanges(NO_KEY_CHANGE, key)
  useUnsavedGuard(isEdited)

  const saving = useAction({
    // The address takes the whole record, which a colleague may have changed since it was loaded.
    read: shippingSettingsApi.load,
    async mutationFn(_, latest) {
      const saved = await shippingSettingsApi.save({ ...latest, ...edits }, key)
      // The cache is updated before the edits are dropped, so the form doesn't fall back to the
      // old values in between.
      queryClient.setQueryData(shippingSettingsQuery.queryKey, saved)
      // What was typed meanwhile stays.
      setEdits((now) => (now === edits ? {} : now))
      // Identity is enough here, because a key set during the request is another object than the
      // one that was sent.
      setKey((now) => (now === key ? NO_KEY_CHANGE : now))
    },
  })

  const testing = useAction({
    isRepeatable: true,
    mutationFn: () => shippingSettingsApi.testConnection(key),
    onSuccess(answer) {
      const connection = answer?.settings && carrierConnectionOf(answer.settings)
      // An answer without settings spreads nothing and keeps the old connection. With no cached
      // record the updater returns undefined, which leaves the cache as it is.
      queryClient.setQueryData(shippingSettingsQuery.queryKey, (settings) => settings && { ...settings, ...connection })
    },
  })

  const [tested] = useStateUnder(testing.isSuccess, key)

  async function reload() {
    saving.reset()
    testing.reset()
    // Edits survive a failed refetch. The typed key is kept in either case.
    if ((await stored.refetch()).isSuccess) setEdits({})
  }

  return {
    stored,
    settings,
    edit: (changes: Partial<ShippingSettings>) => setEdits((earlier) => ({ ...earlier, ...changes })),
    key,
    setKey,
    saving,
    isSaved: saving.isSuccess && !isEdited(),
    testing,
    isTested: testing.isSuccess && tested === key,
    reload,
  }
}

export type ShippingEditor = ReturnType<typeof useShippingSettings>
