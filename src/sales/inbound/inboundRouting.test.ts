/*
 * Checks which opening hours result when a department's edit is joined with hours that were
 * changed in the store meanwhile. Each case runs the real form and body conversions, so the hours
 * pass through their JSON text as they do in a save.
 */
import { expect, test } from 'vitest'
import { joinEdits } from '@/core/merge/joinEdits'
import { openQuestion } from '@/core/ui/ask'
import { departmentBody, departmentForm } from './inboundRouting'

const OFFICE = { mon: ['09:00', '17:00'], fri: ['09:00', '17:00'] }
const LATER = { ...OFFICE, mon: ['10:00', '17:00'] }

// Columns after the title: the hours stored now, the hours typed, and the hours expected to be
// sent. The form was opened with `OFFICE` in every case.
test.each([
  ['another day stays as a colleague has changed it', { mon: OFFICE.mon }, LATER, { mon: LATER.mon }],
  ['a colleague’s change stays where the hours were left alone', { mon: OFFICE.mon }, OFFICE, { mon: OFFICE.mon }],
  ['"never closed" replaces all days', { ...OFFICE, sat: ['10:00', '14:00'] }, {}, {}],
  ['a department that never closes does not open on one day only', {}, LATER, LATER],
])('%s', async (_, stored, typed, sent) => {
  const form = (business_hours_json: object) => departmentForm({ id: 1, department_key: 'sales', business_hours_json })
  const joining = joinEdits(departmentBody(form(OFFICE)), departmentBody(form(typed)), departmentBody(form(stored)))
  // The join is not awaited yet, since it may be waiting for an answer to a question. One
  // microtask later an open question gets a yes; where none is open, the optional call does
  // nothing.
  await Promise.resolve().then(() => openQuestion.get()?.answer(true))
  expect((await joining).business_hours_json).toEqual(sent)
})
