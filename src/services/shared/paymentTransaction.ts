import { UserError } from '@/core/http/errorMessage'
import { currentLanguage } from '@/core/i18n/currentLanguage'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'

/** One movement of a booking's money, in major units. Its type says which way it went, whatever the amount's sign. */
export interface PaymentTransaction {
  id?: number | string
  type?: string | null
  status?: string | null
  amount?: number | string | null
  currency?: string | null
  provider?: string | null
  /** How the client paid: "Cash", or the card. */
  method?: string | null
  /** Movements with one reference belong to one payment. */
  provider_ref?: string | null
  timestamp?: string | null
  created_at?: string | null
  updated_at?: string | null
  /** Of a refund: "tip" when it returned a tip. */
  bucket?: string | null
  metadata?: { bucket?: string | null } | null
  refund_bucket?: string | null
  /** Of a refund: how much of the price the client need not pay again; all of it where the back end does not say. */
  forgiven?: number | null
  note?: string | null
  qb_export_status?: string | null
  qb_doc_type?: string | null
  qb_doc_id?: string | null
  qb_export_error?: string | null
}

/** Such a refund returned nothing, and may be issued again. */
export const isFailedRefund = ({ status }: Pick<PaymentTransaction, 'status'>) =>
  ['failed', 'canceled', 'cancelled'].includes(status?.toLowerCase() ?? '')

export interface RefundAnswer {
  message?: string
  refund_transaction?: Pick<PaymentTransaction, 'status'> | null
}

/** The back end may have done its part while the card's bank refused the money. */
export function requireRefund(answer: RefundAnswer | null, text = paymentTexts.english.refund.refusals.bounced) {
  if (answer?.refund_transaction && isFailedRefund(answer.refund_transaction)) throw new UserError(text)
  return answer
}

/** The back end says in English what it has done: any other language has its own words for it. */
export const moneyMovedText = (answer: { message?: string } | null, text: string) =>
  (currentLanguage() === 'en' && answer?.message) || text
