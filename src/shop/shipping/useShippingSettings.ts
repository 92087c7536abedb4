import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { ERROR_FIRST } from '../parts/ShopFailure'
import { carrierConnectionOf, NO_KEY_CHANGE, type ShippingSettings } from './shippingSettings'
import { shippingSettingsApi, shippingSettingsQuery } from './shippingSettingsApi'

/** The stored settings with the manager's unsaved edits laid over them. */
export function useShippingSettings() {
  const queryClient = useQueryClient()
  const stored = useQuery(shippingSettingsQuery)
  const [edits, setEdits] = useState<Partial<ShippingSettings>>({})
  const [key, setKey] = useState(NO_KEY_CHANGE)
  const [message, setMessage] = useState<{ type: 'error' | 'success'; text: string }>()

  const outcome = (fallback: string) => ({
    onMutate: () => setMessage(undefined),
    onError: (error: unknown) => setMessage({ type: 'error', text: errorMessage(error, fallback, ERROR_FIRST) }),
  })

  const saving = useAction({
    ...outcome('Unable to save shipping settings.'),
    mutationFn: (settings: ShippingSettings) => shippingSettingsApi.save(settings, key),
    onSuccess(saved) {
      queryClient.setQueryData(shippingSettingsQuery.queryKey, saved)
      setEdits({})
      setKey(NO_KEY_CHANGE)
      setMessage({ type: 'success', text: 'Shipping settings saved.' })
    },
  })

  const testing = useAction({
    ...outcome('EasyPost connection test failed.'),
    mutationFn: () => shippingSettingsApi.testConnection(key),
    onSuccess(answer) {
      const connection = answer?.settings && carrierConnectionOf(answer.settings)
      queryClient.setQueryData(shippingSettingsQuery.queryKey, (settings) => settings && { ...settings, ...connection })
      setMessage({ type: 'success', text: answer?.message || 'EasyPost connection test completed.' })
    },
  })

  async function reload() {
    setMessage(undefined)
    if ((await stored.refetch()).isSuccess) setEdits({})
  }

  return {
    stored,
    settings: stored.data && { ...stored.data, ...edits },
    edit: (changes: Partial<ShippingSettings>) => setEdits((earlier) => ({ ...earlier, ...changes })),
    key,
    setKey,
    message,
    saving,
    testing,
    reload,
  }
}

export type ShippingEditor = ReturnType<typeof useShippingSettings>
