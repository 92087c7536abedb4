import { period, type RangePreset } from '@/core/dates/dateRange'

/** The ranges that every list of worked time offers. */
export const weekPresets: readonly RangePreset[] = [
  { label: 'Today', range: period('day') },
  { label: 'This week', range: period('week') },
  { label: 'Last week', range: period('week', -1) },
]
