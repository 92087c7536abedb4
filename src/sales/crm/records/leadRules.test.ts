/*
 * Pins the rules behind the lead screens as tables of inputs and expected results, from age labels
 * and activity details to call settings and AI results. The cases call the functions directly with
 * plain objects, so nothing is rendered or fetched. The current time and the time zone go in as
 * arguments where a rule needs them.
 */
import { expect, test } from 'vitest'
import type { AiSdrResultKey } from './aiSdr'
import { aiResultBody, EMPTY_AI_RESULT_FORM } from './aiSdr'
import type { CallSettings } from './callSettings'
import { settingsForFlow, settingsForMode } from './callSettings'
import { describeLeadActivityMeta, formatAge } from './leadDisplay'
import { leadFlagChips } from './leadFlags'
import type { SalesLead } from './salesLead'
import type { BulkQaResult } from './supervision'
import { bulkQaMessage } from './supervision'

/**
 * Ages count back from this instant. 10:59:00 is 61 minutes earlier, hence 1h 1m; 10:30 on the day
 * before is 25.5 hours earlier, hence 1d 1h with the half hour dropped.
 */
const NOW = Date.parse('2026-03-10T12:00:00Z')

// A timestamp without a zone is expected to count as UTC, so 10:00:00 is two hours old. A time in
// the future gives 0h, and unreadable or null input gives a dash.
test.each([
  ['2026-03-10T11:59:01Z', '0m'],
  ['2026-03-10T10:59:00Z', '1h 1m'],
  ['2026-03-10T10:00:00', '2h 0m'],
  ['2026-03-09T10:30:00Z', '1d 1h'],
  ['2026-03-10T12:01:00Z', '0h'],
  ['soon', '—'],
  [null, '—'],
])('the age of %s is %s', (timestamp, age) => expect(formatAge(timestamp, NOW)).toBe(age))

// A match wins when both flags are set, a duration of 0 adds no line, and an array as meta yields
// nothing.
test.each<[unknown, string[]]>([
  [{ qa_outcome_match: true, qa_outcome_mismatch: true }, ['QA outcome check: match']],
  [{ qa_outcome_match: false, call_duration: 0 }, ['QA outcome check: mismatch']],
  [{ previous_state: 'assigned' }, ['QA review state: assigned -> none']],
  [{ previous_rep_id: 17, attempt_number_today: 2 }, ['Attempts: total 0 · today 2', 'Previous rep: Rep #17']],
  [['call_sid'], []],
])('the details of %j', (meta, lines) => expect(describeLeadActivityMeta({ id: 1, meta }, {}, 'UTC')).toEqual(lines))

// A busy status gives no chip by itself; it is expected only beside a mismatch. Zero attempts give
// none either.
test.each<[Partial<SalesLead>, string[]]>([
  [{ attempt_count_today: 0, qa_twilio_status: 'busy' }, []],
  [
    { is_qa_outcome_mismatch: true, qa_twilio_status: 'busy', attempt_count_today: 2 },
    ['QA mismatch', 'Twilio: busy', 'Attempts today: 2'],
  ],
])('the flags of %j', (lead, labels) =>
  expect(leadFlagChips({ id: 1, ...lead }).map(({ label }) => label)).toEqual(labels),
)

test.each<[BulkQaResult, string[]]>([
  [{ updated_count: 2, blocked: [7] }, ['warning', '2 lead(s) updated and 1 blocked during bulk QA resolved.']],
  [{ updated_count: 2 }, ['success', '2 lead(s) updated for QA resolved.']],
  [{ blocked: [7] }, ['error', 'No leads were updated for QA resolved.']],
])('a bulk review that answers %j', (result, message) => expect(bulkQaMessage('resolved', result)).toEqual(message))

test('protected mode keeps a bridge flow, and otherwise takes the browser', () => {
  // The earlier settings are an input, because the resulting flow depends on them: passing through
  // legacy mode loses the bridge.
  const flowAfter = (before: CallSettings) => settingsForMode('protected_twilio', before).crm_rep_call_flow
  const bridge = settingsForFlow('twilio_bridge')
  expect(flowAfter(bridge)).toBe('twilio_bridge')
  expect(flowAfter(settingsForMode('legacy', bridge))).toBe('twilio_browser')
})

test('an AI result takes a callback along only when it needs one', () => {
  // Toronto is four hours behind UTC on this date, so 09:00 becomes 13:00Z. A result that needs no
  // callback drops the typed time.
  const body = (result_key: AiSdrResultKey, callback_at = '2026-03-11T09:00') =>
    aiResultBody({ ...EMPTY_AI_RESULT_FORM, result_key, callback_at }, 'America/Toronto')
  expect(body('unavailable_but_open_later').callback_at).toBe('2026-03-11T13:00:00.000Z')
  expect(body('asked_not_to_call_again').callback_at).toBeNull()
  expect(() => body('unavailable_but_open_later', '')).toThrow('Callback time is required')
})
