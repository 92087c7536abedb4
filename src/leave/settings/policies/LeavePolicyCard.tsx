/*
 * Shows one leave type's two policies as a single card: a summary on top, then the groups that
 * edit them. The card keeps no state of its own. Every edit leaves through the one `onChange`,
 * tagged with the leave type and placed under `entitlement` or `balance`, and the summary is
 * worked out again from the policies that come back.
 */
import Stack from '@mui/material/Stack'
import { memo } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { type LeaveType, leaveTypeLabel } from '../../shared/leaveTypes'
import { LeaveTypeSetupGuideDrawer } from '../guides/LeaveTypeSetupGuideDrawer'
import { Caption, LastUpdated } from '../settingsParts'
import { BalanceGroups } from './BalanceGroups'
import type { LeaveBalancePolicy } from './balancePolicy'
import { AllowanceGroup, CarryoverGroup, EligibilityGroup } from './EntitlementGroups'
import { grantMethodLabel, type LeaveEntitlementPolicy } from './entitlementPolicy'
import { leavePolicySummaryChips, leavePolicySummaryLine } from './policySummary'
import type { PolicyChanges } from './useLeavePolicies'

interface Props {
  balance: LeaveBalancePolicy
  entitlement: LeaveEntitlementPolicy
  /**
   * The leave type is an argument, so one function can serve every card and keep its identity for
   * `memo`.
   */
  onChange: (leaveType: LeaveType, changes: PolicyChanges) => void
}

/**
 * Skips drawing while its props are identical, so typing in one card need not redraw the others.
 * This relies on an edit replacing the changed policy object: one altered in place would look
 * unchanged and the card would stay stale.
 */
export const LeavePolicyCard = memo(({ balance, entitlement, onChange }: Props) => {
  const { leave_type } = balance
  const label = leaveTypeLabel(leave_type)
  // Spread into the three allowance groups, which share the same policy and callback.
  const allowance = {
    policy: entitlement,
    onChange: (changes: PolicyChanges['entitlement']) => onChange(leave_type, { entitlement: changes }),
  }
  // An allowance is of no use unless it is tracked; tracking without one may be wanted.
  const setPaid = (isPaid: boolean) =>
    onChange(leave_type, {
      entitlement: { enabled: isPaid, paid_entitlement_enabled: isPaid },
      balance: isPaid ? { balance_managed: true } : undefined,
    })

  // Turning paid entitlement on sends `enabled`, `paid_entitlement_enabled` and `balance_managed`
  // as true in one change; turning it off clears the first two and leaves tracking as it was.
  return (
    <SectionCard
      role="group"
      aria-label={`${label} policy`}
      title={label}
      description="Company allowance and balance behavior"
      actions={<LeaveTypeSetupGuideDrawer leaveType={leave_type} />}
      sx={{ p: 2 }}
    >
      <Stack spacing={1}>
        <Row sx={{ gap: 0.5 }}>
          {leavePolicySummaryChips(entitlement, balance).map((chip, index) => (
            <StatusChip key={index} {...chip} />
          ))}
        </Row>
        <Caption>
          {leavePolicySummaryLine(entitlement, balance)}
          <br />
          Grant method: {grantMethodLabel(entitlement.grant_method)}. Current employee balances are confirmed through
          Preview employee balance impact.
        </Caption>
      </Stack>
      <AllowanceGroup {...allowance} onPaidChange={setPaid} />
      <EligibilityGroup {...allowance} />
      <CarryoverGroup {...allowance} />
      <BalanceGroups policy={balance} onChange={(changes) => onChange(leave_type, { balance: changes })} />
      <LastUpdated of={balance} />
    </SectionCard>
  )
})
