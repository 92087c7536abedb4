/*
 * Lays pairs of label and figure out as a definition list of bordered tiles, as many to a row as
 * fit.
 */
import Box from '@mui/material/Box'
import { Muted } from '@/core/ui/Muted'

interface HourTile {
  /**
   * Also the React key, so it must be unique within one list.
   */
  label: string
  value: string
  /**
   * Only turns the border to the warning colour.
   */
  isShort?: boolean
}

/**
 * Columns are at least 108px wide and share what is left over.
 */
const gridSx = { display: 'grid', gap: 1, m: 0, gridTemplateColumns: 'repeat(auto-fit, minmax(108px, 1fr))' }

/** A few figures of a balance, side by side inside a card. */
export const HourTiles = ({ tiles }: { tiles: readonly HourTile[] }) => (
  <Box component="dl" sx={gridSx}>
    {tiles.map(({ label, value, isShort }) => (
      <Box
        key={label}
        sx={{ px: 1, py: 0.75, border: 1, borderRadius: 1, borderColor: isShort ? 'warning.main' : 'divider' }}
      >
        <Muted variant="caption" component="dt">
          {label}
        </Muted>
        <Box component="dd" sx={{ m: 0, typography: 'h6', fontVariantNumeric: 'tabular-nums' }}>
          {value}
        </Box>
      </Box>
    ))}
  </Box>
)
