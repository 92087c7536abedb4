/*
 * Stacks balance tiles, an adjustment area and the ledger for one employee. The parent hands in
 * the balances query, which tiles and ledger share, while the form receives just its fetching
 * flag. The viewer's rights choose between the form and a note about who may adjust. When the
 * query fails, the divider before the ledger is left out.
 */
import Alert from '@mui/material/Alert'
import Divider from '@mui/material/Divider'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { useLeaveRights } from '../page/leaveRights'
import { BalanceAdjustmentForm } from './BalanceAdjustmentForm'
import { BalanceLedger } from './BalanceLedger'
import { type BalancesQuery, BalanceTiles } from './BalanceTiles'

interface Props {
  employeeId: number
  /** The type that the request asks for. */
  leaveType?: string | null
  /**
   * Passed down whole, not as data, so that each child can tell loading, failure and an answer
   * apart.
   */
  balances: BalancesQuery
}

/** The balances of a request's employee, with the adjustment and the ledger. */
export function LeaveBalancesCard({ employeeId, leaveType, balances }: Props) {
  // This switches what is drawn; the adjustment request itself is made without consulting it.
  const { canAdjustBalances } = useLeaveRights()
  return (
    <SectionCard
      title="Leave balances"
      description="Balances are HR tracking. Manual adjustments and approved balance-managed leave can update the ledger, but payroll calculations remain separate."
    >
      <BalanceTiles balances={balances} min={200} />
      <Divider />
      {canAdjustBalances ? (
        <BalanceAdjustmentForm employeeId={employeeId} leaveType={leaveType} isLoadingBalances={balances.isFetching} />
      ) : (
        <Alert role="note" severity="info">
          Supervisors can review, approve, reject, and cancel leave. Balance adjustments are available to managers, HR
          admins, and payroll users.
        </Alert>
      )}
      {!balances.isError && <Divider />}
      <BalanceLedger
        balances={balances}
        emptyText="No balance ledger entries yet."
        collapsedText="Ledger activity is collapsed by default. Open it when you need audit detail for this employee."
      />
    </SectionCard>
  )
}
