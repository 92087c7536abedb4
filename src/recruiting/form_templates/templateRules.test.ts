/*
 * Checks the rules for turning typed input into stored form templates, without rendering any
 * component. The first tests cover a single field: its option lines, errors, key and config. The
 * later ones start from a complete draft, change its texts and look at the body that saving would
 * send or the error that refuses it. The last makes sure that recommended fields take over the ids
 * of stored ones.
 */
import { expect, test, vi } from 'vitest'
import { normalizeFormField } from '../forms/formFields'
import { type RecommendedIntakeTemplate, recommendedTemplateFor } from '../forms/recommendedTemplates'
import {
  buildFieldConfig,
  emptyFieldDraft,
  type FormFieldDraft,
  fieldDraftErrors,
  fieldDraftOf,
  fieldOfDraft,
  formatOptionLines,
  parseOptionLines,
  templateReservedFieldKeys,
  withLabel,
} from './fieldDraft'
import {
  defaultTemplateDraft,
  type TemplateDraft,
  templateBodyOf,
  withFieldsText,
  withRecommended,
} from './templateDraft'

/**
 * Complete enough to be saved, so a test that spoils one property sees the error for that property
 * alone.
 */
const named: TemplateDraft = { ...defaultTemplateDraft, name: 'Front desk', professionKey: 'salon' }

test('options are read from lines and written back', () => {
  // Covers an extra part, a Windows line ending, a blank line that takes no number, and an empty
  // label that falls back to the value.
  const options = parseOptionLines('a|Alpha|more\r\nb\n\n c | ')
  expect(options).toEqual([
    { value: 'a', label: 'Alpha', order_index: 0 },
    { value: 'b', label: 'b', order_index: 1 },
    { value: 'c', label: 'c', order_index: 2 },
  ])
  // The number 5 and the empty object have no usable value and leave no line behind.
  expect(formatOptionLines([...options, 'plain', { id: 4, label: 'Four' }, 5, {}])).toBe('a|Alpha\nb\nc\nplain\n4|Four')
})

test.each<[Partial<FormFieldDraft>, object]>([
  [
    { label: ' ', key: '!?' },
    { label: 'Label is required', key: 'Key is required' },
  ],
  [{ key: 'My City!' }, { key: 'Key must be unique' }],
  [withLabel(emptyFieldDraft, 'Candidate Phone'), { key: 'This key is reserved' }],
  [{ key: 'candidate_name', initialKey: 'candidate_name' }, {}],
  [{ type: 'radio', optionsInput: ' \n' }, { optionsInput: 'Provide at least one option' }],
])('the field %o has the errors %o', (typed, errors) => {
  // The base draft is free of errors, so each case shows just those that its own changes cause.
  const draft = { ...emptyFieldDraft, label: 'Age', key: 'age', ...typed }
  expect(fieldDraftErrors(draft, ['my_city'], templateReservedFieldKeys)).toEqual(errors)
})

test('a renamed field keeps its id, key, type and options', () => {
  // The option is a bare string here and comes back as an object with a value. The key stays
  // "days" because a draft made from a stored field counts as having its key edited.
  const field = normalizeFormField({ id: 7, key: 'days', type: 'multi_select', config: { options: ['Mon'] } })
  expect(fieldOfDraft(withLabel(fieldDraftOf(field), 'Weekdays'), field)).toMatchObject({
    id: 7,
    key: 'days',
    label: 'Weekdays',
    type: 'multi_select',
    config: { options: [{ value: 'Mon' }] },
  })
})

test('only what belongs to the type is kept', () => {
  // The type is text, taken from the empty draft, so options and accept must disappear. As a file
  // field the same draft keeps accept and loses the placeholder and the limit.
  const draft = { ...emptyFieldDraft, placeholder: ' p ', optionsInput: 'a', accept: '.pdf', max_length: '12' }
  expect(buildFieldConfig(draft)).toEqual({ placeholder: 'p', max_length: 12 })
  expect(buildFieldConfig({ ...draft, max_length: '-3' })).toEqual({ placeholder: 'p' })
  expect(buildFieldConfig({ ...draft, type: 'file' })).toEqual({ accept: '.pdf' })
})

// "5" is valid JSON but no object, and "{" can't be parsed at all. The key "!" has nothing left
// after normalizing, and "Phone" turns into a second "phone".
test.each<[string, TemplateDraft]>([
  ['Name and profession are required.', { ...named, professionKey: '' }],
  ['Schema must be valid JSON.', { ...named, schemaText: '5' }],
  ['Schema must be valid JSON.', { ...named, schemaText: '{' }],
  ['Each field requires a key.', withFieldsText(named, '[{"key":"!"}]')],
  ['Duplicate field key: phone', withFieldsText(named, '[{"key":"phone"},{"key":"Phone"}]')],
])('saving is refused: %s', (text, draft) => {
  expect(() => templateBodyOf(draft)).toThrow(text)
})

test('broken JSON leaves the list as it was and blocks saving', () => {
  // Keeps anything logged through console.error for the broken text out of the test output.
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const draft = withFieldsText(named, '[{')
  expect(draft.fields).toEqual(named.fields)
  expect(() => templateBodyOf(draft)).toThrow('Fields JSON is invalid')
})

test('a template without fields is stored with the hidden placeholder, beside what the schema holds', () => {
  // Blank fields text is valid and means an empty list, which is what brings in the placeholder.
  const { fields, schema } = templateBodyOf({ ...withFieldsText(named, ' '), schemaText: '{"title":"Kept"}' })
  const placeholder = { key: '__placeholder', config: { hidden: true } }
  expect(fields).toMatchObject([placeholder])
  expect(schema).toMatchObject({
    title: 'Kept',
    fields: [{ ...placeholder, required: false }],
    sections: [{ key: 'front_desk', title: 'Front desk', fields: [placeholder] }],
  })
})

test('the recommended fields keep the ids of stored ones', () => {
  const stored = withFieldsText(named, '[{"id":5,"key":"email"}]')
  const { fields } = withRecommended(stored, recommendedTemplateFor('salon') as RecommendedIntakeTemplate)
  // The array must match in length too, so email is the only recommended field with an id.
  expect(fields.filter(({ id }) => id)).toMatchObject([{ id: 5, key: 'email' }])
})
