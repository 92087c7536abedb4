/*
 * Shows a labelled, scrollable list of colored chips, or nothing when there are none. The shared
 * look is set once on the list and reaches the items through a selector, so each item carries only
 * its background and a text color that contrasts with it.
 */
import Box from '@mui/material/Box'
import { memo } from 'react'
import { eventColors } from '@/core/ui/calendar/eventColors'

interface ColorChip {
  key: number
  label: string
  color: string
}

const listSx = {
  display: 'flex',
  flexWrap: 'wrap',
  gap: 0.75,
  m: 0,
  p: 0,
  overflowY: 'auto',
  listStyle: 'none',
  '& li': { px: 1.25, py: 0.375, borderRadius: 3, fontSize: '0.75rem', fontWeight: 600 },
}

interface Props {
  label: string
  chips: readonly ColorChip[]
  /**
   * In pixels; a taller list scrolls.
   */
  maxHeight?: number
}

/** Texts on their employees' colors. Plain elements, since a large team has hundreds. */
export const ColorChips = memo(
  ({ label, chips, maxHeight = 88 }: Props) =>
    chips.length > 0 && (
      <Box component="ul" aria-label={label} tabIndex={0} sx={listSx} style={{ maxHeight }}>
        {chips.map(({ key, label: text, color }) => (
          <li key={key} style={{ background: color, color: eventColors(color).contrastColor }}>
            {text}
          </li>
        ))}
      </Box>
    ),
)
