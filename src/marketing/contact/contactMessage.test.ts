/*
 * Pins down the order in which tenants are offered a message, and how the form's values become the
 * payload or an error that the visitor can act on.
 */
import { expect, test } from 'vitest'
import { contactPayload, contactSlugCandidates } from './contactMessage'

// In the fourth row "+" decodes to one space. That is truthy, so company is not consulted, and it
// trims to nothing, so no slug moves forward.
test.each([
  ['', 'careers,contact', ['careers', 'contact', 'korvanta']],
  ['slug=CONTACT', 'careers, contact,', ['contact', 'careers', 'korvanta']],
  ['company=korvanta', 'careers,contact', ['korvanta', 'careers', 'contact']],
  ['slug=+&company=contact', 'careers,contact', ['careers', 'contact', 'korvanta']],
  ['slug=sunrise-studio', 'Korvanta', ['Korvanta']],
  ['company=sunrise-studio', '', ['korvanta']],
])('?%s with the setting "%s" tries %j', (query, setting, slugs) => {
  expect(contactSlugCandidates(new URLSearchParams(query), setting)).toEqual(slugs)
})

const typed = { name: ' Ada ', email: ' ada@example.com ', company: '', plan: '', message: ' Hello ' }

test.each([
  [{}, 'Hello'],
  [{ company: 'Oak', plan: 'Pro' }, 'Company: Oak\nPlan interest: Pro\n\nHello'],
])('%j heads the message', (fields, message) => {
  expect(contactPayload({ ...typed, ...fields })).toEqual({ name: 'Ada', email: 'ada@example.com', message })
})

// The first row leaves both blank: the message is asked for first.
test.each([
  [{ message: ' ', name: ' ' }, 'a short message'],
  [{ name: ' ' }, 'your name and email'],
])('%j asks for %s', (fields, words) => {
  expect(() => contactPayload({ ...typed, ...fields })).toThrow(words)
})
