/*
 * Shows the totals of the payroll, the warnings about it and the buttons that finalize it. The
 * first reason that stands in the way is worked out from the payroll's mode, its leave, the state
 * of the totals and the wage; it disables finalizing and is shown as the status line. The warnings
 * above the buttons do not block. The payslip preview stays available while finalizing is blocked
 * and carries the notice about unsettled totals with it.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { NO_VALUE } from '@/core/format'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { formatPayrollMoney } from '../common/payrollFormat'
import { amountOf, isRawPayrollMode, type PayrollRecord, rawModeReason } from '../common/payrollRecord'
import { PayslipPreviewDialog } from '../payslip/PayslipPreviewDialog'
import type { TotalsState } from '../run/runState'
import { ChangedWage } from './ChangedWage'
import { finalizedLine } from './finalizeAgain'
import { useFinalizedPayroll } from './finalizedPayroll'
import { LeaveReadinessPanel } from './LeaveReadinessPanel'
import { summarizePayrollLeaveReadiness } from './leaveReadiness'
import { lacksWage, PayGaps } from './PayGaps'
import { FinalizeCaption, PayrollFinalizeButtons } from './PayrollFinalizeButtons'
import { runLine } from './useFinalizing'

/**
 * Keyed by every TotalsState, so a new state needs a text before this compiles. The empty text of
 * current is falsy and therefore blocks nothing.
 */
const UNSETTLED_TOTALS: Record<TotalsState, string> = {
  current: '',
  mistyped: 'One of the amounts above is not a number. Correct it before finalizing.',
  unpreviewed: 'Load the preview of this period before finalizing.',
  calculating: 'Recalculating the totals…',
  failed: 'The recalculation failed, so these totals are out of date. Recalculate before finalizing.',
  owed: 'These totals are older than your changes. Recalculate before finalizing.',
}

interface Props {
  payroll: PayrollRecord
  totals: TotalsState
  /**
   * Offered only for failed and owed totals; the other states are settled by waiting, by loading
   * the preview or by correcting an amount.
   */
  onRecalculate: () => void
  onFinalized: (record: PayrollRecord) => void
}

/** The totals that would be finalized, what stands in the way, and the actions. */
export function FinalizePanel({ payroll, totals, onRecalculate, onFinalized }: Props) {
  const [showsPayslip, setShowsPayslip] = useState(false)
  const finalized = useFinalizedPayroll(payroll)
  const leave = summarizePayrollLeaveReadiness(payroll)
  // A missing wage blocks only while there is no gross pay either: rate 0 with a gross pay of 500
  // can be finalized, though PayGaps still warns of the wage.
  const paysNothing = lacksWage(payroll) && !amountOf(payroll.gross_pay)
  // The order is the priority, since one reason is shown at a time. With blocked leave and owed
  // totals, the leave reason appears first, and the one about the totals follows once the leave is
  // settled.
  const finalizeBlockReason =
    (isRawPayrollMode(payroll) && rawModeReason(payroll)) ||
    leave.finalizationBlockReason ||
    UNSETTLED_TOTALS[totals] ||
    (paysNothing ? 'Enter an hourly rate before finalizing.' : '')
  // Derived from the text, so the buttons cannot be disabled by these checks without a reason on
  // screen.
  const disableFinalize = Boolean(finalizeBlockReason)
  // Undefined means the total has not been calculated, which must not look like an amount; 0 is
  // formatted as money.
  const total = (amount?: number | null) => (amount === undefined ? NO_VALUE : formatPayrollMoney(amount))

  return (
    <SectionCard title="Finalize" description={runLine(payroll)}>
      <StatGrid>
        <StatCard label="Gross pay" value={total(payroll.gross_pay)} />
        <StatCard label="Total deductions" value={total(payroll.total_deductions)} />
        <StatCard label="Net pay" value={total(payroll.net_pay)} tone={totals === 'current' ? 'success' : 'default'} />
      </StatGrid>
      {finalized && <Alert severity="info">{finalizedLine(finalized)}</Alert>}
      <ChangedWage payroll={payroll} />
      <PayGaps payroll={payroll} />
      {leave.hasLeaveData && <LeaveReadinessPanel readiness={leave} employeeId={payroll.recruiter_id} />}
      <Box sx={{ display: 'grid', gap: 1 }}>
        <PayrollFinalizeButtons payroll={payroll} disableFinalize={disableFinalize} onFinalized={onFinalized}>
          <Button onClick={() => setShowsPayslip(true)}>Preview Payslip</Button>
        </PayrollFinalizeButtons>
        <Row sx={{ minHeight: 32 }}>
          <Typography role="status" variant="body2" sx={{ color: 'warning.text' }}>
            {finalizeBlockReason}
          </Typography>
          {(totals === 'failed' || totals === 'owed') && (
            <Button size="small" onClick={onRecalculate}>
              Recalculate
            </Button>
          )}
        </Row>
        <FinalizeCaption />
      </Box>
      {showsPayslip && (
        <PayslipPreviewDialog
          payroll={payroll}
          warning={UNSETTLED_TOTALS[totals]}
          onClose={() => setShowsPayslip(false)}
        />
      )}
    </SectionCard>
  )
}
