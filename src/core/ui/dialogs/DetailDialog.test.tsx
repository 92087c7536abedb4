import { fireEvent, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { expect, test, vi } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { DetailDialog } from './DetailDialog'

test('a click beside a form closes it only while nothing was typed', async () => {
  const onClose = vi.fn()
  await renderControl(
    <DetailDialog title="New question" onClose={onClose} onSubmit={vi.fn()}>
      <input aria-label="Question" />
    </DetailDialog>,
  )
  const field = await screen.findByLabelText('Question')
  const beside = document.querySelector('.MuiDialog-container') as Element
  const clickBeside = () => {
    fireEvent.mouseDown(beside)
    fireEvent.click(beside)
  }
  clickBeside()
  expect(onClose).toHaveBeenCalledTimes(1)
  await userEvent.type(field, 'Who opens on Mondays?')
  clickBeside()
  expect(onClose).toHaveBeenCalledTimes(1)
  await userEvent.keyboard('{Escape}')
  expect(onClose).toHaveBeenCalledTimes(2)
})
