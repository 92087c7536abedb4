/*
 * Holds the attestation filter choices and the options offered for them. "all" exists only as a
 * filter value; the option lists leave it out, so chips can be built from them directly.
 */
import type { AttestationStatus, AttestationTrigger } from '../shared/attestations'

export interface AttestationFilters {
  status: AttestationStatus | 'all'
  triggerType: AttestationTrigger | 'all'
}

export const ALL_ATTESTATIONS: AttestationFilters = { status: 'all', triggerType: 'all' }

/**
 * The const assertion keeps the values as literals, which lets them fit the filter types above.
 */
export const attestationStatuses = [
  { value: 'pending', label: 'Pending' },
  { value: 'submitted', label: 'Submitted' },
  { value: 'reviewed', label: 'Reviewed' },
] as const

/** `color` is that of a count above 0. */
export const attestationTriggers = [
  { value: 'missed_break', label: 'Missed break', color: 'warning' },
  { value: 'short_break', label: 'Short break', color: 'warning' },
  { value: 'early_clock_out', label: 'Early clock-out', color: 'warning' },
  { value: 'injury_free', label: 'Injury-free', color: 'info' },
] as const
