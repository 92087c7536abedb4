/*
 * Types into a number field as a user would, firing blur and focus by hand to imitate a change of
 * window, during which the element stays `document.activeElement`.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { useState } from 'react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { NumberField } from './NumberField'

let calculate: (amount: number) => void

function Amount() {
  const [value, setValue] = useState<number | null>(68)
  calculate = setValue
  return <NumberField label="Amount" value={value} onChange={setValue} />
}

test('a number is typed over what stands there, also when another window is looked at meanwhile', async () => {
  const { user } = await renderControl(<Amount />)
  const field = screen.getByLabelText('Amount')
  await user.click(field)
  await user.keyboard('12')
  // The field stays the page's active one.
  fireEvent.blur(field)
  fireEvent.focus(field)
  await user.keyboard('50')
  // The first focus selected 68, so 12 replaced it; the second selects nothing, so 50 is added.
  expect(field).toHaveValue('1250')

  await user.tab()
  await user.click(field)
  // It follows from another field, whose answer comes late.
  fireEvent.blur(field)
  // Nothing was typed since the click, so 38.29 is selected on arrival and 7 replaces it.
  act(() => calculate(38.29))
  fireEvent.focus(field)
  await user.keyboard('7')
  expect(field).toHaveValue('7')
})
