// The measures that clients are ranked by, and the weekday labels of a client's summary.

export const topClientMetricOptions = [
  { value: 'ltv', label: 'Top LTV (lifetime)' },
  { value: 'visits', label: 'Top Visits (window)' },
  { value: 'gross', label: 'Top Gross (window)' },
  { value: 'tips', label: 'Top Tips (window)' },
  { value: 'net', label: 'Top Net (window)' },
  { value: 'no_show_rate', label: 'Worst No-Show Rate (window)' },
] as const

export type TopClientMetric = (typeof topClientMetricOptions)[number]['value']

/** The back end keys its day-of-week counts 0 to 6, from Monday. */
export const clientSummaryWeekdays = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'] as const
