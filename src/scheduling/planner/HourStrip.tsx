import Box from '@mui/material/Box'
import { alpha, useTheme } from '@mui/material/styles'
import { countOf } from '@/core/format'
import { SectionCard } from '@/core/ui/layout/SectionCard'

const FULL_COUNT = 5

const stripSx = {
  display: 'grid',
  gridTemplateColumns: { xs: 'repeat(8, 1fr)', sm: 'repeat(12, 1fr)' },
  gap: 0.5,
  '& > div': {
    display: 'grid',
    placeItems: 'center',
    aspectRatio: '1',
    border: 1,
    borderColor: 'divider',
    borderRadius: '6px',
  },
  // The hour stands on the paper, so that it can be read at every strength of the fill.
  '& span': {
    px: 0.5,
    minWidth: 22,
    textAlign: 'center',
    fontSize: '0.75rem',
    borderRadius: '4px',
    bgcolor: 'background.paper',
  },
}

interface Props {
  title: string
  /** One for each hour of the day. */
  counts: readonly number[]
  tone: 'info' | 'error'
}

/** The 24 hours as tiles, each the stronger the more shifts it counts. */
export function HourStrip({ title, counts, tone }: Props) {
  const color = useTheme().palette[tone].main
  return (
    <SectionCard title={title}>
      <Box sx={stripSx}>
        {counts.map((count, hour) => (
          <div
            key={hour}
            role="img"
            title={`${hour}:00, ${countOf(count, 'shift')}`}
            style={{ background: alpha(color, Math.min(1, count / FULL_COUNT)) }}
          >
            <span>{hour}</span>
          </div>
        ))}
      </Box>
    </SectionCard>
  )
}
