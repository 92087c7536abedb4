/*
 * Loads and saves the policy for client video meetings at one address, with defaults for what the
 * back end has not stored.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { buildSettings } from '@/core/settings'

export const defaultClientVideoPolicy = {
  enable_jitsi_for_clients: false,
  jitsi_domain: buildSettings.videoMeetingOrigin,
  room_prefix: 'appt',
  stable_room_per_appointment: true,
  group_share_meeting_link: true,
  include_in_emails: true,
}

/** Keys that this screen does not know stay in it, and go back with the save. */
export type ClientVideoPolicy = typeof defaultClientVideoPolicy

const PATH = '/admin/client-video-policy'

export const clientVideoPolicyQuery = queryOptions({
  queryKey: ['client-video-policy'],
  // The stored keys are spread last, so they win; a key takes its default only when the reply
  // lacks it, and a null reply yields the defaults alone.
  queryFn: async (): Promise<ClientVideoPolicy> => ({
    ...defaultClientVideoPolicy,
    ...(await apiClient.get<Partial<ClientVideoPolicy> | null>(PATH)).data,
  }),
})

export const saveClientVideoPolicy = async (policy: ClientVideoPolicy) => void (await apiClient.post(PATH, policy))
