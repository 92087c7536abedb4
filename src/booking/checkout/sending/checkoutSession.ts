import { paymentClass } from '../../common/paymentStatus'

type Id = string | number
type MaybeId = Id | null | undefined

/** The answer to a request for a hosted payment page, in any of the forms that the back end gives it. */
export interface CheckoutSessionAnswer {
  id?: MaybeId
  stripe_session_id?: MaybeId
  session_id?: MaybeId
  session?: { id?: MaybeId; url?: string | null } | null
  url?: string | null
  checkout_url?: string | null
  pending_checkout_id?: MaybeId
  pending?: { id?: MaybeId } | null
  product_order_id?: MaybeId
  order_id?: MaybeId
}

export interface CheckoutSessionResult {
  sessionId: string
  pendingCheckoutId: string
  productOrderId: string
  url: string
}

const firstText = (...values: MaybeId[]) => String(values.find((value) => value !== '' && value != null) ?? '')

export function readCheckoutSession(answer: CheckoutSessionAnswer | null): CheckoutSessionResult {
  const { session, pending, ...body } = answer ?? {}
  const url = firstText(body.url, session?.url, body.checkout_url)
  return {
    sessionId: firstText(body.id, body.stripe_session_id, session?.id, body.session_id),
    pendingCheckoutId: firstText(body.pending_checkout_id, pending?.id),
    productOrderId: firstText(body.product_order_id, body.order_id),
    url: /^https?:\/\//i.test(url) ? url : '',
  }
}

/** What the back end knows of a hosted checkout. Amounts are in cents. */
export interface CheckoutSessionStatus {
  paid?: boolean
  payment_status?: string | null
  status?: string | null
  payment_received?: boolean
  currency?: string | null
  amount_subtotal?: number | null
  amount_tax?: number | null
  amount_total?: number | null
  /** What a deposit has left to pay. */
  amount_due?: number | null
  line_items?: {
    description?: string | null
    quantity?: number | null
    amount_subtotal?: number | null
    amount_total?: number | null
  }[]
  customer_details?: { email?: string | null } | null
  customer_email?: string | null
  customer_status?: string | null
  product_order?: PublicProductOrder | null
}

/** A product order as its buyer sees it. Amounts without "cents" in their name are in major units. */
export interface PublicProductOrder {
  id: number
  payment_status?: string | null
  status?: string | null
  stripe_session_id?: string | null
  items?: {
    id?: number
    product_id?: number
    name?: string | null
    quantity?: number | null
    description?: string | null
    unit_price?: number | null
    total_price?: number | null
  }[]
  stripe_currency?: string | null
  currency?: string | null
  stripe_subtotal_cents?: number | null
  stripe_tax_cents?: number | null
  stripe_total_cents?: number | null
  total_amount?: number | null
  total?: number | null
  client_email?: string | null
  customer_email?: string | null
  email?: string | null
  customer_status?: string | null
  payment_received?: boolean
  inventory_action_required?: boolean
}

const OPEN_PAYMENTS = ['unpaid', 'pending', 'processing', 'failed', 'requires_payment_method']

/** Whether the client has done their part: the payment is made, or the card saved. */
export function isCheckoutDone(session: CheckoutSessionStatus | null | undefined): boolean {
  const { paid, payment_status, status, product_order } = session ?? {}
  if (paid || paymentClass(payment_status) || paymentClass(product_order?.payment_status) === 'paid') return true
  // A provider calls a session complete when its form was sent; a slow payment may still be on its way.
  return !OPEN_PAYMENTS.includes(String(payment_status).toLowerCase()) && paymentClass(status) !== null
}

const UNPAID = ['unpaid', 'failed', 'requires_payment_method', 'open', 'expired', 'cancelled', 'canceled']

/** Whether the back end says, in so many words, that nothing was paid. An answer that says nothing does not. */
export function isCheckoutUnpaid(session: CheckoutSessionStatus | null | undefined): boolean {
  const { paid, payment_status, status } = session ?? {}
  const words = [payment_status, status].flatMap((word) => (word ? String(word).toLowerCase() : []))
  return !isCheckoutSent(session) && (words.length ? words.some((word) => UNPAID.includes(word)) : paid === false)
}

/** Whether the payment page was submitted: the money is here or on its way, and must not be asked for again. */
export function isCheckoutSent(session: CheckoutSessionStatus | null | undefined): boolean {
  const words = [session?.status, session?.payment_status].map((word) => String(word).toLowerCase())
  return isCheckoutDone(session) || words.includes('complete') || words.includes('processing')
}
