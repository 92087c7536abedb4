/*
 * Turns a stored assignment into form values, and sends such values back as one update or as one
 * creation per chosen service. Refusals are thrown before anything is sent. A bulk waits until
 * each request has settled and then ends as a success text, a thrown error, or a warning shown
 * here with an empty result.
 */
import { isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import type { assignmentTexts } from '@/core/i18n/resources/en/manager.assignments'
import { fill } from '@/core/i18n/useTexts'
import { notify } from '@/core/ui/notify'
import type { ServiceAssignment, Terms } from '../common/serviceAssignment'
import { assignmentWrites } from './catalogWrites'

/** Null leaves the service's own value, whatever that becomes. */
const NO_TERMS = { price: null, duration: null, cooling: null }

export interface AssignmentForm extends Terms {
  id?: number
  employeeId: number | null
  serviceIds: number[]
}

export const assignmentFormOf = (stored: ServiceAssignment): AssignmentForm => ({
  id: stored.id,
  employeeId: stored.recruiter?.id ?? null,
  serviceIds: stored.service?.id ? [stored.service.id] : [],
  price: stored.price_override ?? null,
  duration: stored.duration_override ?? null,
  cooling: stored.cooling_override ?? null,
})

/** Resolves to the words of its success; a bulk that was done in part says so itself. */
export async function saveAssignment(
  { id, employeeId, serviceIds, ...typed }: AssignmentForm,
  texts: typeof assignmentTexts.english,
) {
  const { noEmployee, noService, noServices } = texts.refusals
  if (!employeeId) throw new UserError(noEmployee)
  if (!serviceIds.length) throw new UserError(id ? noService : noServices)
  // Own terms go along only with a single service: with services 4 and 9 chosen, a typed price of
  // 70 is dropped and both are sent nulls.
  const { price, duration, cooling } = serviceIds.length === 1 ? typed : NO_TERMS
  const send = (service_id?: number) =>
    assignmentWrites.save(id, {
      recruiter_id: employeeId,
      service_id,
      price_override: price,
      duration_override: duration,
      cooling_time_override: cooling,
    })
  if (id) return send(serviceIds[0]).then(() => texts.updated)

  // A plain Promise.all would reject at the first failure and lose count of the rest.
  const outcomes = await Promise.allSettled(serviceIds.map(send))
  const errors = outcomes.flatMap((outcome) => (outcome.status === 'rejected' ? [outcome.reason] : []))
  const done = outcomes.length - errors.length
  if (!errors.length) return fill(texts.assigned[done === 1 ? 'one' : 'many'], { count: done })
  if (!done) throw errors[0]
  // An unknown outcome is not told as a failure: of 3 requests with 1 refusal and 1 lost answer,
  // done is 1, failed is 2 - 1 = 1 and unknown is 1.
  const unknown = errors.filter(isOutcomeUnknown).length
  const told = fill(texts.partly, { done, failed: errors.length - unknown })
  notify(unknown ? `${told} ${fill(texts.unknown, { count: unknown })}` : told, { variant: 'warning' })
  return ''
}
