/*
 * Checks the pure rules behind the forms: field keys and their JSON text, recommended templates,
 * upload limits, and whether an interview is asked for. Most cases are tables of input and result,
 * with odd input among them, because these functions are expected to fall back or report an error
 * rather than throw.
 */
import { describe, expect, test, vi } from 'vitest'
import { formatUploadSize } from './formatUploadSize'
import { normalizeFormField, parseFormFields, serializeFormFields, toFieldKey } from './formFields'
import { isBookingRequired } from './formSubmission'
import { recommendedTemplateFor, recommendedTemplatePayload } from './recommendedTemplates'
import { readUploadConfig, uploadLimitsOf, validateQuestionnaireFile } from './uploadLimits'

describe('field definitions', () => {
  // In the first text ". (" turns into a single underscore, and the one left by ")" is cut from
  // the end. Underscores are replaced in runs too, so cutting one at each end is enough. "?!"
  // shrinks to "_" and then to nothing, while an empty text takes the fallback before any of this.
  test.each([
    [' Years of exp. (total) ', 'years_of_exp_total'],
    ['__A  B__', 'a_b'],
    ['?!', ''],
    ['', 'field'],
  ])('"%s" gives the key "%s"', (text, key) => expect(toFieldKey(text)).toBe(key))

  test('a field without a key is named by its place, and is required unless it says no', () => {
    // Index 2 gives `field_3`, counted from one. The flag that counts is `is_required`, so
    // `required: false` changes nothing, and a list is no valid config.
    expect(normalizeFormField({ label: 'Start', field_type: 'date', required: false, config: [] }, 2)).toEqual({
      id: null,
      section: null,
      key: 'field_3',
      label: 'Start',
      type: 'date',
      field_type: 'date',
      is_required: true,
      order_index: 2,
      config: {},
    })
  })

  test('edited JSON keeps its order and gets the ids of stored fields back', () => {
    const { map } = parseFormFields([
      { id: 7, key: 'b' },
      { id: 8, key: 'a' },
    ])
    // The stored id wins over the typed one, so "a" gets 8 and not 99; "c" is unknown and keeps
    // its 3. The order comes from the place in the list, not from the typed 5 and 1.
    const { fields } = parseFormFields(
      '[{"key":"b","order_index":5},{"key":"a","id":99,"order_index":1},{"key":"c","id":3}]',
      map,
    )
    expect(fields.map(({ key, id, order_index }) => [key, id, order_index])).toEqual([
      ['b', 7, 0],
      ['a', 8, 1],
      ['c', 3, 2],
    ])
  })

  test('what is no list is an error, not an exception', () => {
    // A text that does not parse is also logged, which would clutter the test output.
    vi.spyOn(console, 'error').mockImplementation(() => undefined)
    expect(parseFormFields('')).toEqual({ fields: [], error: null })
    // "{}" parses but is no list, whereas "[" does not parse and its own SyntaxError is handed
    // back.
    expect(parseFormFields('{}').error?.message).toBe('Invalid fields definition')
    expect(parseFormFields('[').error).toBeInstanceOf(SyntaxError)
  })

  test('equal fields give equal texts, however their keys were ordered', () => {
    // The 9 is overwritten by the place, 0, and the missing type and flag are filled in. The key
    // stays "Key A" as typed, because serializing puts the raw key back over the normalized one.
    const text = serializeFormFields([{ order_index: 9, label: 'A', key: 'Key A' }])
    expect(text).toBe(serializeFormFields([{ key: 'Key A', label: 'A', type: 'text', is_required: true }]))
    // The order is that of the literal in `normalizeFormField`; reordering it would make every
    // text differ from those written before.
    expect(Object.keys(JSON.parse(text)[0]).join()).toBe(
      'id,section,key,label,type,field_type,is_required,order_index,config',
    )
  })
})

describe('recommended templates', () => {
  // The 7 fields of "general" equal the 3 contact and 4 experience base fields together, so a
  // change to those lists shifts these counts.
  test.each([
    ['hr_recruiting', 7, 14, 'Links'],
    ['salon', 3, 10, 'Salon & Beauty details'],
    ['general', 2, 7, 'Experience overview'],
  ])('%s has %i sections and %i fields', (key, sections, fields, lastSection) => {
    const template = recommendedTemplateFor(key)
    expect(template?.schema.sections).toHaveLength(sections)
    expect(template?.fields.at(-1)).toMatchObject({
      order_index: fields - 1,
      section: lastSection,
      is_required: false,
      config: {},
    })
  })

  test('choices are stored with their options; an unknown profession has no template', () => {
    const { fields = [] } = recommendedTemplatePayload('hr_recruiting') ?? {}
    expect(fields.find(({ key }) => key === 'work_arrangement_preference')?.config).toEqual({
      options: ['On-site', 'Hybrid', 'Remote'],
    })
    expect(recommendedTemplatePayload('custom')).toBeUndefined()
  })
})

describe('upload limits', () => {
  // The limit itself still passes; one byte more is refused.
  const TEN_MB = 10 * 1024 * 1024
  // An empty type is judged by the file's extension, but a type that is given counts as it stands,
  // so "a.PDF" as octet-stream is refused despite its name.
  test.each([
    ['a.pdf', '', TEN_MB, undefined],
    ['a.pdf', 'application/pdf', TEN_MB + 1, 'File exceeds 10MB limit'],
    ['a.PDF', 'application/octet-stream', 1, 'File type is not allowed'],
    ['a.gif', 'image/gif', 1, 'File type is not allowed'],
  ])('%s of type "%s" and %i bytes', (name, type, size, reason) => {
    expect(validateQuestionnaireFile({ name, type, size })).toEqual({ ok: !reason, reason })
  })

  test('settings that cannot be read give the defaults, and the back end has the last word', () => {
    // The type list is trimmed, lowercased and rid of its empty entry, and "OFF" is read
    // regardless of case. "many" is no number, so the count falls back to 10.
    const built = readUploadConfig({
      maxFileMb: '0',
      maxFilesPerSubmission: 'many',
      allowedMime: ' Image/PNG , ,application/pdf',
      scanningEnabled: 'OFF',
    })
    expect(built).toMatchObject({
      maxFilesPerSubmission: 10,
      allowedMime: ['image/png', 'application/pdf'],
      scanningEnabled: false,
    })
    // Fifty megabytes pass under a `maxFileMb` of "0", although the limits used in the table above
    // stop at ten.
    expect(validateQuestionnaireFile({ name: 'a.png', type: 'image/png', size: 5 * TEN_MB }, built).ok).toBe(true)
    // The 2 replaces the built limit, but a count of 0 and an empty type list are passed over in
    // favor of the built ones.
    expect(uploadLimitsOf({ max_file_mb: 2, max_files: 0, allowed_mime: [] }, built)).toMatchObject({
      maxFileMb: 2,
      maxFilesPerSubmission: 10,
      allowedMime: built.allowedMime,
    })
  })

  test('sizes in words', () => {
    // 1065 bytes are 1.04 KB, shown as "1.0 KB". Numeric text is accepted, units stop at GB, so 5
    // * 1024 GB reads "5120 GB", and what is no number gives an empty text.
    const sizes = [0, 1023, 1065, '2048', 5 * 1024 ** 4, 'big', '', null]
    expect(sizes.map(formatUploadSize)).toEqual(['0 B', '1023 B', '1.0 KB', '2 KB', '5120 GB', '', '', ''])
  })
})

test('an interview is asked for unless the submission says no', () => {
  // Only false, 0 and their two spellings as text are a no; the word "no" is not among them and
  // still asks for an interview.
  const asked = [undefined, null, true, 'no', false, 0, '0', 'false'].map((booking_required) =>
    isBookingRequired({ booking_required }),
  )
  expect(asked).toEqual([true, true, true, true, false, false, false, false])
})
