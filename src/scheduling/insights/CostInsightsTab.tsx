/*
 * Joins the cost tab together: the schedule's filtered shifts and the cost settings go into one
 * computation, and its result feeds all the figures and panels below the filters.
 */
import Alert from '@mui/material/Alert'
import { useMemo } from 'react'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { CostFigures } from './CostFigures'
import { CostInsightFilters, type CostTabProps } from './CostInsightFilters'
import { CostBreakdownPanels, CostRiskPanels, CostTrendPanels } from './CostPanels'
import { computeScheduleCostInsights } from './costInsights'

export function CostInsightsTab(props: CostTabProps) {
  const { filteredShifts: shifts, filters, team, departments, isLoading, hasShifts } = props.schedule
  const { groupBy, costSlice, viewBy } = props.settings
  // `viewBy` is left out because it just picks which breakdown panels are drawn. The settings are
  // listed one by one, since each edit makes a new settings object and depending on that would
  // recompute for a mere change of view.
  const insights = useMemo(
    () => computeScheduleCostInsights({ shifts, filters, team, departments }, { groupBy, costSlice }),
    [shifts, filters, team, departments, groupBy, costSlice],
  )
  // Loading and having shifts are tested apart, so the figures can stay on screen beside the
  // loading rows. The filters are drawn in either case.
  return (
    <>
      <CostInsightFilters {...props} />
      <Alert severity="info" role="note">
        Schedule-based estimate using the current Shift Management filters and employee rate fields already loaded on
        this page. Payroll formulas and workforce analytics truth are unchanged.
      </Alert>
      {isLoading && <LoadingRows label="Loading shifts" />}
      {hasShifts && (
        <>
          <CostFigures summary={insights.summary} />
          <CostTrendPanels insights={insights} />
          <CostBreakdownPanels insights={insights} viewBy={viewBy} />
          <CostRiskPanels insights={insights} />
        </>
      )}
    </>
  )
}
