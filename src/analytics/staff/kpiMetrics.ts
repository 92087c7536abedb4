// The staff KPIs that employees can be ranked by, and how a KPI's value is written.
import { formatDollars } from '@/core/money/formatMoney'

/** Percent values are fractions (0.25 is 25 %); money is in major units. */
type KpiKind = 'money' | 'percent' | 'hours' | 'count' | 'number'

/**
 * One entry of the catalog. It tells how to ask for a metric, how to name it and how to write its
 * values.
 */
interface KpiDefinition {
  /** What the ranking request sends as its metric. */
  key: string
  /**
   * Shown in the metric select and as the ranking's title, and written as the heading of the value
   * column in the CSV export.
   */
  label: string
  /** The ranking may compute the metric from per-employee summaries when the back end gives no rows. */
  fallback: boolean
  /**
   * Decides only how a value is written, so it has to fit the unit that the values arrive in: a
   * rate marked as a number would read "0.25" instead of "25.0%".
   */
  kind: KpiKind
}

/**
 * The order here is the order of the select, and the first entry is the screen's initial metric.
 * Keys must be unique, because a choice is looked up by key and the first match wins. `satisfies`
 * checks each entry against the definition, while `as const` keeps the literal keys and kinds that
 * the types below are drawn from.
 */
export const kpiMetricCatalog = [
  { key: 'revenue', label: 'Revenue (Captured)', fallback: true, kind: 'money' },
  { key: 'tips_total', label: 'Tips (Captured)', fallback: true, kind: 'money' },
  { key: 'no_show_rate', label: 'No-Show Rate', fallback: true, kind: 'percent' },
  { key: 'utilization', label: 'Utilization (Booked/Shift)', fallback: true, kind: 'percent' },
  { key: 'avg_tip', label: 'Average Tip', fallback: true, kind: 'money' },
  { key: 'rebook_rate_30d', label: 'Rebook Rate (30d)', fallback: false, kind: 'percent' },
  { key: 'rebook_rate_60d', label: 'Rebook Rate (60d)', fallback: false, kind: 'percent' },
  { key: 'rebook_rate_90d', label: 'Rebook Rate (90d)', fallback: false, kind: 'percent' },
  { key: 'avg_addons', label: 'Attachment (Avg Add-ons)', fallback: false, kind: 'number' },
  { key: 'csat', label: 'CSAT (Avg Stars)', fallback: false, kind: 'number' },
  { key: 'bookings', label: 'Bookings (Total)', fallback: true, kind: 'count' },
  { key: 'show_ups', label: 'Show-ups (Kept)', fallback: true, kind: 'count' },
  { key: 'show_up_rate', label: 'Show-up Rate', fallback: true, kind: 'percent' },
  { key: 'rev_per_booked_hour', label: 'Revenue / Booked Hour', fallback: true, kind: 'money' },
  { key: 'rev_per_avail_hour', label: 'Revenue / Available Hour (RevPAH)', fallback: true, kind: 'money' },
  { key: 'avg_ticket', label: 'Average Ticket (Rev/Booking)', fallback: true, kind: 'money' },
  { key: 'tip_rate', label: 'Tip Rate', fallback: true, kind: 'percent' },
  { key: 'avg_lead_time_hours', label: 'Avg Lead Time (h)', fallback: true, kind: 'hours' },
  { key: 'new_clients', label: 'New Clients', fallback: true, kind: 'count' },
  { key: 'returning_clients', label: 'Returning Clients', fallback: true, kind: 'count' },
  { key: 'new_client_ratio', label: 'New Client Ratio', fallback: true, kind: 'percent' },
  { key: 'net_revenue', label: 'Net Revenue (Rev + Tip − Refund)', fallback: true, kind: 'money' },
  { key: 'refunds_total', label: 'Refunds (Total)', fallback: true, kind: 'money' },
  { key: 'prepaid_rate', label: 'Prepaid Share', fallback: true, kind: 'percent' },
  { key: 'card_on_file_rate', label: 'Card-on-File Share', fallback: true, kind: 'percent' },
  { key: 'unpaid_rate', label: 'Unpaid Share', fallback: true, kind: 'percent' },
] as const satisfies readonly KpiDefinition[]

/**
 * A union of the entries themselves, so a new metric joins the type as soon as it is in the
 * catalog.
 */
export type KpiMetric = (typeof kpiMetricCatalog)[number]
/**
 * The literal keys rather than any string, so a misspelled key fails to compile.
 */
export type KpiKey = KpiMetric['key']

/**
 * Writes a value by its kind. All kinds but the plain number treat an absent value as zero.
 */
export function formatKpiValue(kind: KpiKind, value?: number | string | null): string {
  // Figures may come as text, so "1234.5" is converted before it is formatted.
  const number = Number(value ?? 0)
  switch (kind) {
    case 'money':
      return formatDollars(number)
    case 'percent':
      // The value is a fraction: 0.256 becomes "25.6%".
      return `${(number * 100).toFixed(1)}%`
    case 'hours':
      return `${number.toFixed(2)} h`
    case 'count':
      // Not rounded, so a count of 7.5 stays "7.5".
      return String(number)
    default:
      // Reads `value` and not `number`, in which an absent figure has already become 0. That keeps
      // the two apart: null gives a dash and 0 gives "0".
      return String(value ?? '—')
  }
}
