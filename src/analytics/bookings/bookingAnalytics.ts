/*
 * Types the answers of three analytics endpoints and builds the query for each of them. A range
 * goes through windowOf, and the result is handed to analyticsQuery as parameters next to the
 * path. The type argument there sets what readers of the query get. The top-level parts of these
 * answers are optional, so a reader needs a fallback for each part it shows.
 */
import type { Figure, Figures } from '../shared/analyticsFormats'
import { analyticsQuery } from '../shared/analyticsQuery'
import { type AnalyticsRange, windowOf } from '../shared/analyticsRange'

/**
 * Mixed into the rows about providers. The id is required but the name may be missing, so tell
 * rows apart by id and have a substitute ready for the name.
 */
interface OfProvider {
  provider_id: number
  provider?: string
}

interface OfService {
  service_id: number
  service?: string
}

export type SummaryBucket = { bucket: string } & Figures<'bookings' | 'revenue'>

/** Bookings and revenue of a window. Rates are fractions; money is in major units. */
export interface AnalyticsSummary {
  window?: { from?: string; to?: string; group?: string }
  kpis?: Figures<
    | 'total_appointments'
    | 'no_show_appointments'
    | 'no_show_rate'
    | 'cancelled'
    | 'gross_balance'
    | 'tips_total'
    | 'refunds_total'
    | 'net_revenue'
    | 'tip_rate'
    | 'avg_tip'
    | 'avg_lead_time_hours'
    | 'paid_count'
    | 'card_on_file_count'
    | 'unpaid_count'
    | 'slot_fill_rate'
    | 'rev_per_avail_hour'
    | 'rebook_rate_30d'
  >
  series?: SummaryBucket[]
  utilization_by_provider?: (OfProvider & Figures<'booked_min' | 'shift_min' | 'utilization'>)[]
  top_services?: (OfService & Figures<'revenue'>)[]
  clients?: Figures<'new' | 'returning'>
  coupon?: Figures<'uses' | 'discount_total_estimate'>
}

export interface TipsSummary {
  tips_by_recipient?: ({
    recruiter_id?: number
    recruiter_name?: string
    recruiter?: string
    first_name?: string
    last_name?: string
  } & Figures<'tip_count' | 'tip_total'>)[]
}

export interface AdvancedAnalytics {
  showup_reliability_by_provider?: (OfProvider & Figures<'no_show_rate' | 'prev_no_show_rate'>)[]
  rebook?: Figures<'rate_30d' | 'rate_60d' | 'rate_90d' | 'avg_interval_days'>
  /**
   * An open record whose keys the type doesn't list: go through its entries instead of asking for
   * fixed names.
   */
  cancellation_window_distribution?: Record<string, number>
  schedule_stability?: Figures<'cancellation_rate' | 'reschedule_rate'>
  refund_rate?: Figures<'by_count' | 'by_amount'>
  channel_mix?: Record<string, number>
  card_on_file?: { adoption_rate?: Figure; off_session?: Figures<'success_rate' | 'attempts' | 'succeeded' | 'failed'> }
  price_sensitivity_by_coupon?: ({ coupon_id?: number; coupon_code?: string } & Figures<
    'bookings' | 'avg_revenue' | 'rebook_90d_rate'
  >)[]
  service_attachment?: {
    by_service?: (OfService & Figures<'avg_addons_per_booking'>)[]
    by_provider?: (OfProvider & Figures<'avg_addons_per_booking'>)[]
  }
  rfm?: { segment: string; clients: number }[]
  rev_per_available_hour?: Figure
}

/**
 * Adds group and provider_id to the window, which the two queries below don't do. Without a
 * provider the key is still there, with the value undefined.
 */
export const summaryQuery = (range: AnalyticsRange, provider_id?: number) =>
  analyticsQuery<AnalyticsSummary>('analytics/summary', { ...windowOf(range), group: range.group, provider_id })

export const tipsQuery = (range: AnalyticsRange) => analyticsQuery<TipsSummary>('tips/summary', windowOf(range))

export const advancedQuery = (range: AnalyticsRange) =>
  analyticsQuery<AdvancedAnalytics>('analytics/advanced', windowOf(range))
