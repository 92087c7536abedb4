/*
 * Shows the summary of an anomaly report as four figures and, if there are any, a card for each
 * high-risk day. Missing numbers are shown as 0, so the figures can stand on the page before the
 * first report has arrived.
 */
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { formatNumber, formatPercent } from '@/core/format'
import { toList } from '@/core/toList'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import type { AnomalySummary } from './anomalies'

/**
 * The default covers an absent summary, as on the first load, but not null.
 */
export function AnomalyFigures({ summary = {} }: { summary?: AnomalySummary }) {
  // `top_days` may be null or absent, and the code below needs a list to measure. With no days the
  // whole section is left out, title included. The date is each card's key, so a day may occur
  // only once. The average risk is rounded for display: 71.6 reads 72, and a null average reads 0.
  const days = toList(summary.top_days)
  return (
    <>
      <StatGrid>
        <StatCard label="Anomaly events" value={formatNumber(summary.total_events ?? 0)} tone="error" />
        <StatCard label="Shifts in range" value={formatNumber(summary.total_shifts ?? 0)} />
        <StatCard
          label="Shifts with anomalies"
          value={formatPercent(summary.anomaly_percent ?? 0, { digits: 1 })}
          tone="warning"
        />
        <StatCard label="Outside trusted IPs" value={formatNumber(summary.counts?.outside_trusted ?? 0)} tone="error" />
      </StatGrid>
      {days.length > 0 && (
        <SectionCard title="Top high-risk days">
          <AutoGrid min={130} keepEmpty sx={{ gap: 1.5 }}>
            {days.map(({ date, count, avg_risk }) => (
              <Card key={date} variant="outlined" sx={{ p: 1.5 }}>
                <Typography sx={{ fontWeight: 700 }}>{date}</Typography>
                <Muted>{`${count ?? 0} anomalies`}</Muted>
                <Muted>{`Avg risk: ${Math.round(avg_risk ?? 0)}`}</Muted>
              </Card>
            ))}
          </AutoGrid>
        </SectionCard>
      )}
    </>
  )
}
