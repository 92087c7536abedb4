/*
 * Shows a year's T4 totals as a row of figures, and below them who certified the year and when.
 */
import Typography from '@mui/material/Typography'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { toneColor } from '@/core/ui/figures/tones'
import { formatPayrollMoney } from '../../common/payrollFormat'
import { shortDate } from '../yearEndForms'
import type { T4YearSummary } from './t4Slip'

/**
 * Every figure may be absent from the summary. The count then falls back to 0, while an absent
 * amount reaches the money formatter as undefined. The certified line depends on certified_by
 * alone and is left out when that is null or empty.
 */
export const T4YearTotals = ({ summary }: { summary: T4YearSummary }) => (
  <>
    <StatGrid>
      <StatCard label="Slips" value={summary.slip_count ?? 0} />
      <StatCard label="Gross" value={formatPayrollMoney(summary.total_gross_pay)} />
      <StatCard label="Tax" value={formatPayrollMoney(summary.total_tax)} />
      <StatCard label="CPP" value={formatPayrollMoney(summary.total_cpp)} />
      <StatCard label="EI" value={formatPayrollMoney(summary.total_ei)} />
    </StatGrid>
    {summary.certified_by && (
      <Typography sx={(theme) => ({ fontWeight: 700, color: toneColor(theme, 'success') })}>
        ✓ Certified {summary.certified_by} on {shortDate(summary.certified_at)}
      </Typography>
    )}
  </>
)
