/*
 * Describes what the client reports answer and supplies the hook that fetches one by its name.
 * Nearly every field is optional, so the screens choose their own fallbacks for what an answer
 * lacks. The segment and cohort lists exist at run time and also yield the union types, which
 * keeps labels, display order and the keys of the counts together.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query'
import type { Figures } from '../shared/analyticsFormats'
import { analyticsQuery } from '../shared/analyticsQuery'
import type { AnalyticsRange } from '../shared/analyticsRange'

/**
 * The client reports take no grouping, so a window can be spread into their parameters as it is.
 */
export type ClientWindow = Omit<AnalyticsRange, 'group'>

/** Narrows the client reports to those of one department and employee. */
export interface ClientScope {
  department_id?: number
  employee_id?: number
}

export interface ClientRow {
  client_id: number
  name?: string
  email?: string
}

/**
 * Shared by the summary and the single client's report, so that moneyStats can format either.
 */
export type MoneyFigures = Figures<'avg_lead_time_hours' | 'avg_ticket' | 'gross' | 'tips' | 'refunds' | 'net'>

export interface ClientsSummaryReport {
  window?: { from?: string; to?: string }
  kpis?: MoneyFigures &
    Figures<
      | 'appointments'
      | 'kept'
      | 'cancelled'
      | 'no_show'
      | 'no_show_rate'
      | 'active_clients'
      | 'new_clients'
      | 'returning_clients'
    >
  distributions?: {
    /** From Monday. */
    dow?: Record<number, number>
    /**
     * Keyed by the hour, 0 to 23, as the summary's chart reads it.
     */
    hour_of_day?: Record<number, number>
    ltv_percentiles?: Figures<'p50' | 'p75' | 'p90' | 'p99'>
  }
}

export type TopClient = ClientRow & Figures<'value'>
export type ClientAtRisk = ClientRow & Figures<'overdue_ratio' | 'days_since_last' | 'expected_gap_days'>

/**
 * The keys match the back end's names in counts and examples. Their order here is the order of the
 * cards and tables, and adding one widens Segment.
 */
export const segmentLabels = {
  vip: 'VIP',
  loyal: 'Loyal',
  new: 'New',
  active: 'Active',
  at_risk: 'At-Risk',
  lost: 'Lost',
}
export type Segment = keyof typeof segmentLabels
export type SegmentExample = ClientRow & Figures<'ltv' | 'visits'> & { last_visit?: string | null }

export interface SegmentsReport {
  counts?: Figures<Segment>
  /**
   * A segment may be absent; the screen then shows an empty table for it.
   */
  examples?: Partial<Record<Segment, SegmentExample[]>>
}

/**
 * A second classification, separate from the segments above, with names that are shown as they are
 * and also index segment_counts. Without "as const" the Cohort type would widen to any string.
 */
export const COHORTS = ['VIP', 'At Risk', 'Dormant', 'New', 'Habitual', 'Occasional'] as const
export type Cohort = (typeof COHORTS)[number]
export type CohortMember = SegmentExample &
  Figures<'avg_gap_days' | 'days_since_last'> & { segment?: string; first_visit?: string | null }

export interface CohortsReport {
  results?: CohortMember[]
  meta?: Figures<'excluded_no_email' | 'excluded_below_min_visits' | 'scanned' | 'eligible'> & {
    segment_counts?: Figures<Cohort>
    /**
     * The parameters the back end reports as applied; their values must be checked or converted
     * before use.
     */
    params?: Record<string, unknown>
  }
}

export interface ClientIntel {
  client?: { id?: number; name?: string; email?: string }
  kpis?: MoneyFigures & Figures<'visits' | 'kept' | 'no_show_rate' | 'no_show' | 'ltv' | 'avg_rebook_interval_days'>
  channels?: Record<string, number>
  telemetry?: { last_seen?: string | null; last_ip?: string | null } & Partial<
    Record<'city_counts' | 'device_counts' | 'browser_counts', Record<string, number>>
  >
}

/** A report that follows its parameters at once; the last one stays until the next has come. */
export const useClientReport = <Report extends object>(name: string, params: object) =>
  useQuery({ ...analyticsQuery<Report>(`clients/analytics/${name}`, params), placeholderData: keepPreviousData })

/**
 * An empty name falls back as well as a missing one: client 42 becomes "Client #42".
 */
export const clientName = ({ name, client_id }: ClientRow) => name || `Client #${client_id}`
