// The pieces that both insight tabs are made of, beyond the kit's.
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { alpha } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import type { DateRange, RangePreset } from '@/core/dates/dateRange'
import { todayIn } from '@/core/dates/formatDate'
import { formatNumber } from '@/core/format'
import { type Bar, BarList } from '@/core/ui/figures/BarList'
import { toneColor } from '@/core/ui/figures/tones'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { total } from '../insights/shiftFacts'
import { useBusinessZone } from './businessClock'

export const MOST_TREND_COLUMNS = 14
/**
 * The cut takes the first eight bars as they come and sorts nothing, so callers must pass them in
 * ranked order.
 */
const MOST_BARS = 8

export interface Highlight {
  /**
   * Also the React key, so it must be unique within one list.
   */
  label: string
  help: string
  tone: StatusColor
}

/**
 * The tone is set as the text colour of each box so that currentColor can tint the background with
 * 6% of it. The help text then sets its own colour, since it would otherwise inherit the tone.
 */
export const InsightHighlights = ({ insights }: { insights: readonly Highlight[] }) => (
  <AutoGrid sx={{ gap: 1.5 }}>
    {insights.map(({ label, help, tone }) => (
      <Box
        key={label}
        sx={(theme) => ({
          p: 1.75,
          borderRadius: 1,
          color: toneColor(theme, tone),
          bgcolor: `color-mix(in srgb, currentColor 6%, ${theme.palette.background.paper})`,
          border: 1,
          borderColor: alpha(toneColor(theme, tone), 0.25),
        })}
      >
        <Typography sx={{ fontWeight: 700 }}>{label}</Typography>
        <Typography variant="body2" sx={{ color: 'text.primary' }}>
          {help}
        </Typography>
      </Box>
    ))}
  </AutoGrid>
)

interface PanelProps {
  title: string
  description: string
  /**
   * Tints the border with the warning colour and changes nothing else. It is taken out before the
   * other props are spread, so it does not reach SectionCard.
   */
  needsAttention?: boolean
  children?: ReactNode
}

/**
 * Children travel inside the spread props, which is how InsightBarPanel puts its list into the
 * card.
 */
export const InsightPanel = ({ needsAttention, ...card }: PanelProps) => (
  <SectionCard
    {...card}
    sx={needsAttention ? ({ palette }) => ({ borderColor: alpha(palette.warning.main, 0.55) }) : undefined}
  />
)

interface BarPanelProps extends PanelProps {
  /**
   * A tone set on a single bar is overwritten by the panel's tone.
   */
  bars: readonly Bar[]
  /** Of every bar. */
  tone: StatusColor
  emptyText?: string
}

/** A panel with the first rows of a ranking. */
export const InsightBarPanel = ({ bars, tone, emptyText, ...panel }: BarPanelProps) => (
  <InsightPanel {...panel}>
    <BarList
      label={panel.title}
      bars={bars.slice(0, MOST_BARS).map((bar) => ({ ...bar, tone }))}
      emptyText={emptyText}
    />
  </InsightPanel>
)

/** Two panels side by side, the first twice as wide. */
export const WideAndNarrow = ({ children }: { children: ReactNode }) => (
  <Box
    sx={{ display: 'grid', gap: 2, gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: 'minmax(0, 2fr) minmax(0, 1fr)' } }}
  >
    {children}
  </Box>
)

interface CompositionProps {
  /**
   * Labels are the keys of both the segments and the rows, so they must differ from each other.
   */
  items: readonly { label: string; value: number; tone: StatusColor }[]
}

/** How a whole divides into its parts. */
export function CompositionBar({ items }: CompositionProps) {
  // The floor of 1 keeps the division defined when there are no items or all values are 0: each
  // share is then 0% instead of NaN. Values of 3 and 1 give a whole of 4 and shares of 75% and
  // 25%.
  const whole = Math.max(
    1,
    total(items, ({ value }) => value),
  )
  // The bar is hidden from screen readers because the rows under it give the same shares as text.
  // Segments use exact widths while the rows round, so three equal parts fill the bar but read 33%
  // each, 99% together.
  return (
    <>
      <Box
        aria-hidden
        sx={{ display: 'flex', height: 14, borderRadius: 7, overflow: 'hidden', bgcolor: 'action.selected' }}
      >
        {items.map(({ label, value, tone }) => (
          <Box
            key={label}
            style={{ width: `${(value / whole) * 100}%` }}
            sx={(theme) => ({ bgcolor: toneColor(theme, tone) })}
          />
        ))}
      </Box>
      {items.map(({ label, value, tone }) => (
        <Row key={label}>
          <Box sx={(theme) => ({ width: 10, height: 10, borderRadius: '50%', bgcolor: toneColor(theme, tone) })} />
          <Typography variant="body2" sx={{ flex: 1 }}>
            {label}
          </Typography>
          <Muted
            sx={{ fontVariantNumeric: 'tabular-nums' }}
          >{`${Math.round((value / whole) * 100)}% · ${formatNumber(value)}`}</Muted>
        </Row>
      ))}
    </>
  )
}

interface PresetProps {
  presets: readonly RangePreset[]
  /**
   * Held by the caller. A click only reports a new range, and the highlight follows once that
   * range comes back in.
   */
  range: DateRange
  onChange: (range: DateRange) => void
}

export function RangePresets({ presets, range, onChange }: PresetProps) {
  // Today is taken on the business's clock, so near midnight a preset may start on another day
  // than the reader's own calendar shows.
  const today = todayIn(useBusinessZone())
  return (
    <Row>
      {presets.map((preset) => {
        // Worked out anew on each render, so a preset moves along with the day.
        const offered = preset.range(today)
        // The choice is derived from both ends of the range and not remembered. A range picked by
        // hand that equals a preset lights its button, and two presets that give the same range
        // are both lit.
        const isChosen = offered.from === range.from && offered.to === range.to
        return (
          <Button
            key={preset.label}
            size="small"
            variant={isChosen ? 'contained' : 'outlined'}
            aria-pressed={isChosen}
            onClick={() => onChange(offered)}
          >
            {preset.label}
          </Button>
        )
      })}
    </Row>
  )
}

/** What the figures below are narrowed to. */
export const FilterSummary = ({ texts, stressed }: { texts: readonly string[]; stressed?: string | false }) => (
  <Row>
    {texts.map(
      (text) => text && <StatusChip key={text} label={text} color={text === stressed ? 'primary' : 'default'} />,
    )}
  </Row>
)
