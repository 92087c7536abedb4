import { fireEvent, screen } from '@testing-library/react'
import { useState } from 'react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { CodeField } from './CodeField'

function Code() {
  const [code, setCode] = useState('')
  return (
    <>
      <CodeField label="Code" value={code} onChange={setCode} format={(typed) => typed.toUpperCase()} />
      <output>{code}</output>
    </>
  )
}

test('a code has its shape at once, and its field once the input method has ended the word', async () => {
  const { user } = await renderControl(<Code />)
  const field = screen.getByLabelText('Code')
  fireEvent.input(field, { target: { value: 'vip۲٠２' }, isComposing: true })
  expect(field).toHaveValue('vip۲٠２')
  expect(screen.getByRole('status')).toHaveTextContent('VIP202')
  fireEvent.compositionEnd(field)
  expect(field).toHaveValue('VIP202')
  await user.type(field, '۵b', { initialSelectionStart: 3 })
  expect(field).toHaveValue('VIP5B202')
})
