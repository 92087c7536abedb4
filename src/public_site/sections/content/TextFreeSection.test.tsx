import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { PageEditingContext } from '../../shared/PageEditingContext'
import { TextFreeSection } from './TextFreeSection'

const text = () => screen.getByText('Hi')
const place = () => ['--x', '--y'].map((name) => text().style.getPropertyValue(name))
const inBuilder = (settings: object) => (
  <PageEditingContext value={true}>
    <TextFreeSection text="Hi" {...settings} />
  </PageEditingContext>
)

test('visitors get the text in its place and cannot move it', () => {
  render(<TextFreeSection text="Hi" x={40} />)
  fireEvent.keyDown(text(), { key: 'ArrowRight' })
  expect(place()).toEqual(['40px', '0px'])
  expect(text()).not.toHaveAttribute('tabindex')
})

test('in the builder it follows the arrow keys and the mouse until its record says otherwise', () => {
  const { rerender } = render(inBuilder({ x: 5 }))
  fireEvent.keyDown(text(), { key: 'ArrowRight', shiftKey: true })
  fireEvent.keyDown(text(), { key: 'ArrowUp' })
  expect(place()).toEqual(['15px', '-1px'])

  fireEvent.mouseDown(text(), { button: 2, clientX: 100, clientY: 100 })
  fireEvent.mouseMove(window, { clientX: 200, clientY: 100 })
  fireEvent.mouseDown(text(), { button: 0, clientX: 100, clientY: 100 })
  fireEvent.mouseMove(window, { clientX: 110, clientY: 95 })
  fireEvent.mouseMove(window, { clientX: 120, clientY: 90 })
  fireEvent.mouseUp(window)
  fireEvent.mouseMove(window, { clientX: 500, clientY: 500 })
  expect(place()).toEqual(['35px', '-11px'])

  rerender(inBuilder({ x: 7 }))
  expect(place()).toEqual(['7px', '0px'])
})

test('a double click begins to write, and the arrow keys then move the caret', () => {
  const { rerender } = render(inBuilder({}))
  fireEvent.doubleClick(text())
  expect(text()).toHaveAttribute('contenteditable', 'true')
  expect(fireEvent.keyDown(text(), { key: 'ArrowRight' })).toBe(true)
  expect(place()).toEqual(['0px', '0px'])
  fireEvent.blur(text())
  rerender(inBuilder({ editable: false }))
  fireEvent.doubleClick(text())
  expect(text()).not.toHaveAttribute('contenteditable', 'true')
})
