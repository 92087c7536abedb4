/*
 * Pins down rules of item order, required progress, quiz questions, live sessions, audience
 * summaries and upload limits. The tests pass small literal records to plain functions, without
 * rendering or requests, and none depends on another.
 */
import { expect, test } from 'vitest'
import { completionPercent } from '../assignments/assignment'
import type { TrainingItem } from '../content/item'
import { requiredProgressOf } from '../content/progress'
import { itemBody, itemFormOf } from '../programs/itemForm'
import { inItemOrder, reorderSteps } from '../programs/program'
import { checkQuestionForm, questionBody, withoutOption } from '../quizzes/questionForm'
import { audienceSummaryText } from '../resources/resource'
import { documentLimits } from './overview'

// Each row holds the stored sort numbers, the id to move, the direction (-1 is up) and the ids in
// the order expected. Missing and equal numbers are covered because exchanging two equal numbers
// would move nothing, and the last row moves the first item up, which must leave the order alone.
test.each<[(number | null)[], number, -1 | 1, number[]]>([
  [[5, 7, 9], 2, -1, [2, 1, 3]],
  [[null, null, null, null], 3, 1, [1, 2, 4, 3]],
  [[null, null, null, null], 1, 1, [2, 1, 3, 4]],
  [[4, 4, 4], 3, -1, [1, 3, 2]],
  [[1, 2, 2], 1, 1, [2, 1, 3]],
  [[0, 1], 1, -1, [1, 2]],
])('of items numbered %j, item %i moves by %i', (numbers, id, direction, expected) => {
  // Ids count from 1 in the order given, so id 2 in the first row is the item numbered 7.
  const items = numbers.map((sort_order, index) => ({ id: index + 1, sort_order }))
  const steps = reorderSteps(items, id, direction)
  // An item for which no step was returned keeps its old number; the whole list is then sorted as
  // a reader of it would see it.
  const after = inItemOrder(items.map((item) => steps.find((step) => step.id === item.id) ?? item))
  expect(after.map((item) => item.id)).toEqual(expected)
})

test('both sides count the same items', () => {
  const item = (more: Partial<TrainingItem>): TrainingItem => ({ id: 1, item_type: 'document', ...more })
  const done = { progress: { status: 'completed' } } as const
  // Neither item is marked as required, and then both count: one done of two is 50 percent.
  const optional = [item(done), item({})]
  expect(requiredProgressOf(optional)).toEqual({ percent: 50, label: '1 of 2 required items complete' })
  expect(completionPercent({ assignment_id: 1, required_item_count: 0, items: optional })).toBe(50)
  // Without items the counts of the assignment decide: 1 of 8 is 12.5, rounded to 13.
  expect(completionPercent({ assignment_id: 1, required_item_count: 8, completed_required_count: 1 })).toBe(13)
  // The unfinished live session is required, yet it must not hold the progress below 100.
  const withSession = [item({ ...done, is_required: true }), item({ item_type: 'live_session', is_required: true })]
  expect(requiredProgressOf(withSession).percent).toBe(100)
  expect(requiredProgressOf([])).toEqual({ percent: 0, label: 'No required items yet' })
})

test('a question counts only the options that have a text', () => {
  // The blank option in the middle is the one marked correct, so among the options with a text
  // none is correct.
  const options = [' A ', '', 'B'].map((option_text, index) => ({ option_text, is_correct: index === 1 }))
  expect(checkQuestionForm({ question_text: ' ', options })).toMatchObject([
    { step: 'add question text' },
    { step: 'choose one correct answer' },
  ])
  // The sort order is the place in the form, so the dropped blank leaves a gap between 0 and 2.
  expect(questionBody({ question_text: 'Q', options }).options).toMatchObject([
    { option_text: 'A', sort_order: 0 },
    { option_text: 'B', sort_order: 2 },
  ])
  // Removing the correct option must pass the mark on to one that is left, or the check would
  // still ask for a correct answer.
  expect(checkQuestionForm({ question_text: 'Q', options: withoutOption(options, 1) })).toEqual([])
})

test('a live session keeps its details through its editor', () => {
  const live_session_json = { title: 'Coffee', description: '', scheduled_at: 'Friday', meeting_link: 'https://a.test' }
  const body = itemBody(itemFormOf({ id: 1, item_type: 'live_session', live_session_json }))
  expect(body).toMatchObject({ live_session_json, title_override: 'Coffee', asset_id: null, is_required: false })
})

test('an audience that is cut short says how many more there are', () => {
  const departments = ['A', 'B', 'C'].map((name, id) => ({ id, name }))
  const resource = { id: 1, departments, employees: [{ id: 1, email: 'e@a.test' }] }
  // The preview names one of three departments, hence +2. It says nothing of employees, so these
  // come from the full record.
  expect(audienceSummaryText({ ...resource, audience_preview: { departments: departments.slice(0, 1) } })).toBe(
    'A +2 more · e@a.test',
  )
  expect(audienceSummaryText({ id: 1 })).toBe('No audience')
})

test('document limits come from the back end, or are the usual ones', () => {
  expect(documentLimits({ document_allowed_extensions: ['.pdf', 'docx'], document_max_bytes: 5_000_000 })).toEqual({
    text: 'Supported: PDF, DOCX. Maximum size: 4.8 MB.',
    accept: '.pdf,.docx',
  })
  // `toEqual` passes over undefined properties, so an undefined `accept` needs no mention here.
  expect(documentLimits(undefined)).toEqual({ text: expect.stringMatching(/JPEG\. Maximum size: 25 MB\.$/) })
})
