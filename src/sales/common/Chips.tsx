import { Row } from '@/core/ui/layout/Row'
import type { StatusColor } from '@/core/ui/StatusChip'
import { StatusChip } from '@/core/ui/StatusChip'

export interface ChipSpec {
  label: string
  color?: StatusColor
}

/** A text alone is a chip without a color; whatever is empty or false is left out. */
export type MaybeChip = ChipSpec | string | false | 0 | null | undefined

export const chipsAmong = (chips: readonly MaybeChip[]): ChipSpec[] =>
  chips.flatMap((chip) => chip || []).map((chip) => (typeof chip === 'string' ? { label: chip } : chip))

/** "QA: resolved"; nothing without a value. */
export const prefixed = (prefix: string, value: string | number | null | undefined) =>
  value ? `${prefix}${value}` : ''

export const Chips = ({ chips }: { chips: readonly MaybeChip[] }) => (
  <Row sx={{ gap: 0.5, minWidth: 0, '&:empty': { display: 'none' } }}>
    {chipsAmong(chips).map((chip, index) => (
      <StatusChip key={index} {...chip} />
    ))}
  </Row>
)
