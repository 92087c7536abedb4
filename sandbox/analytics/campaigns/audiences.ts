/*
 * Turns the request's parameters into the marketing campaigns: default wording, the name of the
 * link parameter and a rule that picks clients. Each key holds a function, so only the requested
 * campaign is built and only its parameters are checked. The caller then runs choose on each
 * client history. False passes the client over, while an object selects the client and adds its
 * columns to the row; an empty object selects without adding any.
 */
import type { CampaignKey } from '@/analytics/campaigns/campaignTypes'
import type { StaffRequest } from '../../business/staffRoutes'
import { isOn } from '../../core/lists'
import { refuse } from '../../core/session'
import { type ClientHistory, daysBetween, isKept, overdueRatio, topValue } from '../trade'

interface Campaign {
  /** The default copy. */
  subject: string
  intro: string
  /** The parameter that holds the button's link. */
  link: string
  /** The campaign's own columns for a client who is to get it; nothing for the others. */
  choose: (history: ClientHistory) => object | false
}

/** Who gets which campaign, by the request's parameters. */
export function campaignsFor(
  { query, now, find }: StaffRequest,
  everybody: ClientHistory[],
): Record<CampaignKey, () => Campaign> {
  // A missing or unreadable number becomes 0, which lets the callers below put their own default
  // after it with ||.
  const given = (name: string) => Number(query[name]) || 0
  // A cancelled or missed booking should not hold back a message, so only future bookings that
  // pass isKept count.
  const isComing = ({ bookings }: ClientHistory) => bookings.some((booking) => booking.start > now && isKept(booking))
  // Without the null check, a client who has never visited would count as seen today, because null
  // compares as 0.
  const seenWithin = ({ daysSinceLast }: ClientHistory, days: number) => daysSinceLast !== null && daysSinceLast <= days
  // The start must lie in the past; otherwise a future booking, with its negative distance, would
  // pass as recent.
  const isRecent = (start: string) => start < now && daysBetween(start, now) <= given('lookback_days')
  const service = (name: string) => find('services', query[name] || refuse(400, 'Please choose a service.'))

  return {
    broadcast: () => ({
      subject: 'Update from our team',
      intro: 'We have news for you.',
      link: 'cta_url',
      // Both filters are optional: without segment=no_future and since_days, everybody is chosen.
      choose: (one) =>
        (query.segment !== 'no_future' || !isComing(one)) &&
        (!query.since_days || seenWithin(one, given('since_days'))) &&
        {},
    }),
    winback: () => ({
      subject: 'We have missed you',
      intro: 'It has been a while, and your chair is waiting.',
      link: 'rebook_link',
      // The threshold is 1.5 unless the request gives another: a ratio of 1.6 is chosen, 1.4 is
      // not. A client with a coming booking is never chosen.
      choose: (one) =>
        !isComing(one) &&
        overdueRatio(one) >= (given('overdue_multiplier') || 1.5) && {
          days_since_last: one.daysSinceLast,
          expected_gap_days: one.usualGap,
          overdue_ratio: overdueRatio(one),
        },
    }),
    skipped_rebook: () => ({
      subject: 'Shall we keep a time for you?',
      intro: 'Thank you for your visit. The best times go early.',
      link: 'deep_link',
      choose: (one) => !isComing(one) && seenWithin(one, given('lookback_days')) && { last_service_date: one.lastDay },
    }),
    vip() {
      // The threshold is worked out once over all clients, before any is chosen. Clients exactly
      // at it are included, so ties can make the group larger than the percentage suggests.
      const least = topValue(everybody, given('vip_pct'))
      return {
        subject: 'A thank-you, for you first',
        intro: 'You are among our most faithful clients.',
        link: 'vip_link',
        choose: ({ ltv }) => ltv >= least && { ltv },
      }
    },
    anniversary: () => ({
      subject: 'Happy anniversary',
      intro: 'This is the month in which you first came to us.',
      link: 'anniv_link',
      // Compares the month alone, whatever the year: a firstDay of 2020-05-14 gives "05", and so
      // 5.
      choose: ({ firstDay = '' }) => Number(firstDay.slice(5, 7)) === given('month') && { first_visit: firstDay },
    }),
    new_service() {
      const { id, name } = service('service_id')
      // Months are taken as 30 days, so 6 months reach back 180 days. One booking of the service,
      // even a cancelled one, rules a client out.
      const choose = (one: ClientHistory) =>
        seenWithin(one, given('lookback_months') * 30) &&
        one.bookings.every(({ service_id }) => service_id !== id) &&
        {}
      return {
        subject: `New: ${name}`,
        intro: `We think that you would like our ${name}.`,
        link: 'launch_link',
        choose,
      }
    },
    no_show_recovery: () => ({
      subject: 'Let us find another time',
      intro: 'We missed you at your appointment. It happens.',
      link: 'rebook_link',
      // The missed appointment must be recent, but with require_fee a no_show payment of any age
      // will do.
      choose: (one) =>
        one.bookings.some(({ status, start }) => status === 'no_show' && isRecent(start)) &&
        !(isOn(query.require_no_future) && isComing(one)) &&
        (!isOn(query.require_fee) || one.payments.some(({ type }) => type === 'no_show')) &&
        {},
    }),
    addon_upsell() {
      const { id, name } = service('base_service_id')
      const addon = query.addon_name || 'a little extra'
      // The base service must have been booked, kept and started within the lookback; a coming
      // booking alone does not count.
      const choose = ({ bookings }: ClientHistory) =>
        bookings.some((booking) => booking.service_id === id && isKept(booking) && isRecent(booking.start)) && {}
      return {
        subject: `Add ${addon} next time`,
        intro: `Your next ${name} is even better with ${addon}.`,
        link: 'deep_link',
        choose,
      }
    },
  }
}
