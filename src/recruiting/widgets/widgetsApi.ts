/*
 * Declares the reads behind the recruiting widgets and the one write, all through apiClient. One
 * helper builds the queries and keys each by its path under a shared 'recruiting-summary' prefix,
 * so that invalidating the prefix reaches them all, while a full key reaches just one. The row
 * types exist at compile time only, so a widget must cope with whatever fields the back end sends.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'

export interface TeamActivity {
  recruiter: string
  interviews_scheduled: number
  candidates_added: number
  feedback_logged: number
}

export interface MasterEvent {
  date?: string
  start_time?: string
  end_time?: string
  start: string
  end?: string
  title?: string
  type?: string
  recruiter_id?: number | string
  recruiter?: string
  meeting_link?: string
}

export interface RecruiterPerformance {
  recruiter: string
  candidates_per_week: number
  /** In seconds. */
  avg_time_to_schedule?: number | null
  interview_to_offer_ratio?: number | null
}

export interface CandidateFeedback {
  id: number
  candidate_id: number
  note: string
  timestamp?: string
  recruiter?: string
}

export interface RecruiterAvailability {
  recruiter: string
  total_slots: number
  booked_slots: number
  available_slots: number
  percentage_booked: number
}

/** The list that an answer is, or holds under `member`; empty for any other answer. */
const summaryQuery = <Row>(path: string, ...member: [string] | []) =>
  queryOptions({
    queryKey: ['recruiting-summary', path],
    // The rest parameter is spread on, so a query without a member calls listIn with the body
    // alone.
    queryFn: async () => listIn<Row>(await bodyOf(apiClient.get(path)), ...member),
  })

export const teamActivityQuery = summaryQuery<TeamActivity>('/manager/activity-summary')
export const masterEventsQuery = summaryQuery<MasterEvent>('/manager/calendar', 'events')
export const performanceQuery = summaryQuery<RecruiterPerformance>('/manager/performance', 'performance')
export const feedbackQuery = summaryQuery<CandidateFeedback>('/manager/candidate-feedback', 'feedback')
export const availabilityQuery = summaryQuery<RecruiterAvailability>(
  '/manager/availability-summary',
  'availability_summary',
)

/**
 * The id goes out as the text that was typed, whereas CandidateFeedback holds a number. Posting
 * leaves the cached feedbackQuery as it was until somebody invalidates it.
 */
export const addFeedback = (feedback: { candidate_id: string; note: string }) =>
  apiClient.post('/recruiter/candidate-feedback', feedback)
