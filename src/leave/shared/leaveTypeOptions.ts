/*
 * Pairs leave codes with their display labels, keeping the four family subtypes in a list apart
 * from the main types.
 */
import { LEAVE_TYPES, leaveTypeLabel } from './leaveTypes'

export const leaveTypeOptions = LEAVE_TYPES.map((value) => ({ value, label: leaveTypeLabel(value) }))

export const familySubtypeOptions = ['maternity', 'paternity', 'parental', 'adoption'].map((value) => ({
  value,
  label: leaveTypeLabel(value),
}))
