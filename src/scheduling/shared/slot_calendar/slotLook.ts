import type { Theme } from '@mui/material/styles'
import type { CSSProperties } from 'react'
import { blend, readableShade } from '@/core/theme/readableShades'

export type SlotTone = 'primary' | 'secondary' | 'success' | 'info' | 'warning' | 'error' | 'grey'

/** The colors of one kind of slot, the same on the calendar, in the legend and in the day's list. */
interface SlotLook {
  /** Opaque, so that the grid's lines do not run through the text. */
  fill: string
  line: string
  /** The tone's shade that can be read on the fill. */
  ink: string
}

const known = new WeakMap<Theme['palette'], Partial<Record<SlotTone, SlotLook>>>()

/** Asked for by every event and chip, so worked out once for each palette. */
export function slotLook({ palette }: Theme, tone: SlotTone): SlotLook {
  const looks = known.get(palette) ?? {}
  known.set(palette, looks)
  if (looks[tone]) return looks[tone]
  const line = tone === 'grey' ? palette.grey[600] : palette[tone].main
  const fill = blend(palette.background.paper, line, 0.16)
  looks[tone] = { fill, line, ink: readableShade(line, [fill, palette.background.paper]) }
  return looks[tone]
}

/** Hands a look to the style rules of a plain element. */
export const slotVariables = ({ fill, line, ink }: SlotLook, stripe = line) =>
  ({ '--slot-fill': fill, '--slot-line': line, '--slot-ink': ink, '--slot-stripe': stripe }) as CSSProperties

export const slotEventColors = (theme: Theme, tone: SlotTone) => ({
  color: slotLook(theme, tone).fill,
  contrastColor: theme.palette.text.primary,
})
