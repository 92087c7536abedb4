/*
 * Lets the builder's user move a text by mouse or arrow keys and rewrite it in place. The record
 * stays the source of truth: start and text come in as props, and changes go out through onChange.
 * Two pieces of local state bridge the gaps: dragged holds the place during a drag, and
 * writtenFrom freezes the rendered text during writing.
 */
import type { SxProps, Theme } from '@mui/material/styles'
import { type KeyboardEvent, type MouseEvent, useState } from 'react'
import { mergeSx } from '@/core/ui/layout/mergeSx'
import type { EditSection } from '../../shared/PageEditingContext'
import { type Place, PlacedBox } from './PlacedBox'

interface Props {
  /** Where the record puts the text. */
  start: Place
  text: string
  isEditable: boolean
  sx: SxProps<Theme>
  onChange: EditSection
}

/**
 * The keys are values of KeyboardEvent.key; y grows downwards, so ArrowUp is -1.
 */
const directions: Record<string, Place | undefined> = {
  ArrowLeft: { x: -1, y: 0 },
  ArrowRight: { x: 1, y: 0 },
  ArrowUp: { x: 0, y: -1 },
  ArrowDown: { x: 0, y: 1 },
}

/** A text that the mouse drags and the arrow keys nudge. While it is being written, both belong to the writer. */
export function MovableText({ start, text, isEditable, sx, onChange }: Props) {
  const [dragged, setDragged] = useState<Place | null>(null)
  /** The text as it was when the writing began. From then on the browser owns the element's content. */
  const [writtenFrom, setWrittenFrom] = useState<string | null>(null)
  // Compared with null because an empty text can be written in too, and "" would otherwise count
  // as not writing.
  const isWriting = writtenFrom !== null
  // Each keystroke changes the text prop, and the box is keyed by what is shown here. Rendering
  // the prop while writing would remount the box at every letter and lose the caret. After the
  // blur a changed text gives a new key, so React builds a fresh element in place of the one the
  // browser edited.
  const shownText = writtenFrom ?? text

  function drag({ button, clientX, clientY }: MouseEvent) {
    if (button !== 0 || isWriting) return
    // The listeners sit on window so that the drag goes on when the pointer leaves the box; one
    // abort removes both.
    const ended = new AbortController()
    let place = start
    function follow(pointer: { clientX: number; clientY: number }) {
      // Measured from where the drag began, not from the last move. With start at (15, -1) and the
      // button pressed at (100, 100), a pointer at (120, 90) gives (35, -11).
      place = { x: start.x + pointer.clientX - clientX, y: start.y + pointer.clientY - clientY }
      setDragged(place)
    }
    function drop() {
      ended.abort()
      setDragged(null)
      // place is still the start object if the mouse never moved, so a plain click or double click
      // writes nothing to the record.
      if (place !== start) onChange({ ...place })
    }
    window.addEventListener('mousemove', follow, { signal: ended.signal })
    window.addEventListener('mouseup', drop, { signal: ended.signal })
  }

  const beginWriting = () => isEditable && !isWriting && setWrittenFrom(text)

  function nudge(event: KeyboardEvent) {
    const direction = directions[event.key]
    if (isWriting || !(direction || event.key === 'Enter')) return
    // Reached just for the keys handled here, so that arrows do not scroll the page while Tab
    // keeps moving the focus. During writing the line above returns first and leaves the keys to
    // the caret.
    event.preventDefault()
    if (!direction) return beginWriting()
    const step = event.shiftKey ? 10 : 1
    onChange({ x: start.x + direction.x * step, y: start.y + direction.y * step })
  }

  return (
    <PlacedBox
      key={shownText}
      place={dragged ?? start}
      tabIndex={0}
      contentEditable={isWriting && 'plaintext-only'}
      suppressContentEditableWarning
      onMouseDown={drag}
      onKeyDown={nudge}
      onDoubleClick={beginWriting}
      onInput={({ currentTarget }) => onChange({ text: currentTarget.textContent })}
      onBlur={() => setWrittenFrom(null)}
      sx={mergeSx({ outline: '1px dashed rgba(0,0,0,0.2)', cursor: isWriting ? 'text' : 'move' }, sx)}
    >
      {shownText}
    </PlacedBox>
  )
}
