/*
 * Checks the path of a contact form from stored settings to the request: readFields turns the
 * record into fields, fieldFault judges what was typed, and contactRequest folds the answers into
 * name, email and message. The later tests feed the output of readFields into the other two, so
 * they also cover the types and names it assigns.
 */
import { describe, expect, test } from 'vitest'
import { contactRequest, defaultFields, fieldFault, readFields } from './contactFields'

describe('readFields', () => {
  test.each([
    ['a text for a list', 'name', []],
    ['entries without a name', [null, {}, { name: ' ' }, { name: 7 }, { label: 'Lost' }], []],
    ['a name alone', ['company_name'], [{ name: 'company_name', label: 'Company name', type: 'text' }]],
    ['the usual types', ['email', 'phone', ' message '], [{ type: 'email' }, { type: 'tel' }, { type: 'textarea' }]],
    ['a type that holds no text', [{ name: 'cv', type: 'file' }], [{ type: 'text' }]],
    ['a label and type of its own', [{ name: 'when', label: 'Day', type: 'date' }], [{ label: 'Day', type: 'date' }]],
  ])('reads %s', (_, stored, fields) => {
    // The rows list just the properties that matter to them; toMatchObject leaves the rest of each
    // field unchecked.
    const read = readFields(stored)
    expect(read).toHaveLength(fields.length)
    expect(read).toMatchObject(fields)
  })
})

test.each([
  [{ name: 'name', required: true }, '  ', 'Please fill in this field.'],
  [{ name: 'phone' }, '', ''],
  [{ name: 'email' }, 'ada@acme', 'Please enter a valid e-mail address.'],
  [{ name: 'email' }, ' ada@acme.test ', ''],
])('the field %j with "%s" is checked', (stored, value, fault) => {
  // The stored entry has no type, so the e-mail check depends on readFields deriving "email" from
  // the name. "ada@acme" then fails because nothing after the @ contains a dot.
  const [field] = readFields([stored])
  expect(field && fieldFault(field, new Map([[field.name, value]]))).toBe(fault)
})

test('what the back end has no place for follows the message', () => {
  // The blank subject trims to nothing and "shoe_size" has no answer, so neither gets a line. The
  // phone does, after an empty line that parts it from the message.
  const values = { name: 'Ada', email: 'ada@acme.test', phone: '555 0100', subject: ' ', message: 'Hello\nthere' }
  expect(contactRequest(readFields([...defaultFields, 'shoe_size']), new Map(Object.entries(values)))).toEqual({
    name: 'Ada',
    email: 'ada@acme.test',
    message: 'Hello\nthere\n\nPhone: 555 0100',
  })
})

test('a question under a name that is taken has an answer of its own', () => {
  const fields = readFields(['name', 'email', 'message', { name: 'name', label: 'Preferred day' }])
  // The second "name" is at index 3, so readFields calls it "name-3". Keying the answers by the
  // resulting names keeps "Sunday" from overwriting "Ada".
  const values = new Map(
    fields.map(({ name }, index) => [name, ['Ada', 'ada@acme.test', 'Hello', 'Sunday'][index] ?? '']),
  )
  expect(contactRequest(fields, values)).toMatchObject({ name: 'Ada', message: 'Hello\n\nPreferred day: Sunday' })
})
