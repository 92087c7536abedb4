/*
 * Checks that CodeField reports a code in shape at every input, but rewrites its own field only
 * after composition has ended, and that the caret stays where the typing is.
 */
import { fireEvent, screen } from '@testing-library/react'
import { useState } from 'react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { CodeField } from './CodeField'

/**
 * Sets a blank after the third character once there are four to six: "m5v202" becomes "M5V 202",
 * while "M5V" stays.
 */
const postalCode = (typed: string) =>
  typed
    .toUpperCase()
    .replace(/\W/g, '')
    .replace(/^(.{3})(.{1,3})$/, '$1 $2')

function Code() {
  const [code, setCode] = useState('')
  return (
    <>
      <CodeField label="Code" value={code} onChange={setCode} format={postalCode} />
      <output>{code}</output>
    </>
  )
}

test('a code has its shape at once, and its field once the input method has ended the word', async () => {
  const { user } = await renderControl(<Code />)
  const field = screen.getByLabelText('Code')
  fireEvent.input(field, { target: { value: 'm5v۲٠２' }, isComposing: true })
  expect(field).toHaveValue('m5v۲٠２')
  expect(screen.getByRole('status')).toHaveTextContent('M5V 202')
  fireEvent.compositionEnd(field)
  expect(field).toHaveValue('M5V 202')
  // Typing before "202" gives "M5V9202", then "M5V9B202", too long for the blank. Two Backspaces
  // restore the code only if the caret stayed behind the typed part; at the end they would delete
  // "02".
  await user.type(field, '۹b{Backspace}{Backspace}', { initialSelectionStart: 4 })
  expect(field).toHaveValue('M5V 202')
})
