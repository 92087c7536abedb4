/**
 * Maps the permitted keys of each cost setting to their labels and derives the CostSettings type
 * from those keys, so a new entry widens the type too.
 */
export const costGroupings = { day: 'Day', week: 'Week', month: 'Month' }

/**
 * A new slice also needs a flag in SLICE_FLAGS or its own branch in sliceOf.
 */
export const costSliceOptions = {
  all: 'All cost',
  assigned: 'Assigned cost',
  time_off: 'Time-off cost',
  cancelled: 'Cancelled cost',
  open: 'Open cost exposure',
  missing_rates: 'Missing rates',
  overtime_exposure: 'Overtime exposure',
}

export const costViews = { department: 'Department', employee: 'Employee', risk: 'Risk' }

export interface CostSettings {
  groupBy: keyof typeof costGroupings
  costSlice: keyof typeof costSliceOptions
  viewBy: keyof typeof costViews
}

export const defaultCostSettings: CostSettings = { groupBy: 'day', costSlice: 'all', viewBy: 'department' }
