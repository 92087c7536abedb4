import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { formatNumber } from '../../format'
import { useReadyTexts } from '../../i18n/readyTexts'
import { listTexts } from '../../i18n/resources/en/kit.lists'
import { Muted } from '../Muted'
import type { StatusColor } from '../StatusChip'
import { toneFill } from './tones'

export interface Bar {
  label: ReactNode
  value: number
  /** Shown instead of the formatted value. */
  text?: ReactNode
  hint?: ReactNode
  tone?: StatusColor
}

interface Props {
  label: string
  bars: readonly Bar[]
  format?: (value: number) => string
  /** The value of a full bar; the largest one by default. */
  max?: number
  emptyText?: string
}

/** A ranking or a breakdown: each row's figure in words, and as a bar. */
export function BarList({ label, bars, format = formatNumber, max, emptyText }: Props) {
  const { noData } = useReadyTexts(listTexts)
  if (!bars.length) return <Muted>{emptyText ?? noData}</Muted>
  const full = max ?? Math.max(...bars.map(({ value }) => value))
  return (
    <Box
      component="ul"
      aria-label={label}
      sx={{ m: 0, p: 0, listStyle: 'none', display: 'grid', gap: 1.25, typography: 'body2' }}
    >
      {bars.map((bar, index) => (
        <li key={index}>
          <Box sx={{ display: 'flex', justifyContent: 'space-between', gap: 2, mb: 0.5 }}>
            <Box sx={{ minWidth: 0, overflowWrap: 'anywhere' }}>{bar.label}</Box>
            <Box sx={{ fontWeight: 600, fontVariantNumeric: 'tabular-nums', textAlign: 'end' }}>
              {bar.text ?? format(bar.value)}
            </Box>
          </Box>
          <Meter share={full > 0 ? bar.value / full : 0} tone={bar.tone} />
          {bar.hint && <Muted variant="caption">{bar.hint}</Muted>}
        </li>
      ))}
    </Box>
  )
}

/** A share from 0 to 1 as a bar; the figure itself must stand beside it. */
export const Meter = ({ share, tone = 'primary' }: { share: number; tone?: StatusColor }) => (
  <Box aria-hidden sx={{ height: 8, borderRadius: 4, bgcolor: 'action.selected', overflow: 'hidden' }}>
    <Box
      style={{ width: `${Math.min(1, Math.max(0, share || 0)) * 100}%` }}
      sx={(theme) => ({ height: '100%', borderRadius: 4, bgcolor: toneFill(theme, tone) })}
    />
  </Box>
)
