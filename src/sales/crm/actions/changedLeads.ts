import { formatInZone } from '@/core/dates/formatInZone'
import { isoToZonedInput } from '@/core/dates/timezoneUtils'
import { countOf, humanizeCode } from '@/core/format'
import { distinct } from '../../common/options'
import { crmApi } from '../crmApi'
import { adminName, type RepNames, repNameById } from '../records/leadDisplay'
import type { SalesLead } from '../records/salesLead'

/** Leads that have gone are left to the step itself, which says so. */
async function readLeads(ids: readonly number[]) {
  const answers = await Promise.allSettled(ids.map(crmApi.loadLead))
  return answers.flatMap((answer) => {
    const { lead, lock } = answer.status === 'fulfilled' ? answer.value : {}
    return lead ? [{ ...lead, isInWork: Boolean(lead.locked_by_rep_id && lock?.valid_for_assigned_rep) }] : []
  })
}

/** Each lead as it last stood on the screen. */
export type ShownLeads = Map<number, SalesLead>

/** Two calls may end alike, and each with a promise of its own to call back. */
const wasCalled = (lead: SalesLead, before: SalesLead) =>
  Boolean(lead.last_outcome) &&
  (lead.last_outcome !== before.last_outcome ||
    (Boolean(before.last_attempt_at) &&
      (lead.last_attempt_at !== before.last_attempt_at || lead.last_attempt_outcome !== before.last_attempt_outcome)))

const outcomeOf = ({ company_name, last_outcome }: SalesLead) => `${company_name} (${humanizeCode(last_outcome)})`

/**
 * For `questionBefore` of a step that takes leads from their reps: a colleague may have given them to others since, and a
 * rep may have won one over, or be on the phone with one.
 */
export async function askAboutReps(ids: readonly number[], shown: ShownLeads, names: RepNames, newRepId?: number) {
  const ownerOf = ({ assigned_rep_id }: SalesLead) => repNameById(assigned_rep_id, names)
  const taken = (await readLeads(ids)).filter(({ assigned_rep_id: rep }) => rep && rep !== newRepId)
  const since = (isChanged: (lead: SalesLead, before: SalesLead) => boolean) =>
    taken.filter((lead) => {
      const before = shown.get(lead.id)
      return before && isChanged(lead, before)
    })
  const given = since((lead, before) => lead.assigned_rep_id !== before.assigned_rep_id).map(ownerOf)
  const called = since(wasCalled).map(outcomeOf)
  const changes = [
    ...distinct(given).map(
      (name) => `${countOf(given.filter((other) => other === name).length, 'lead')} went to ${name} meanwhile.`,
    ),
    ...(called.length ? [`Called meanwhile: ${called.join(', ')}.`] : []),
    ...taken
      .filter(({ isInWork }) => isInWork)
      .map((lead) => `${ownerOf(lead)} has ${lead.company_name} open and may be on the phone with them.`),
  ]
  return changes.length ? { title: 'Take this from a rep?', text: changes.join(' '), confirmLabel: 'Take it' } : null
}

/** For `questionBefore` of a call's result: the lead may have got another outcome since, such as "do not call". */
export async function askAboutOutcome(shown: SalesLead) {
  const [latest] = await readLeads([shown.id])
  if (!latest?.last_outcome || latest.last_outcome === shown.last_outcome) return null
  return {
    title: 'Replace the last outcome?',
    text: `Recorded meanwhile: ${outcomeOf(latest)}.`,
    confirmLabel: 'Replace',
  }
}

/** For `questionBefore` of another callback time: a rep may have promised the lead one since. */
export async function askAboutCallback(id: number, shown: string, chosen: string, zone: string) {
  const [latest] = await readLeads([id])
  if (!latest || [shown, chosen].includes(isoToZonedInput(latest.callback_at, zone))) return null
  const callback = formatInZone(latest.callback_at, zone) || 'No callback'
  return {
    title: 'Replace the callback time?',
    text: `${callback} was set for ${latest.company_name} meanwhile.`,
    confirmLabel: 'Replace',
  }
}

/** For `questionBefore` of a QA review: what a colleague has decided since. */
export async function askAboutReviews(shown: readonly Pick<SalesLead, 'id' | 'qa_review_state'>[]) {
  const stateOf = (id: number) => shown.find((lead) => lead.id === id)?.qa_review_state
  const reviews = (await readLeads(shown.map(({ id }) => id)))
    .filter(({ id, qa_review_state: state }) => state && state !== 'unresolved' && state !== stateOf(id))
    .map((lead) => {
      const name = adminName(lead.qa_reviewed_by_admin_name, lead.qa_reviewed_by_admin_id) || 'A colleague'
      const note = lead.qa_review_note ? `: “${lead.qa_review_note}”` : ''
      return `${name} has ${lead.qa_review_state} ${lead.company_name}${note}.`
    })
  return reviews.length ? { title: 'Replace this review?', text: reviews.join(' '), confirmLabel: 'Replace' } : null
}
