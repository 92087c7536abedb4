import { countOf } from '@/core/format'
import { isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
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
export async function saveAssignment({ id, employeeId, serviceIds, ...typed }: AssignmentForm) {
  if (!employeeId) throw new UserError('Employee is required.')
  if (!serviceIds.length) throw new UserError(id ? 'Service is required.' : 'Select at least one service.')
  const { price, duration, cooling } = serviceIds.length === 1 ? typed : NO_TERMS
  const send = (service_id?: number) =>
    assignmentWrites.save(id, {
      recruiter_id: employeeId,
      service_id,
      price_override: price,
      duration_override: duration,
      cooling_time_override: cooling,
    })
  if (id) return send(serviceIds[0]).then(() => 'Updated!')

  const outcomes = await Promise.allSettled(serviceIds.map(send))
  const errors = outcomes.flatMap((outcome) => (outcome.status === 'rejected' ? [outcome.reason] : []))
  const done = outcomes.length - errors.length
  if (!errors.length) return `${countOf(done, 'service')} assigned successfully.`
  if (!done) throw errors[0]
  const unknown = errors.filter(isOutcomeUnknown).length
  const rest = unknown ? ` ${unknown} got no answer: the list shows what was done.` : ''
  notify(`${done} succeeded, ${errors.length - unknown} failed.${rest}`, { variant: 'warning' })
  return ''
}
