/*
 * Checks the rules of the intake form that need no page: how loosely shaped field records become
 * options, controls and sections, what keeps a form from being submitted, and which upload counts
 * as the resume. Plain objects go into the imported functions and the results are compared, so
 * each table reads as a list of cases with their answers.
 */
import { expect, test } from 'vitest'
import { type SubmitFacts, submitObstacle } from './intakeChecks'
import { buildIntakeSections, controlOf, type NormalizedIntakeField, normalizeIntakeField } from './intakeFields'
import { pickResumeFile } from './submittedFiles'

const normalized = (field: object) => normalizeIntakeField({ key: 'k', ...field }) as NormalizedIntakeField

// A bare option is value and label at once, and only the label turns into text: 2 gives [2, '2'].
// The id 0 has to survive, so a test for truthiness would break that row. An empty list on the
// field itself still wins over the one in its config.
test.each([
  [
    { config: { options: ['a', 2] } },
    [
      ['a', 'a'],
      [2, '2'],
    ],
  ],
  [
    { options: [{ label: 'Only' }, { id: 0, name: 'Zero' }] },
    [
      ['Only', 'Only'],
      [0, 'Zero'],
    ],
  ],
  [{ options: { y: 'Yes' } }, [['y', 'Yes']]],
  [{ options: [], config: { options: ['a'] } }, []],
])('options of %j', (field, options) => {
  expect(normalized(field).options.map(({ value, label }) => [value, label])).toEqual(options)
})

// A checkbox becomes a group only when it has options. The name 'constructor' is inherited by
// plain objects, so a careless lookup would find a function instead of falling back to 'line'.
test.each([
  [{ type: 'radio', options: ['a'] }, 'radios'],
  [{ field_type: 'CHECKBOX', options: ['a'] }, 'checkboxes'],
  [{ type: 'checkbox' }, 'checkbox'],
  [{ type: 'checkbox_single' }, 'checkbox'],
  [{ type: 'multi_select', options: ['a'] }, 'multiDropdown'],
  [{ type: 'constructor' }, 'line'],
])('%j is drawn as %s', (field, control) => expect(controlOf(normalized(field))).toBe(control))

test('sections hold the questions that the page does not ask itself, in their order', () => {
  // An order_index of 0 counts although it is falsy: it puts emergency_email ahead of 3 and 9,
  // where its order of 20 would put it behind both. The id 7 stands in for a missing key, as text.
  const sections = buildIntakeSections([
    { key: 'late', section: 'More', order_index: 9 },
    { key: 'Email' },
    { key: 'emergency_email', order_index: 0, order: 20 },
    { key: 'secret', config: { hidden: true } },
    { key: '__placeholder_2' },
    { id: 7, group: 'More', order: 3 },
    { label: 'No key' },
  ])
  expect(sections.map(({ title, fields }) => [title, ...fields.map(({ key }) => key)])).toEqual([
    ['Candidate details', 'emergency_email'],
    ['More', '7', 'late'],
  ])
})

const file = (field_key: string, scan_status: string) => ({ id: 1, field_key, scan_status })

// Where two things are missing, the booking is named first. A questionnaire without a `required`
// flag counts as required, and a blocked file outweighs a pending one. A blocked resume no longer
// matters once another file has been chosen.
test.each<[Partial<SubmitFacts>, string | null]>([
  [{ needsBooking: true, needsDocument: true }, 'booking'],
  [{ questionnaires: [{ template_id: 4 }] }, 'questionnaire'],
  [{ questionnaires: [{ template_id: 4, required: false }] }, null],
  [{ files: [file('a', 'pending'), file('b', 'BLOCKED')] }, 'blocked'],
  [{ files: [file('a', 'ready')], needsDocument: true }, 'scanning'],
  [{ files: [file('a', '')], needsDocument: true }, 'document'],
  [{ files: [file('resume', 'blocked')] }, 'blocked'],
  [{ files: [file('resume', 'blocked')], hasChosenDocument: true }, null],
])('%j stands in the way: %s', (facts, obstacle) => {
  // Nothing stands in the way here, so an obstacle can only come from the facts of the row.
  const ready = { needsBooking: false, needsDocument: false, hasChosenDocument: false, questionnaires: [], files: [] }
  expect(submitObstacle({ ...ready, ...facts })).toBe(obstacle)
})

test('the resume is the document that calls itself one', () => {
  // The ids are the positions: cv.png (0) has the right name but is no document, so 'My CV.DOCX'
  // (2) wins, and without it letter.pdf (1).
  const files = ['cv.png', 'letter.pdf', 'My CV.DOCX'].map((original_filename, id) => ({ id, original_filename }))
  expect([pickResumeFile(files)?.id, pickResumeFile(files.slice(0, 2))?.id]).toEqual([2, 1])
  expect(pickResumeFile([{ id: 3, original_filename: 'allergies.pdf', field_key: 'questionnaire_2' }])).toBeUndefined()
})
