/*
 * Draws short texts as a row of chips. `countChips` turns a record of counts into such texts, and
 * `FigureChips` gives bare ones the default color.
 */
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'

/**
 * `false` lets a caller write `condition && text` in the list; such items are dropped before
 * drawing.
 */
export type ChipText = string | [label: string, color: StatusColor] | false

/** A few named figures side by side. */
export function FigureChips({ items, emptyText }: { items: readonly ChipText[]; emptyText?: string }) {
  const chips = items
    .filter((item) => item !== false)
    .map((item) => (typeof item === 'string' ? ([item, 'default'] as const) : item))
  if (!chips.length) return emptyText ? <Muted>{emptyText}</Muted> : null
  // The label is also the React key, so labels within one row must differ.
  return (
    <Row sx={{ gap: 0.75 }}>
      {chips.map(([label, color]) => (
        <StatusChip key={label} label={label} color={color} />
      ))}
    </Row>
  )
}

/** The chips of counts by name, in the order given. */
export const countChips = (counts: Record<string, number> | null | undefined) =>
  Object.entries(counts ?? {}).map(([name, count]) => `${name}: ${count}`)
