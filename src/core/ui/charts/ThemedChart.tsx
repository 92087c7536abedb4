import { useTheme } from '@mui/material/styles'
import { BarChart } from '@mui/x-charts/BarChart'
import { LineChart } from '@mui/x-charts/LineChart'
import { toneFill } from '../figures/tones'
import type { StatusColor } from '../StatusChip'

interface Series {
  label: string
  /** One for each category. */
  values: readonly (number | null)[]
  tone?: StatusColor
  /** In place of a tone, where a color has a fixed meaning on the screen. */
  color?: string
}

export interface ChartData {
  kind: 'line' | 'bar'
  /** Each must be different from the others. */
  categories: readonly string[]
  series: readonly Series[]
  /** A value with its unit, for tooltip and table. */
  format: (value: number) => string
  /** Stands at the value axis: "CAD", "Hours". */
  unit?: string
  stacked?: boolean
  /** For bars of counts whose categories have long names. */
  horizontal?: boolean
  height: number
}

const TONES: StatusColor[] = ['primary', 'warning', 'success', 'error', 'info', 'default']
const compact = new Intl.NumberFormat('en-US', { notation: 'compact', maximumFractionDigits: 1 })

export function ThemedChart({ kind, categories, series, format, unit, stacked, horizontal, height }: ChartData) {
  const theme = useTheme()
  const drawn = series.map(({ label, values, tone, color }, index) => ({
    label,
    data: values,
    color: color ?? toneFill(theme, tone ?? TONES[index % TONES.length] ?? 'primary'),
    stack: stacked ? 'total' : undefined,
    valueFormatter: (value: number | null) => (value === null ? '' : format(value)),
  }))
  const shared = {
    height,
    grid: { horizontal: true },
    hideLegend: series.length < 2,
    skipAnimation: true,
    disableKeyboardNavigation: true,
    yAxis: [{ label: unit, width: unit ? 64 : 44, valueFormatter: (value: number) => compact.format(value) }],
  }
  if (kind === 'bar' && horizontal)
    return (
      <BarChart
        {...shared}
        layout="horizontal"
        grid={{ vertical: true }}
        borderRadius={3}
        series={drawn}
        xAxis={[{ label: unit, tickMinStep: 1 }]}
        yAxis={[{ data: categories, scaleType: 'band', width: 'auto' }]}
      />
    )
  return kind === 'bar' ? (
    <BarChart {...shared} borderRadius={3} series={drawn} xAxis={[{ data: categories, scaleType: 'band' }]} />
  ) : (
    <LineChart
      {...shared}
      margin={{ right: 32 }}
      series={drawn.map((line) => ({ ...line, curve: 'linear' as const, showMark: categories.length <= 14 }))}
      xAxis={[{ data: categories, scaleType: 'point' }]}
    />
  )
}
