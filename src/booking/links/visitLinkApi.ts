/*
 * Sends the requests behind e-mailed links for paying, tipping and reviewing. Each of them goes
 * through one guest configuration, which asks for no sign-in, so the link's own token or pi has to
 * travel with the requests that need it. For a tip the order is open, then prepareTip, whose
 * secret and account the card is charged with, and recordTip once the charge is made. A payment
 * link is read with payment and closed with reportPayment.
 */
import { apiClient, noCompanyHeaderConfig } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import type { CardPayment } from '@/core/platform/payments'
import type { AppointmentLink } from '../confirmation/appointmentLinkApi'
import { publicPath } from '../shared/publicPath'
import type { PreparedPayment } from './startedPayment'

type Text = string | null | undefined

/** What a payment link asks for. */
export interface PaymentLinkRecord {
  payment_status?: Text
  status?: Text
  stripe_account_id?: Text
  client_secret?: Text
  amount_cents?: number | null
  currency?: Text
  company_name?: Text
  service_name?: Text
  provider_name?: Text
  when_label?: Text
}

/** The visit that a tip or a review is about. */
export interface VisitRecord {
  provider?: Text
  service?: Text
  review_redirect_url?: Text
  appointment?: { stripe_currency?: Text; currency?: Text } | null
  currency?: Text
  company?: object | null
}

interface LinkCheck {
  ok?: boolean
  error?: Text
}

const guest = (params?: object) => noCompanyHeaderConfig({ noAuth: true, params })
const read = <T>(path: string, params?: object) => bodyOf(apiClient.get<T | null>(path, guest(params)))
const send = <T>(path: string, body: object) => bodyOf(apiClient.post<T | null>(path, body, guest()))

/** A link that the back end does not take; its message is for the client. */
export class RefusedLink extends Error {}

export const visitLinkApi = {
  payment: (slug: string, bookingId: string, pi: string) =>
    read<PaymentLinkRecord>(publicPath(slug, 'payment-link', bookingId), { pi: pi || undefined }),

  // The card's amount is in cents and this endpoint takes whole units, so 9500 is sent as 95. The
  // id from the address is text and goes out as a number.
  reportPayment: (bookingId: string, { id, amount }: CardPayment) =>
    send('/api/payments/confirm', {
      appointment_id: Number(bookingId),
      payment_intent_id: id,
      amount: amount / 100,
    }),

  /** The visit that a link opens for a tip or a review. */
  async open({ slug, bookingId, token }: AppointmentLink, action: 'tip' | 'review'): Promise<VisitRecord | null> {
    const query = { t: token, action, appointment_id: Number(bookingId) }
    const check = await read<LinkCheck>('/api/public/postservice/verify', query)
    // An empty answer counts as a refusal too, since nothing but ok being exactly true lets the
    // visit be loaded. The back end's own words win over the fallback.
    if (check?.ok !== true) throw new RefusedLink(check?.error || 'Expired or invalid link.')
    return read<VisitRecord>(publicPath(slug, 'feedback', 'resolve'), { appointment_id: bookingId, token })
  },

  review: ({ slug, bookingId, token }: AppointmentLink, rating: number, comment: string) =>
    send(publicPath(slug, 'feedback', 'review'), {
      appointment_id: Number(bookingId),
      token,
      rating,
      comment: comment.trim(),
    }),

  async prepareTip(
    { slug, bookingId, token }: AppointmentLink,
    cents: number,
    currency: string,
  ): Promise<PreparedPayment> {
    const answer = await send<{ client_secret?: Text; stripe_account_id?: Text }>(
      publicPath(slug, 'feedback', 'tip-intent'),
      { appointment_id: Number(bookingId), token, amount_cents: cents, currency: currency.toLowerCase() || 'usd' },
    )
    // Without a secret there is nothing to charge, so this fails before a card form can open. A
    // missing account is let through as an empty string.
    if (!answer?.client_secret) throw new Error('The answer holds no payment.')
    return { account: answer.stripe_account_id?.trim() ?? '', secret: answer.client_secret }
  },
  recordTip: (slug: string, { id }: CardPayment) =>
    send(publicPath(slug, 'feedback', 'tip-record'), { payment_intent_id: id }),
}
