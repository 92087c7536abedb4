export const CrmSummaryCards = memo(function CrmSummaryCards({ summary }: { summary: CrmLeadSummary }) {
  return (
    <Box sx={{ display: 'grid', gap: 1.5, gridTemplateColumns: { xs: 'repeat(2, minmax(0, 1fr))', md: 'repeat(4, minmax(0, 1fr))' } }}>
      {Object.entries(CRM_SUMMARY_METRICS).map(([metric, label]) => (
        <StatCard key={metric} label={label} value={summary[metric as CrmMetric] || 0} />
      ))}
    </Box>
  )
})
