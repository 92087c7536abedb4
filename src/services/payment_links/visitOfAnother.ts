import type { paymentLinkTexts } from '@/core/i18n/resources/en/manager.paymentLinks'
import { fill } from '@/core/i18n/useTexts'
import type { StepQuestion } from '@/core/ui/ask'
import { aboutVisit } from '../shared/changedBooking'
import { readBooking } from '../shared/managerBookingsApi'
import type { PaymentLinkRequest } from './manualPayment'

/** Asked before a link is tied to a visit of somebody else, whose number was mistyped or stands there from the last link. */
export async function visitOfAnother(
  request: PaymentLinkRequest,
  { form, link }: typeof paymentLinkTexts.english,
): Promise<StepQuestion | null> {
  const { appointment_id, client_id, client_email } = request
  const visit = appointment_id ? await readBooking(Number(appointment_id)) : undefined
  const { id, email } = visit?.client ?? {}
  const isOwn = client_id ? client_id === id : client_email?.toLowerCase() === email?.toLowerCase()
  if (!visit || isOwn) return null
  return {
    title: fill(form.otherVisitTitle, { id: visit.id }),
    text: `${aboutVisit(visit)}\n${form.otherVisit}`,
    confirmLabel: link.create,
  }
}
