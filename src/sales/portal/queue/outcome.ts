import { formatInZone } from '@/core/dates/formatInZone'
import { zonedInputToUtcIso } from '@/core/dates/timezoneUtils'
import { humanizeCode } from '@/core/format'
import { typedId, typedIdProblem } from '../../common/inputs'
import type { CallOutcome } from '../../crm/records/salesLead'

export const CALLBACK_OUTCOMES: ReadonlySet<string> = new Set([
  'no_answer',
  'busy',
  'voicemail',
  'call_back_later',
  'interested',
])

export const DEAL_REQUIRED_OUTCOMES: ReadonlySet<string> = new Set(['booked_demo'])

export const EMPTY_OUTCOME_FORM = {
  outcome: '' as CallOutcome | '',
  note: '',
  callback_at: '',
  registration_link_sent: false,
  deal_id: '',
}

export type OutcomeFormState = typeof EMPTY_OUTCOME_FORM

/** Why an outcome cannot be submitted: without its follow-up the rep would lose the lead, and the commission. */
export function outcomeProblem({ outcome, callback_at, deal_id }: OutcomeFormState): string | undefined {
  const hasDeal = Boolean(deal_id.trim())
  if (outcome === 'call_back_later' && !callback_at) return 'Set a callback time before submitting call_back_later.'
  if (outcome === 'interested' && !callback_at && !hasDeal)
    return 'Interested leads need a callback time or an existing deal ID so ownership stays protected.'
  if (DEAL_REQUIRED_OUTCOMES.has(outcome) && !hasDeal)
    return 'Booked demo requires an existing deal ID so commission attribution stays linked to you.'
  return typedIdProblem('Existing deal ID', deal_id)
}

/** A time in a field that the outcome hides stays behind: nobody is called back who asked not to be. */
export const outcomeBody = (form: OutcomeFormState, zone: string) => ({
  outcome: form.outcome,
  note: form.note || undefined,
  callback_at: (CALLBACK_OUTCOMES.has(form.outcome) && zonedInputToUtcIso(form.callback_at, zone)) || undefined,
  registration_link_sent: form.registration_link_sent,
  deal_id: typedId(form.deal_id),
})

export type OutcomeBody = ReturnType<typeof outcomeBody>

/** What was typed about a lead, for reading; empty when nothing was. */
export function outcomeWords(form: OutcomeFormState, zone: string): string {
  const { outcome, callback_at, note } = outcomeBody(form, zone)
  return [humanizeCode(outcome), callback_at && `call back ${formatInZone(callback_at, zone)}`, note]
    .filter(Boolean)
    .join(' • ')
}
