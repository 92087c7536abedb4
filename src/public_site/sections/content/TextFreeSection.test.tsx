/*
 * Checks the freely placed text in its two modes: fixed for visitors, and movable and writable
 * inside a PageEditingContext. InBuilder plays the builder by merging each change into its
 * settings and passing them back, so the tests see the full round from an event to the record and
 * to the new place.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { expect, test } from 'vitest'
import { PageEditingContext } from '../../shared/PageEditingContext'
import { TextFreeSection } from './TextFreeSection'

const text = () => screen.getByText('Hi')
/**
 * The place is read from the custom properties that PlacedBox sets, since the transform itself
 * depends on the screen width.
 */
const place = () => ['--x', '--y'].map((name) => text().style.getPropertyValue(name))

function InBuilder(initial: { x?: number; editable?: boolean }) {
  const [settings, setSettings] = useState({ text: 'Hi', ...initial })
  return (
    <PageEditingContext value={(changes) => setSettings({ ...settings, ...changes })}>
      <TextFreeSection {...settings} />
      <output>{JSON.stringify(settings)}</output>
    </PageEditingContext>
  )
}
/**
 * An <output> element has the role "status", which is how the printed settings are found.
 */
const record = () => JSON.parse(screen.getByRole('status').textContent)

test('visitors get the text in its place and cannot move it', () => {
  render(<TextFreeSection text="Hi" x={40} />)
  fireEvent.keyDown(text(), { key: 'ArrowRight' })
  expect(place()).toEqual(['40px', '0px'])
  expect(text()).not.toHaveAttribute('tabindex')
})

test('in the builder it follows the arrow keys and the mouse, and so does its record', () => {
  render(<InBuilder x={5} />)
  fireEvent.keyDown(text(), { key: 'ArrowRight', shiftKey: true })
  fireEvent.keyDown(text(), { key: 'ArrowUp' })
  // Shift makes the step 10, so x goes from 5 to 15; the plain ArrowUp takes y from 0 to -1.
  expect(place()).toEqual(['15px', '-1px'])

  // The right button must not start a drag, so the move after it has no effect.
  fireEvent.mouseDown(text(), { button: 2, clientX: 100, clientY: 100 })
  fireEvent.mouseMove(window, { clientX: 200, clientY: 100 })
  fireEvent.mouseDown(text(), { button: 0, clientX: 100, clientY: 100 })
  fireEvent.mouseMove(window, { clientX: 110, clientY: 95 })
  fireEvent.mouseMove(window, { clientX: 120, clientY: 90 })
  fireEvent.mouseUp(window)
  // This move comes after the release; it would show up in the place below if the listeners were
  // still attached.
  fireEvent.mouseMove(window, { clientX: 500, clientY: 500 })
  // The pointer ended 20 to the right and 10 up from where it was pressed: 15 + 20 = 35 and -1 -
  // 10 = -11.
  expect(place()).toEqual(['35px', '-11px'])
  expect(record()).toMatchObject({ x: 35, y: -11 })
})

test('a double click begins to write, and the arrow keys then move the caret', () => {
  const { rerender } = render(<InBuilder />)
  fireEvent.doubleClick(text())
  expect(text()).toHaveAttribute('contenteditable', 'plaintext-only')
  // fireEvent returns false when a handler calls preventDefault, so true means that the key is
  // left to the browser.
  expect(fireEvent.keyDown(text(), { key: 'ArrowRight' })).toBe(true)
  expect(place()).toEqual(['0px', '0px'])
  fireEvent.input(text(), { target: { textContent: 'Hi there' } })
  expect(record().text).toBe('Hi there')
  // The new key mounts InBuilder afresh; otherwise its state would keep the earlier settings and
  // ignore editable.
  rerender(<InBuilder key="locked" editable={false} />)
  fireEvent.doubleClick(text())
  expect(text()).not.toHaveAttribute('contenteditable', 'plaintext-only')
})
