// @vitest-environment jsdom
import { Editor } from '@tiptap/react'
import { expect, test } from 'vitest'
import { richTextExtensions } from './richTextSetup'

// The space at the end completes the word, which is when autolinking looks at it. An address
// without a scheme gets https, and a given http stays.
test.each([
  ['Book now.Today ', null],
  ['www.example.com ', 'https://www.example.com'],
  ['http://example.com/a ', 'http://example.com/a'],
])('"%s" as it is typed leads to %s', (typed, href) => {
  const editor = new Editor({ extensions: richTextExtensions })
  editor.view.dispatch(editor.state.tr.insertText(typed))
  expect(editor.view.dom.querySelector('a')?.getAttribute('href') ?? null).toBe(href)
  editor.destroy()
})
