import { queryOptions } from '@tanstack/react-query'
import { fieldsOf } from '../common/answers'
import type { CallFlow, CallMode } from '../crm/records/callSettings'
import { salesRepApi } from '../portal/salesRepApi'

/** How this rep may call, as the back end reports it. */
export interface RepDeviceStatus {
  can_initialize_device?: boolean
  call_mode?: CallMode
  call_flow?: CallFlow
  blocking_reason?: string | null
}

/** A query of its own, so that a failure keeps the status last loaded: it must never end a live call. */
export const deviceStatusQuery = queryOptions({
  queryKey: ['sales-rep', 'device-status'],
  queryFn: () => fieldsOf<RepDeviceStatus>(salesRepApi.get('/twilio/device-status')),
})

export const isBrowserCalling = (status: RepDeviceStatus | undefined) =>
  status?.call_mode === 'protected_twilio' && status.call_flow === 'twilio_browser'

export async function fetchVoiceToken(): Promise<string> {
  const { token } = await fieldsOf<{ token: string }>(salesRepApi.post('/twilio/token'))
  if (!token) throw new Error('No voice token was issued.')
  return token
}
