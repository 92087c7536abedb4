/*
 * Fetches what the overview knows, one request per signal, and reduces the answers to numbers,
 * lists or a small record. The sources table pairs each path with a reader; loadOverviewData runs
 * them side by side and returns one object, which overviewQuery caches and refreshes. A request
 * that fails leaves its signal undefined instead of failing the load, and hasFailedSignal finds
 * such gaps so that the page can offer a retry.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { isRecord } from '@/core/isRecord'

/** One employee's day so far. Back ends differ in the names of some fields. */
export interface TeamStatusRow {
  status?: string
  missed_break?: boolean
  break_missed?: boolean
  overtime_risk?: boolean
  ot_risk?: boolean
  anomalies?: number
  anomaly_count?: number
  approved?: boolean
  punch_approved?: boolean
  hours_week?: number
  hours_this_week?: number
  hours?: number
}

type CoverageCount = 'ok' | 'low' | 'understaffed' | 'week_ok' | 'week_gaps' | 'week_understaffed'

export type AvailabilitySummary = Partial<Record<CoverageCount, number | null>> & { week_is_placeholder?: boolean }

export interface ActivityFeedItem {
  id?: number
  title?: string
  when?: string
}

export interface OrderSignal {
  inventory_action_required?: boolean
  delivery_method?: string | null
  tracking_url_public?: string | null
  tracking_url?: string | null
}

/** What the overview knows; a signal is undefined when its request failed. */
export interface OverviewSignals {
  employees?: number
  departments?: number
  events?: number
  pendingLeaves?: number
  statuses?: TeamStatusRow[]
  pendingSwaps?: number
  acceptedSwaps?: number
  availability?: AvailabilitySummary
  activity?: ActivityFeedItem[]
  lowStock?: number
  /** `received` holds only the latest of them. */
  orders?: { total: number; received: OrderSignal[] }
  paidOrders?: number
  pendingOrders?: number
  backorders?: number
}

const ordersPath = (size: number, filter = '') =>
  `/inventory/product-orders?page=1&page_size=${size}&per_page=${size}${filter}`

export const REFRESH_INTERVAL = 120_000

/**
 * Called without keys, as for the swap requests, it gives listIn the body alone.
 */
const lengthOf =
  (...keys: string[]) =>
  (body: unknown) =>
    listIn(body, ...keys).length

const recordIn = (body: unknown, key: string) => (isRecord(body) && isRecord(body[key]) ? body[key] : {})

/**
 * A missing total gives NaN, which is later shown as unknown and not as zero.
 */
const totalIn = (body: unknown) => Number(recordIn(body, 'pagination').total)

/**
 * Falls back to the number of rows received if the total is missing or 0; 250 orders in all with
 * 200 received report 250.
 */
function readOrders(body: unknown) {
  const received = listIn<OrderSignal>(body, 'orders')
  return { received, total: totalIn(body) || received.length }
}

/**
 * The -? makes every signal required here, so one added to OverviewSignals without a source does
 * not compile.
 */
type Sources = { [Name in keyof OverviewSignals]-?: [path: string, read: (body: unknown) => OverviewSignals[Name]] }

/**
 * The last three ask for a page of one order because just the pagination total is read. Null
 * entries are dropped from the statuses and the feed, since later code reads fields from each row.
 */
const sources: Sources = {
  employees: ['/manager/recruiters', lengthOf('recruiters')],
  departments: ['/api/departments', lengthOf('departments')],
  events: ['/manager/calendar', lengthOf('events')],
  pendingLeaves: ['/leaves/pending', lengthOf('leaves')],
  statuses: ['/team/status/today', (body) => listIn<TeamStatusRow>(body, 'statuses').filter(Boolean)],
  pendingSwaps: ['/shift-swap-requests?status=pending', lengthOf()],
  acceptedSwaps: ['/shift-swap-requests?status=peer_accepted', lengthOf()],
  availability: ['/manager/availability-summary', (body) => (isRecord(body) ? body : {})],
  activity: ['/manager/activity-feed', (body) => listIn<ActivityFeedItem>(body).filter(Boolean).slice(0, 5)],
  lowStock: ['/inventory/products/low-stock?limit=1', (body) => Number(recordIn(body, 'summary').count) || 0],
  orders: [ordersPath(200), readOrders],
  paidOrders: [ordersPath(1, '&payment_status=paid'), totalIn],
  pendingOrders: [ordersPath(1, '&payment_status=pending'), totalIn],
  backorders: [ordersPath(1, '&status=backorder'), totalIn],
}

/** All at once and kept together, so that the figures of two loads never mix. */
async function loadOverviewData(): Promise<OverviewSignals> {
  const signals = Object.entries(sources).map(async ([name, [path, read]]) => {
    // The catch turns a failure into undefined; otherwise one failed request would reject
    // Promise.all and lose the other signals.
    const answer = await apiClient.get(path).catch(() => undefined)
    return [name, answer && read(answer.data)]
  })
  // A failed signal keeps its key with the value undefined, which hasFailedSignal relies on.
  return Object.fromEntries(await Promise.all(signals))
}

export const overviewQuery = queryOptions({
  queryKey: ['operations-overview'],
  queryFn: loadOverviewData,
  refetchInterval: REFRESH_INTERVAL,
})

export const hasFailedSignal = (signals: OverviewSignals) => Object.values(signals).includes(undefined)
