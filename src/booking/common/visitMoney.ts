import { paymentClass } from './paymentStatus'

/** What every record of a visit tells of its money, in major units. */
export interface VisitMoney {
  status?: string | null
  payment_status?: string | null
  total?: number | null
  /** What the total holds beyond the listed amounts. */
  tax?: number | null
  tip_amount?: number | null
  /** What the business holds, without what it has given back. */
  amount_paid?: number | null
  amount_refunded?: number | null
  amount_due?: number | null
  /** Only while the visit waits for its payment. */
  payment_link?: string | null
}

const isPart = (status: string) => /deposit|partially_paid/i.test(status)

/** What became of a visit that does not take place. */
export function endingOf(status: string | null | undefined) {
  if (/^cancell?ed$/i.test(status ?? '')) return 'Cancelled'
  return /^no[-_]show$/i.test(status ?? '') ? 'Missed' : undefined
}

/** With the amounts that the payment status tells where none is named as due; null where it tells nothing. */
export function withAmounts(visit: VisitMoney) {
  const named = (amount_paid: number, amount_due: number | null) => ({ ...visit, amount_paid, amount_due })
  const [paid, total] = [Number(visit.amount_paid ?? 0), Number(visit.total ?? 0)]
  const status = visit.payment_status ?? ''
  const known = paymentClass(status)
  if (visit.amount_due != null) return named(paid, Number(visit.amount_due))
  if (endingOf(visit.status)) return named(paid, 0)
  if (known === 'paid') return named(paid || total, 0)
  if (isPart(status)) return named(paid, paid && paid < total ? total - paid : null)
  return /^$|refund|process/i.test(status) ? named(paid, null) : named(0, known === 'package' ? 0 : total)
}

/** Empty where nothing is left to do. */
function noteOf({ status, payment_status, payment_link }: VisitMoney, paid: number, due: number | null): string {
  const known = paymentClass(payment_status)
  if (endingOf(status)) return ''
  if (payment_link) return 'Your booking is confirmed as soon as you have paid.'
  if (known === 'package')
    return due || paid
      ? 'Your package credits cover the service, not what was added to it.'
      : 'This booking was covered by your package credits.'
  if (due === null)
    return isPart(payment_status ?? '') ? 'A part has been paid. The rest is due at the appointment.' : ''
  if (!due) return ''
  if (known === 'card_saved') return 'A card has been stored securely with Stripe. The business may charge it later.'
  if (status === 'completed') return ''
  return `${paid ? '' : 'No online payment was collected. '}Please pay at the appointment.`
}

/**
 * What was paid, what came back, what is due, and what to do about it, in the same words wherever a client reads of it.
 * `isTaxAdded`: prices are before tax, so the business adds it to what nobody has paid online. `isWhole`: names zeros too.
 */
export function moneyWords(visit: VisitMoney, format: (amount: number) => string, isTaxAdded = false, isWhole = false) {
  const { amount_paid, amount_due: due } = withAmounts(visit)
  const refunded = Number(visit.amount_refunded ?? 0)
  const paid = amount_paid + refunded
  const known = paymentClass(visit.payment_status)
  const isBeforeTax = isTaxAdded && due && !visit.tax && paid <= Number(visit.tip_amount ?? 0) && !visit.payment_link
  const rows = [
    { label: 'Amount paid', amount: paid, isSaid: paid > 0 || (isWhole && known !== 'package') },
    { label: 'Refunded', amount: refunded, isSaid: refunded > 0 },
    { label: isBeforeTax ? 'Amount due before tax' : 'Amount due', amount: due ?? 0, isSaid: due || isWhole },
  ].filter(({ isSaid }) => isSaid)
  const nothing = { label: known === 'package' ? 'Covered by package' : 'Amount due', amount: 0 }
  const lines = rows.length ? rows : [due === null ? { label: 'Total', amount: visit.total ?? 0 } : nothing]
  return {
    rows: lines.map(({ label, amount }) => ({ label, text: format(amount), isStrong: true })),
    note: noteOf(visit, paid, due),
  }
}
