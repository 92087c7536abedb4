/** What a payment status means, compared in lower case. */
const paidPaymentStatuses = ['paid', 'succeeded', 'completed', 'complete', 'captured', 'settled']
const packagePaymentStatuses = ['package', 'covered_by_package']
const cardSavedPaymentStatuses = [
  'card_on_file',
  'card stored',
  'card_saved',
  'authorized',
  'setup_succeeded',
  'setup_complete',
]

type PaymentClass = 'paid' | 'package' | 'card_saved'

/** Whether a status tells of a payment made, one covered by a package, or a card saved; null for none of these. */
export function paymentClass(status: unknown): PaymentClass | null {
  const word = String(status ?? '').toLowerCase()
  if (paidPaymentStatuses.includes(word)) return 'paid'
  if (packagePaymentStatuses.includes(word)) return 'package'
  return cardSavedPaymentStatuses.includes(word) ? 'card_saved' : null
}

export const paymentStatusChipColor = (status: unknown) =>
  (({ paid: 'success', pending: 'warning', failed: 'error' }) as const)[String(status)] ?? 'default'

export const bookingStatusChipColor = (status: unknown) =>
  (({ booked: 'primary', completed: 'success', cancelled: 'error', unavailable: 'warning' }) as const)[
    String(status)
  ] ?? 'default'
