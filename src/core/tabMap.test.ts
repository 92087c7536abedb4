// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { forgetTyped, tabMap } from './tabMap'

test('what was typed is there again when the page is loaded anew, and gone after a sign-out', () => {
  tabMap<number, object>('notes').set(7, { note: 'Wants Pro' })
  // A second map shares no memory with the first, so the note can come only from session storage.
  const reloaded = tabMap<number, object>('notes')
  expect(reloaded.get(7)).toEqual({ note: 'Wants Pro' })
  // Works by key prefix, without knowing the name `notes`.
  forgetTyped()
  expect(reloaded.values()).toEqual([])
})
