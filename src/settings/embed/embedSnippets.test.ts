/*
 * Covers the rewriting of both snippets and the filter on the settings' color.
 */
import { expect, test } from 'vitest'
import { type EmbedChoices, firstEmbedChoices, inlineSnippet, popupSnippet } from './embedSnippets'

const choices: EmbedChoices = { mode: 'popup', color: '#aa0055', text: 'dark', forceDialog: false }
/**
 * The reverse of the order of writing: each new attribute goes directly after `<script`, ahead of
 * the earlier ones.
 */
const CHOSEN = 'data-mode="popup" data-text="dark" data-primary="#aa0055"'

// An attribute that is already there is replaced in place, so in the third row `data-primary`
// stays behind `src`. A snippet without a script tag comes back unchanged.
test.each([
  ['<SCRIPT src="w.js">', false, `<script ${CHOSEN} src="w.js">`],
  ['<script src="w.js">', true, `<script data-dialog="1" ${CHOSEN} src="w.js">`],
  [
    '<script src="w.js" data-dialog="1" data-primary="#000000">',
    false,
    '<script data-mode="popup" data-text="dark" src="w.js" data-primary="#aa0055">',
  ],
  ['<a href="x">', true, '<a href="x">'],
])('the script %s, dialog forced: %s', (script, forceDialog, expected) =>
  expect(popupSnippet(script, { ...choices, forceDialog })).toBe(expected),
)

// Parameters already present keep their position and new ones are appended. A relative address is
// resolved against the origin, and one that cannot be parsed leaves the snippet as it was.
test.each([
  ['/acme?embed=1&dialog=1', 'inline', 'https://app.test/acme?embed=1&primary=%23aa0055&text=dark&mode=inline'],
  [
    'https://b.test/a?primary=#111111&lang=fa',
    'popup',
    'https://b.test/a?primary=%23aa0055&lang=fa&text=dark&embed=1&mode=modal&dialog=1',
  ],
  ['https://', 'inline', 'https://'],
  ['', 'inline', ''],
] as const)('the frame of "%s" in mode %s', (source, mode, expected) =>
  expect(inlineSnippet(`<iframe src="${source}">`, { ...choices, mode }, 'https://app.test')).toBe(
    `<iframe src="${expected}">`,
  ),
)

test('only a color gets from the settings into the markup', () =>
  expect(firstEmbedChoices({ primary_color: '" onload="x', theme: 'Dark-Blue' })).toMatchObject({
    color: '#1976d2',
    text: 'dark',
  }))
