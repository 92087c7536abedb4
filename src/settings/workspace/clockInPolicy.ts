/*
 * Completes a stored time tracking policy for the form and prepares the typed one for saving.
 * Saving passes the switches and the location mode through and rewrites just the fields named in
 * `clockInPolicyFields`.
 */
import type { StoredTimeTrackingPolicy, TimeTrackingPolicy } from '@/time/shared/timeTrackingPolicy'
import { clamp, withDefaults } from '../fields/withDefaults'

/**
 * The annotation keeps this complete: a required field added to `TimeTrackingPolicy` does not
 * compile until it has a default here.
 */
export const defaultClockInPolicy: TimeTrackingPolicy = {
  enable_time_tracking: true,
  require_manager_approval: true,
  enable_shift_attestations: false,
  require_injury_free_attestation: false,
  punch_location_mode: 'off',
  allow_early_clock_in_minutes: 15,
  allow_late_clock_in_minutes: 60,
  allow_late_clock_out_minutes: 60,
  attestation_early_clock_out_threshold_minutes: 5,
  rounding_minutes: 15,
  unpaid_break_minutes_over_6h: 30,
}

/** The fields that hold minutes, in the order in which they are shown. */
export const clockInPolicyFields = [
  'allow_early_clock_in_minutes',
  'allow_late_clock_in_minutes',
  'allow_late_clock_out_minutes',
  'attestation_early_clock_out_threshold_minutes',
  'rounding_minutes',
  'unpaid_break_minutes_over_6h',
] as const

/**
 * The location mode is set after the spread and with `||`, so an empty string becomes 'off' as
 * well, not just a missing value.
 */
export const readClockInPolicy = (stored: StoredTimeTrackingPolicy): TimeTrackingPolicy => ({
  ...withDefaults(defaultClockInPolicy, stored),
  punch_location_mode: stored.punch_location_mode || 'off',
})

/** Minutes that were emptied or are negative count as none. */
export const clockInPolicyBody = (typed: TimeTrackingPolicy): TimeTrackingPolicy => ({
  ...typed,
  ...Object.fromEntries(clockInPolicyFields.map((name) => [name, clamp(Number(typed[name]), 0)])),
})
