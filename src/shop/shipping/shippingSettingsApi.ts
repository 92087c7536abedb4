/*
 * Loads, saves and tests the shipping settings over HTTP. Loading and saving both end in the
 * normalizer, so the query cache gets a complete record from either. A connection test hands back
 * its raw answer, which may be null.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import {
  type KeyChange,
  normalizeShippingSettings,
  type ShippingSettings,
  type ShippingSettingsAnswer,
  shippingSettingsBody,
  typedKeyBody,
} from './shippingSettings'

const PATH = '/inventory/shipping-settings'

export interface ConnectionTestAnswer {
  message?: string
  settings?: ShippingSettingsAnswer
}

export const shippingSettingsApi = {
  load: () => bodyOf(apiClient.get<ShippingSettingsAnswer>(PATH)).then(normalizeShippingSettings),
  save: (settings: ShippingSettings, key: KeyChange) =>
    bodyOf(apiClient.post<ShippingSettingsAnswer>(PATH, shippingSettingsBody(settings, key))).then(
      normalizeShippingSettings,
    ),
  // Posts just the typed key, or an empty object if none was typed. Other unsaved settings play no
  // part in the test.
  testConnection: (key: KeyChange) =>
    bodyOf(apiClient.post<ConnectionTestAnswer | null>(`${PATH}/test-connection`, typedKeyBody(key))),
}

export const shippingSettingsQuery = queryOptions({
  queryKey: ['shipping-settings'],
  queryFn: shippingSettingsApi.load,
})
