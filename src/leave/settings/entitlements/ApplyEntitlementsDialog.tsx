/*
 * Asks the manager to confirm before previewed entitlement balances become ledger entries, and
 * shows the totals of that preview. For a policy that accrues over time it shows an explanation
 * instead of totals and disables the submit button.
 */
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { formatLeaveHours } from '../../shared/leaveNumbers'
import type { LeaveEntitlementPreview } from '../leaveEntitlementsApi'
import { accruesOverTime } from '../policies/entitlementPolicy'
import type { Confirmation } from '../postings/usePreviewedPosting'
import { Caption, Note } from '../settingsParts'
import { eligibleEntitlementRows } from './entitlementImpact'

/**
 * The eligible count uses the same filter that picks the ids sent on applying, while hours and
 * skipped come from the preview's summary. The other props are spread onto FormDialog first, so
 * the title, labels and submitDisabled set here win over any of the same name.
 */
export function ApplyEntitlementsDialog({ preview, ...dialog }: Confirmation & { preview: LeaveEntitlementPreview }) {
  // One flag drives both the disabled button and the choice of body, so they cannot disagree.
  const accrualOnlyPolicy = accruesOverTime(preview.policy?.grant_method)
  return (
    <FormDialog
      {...dialog}
      title="Apply entitlement balances?"
      submitLabel="Confirm and apply"
      busyLabel="Applying..."
      submitDisabled={accrualOnlyPolicy}
    >
      <Note severity="warning">
        This creates real leave balance ledger entries for eligible rows only. Review the totals before confirming;
        payroll formulas are not changed.
      </Note>
      {accrualOnlyPolicy ? (
        <Note>
          This policy accrues over time, so entitlement apply is preview-only. Use Accrual preview / manual posting to
          create accrual ledger entries.
        </Note>
      ) : (
        <>
          <StatGrid min={140}>
            <StatCard label="Eligible" value={eligibleEntitlementRows(preview).length} />
            <StatCard
              label="Hours to apply"
              value={formatLeaveHours(preview.summary?.total_proposed_ledger_delta_hours)}
            />
            <StatCard label="Skipped" value={preview.summary?.employees_skipped ?? 0} />
          </StatGrid>
          <Caption>
            Existing balance rows are skipped by default; manual balance conflicts remain visible in the preview.
          </Caption>
        </>
      )}
    </FormDialog>
  )
}
