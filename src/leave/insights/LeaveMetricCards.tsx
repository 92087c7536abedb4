/*
 * Turns a list of metric tuples into stat cards, reading each figure from the readiness summary.
 */
import { hours } from '@/analytics/shared/analyticsFormats'
import type { LeaveReadiness } from '@/analytics/shared/workforce'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { type SummaryField, summaryFigure } from './insightFigures'
import { kitTone, type LeaveInsightTone } from './insightLooks'

export type LeaveMetric = [label: string, field: SummaryField, tone: LeaveInsightTone, help?: string]

interface Props {
  readiness: LeaveReadiness
  metrics: readonly LeaveMetric[]
  /** The narrowest card, in pixels. */
  min: number
}

export const LeaveMetricCards = ({ readiness, metrics, min }: Props) => (
  <StatGrid min={min}>
    {metrics.map(([label, field, tone, help]) => {
      const figure = summaryFigure(readiness, field)
      // The field's name decides the format: a name that ends in _hours goes through `hours`, any
      // other stays a bare number. A new field of hours needs that ending.
      const value = field.endsWith('_hours') ? hours(figure) : figure
      return <StatCard key={label} label={label} value={value} hint={help} tone={kitTone(tone)} />
    })}
  </StatGrid>
)
