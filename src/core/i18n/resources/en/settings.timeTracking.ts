/*
 * Provides the English wording for the rules on clocking in and out: switches, location evidence,
 * and limits given in minutes. The helper texts explain rules that are applied elsewhere, so a
 * change to how a rule works needs its text changed as well.
 */
import { section } from '../../section'

/**
 * Keys under fields are setting names in snake case, not wording, so they must match the names
 * used by the code that looks them up. As the helpers put it, with a shift at 9:00, an early
 * window of 15 and a grace period of 10, clocking in is open from 8:45 to 9:10 without a manager.
 */
export const timeTrackingSettingsTexts = section('settings.timeTracking', {
  title: 'Time tracking',
  description: 'Control whether employees can clock in/out, define grace windows, and enforce approval rules.',
  switches: {
    clock: 'Enable employee clock-in/out',
    approval: 'Require manager approval before payroll',
    attestations: 'Enable shift attestations',
    injuryFree: 'Ask injury-free confirmation on clock out',
  },
  attestationNote:
    'Employees only see attestation prompts after clock out or end break when a configured exception is detected.',
  location: {
    label: 'Punch location evidence',
    helper: 'Optional mode attempts one foreground location capture during clock in/out. It never blocks punching.',
    modes: { off: 'Off', optional: 'Optional evidence' },
  },
  fields: {
    allow_early_clock_in_minutes: {
      label: 'Early clock-in window (minutes)',
      helper: 'How many minutes before a shift starts an employee can clock in.',
    },
    allow_late_clock_in_minutes: {
      label: 'Grace period for clock-in (minutes)',
      helper: 'How long after the scheduled start they can still clock in without a manager.',
    },
    allow_late_clock_out_minutes: {
      label: 'Grace period for clock-out (minutes)',
      helper: 'How long after the scheduled end they can clock out.',
    },
    attestation_early_clock_out_threshold_minutes: {
      label: 'Early clock-out attestation threshold (minutes)',
      helper: 'Only ask for an early clock-out reason when the employee clocks out earlier than this threshold.',
    },
    rounding_minutes: {
      label: 'Rounding interval (minutes)',
      helper: 'Rounding applied to approved entries (e.g., 15 = quarter hour).',
    },
    unpaid_break_minutes_over_6h: {
      label: 'Automatic unpaid break (>6h)',
      helper: 'Minutes deducted automatically when approved hours exceed 6h.',
    },
  },
  save: 'Save policy',
  saved: 'Time tracking policy saved.',
  saveFailed: 'Failed to save settings.',
  loadFailed: 'Unable to load time-tracking settings.',
  retry: 'Retry loading policy',
})
