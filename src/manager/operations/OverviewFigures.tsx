/*
 * Holds the building blocks of the overview's panels: the framed card with its coloured dot, the
 * number tile, the progress bars and the share bar with its legend. The last three take figures
 * made of a label, a value and a tone, and write their numbers with formatMetricNumber. NaN stands
 * for a figure that could not be loaded, so it has to appear as a dash without distorting the
 * figures beside it.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { Link } from 'react-router'
import { type Bar, BarList } from '@/core/ui/figures/BarList'
import { StatCard } from '@/core/ui/figures/StatCard'
import { toneFill } from '@/core/ui/figures/tones'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard, type SectionProps } from '@/core/ui/layout/SectionCard'
import type { StatusColor } from '@/core/ui/StatusChip'
import { type ManagerViewKey, managerViewPath } from '../shared/managerViews'
import { formatMetricNumber, isUnknown, percentOf } from './overviewMetrics'

const Dot = ({ tone }: { tone: StatusColor }) => (
  <Box
    component="span"
    sx={(theme) => ({
      display: 'inline-block',
      width: 9,
      height: 9,
      marginInlineEnd: 1,
      borderRadius: '50%',
      verticalAlign: '0.08em',
      bgcolor: tone === 'default' ? 'text.disabled' : toneFill(theme, tone),
    })}
  />
)

interface PanelProps extends Omit<SectionProps, 'actions'> {
  tone?: StatusColor
  /** The view that tells more. */
  link?: { label: string; view: ManagerViewKey }
  /** Its columns out of twelve on a wide screen. */
  span?: number
}

/**
 * The sx comes after the spread and so replaces one passed in the other props. Without a span the
 * panel takes half the width.
 */
export const OverviewPanel = ({ title, tone = 'default', link, span = 6, ...section }: PanelProps) => (
  <SectionCard
    {...section}
    title={
      <>
        <Dot tone={tone} />
        {title}
      </>
    }
    actions={
      link && (
        <Button size="small" variant="outlined" component={Link} to={managerViewPath(link.view)}>
          {link.label}
        </Button>
      )
    }
    sx={{ gridColumn: { md: `span ${span}` } }}
  />
)

export interface Figure {
  label: string
  value: number
  tone: StatusColor
}

/**
 * An unknown value loses its tone, so a dash is not coloured as a warning or a success.
 */
export const MetricTile = ({ value, tone, unit, ...tile }: Figure & { hint: string; unit?: string }) => (
  <StatCard {...tile} value={formatMetricNumber(value, unit)} tone={isUnknown(value) ? 'default' : tone} />
)

export function ProgressMetrics({ label, items, total }: { label: string; items: Figure[]; total: number }) {
  // Keeps the maximum above zero when there is nothing to count; an unknown total stays NaN, since
  // Math.max passes it on.
  const full = Math.max(1, total)
  const textOf = (value: number) =>
    isUnknown(value) ? formatMetricNumber(value) : `${formatMetricNumber(value)} / ${formatMetricNumber(full)}`
  return <BarList label={label} max={full} bars={items.map((item): Bar => ({ ...item, text: textOf(item.value) }))} />
}

/** So that a small share can still be seen. */
const NARROWEST_SEGMENT = 4

export function StackedShareBar({ items }: { items: Figure[] }) {
  // NaN counts as 0 here, so that the known segments can still be drawn in proportion.
  const total = items.reduce((sum, { value }) => sum + (value || 0), 0)
  // With 3 and 1 the legend adds 75% and 25%. If one value is unknown the total is incomplete, so
  // all percentages are left out.
  const isWhole = !items.some(({ value }) => isUnknown(value))
  // The bar is hidden from assistive technology because the list below carries the same figures as
  // text. Zero and unknown values get no segment, and 1 of 100 gets a grow factor of 4 instead of
  // 1.
  return (
    <div>
      <Box
        aria-hidden
        sx={{
          display: 'flex',
          gap: '2px',
          height: 14,
          borderRadius: 1,
          overflow: 'hidden',
          bgcolor: 'action.selected',
        }}
      >
        {items
          .filter(({ value }) => value > 0)
          .map(({ label, value, tone }) => (
            <Box
              key={label}
              style={{ flexGrow: Math.max(NARROWEST_SEGMENT, percentOf(value, total)) }}
              sx={(theme) => ({ bgcolor: toneFill(theme, tone), transition: 'flex-grow 180ms' })}
            />
          ))}
      </Box>
      <Row component="ul" sx={{ m: 0, mt: 1, p: 0, columnGap: 3, rowGap: 0.5, listStyle: 'none', typography: 'body2' }}>
        {items.map(({ label, value, tone }) => (
          <li key={label}>
            <Dot tone={tone} />
            {label} <strong>{formatMetricNumber(value)}</strong>
            {isWhole && ` (${percentOf(value, total)}%)`}
          </li>
        ))}
      </Row>
    </div>
  )
}
