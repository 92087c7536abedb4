/*
 * Shows an employee's leave balances as tiles, or the failure or loading state in their place, and
 * names the query type that the ledger shares.
 */
import type { UseQueryResult } from '@tanstack/react-query'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { LoadingRows } from '@/core/ui/LoadingRows'
import type { LeaveBalanceSummary } from '../shared/leaveBalances'
import { formatLeaveHours } from '../shared/leaveNumbers'

export type BalancesQuery = UseQueryResult<LeaveBalanceSummary, unknown>

/**
 * null gives false and so no hint, while 0 still gives "0.00 day equivalent"; 1.5 becomes "1.50
 * day equivalent".
 */
const inDays = (days: number | null) => days !== null && `${Number(days).toFixed(2)} day equivalent`

/** One tile a leave type; never a zero for a balance that has not loaded. */
export function BalanceTiles({
  balances,
  min,
  showsDays,
}: {
  balances: BalancesQuery
  min: number
  showsDays?: boolean
}) {
  // Comes before the data check, so a failed refetch replaces even tiles that were loaded earlier.
  if (balances.isError)
    return <FailureAlert of={balances} fallback="Could not load employee leave details." onRetry={balances.refetch} />
  if (!balances.data) return <LoadingRows label="Loading leave balances" />
  return (
    <StatGrid min={min}>
      {balances.data.balances.map(({ leave_type, label, balance_hours, days_equivalent }) => (
        <StatCard
          key={leave_type}
          label={label}
          value={formatLeaveHours(balance_hours)}
          hint={showsDays && inDays(days_equivalent)}
        />
      ))}
    </StatGrid>
  )
}
