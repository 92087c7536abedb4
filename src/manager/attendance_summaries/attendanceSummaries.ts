/*
 * Fetches attendance summaries and puts their period and figures into words, so that the views
 * which use them agree.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'

/**
 * The order of the keys is also the order of the figures in a line, unless a caller names its own.
 */
const FIGURE_LABELS = {
  shift_count: 'Shifts',
  missed_breaks: 'Missed breaks',
  late_clockins: 'Late clock-ins',
  overtime_shifts: 'OT shifts',
}

type Figure = keyof typeof FIGURE_LABELS

/** One week of attendance in a few words. */
export interface AttendanceSummary {
  id: number
  period_start: string
  period_end: string
  summary_text: string
  /**
   * May be missing as a whole or in part. Without it the line is empty; a single missing or null
   * figure reads 0, so { shift_count: 12 } begins "Shifts: 12 • Missed breaks: 0".
   */
  raw_metrics?: Partial<Record<Figure, number | null>> | null
}

/** The latest first. */
export const attendanceSummariesQuery = (limit: number) =>
  queryOptions({
    queryKey: ['attendance-summaries', limit],
    // The limit goes into both the key and the request, so that answers of different length do not
    // overwrite each other.
    queryFn: async () =>
      listIn<AttendanceSummary>((await apiClient.get('/api/reports/attendance-summaries', { params: { limit } })).data),
  })

export const SUMMARY_FAILURE = 'Unable to load attendance summary.'

/**
 * The dates are shown as the back end writes them, without formatting.
 */
export const periodOf = ({ period_start, period_end }: AttendanceSummary) => `${period_start} → ${period_end}`

/** Empty for a summary without figures. */
export const figuresLine = ({ raw_metrics }: AttendanceSummary, figures = Object.keys(FIGURE_LABELS) as Figure[]) =>
  raw_metrics ? figures.map((figure) => `${FIGURE_LABELS[figure]}: ${raw_metrics[figure] ?? 0}`).join(' • ') : ''
