/*
 * Computes the shift insights once from the schedule and hands the one result to the figures,
 * coverage and risk panels. The controls change the schedule's filters, which brings new inputs
 * and so a new result.
 */
import Alert from '@mui/material/Alert'
import { useMemo } from 'react'
import { LoadingRows } from '@/core/ui/LoadingRows'
import type { ShiftSchedule } from '../shifts/useShiftSchedule'
import { CoveragePanels } from './CoveragePanels'
import { RiskPanels } from './RiskPanels'
import { ShiftInsightControls } from './ShiftInsightControls'
import { ShiftInsightFigures } from './ShiftInsightFigures'
import { computeShiftInsights } from './shiftInsights'

export function ShiftInsightsTab({ schedule }: { schedule: ShiftSchedule }) {
  const { filteredShifts: shifts, filters, team, departments, clock } = schedule
  // A render that leaves these inputs as they were, such as one for the loading state, reuses the
  // result. `clock` is listed so that the figures follow newly loaded clock data even when the
  // shifts are unchanged.
  const insights = useMemo(
    () => computeShiftInsights({ shifts, filters, team, departments }, clock),
    [shifts, filters, team, departments, clock],
  )
  // The controls stay outside the `hasShifts` test, so the filters can still be changed when there
  // is nothing to draw.
  return (
    <>
      <ShiftInsightControls schedule={schedule} />
      <Alert severity="info" role="note">
        Read-only dashboard reflecting the current schedule filters and range. Scheduling behavior, drag/drop, Smart
        Shift, booking, and payroll formulas are unchanged.
      </Alert>
      {schedule.isLoading && <LoadingRows label="Loading shifts" />}
      {schedule.hasShifts && (
        <>
          <ShiftInsightFigures insights={insights} />
          <CoveragePanels insights={insights} />
          <RiskPanels insights={insights} />
        </>
      )}
    </>
  )
}
