/*
 * Reads the settings of a freely placed text and hands it to one of two boxes: MovableText when
 * the page is being edited, PlacedBox for visitors. Both get the same look and place, so the
 * builder shows the text where visitors will see it.
 */
import Box from '@mui/material/Box'
import { use } from 'react'
import { cssLength, cssValue } from '@/core/safety/css'
import { textAlign } from '../../kit/textAlign'
import { PageEditingContext } from '../../shared/PageEditingContext'
import { MovableText } from './MovableText'
import { PlacedBox } from './PlacedBox'

interface Props {
  text?: unknown
  x?: unknown
  y?: unknown
  width?: unknown
  align?: unknown
  fontSize?: unknown
  fontWeight?: unknown
  color?: unknown
  background?: unknown
  padding?: unknown
  borderRadius?: unknown
  editable?: unknown
}

const HINT = 'Double-click to edit text. Drag to move. Use arrow keys to nudge.'

/** A text that lies over the page, some way from its place. */
export function TextFreeSection(props: Props) {
  // The hint stands in for an undefined text alone; null or "" leaves the box empty.
  const { text = HINT, x, y, width, align, color, background, editable = true } = props
  const edit = use(PageEditingContext)
  const words = String(text ?? '')
  // Each setting that the css helpers do not accept falls back on its own, so one bad value does
  // not spoil the others.
  const look = {
    boxSizing: 'border-box',
    width: cssLength(width) ?? '480px',
    maxWidth: '100%',
    p: cssLength(props.padding) ?? '8px',
    borderRadius: cssLength(props.borderRadius) ?? '8px',
    textAlign: textAlign(align),
    fontSize: cssLength(props.fontSize) ?? '24px',
    fontWeight: cssValue(String(props.fontWeight ?? 700)) ?? 700,
    lineHeight: 1.3,
    color: cssValue(color) ?? 'inherit',
    background: cssValue(background) ?? 'transparent',
    whiteSpace: 'pre-wrap',
    overflowWrap: 'anywhere',
  } as const
  // What does not read as a number becomes 0: "40" gives 40, while "abc" gives NaN and then 0.
  const place = { x: Number(x) || 0, y: Number(y) || 0 }
  // The outer box has no height, so the text takes no room and what follows is not pushed down. As
  // an inline-size container it is also what 100cqi in PlacedBox is measured against.
  return (
    <Box sx={{ position: 'relative', zIndex: 1, height: 0, containerType: 'inline-size' }}>
      {edit ? (
        <MovableText start={place} text={words} isEditable={Boolean(editable)} sx={look} onChange={edit} />
      ) : (
        <PlacedBox place={place} sx={look}>
          {words}
        </PlacedBox>
      )}
    </Box>
  )
}
