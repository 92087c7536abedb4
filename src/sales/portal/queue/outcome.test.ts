/*
 * Pins down which outcomes the form refuses, which it lets through, and how a callback time is
 * sent.
 */
import { expect, test } from 'vitest'
import type { CallOutcome } from '../../crm/records/salesLead'
import type { OutcomeFormState } from './outcome'
import { EMPTY_OUTCOME_FORM, outcomeBody, outcomeProblem } from './outcome'

const form = (changes: Partial<OutcomeFormState>) => ({ ...EMPTY_OUTCOME_FORM, ...changes })

// A deal does not stand in for the time of `call_back_later`, and a deal ID of blanks counts as
// none. The last four have text in the field, so they pass the "is there a deal" check and fail on
// its format.
test.each<[Partial<OutcomeFormState>, string]>([
  [{ outcome: 'call_back_later', deal_id: '4' }, 'Set a callback time'],
  [{ outcome: 'interested' }, 'Interested leads need'],
  [{ outcome: 'booked_demo', deal_id: ' ' }, 'Booked demo requires'],
  ...['#42', '0', '1.5', '1e3'].map((deal_id): [Partial<OutcomeFormState>, string] => [
    { outcome: 'booked_demo', deal_id },
    'Existing deal ID must be',
  ]),
])('%j is refused', (changes, words) => expect(outcomeProblem(form(changes))).toContain(words))

// `voicemail` shows the callback field, yet does not demand a time.
test.each<Partial<OutcomeFormState>>([{ outcome: 'interested', deal_id: '4' }, { outcome: 'voicemail' }])(
  '%j may be sent',
  (changes) => expect(outcomeProblem(form(changes))).toBeUndefined(),
)

test('a callback time is sent as UTC, and only while its field is shown', () => {
  const sent = (outcome: CallOutcome) =>
    outcomeBody(form({ outcome, callback_at: '2026-07-01T09:00' }), 'Europe/Berlin').callback_at
  // Berlin is two hours ahead of UTC in July, so 09:00 becomes 07:00.
  expect(sent('interested')).toBe('2026-07-01T07:00:00.000Z')
  expect(sent('do_not_call')).toBeUndefined()
})
