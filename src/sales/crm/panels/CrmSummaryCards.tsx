/*
 * Draws one card for each entry of CRM_SUMMARY_METRICS, in that order, two to a row on narrow
 * screens and four from the md breakpoint up; a metric missing from the summary shows 0.
 */
import Box from '@mui/material/Box'
import { memo } from 'react'
import { StatCard } from '@/core/ui/figures/StatCard'
import type { CrmLeadSummary, CrmMetric } from '../records/supervision'
import { CRM_SUMMARY_METRICS } from '../records/supervision'

export const CrmSummaryCards = memo(function CrmSummaryCards({ summary }: { summary: CrmLeadSummary }) {
  return (
    <Box
      sx={{
        display: 'grid',
        gap: 1.5,
        gridTemplateColumns: { xs: 'repeat(2, minmax(0, 1fr))', md: 'repeat(4, minmax(0, 1fr))' },
      }}
    >
      {Object.entries(CRM_SUMMARY_METRICS).map(([metric, label]) => (
        <StatCard key={metric} label={label} value={summary[metric as CrmMetric] || 0} />
      ))}
    </Box>
  )
})
