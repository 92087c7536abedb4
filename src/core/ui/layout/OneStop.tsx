/*
 * Renders a toolbar that is a Tab stop itself until focus enters it, then passes that focus to its
 * first enabled button. While a button holds the focus, `isInside` takes the box out of the Tab
 * order, so that Shift+Tab leaves the toolbar instead of landing on the box.
 */
import Box, { type BoxProps } from '@mui/material/Box'
import { type FocusEvent, type KeyboardEvent, useState } from 'react'

interface Props extends BoxProps {
  label: string
}

const buttonsIn = (toolbar: Element) => [...toolbar.querySelectorAll<HTMLElement>('button:enabled')]

/** A toolbar that takes one press of Tab; the arrow keys lead through its buttons, which need `tabIndex={-1}`. */
export function OneStop({ label, ...box }: Props) {
  const [isInside, setIsInside] = useState(false)

  function enter({ target, currentTarget }: FocusEvent) {
    setIsInside(true)
    if (target === currentTarget) buttonsIn(currentTarget)[0]?.focus()
  }

  function move(event: KeyboardEvent) {
    const { key, target, currentTarget } = event
    const isMirrored = getComputedStyle(currentTarget).direction === 'rtl'
    const step = { ArrowRight: isMirrored ? -1 : 1, ArrowLeft: isMirrored ? 1 : -1 }[key]
    if (!step) return
    event.preventDefault()
    const buttons = buttonsIn(currentTarget)
    // `at` counts negative indexes from the end, so both directions wrap: of three buttons, -1 is
    // the last and 3 % 3 = 0 the first.
    buttons.at((buttons.indexOf(target as HTMLElement) + step) % buttons.length)?.focus()
  }

  return (
    <Box
      {...box}
      role="toolbar"
      aria-label={label}
      tabIndex={isInside ? -1 : 0}
      onFocus={enter}
      onBlur={({ relatedTarget, currentTarget }) => setIsInside(currentTarget.contains(relatedTarget))}
      onKeyDown={move}
    />
  )
}
