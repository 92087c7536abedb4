/*
 * Fills the demo client's account with notifications in each status and two saved cards. Dates are
 * counted back or forward from the backend's clock, so the data looks recent whenever it is
 * seeded. Every row carries the same company and account ids.
 */
import { type Account, SUNRISE_ID } from '../../../business/companies'
import type { Backend } from '../../../core/backend'
import { iso, minutes } from '../../../core/zoneDay'

/**
 * The page decides the link: left out, the url is null; an empty string leads to the studio's own
 * front page; "/reviews" is appended to it.
 */
type Notice = [status: 'unread' | 'read' | 'archived', hoursAgo: number, type: string, message: string, page?: string]

const notices: Notice[] = [
  ['unread', 2, 'booking', 'Your slow massage with Elias is coming up. We look forward to seeing you.', ''],
  ['unread', 30, 'order', 'Your parcel with the Daylight serum is on its way.'],
  ['unread', 50, '', 'How was your cut with Jun? Tell us in a minute.', '/reviews'],
  ['read', 24 * 6, 'package', 'You have 7 Pilates classes left. They are yours until the summer.', '/services/12'],
  ['read', 24 * 9, 'booking', 'Your Daylight facial is confirmed.'],
  ['read', 24 * 20, 'payment', 'Your payment was received. Thank you.'],
  ['archived', 24 * 40, 'news', 'We open an hour earlier on Thursdays from now on.', ''],
]

/** The demo client's notifications and cards. */
export function seedAccountLife({ store, now, appOrigin }: Backend, { id: account_id }: Account) {
  const own = { company_id: SUNRISE_ID, account_id }
  for (const [status, hours, type, message, page] of notices)
    store.table('client_notifications').insert({
      ...own,
      status,
      type,
      message,
      url: page === undefined ? null : `${appOrigin}/sunrise-studio${page}`,
      sent_at: iso(now().toMillis() - minutes(60 * hours)),
    })

  // The expiry year is counted from the current one, so both cards are still valid when seeded.
  const card = (brand: string, last4: string, exp_month: number, years: number) =>
    store
      .table('saved_cards')
      .insert({ ...own, brand, last4, exp_month, exp_year: now().year + years, checkout_id: null, is_removed: false })
  card('visa', '4242', 3, 2)
  card('mastercard', '5100', 11, 1)
}
