import type { SxProps, Theme } from '@mui/material/styles'
import { type KeyboardEvent, type MouseEvent, useState } from 'react'
import { type Place, PlacedBox, useLineSide } from './PlacedBox'

interface Props {
  /** Where the record puts the text; a change of it undoes the moves. */
  start: Place
  text: string
  isEditable: boolean
  sx: SxProps<Theme>
}

const directions: Record<string, Place | undefined> = {
  ArrowLeft: { x: -1, y: 0 },
  ArrowRight: { x: 1, y: 0 },
  ArrowUp: { x: 0, y: -1 },
  ArrowDown: { x: 0, y: 1 },
}

/** A text that the mouse drags and the arrow keys nudge. While it is being written, both belong to the writer. */
export function MovableText({ start, text, isEditable, sx }: Props) {
  const [place, setPlace] = useState(start)
  const [origin, setOrigin] = useState(start)
  const [isWriting, setWriting] = useState(false)
  const side = useLineSide()
  if (origin.x !== start.x || origin.y !== start.y) {
    setOrigin(start)
    setPlace(start)
  }

  function drag({ button, clientX, clientY }: MouseEvent) {
    if (button !== 0 || isWriting) return
    const ended = new AbortController()
    const listen = { signal: ended.signal }
    const follow = (pointer: { clientX: number; clientY: number }) =>
      setPlace({ x: place.x + (pointer.clientX - clientX) * side, y: place.y + pointer.clientY - clientY })
    window.addEventListener('mousemove', follow, listen)
    window.addEventListener('mouseup', () => ended.abort(), listen)
  }

  function nudge(event: KeyboardEvent) {
    const direction = directions[event.key]
    const startsWriting = event.key === 'Enter' && isEditable
    if (isWriting || !(direction || startsWriting)) return
    event.preventDefault()
    if (startsWriting) setWriting(true)
    const step = event.shiftKey ? 10 : 1
    if (direction) setPlace(({ x, y }) => ({ x: x + direction.x * side * step, y: y + direction.y * step }))
  }

  return (
    <PlacedBox
      key={text}
      place={place}
      tabIndex={0}
      contentEditable={isWriting}
      suppressContentEditableWarning
      onMouseDown={drag}
      onKeyDown={nudge}
      onDoubleClick={() => setWriting(isEditable)}
      onBlur={() => setWriting(false)}
      sx={[
        { outline: '1px dashed rgba(0,0,0,0.2)', cursor: isWriting ? 'text' : 'move' },
        ...(Array.isArray(sx) ? sx : [sx]),
      ]}
    >
      {text}
    </PlacedBox>
  )
}
