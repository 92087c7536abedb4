/*
 * Checks that an item of RowMenu ignores a click whose `detail` is 2 and runs its action on one
 * whose `detail` is 1.
 */
import { fireEvent, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { RowMenu } from './RowMenu'

test('the second half of a double click presses nothing that has opened under it', async () => {
  const approve = vi.fn()
  const { user } = await renderControl(<RowMenu label="Actions" actions={[{ label: 'Approve', onClick: approve }]} />)
  await user.click(screen.getByLabelText('Actions'))
  const item = await screen.findByText('Approve')
  // Browsers count clicks in quick succession in `detail`, so 2 marks the second half.
  fireEvent.click(item, { detail: 2 })
  expect(approve).not.toHaveBeenCalled()
  fireEvent.click(item, { detail: 1 })
  expect(approve).toHaveBeenCalledOnce()
})
