/*
 * Checks how rich text passes between its stored form and the editor's, in both directions.
 */
import { expect, test } from 'vitest'
import type { TextAlign } from '@/public_site/shared/sectionValues'
import { toEditorHtml, toStoredHtml } from './richTextFormats'

const wrapped = (alignment: string, html: string) =>
  `<span style="display:block;text-align:${alignment};">${html}</span>`

// The rows cover blank paragraphs, which shrink to one empty line and vanish at the end, and left,
// which needs a wrapper only in a section aligned otherwise. An empty text loses its alignment,
// and the words "text-align: right" outside a tag do not count as one.
test.each<[string, TextAlign, string]>([
  ['<p>One</p><p></p><p></p><p></p><p>Two</p><p></p>', 'center', 'One<br/><br/>Two'],
  ['<p style="text-align: center;">One</p><p>Two</p>', 'left', wrapped('center', 'One<br/>Two')],
  ['<p style="text-align: left;">One</p>', 'left', 'One'],
  ['<p style="text-align: left;">One</p>', 'center', wrapped('left', 'One')],
  ['<p style="text-align: right;"></p>', 'left', ''],
  ['<p>Use text-align: right</p>', 'left', 'Use text-align: right'],
])('the inline text %j in a section aligned %s is stored as %j', (html, sectionAlign, stored) => {
  expect(toStoredHtml(html, true, sectionAlign)).toBe(stored)
})

test('the editor gets a wrapper as a paragraph, and the line ends of a plain text as breaks', () => {
  expect(toEditorHtml(wrapped('right', 'One<br/>Two'), true)).toBe('<p style="text-align:right">One<br/>Two</p>')
  expect(toEditorHtml('One\nTwo', false)).toBe('One<br>Two')
})
