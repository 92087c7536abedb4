/*
 * Hands files to the hidden input as a chooser would, then checks what reaches the callback and
 * which notices wait for the user.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { waitingNotices } from '../ui/notify'
import { FileButton } from './FileButton'

test('empty files, and pictures that browsers cannot show, are refused by name', () => {
  const onFiles = vi.fn()
  render(<FileButton label="Picture" accept="image/*" multiple onFiles={onFiles} />)
  const [empty, foreign, good] = [
    new File([], 'empty.png', { type: 'image/png' }),
    new File(['x'], 'phone.heic', { type: 'image/heic' }),
    new File(['x'], 'face.png', { type: 'image/png' }),
  ]
  fireEvent.change(screen.getByLabelText('Picture', { selector: 'input' }), {
    target: { files: [empty, foreign, good] },
  })
  expect(onFiles).toHaveBeenCalledExactlyOnceWith([good])
  expect(waitingNotices.take().map(({ text }) => text)).toEqual([
    '“empty.png” is empty.',
    expect.stringMatching(/^“phone.heic” is no picture/),
  ])
})
