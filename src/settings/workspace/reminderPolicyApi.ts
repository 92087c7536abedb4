/*
 * Reads and writes the booking reminder policy and fills in what an answer lacks: a load falls
 * back on fixed defaults, a save on the body just sent.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { clamp, withDefaults } from '../fields/withDefaults'

export interface BookingReminderPolicy {
  enabled: boolean
  minutes_before_start: number
}

type PolicyAnswer = { policy?: Partial<BookingReminderPolicy> | null } | null

const PATH = '/admin/booking-reminder-policy'
const MINUTES_OF_A_DAY = 1440

const defaultReminderPolicy: BookingReminderPolicy = { enabled: true, minutes_before_start: 60 }

export const reminderPolicyQuery = queryOptions({
  queryKey: ['booking-reminder-policy'],
  queryFn: async () => withDefaults(defaultReminderPolicy, (await apiClient.get<PolicyAnswer>(PATH)).data?.policy),
})

/** Resolves to the policy as it is stored now. */
export async function saveReminderPolicy(typed: BookingReminderPolicy): Promise<BookingReminderPolicy> {
  // The minutes stay between 1 and a full day: 0 goes out as 1, and 2000 as 1440.
  const body = {
    enabled: Boolean(typed.enabled),
    minutes_before_start: clamp(Number(typed.minutes_before_start), 1, MINUTES_OF_A_DAY),
  }
  // If the answer carries no policy, the result is the clamped body, not what was typed.
  return withDefaults(body, (await apiClient.put<PolicyAnswer>(PATH, body)).data?.policy)
}
