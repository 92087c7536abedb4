import { styled } from '@mui/material/styles'
import Tooltip from '@mui/material/Tooltip'
import type { CSSProperties, ReactNode } from 'react'
import { StatusChip, type StatusColor } from './StatusChip'

export interface ChipFacts {
  label: string
  color?: StatusColor
  /** Its tooltip. */
  hint?: string | null
}

/** A text alone is a chip without a color; whatever a failed condition leaves in a list of chips is passed over. */
export type MaybeChip = ChipFacts | string | false | null | undefined | 0

export const chipsAmong = (chips: readonly MaybeChip[]): ChipFacts[] =>
  chips.flatMap((chip) => chip || []).map((chip) => (typeof chip === 'string' ? { label: chip } : chip))

const ChipRow = styled('div')({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 4,
  minWidth: 'min-content',
  '&:empty': { display: 'none' },
  // In a narrow cell a long label breaks instead of being cut off.
  '& .MuiChip-root': { height: 'auto', minHeight: 24 },
  '& .MuiChip-label': { whiteSpace: 'normal', lineHeight: 1.25, paddingBlock: 2 },
})
const hintedStyle: CSSProperties = { display: 'inline-flex', maxWidth: '100%' }

export function HintedChip({ hint, ...chip }: ChipFacts) {
  if (!hint) return <StatusChip {...chip} />
  return (
    <Tooltip title={hint} describeChild>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard's way to the tooltip */}
      <span tabIndex={0} style={hintedStyle}>
        <StatusChip {...chip} />
      </span>
    </Tooltip>
  )
}

/** Chips side by side, with whatever else follows them on the line. */
export const Chips = ({ chips, children }: { chips: readonly MaybeChip[]; children?: ReactNode }) => (
  <ChipRow>
    {chipsAmong(chips).map((chip, index) => (
      <HintedChip key={index} {...chip} />
    ))}
    {children}
  </ChipRow>
)
