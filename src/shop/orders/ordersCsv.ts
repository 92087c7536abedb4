/*
 * Turns orders into a CSV download, and reads fulfillment updates back from a CSV text. The way
 * out maps an order to one line of cells under a fixed head and hands the text to `saveFile`. The
 * way in goes row by row: the cells become an update, the update is checked against the order as
 * the server has it now, and only then is it sent. An error in a row is caught and kept with the
 * row's number, so the outcome tells what went through and what did not.
 */
import { isMisread, readCsv, toCsv } from '@/core/files/csv'
import { saveFile } from '@/core/files/saveFile'
import { errorMessage, UserError } from '@/core/http/errorMessage'
import { formatMoney } from '@/core/money/formatMoney'
import { isOtherParcel, NUMBER_MISSING, TRACKING_FIELDS } from './fulfillment'
import { orderLabels } from './orderCodes'
import { rowCurrency } from './orderPayment'
import { type FulfillmentUpdate, ordersApi } from './ordersApi'
import { formatOrderTime } from './orderTime'
import type { ProductOrder } from './productOrder'

/**
 * Matched to the cells in `ordersCsv` by position alone: a column added or moved here must be
 * added or moved there too.
 */
const HEAD = [
  'Order ID',
  'Created At',
  'Customer',
  'Email',
  'Total',
  'Currency',
  'Payment Status',
  'Fulfillment Status',
  'Delivery Method',
]

export function ordersCsv(orders: readonly ProductOrder[], workspaceCurrency: string): string {
  const lines = orders.map((order) => {
    // Settled once per order, so that the formatted total and the Currency column agree.
    const currency = rowCurrency(order, workspaceCurrency)
    const labels = orderLabels(order)
    return [
      order.id,
      formatOrderTime(order.created_at, order.company?.timezone, 'yyyy-MM-dd HH:mm'),
      order.client_name ?? '',
      order.client_email ?? '',
      order.total_amount === undefined ? '' : formatMoney(order.total_amount, currency),
      currency,
      labels.payment,
      labels.fulfillment,
      labels.delivery,
    ]
  })
  return toCsv([HEAD, ...lines], { quoteAll: true })
}

export function exportOrdersCsv(orders: readonly ProductOrder[], workspaceCurrency: string) {
  const stamp = formatOrderTime(new Date().toISOString(), null, 'yyyyLLdd-HHmmss')
  saveFile(ordersCsv(orders, workspaceCurrency), `product-orders-${stamp}.csv`, 'text/csv;charset=utf-8;')
}

export interface ImportOutcome {
  /**
   * Counts the rows whose request succeeded. A row with nothing to change is in neither `updated`
   * nor `problems`.
   */
  updated: number
  /** `row` as a spreadsheet counts. */
  problems: { row: number; text: string }[]
}

/**
 * A filled `fulfillment_status` wins over `status`, and only the status is lower-cased. Empty
 * cells are dropped, so they are not sent as blanks: `status` "Packed" with an empty
 * `tracking_number` gives just `{ status: 'packed' }`.
 */
function updateOf(values: Record<string, string>): FulfillmentUpdate {
  const status = (values.fulfillment_status || values.status)?.toLowerCase()
  const fields = [['status', status], ...TRACKING_FIELDS.map((field) => [field, values[field]])]
  return Object.fromEntries(fields.filter(([, value]) => value))
}

/**
 * The statuses that are refused for a refunded order; an update without a status passes that
 * check.
 */
const SENDING = ['packed', 'ready_for_pickup', 'in_transit']

/** Past the order's own form, and so past what that asks. */
async function send(id: number, update: FulfillmentUpdate) {
  if (isMisread(update.tracking_number))
    throw new UserError(
      `The spreadsheet has turned the tracking number of order ${id} into ${update.tracking_number}. Format that column as text and enter the number again.`,
    )
  // Asked for at each row, since the checks below need the order's present payment status and
  // tracking number.
  const latest = await ordersApi.detail(id)
  if (latest?.payment_status === 'refunded' && SENDING.includes(update.status ?? ''))
    throw new UserError(`Order ${id} has been refunded. If it is to be sent all the same, open it and do it there.`)
  if (update.status === 'in_transit' && !(update.tracking_number || latest?.tracking_number))
    throw new UserError(`${NUMBER_MISSING} It is read from the column “tracking_number”.`)
  // With another parcel the old link is blanked. `update` is spread last, so a `tracking_url` of
  // its own replaces the blank.
  const isOther = isOtherParcel(latest?.tracking_number, update.tracking_number)
  await ordersApi.fulfill(id, { ...(isOther && { tracking_url: '' }), ...update })
}

/** Sends one update a row, in the file's order; a bad row stops nothing. */
export async function importFulfillmentCsv(text: string): Promise<ImportOutcome> {
  const { records } = readCsv(text, (name) => name.toLowerCase())
  if (!records.length) throw new UserError('No rows found in CSV')

  const outcome: ImportOutcome = { updated: 0, problems: [] }
  for (const { row, values, problem } of records) {
    const digits = values.order_id || values.id || ''
    // "0012" gives 12, while "12a", "-3" and an empty cell give 0, which is then reported as a
    // missing ID.
    const id = /^\d+$/.test(digits) ? Number(digits) : 0
    const update = updateOf(values)
    try {
      // Thrown inside the `try`, so that a row that could not be read ends up among the problems
      // like a refused request.
      if (problem || !id) throw new UserError(problem ?? 'Missing order_id column')
      if (!Object.keys(update).length) continue
      await send(id, update)
      outcome.updated++
    } catch (error) {
      outcome.problems.push({ row, text: errorMessage(error, `Failed to update order ${id}`) })
    }
  }
  return outcome
}
