/*
 * Builds the HTML of a pretend payment page from a pending checkout: the lines, the tax, the sum
 * due and a form. The form posts the name of the pressed button as action, so the outcome of the
 * payment is chosen by hand. The mode decides the wording and whether a sum is shown as due.
 */
import { formatCents } from '@/core/money/formatMoney'
import type { Company } from '../business/companies'
import { escapeHtml, htmlPage } from '../core/html'
import type { PendingCheckout } from './data'

interface Page {
  pending: PendingCheckout
  company: Company
  lines: { description: string; quantity: number; amount_total: number }[]
  taxCents: number
  /** What went wrong with the last try. */
  message: string
}

/**
 * The label is escaped here, so callers pass plain text. The action goes into the attribute as it
 * is; the calls below use fixed words.
 */
const button = (action: string, text: string, isQuiet = true) =>
  `<button name="action" value="${action}"${isQuiet ? ' class="quiet"' : ''}>${escapeHtml(text)}</button>`

/** Plays the payment provider's hosted page: every way in which it can end has a button. */
export function paymentPage({ pending, company, lines, taxCents, message }: Page): string {
  const money = (cents: number) => escapeHtml(formatCents(cents, pending.currency))
  const total = money(pending.total_cents)
  const isCapture = pending.mode === 'capture'
  // Looks the label up by mode. In capture mode no sum appears on the button, since the card is
  // only saved.
  const pay = { pay: `Pay ${total}`, deposit: `Pay deposit of ${total}`, capture: 'Save card' }[pending.mode]
  const rows = lines.map(
    ({ description, quantity, amount_total }) =>
      `<tr><td>${escapeHtml(description)}${quantity > 1 ? ` × ${quantity}` : ''}</td><td>${money(amount_total)}</td></tr>`,
  )
  const tax = taxCents ? `<tr><td>Tax</td><td>${money(taxCents)}</td></tr>` : ''
  // The two forms go to different places: the row for the sum belongs inside the table, the
  // capture sentence is a paragraph and is placed after it.
  const due = isCapture ? '<p>Nothing is charged today.</p>' : `<tr><th>Due today</th><th>${total}</th></tr>`
  const name = escapeHtml(company.name)
  return htmlPage(
    `Pay ${company.name}`,
    `<style>table{width:100%;border-collapse:collapse}td,th{padding:8px 0;border-top:1px solid #dfe4ef;text-align:left}
td+td,th+th{text-align:right}form{display:flex;flex-wrap:wrap;gap:10px}.error{color:#b42318;font-weight:600}</style>
<h1>${name}</h1><p><small>A stand-in for the payment provider's page. No card is asked for and nothing is charged.</small></p>
${message ? `<p class="error" role="alert">${escapeHtml(message)}</p>` : ''}
<article><table>${rows.join('')}${isCapture ? '' : tax + due}</table>${isCapture ? due : ''}</article>
<form method="post">${button('pay', pay, false)}${button('slow', `${isCapture ? 'Save' : 'Pay'}, confirmed late`)}
${button('refuse', 'Card refused')}${button('cancel', `Back to ${company.name}`)}</form>`,
  )
}
