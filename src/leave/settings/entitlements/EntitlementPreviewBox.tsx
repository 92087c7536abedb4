/*
 * Lets a manager choose filters, preview which employees would receive balances, and then apply
 * them. The filters, preview, result and confirmation state live in usePreviewedPosting, which
 * gets its requests and messages from entitlementSteps; this component only draws them. Filter
 * changes go back through changeFilters, and the action buttons work on the posting object itself.
 */
import { memo } from 'react'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import type { LeavePolicies } from '../policies/policySets'
import { DateFilter, PostingActions, PostingFilterFields } from '../postings/PostingParts'
import { usePreviewedPosting } from '../postings/usePreviewedPosting'
import { Caption, Note } from '../settingsParts'
import { fieldsOf } from '../useEditor'
import { ApplyEntitlementsDialog } from './ApplyEntitlementsDialog'
import { EntitlementApplyResult, EntitlementPreviewResult } from './EntitlementResults'
import { entitlementSteps } from './entitlementSteps'

/**
 * The keys are the values held in the action_mode filter. Applying does not send the choice made
 * here: applyLeaveEntitlements sets 'apply_selected_only' and lists the ids itself.
 */
const APPLY_MODES = optionsOf({
  initialize_missing_only: 'Initialize missing only',
  apply_selected_only: 'Apply previewed eligible rows',
})

const LABELS = { preview: 'Preview balance impact', previewing: 'Previewing...', post: 'Apply eligible rows' }

/**
 * With memo, a parent render leaves this box alone while savedPolicies is the same object. The
 * prop may be undefined and is handed to the hook as it is.
 */
export const EntitlementPreviewBox = memo(({ savedPolicies }: { savedPolicies?: LeavePolicies }) => {
  const posting = usePreviewedPosting(entitlementSteps, savedPolicies)
  // Result and preview are tested separately, so both can be on screen, the result above. The
  // confirmation dialog needs a preview as well as isConfirming, because its totals are read from
  // that preview.
  const { filters, changeFilters, preview, result } = posting
  // Binds a control to one filter by name: field('as_of_date') supplies the props that the date
  // control needs for that filter.
  const field = fieldsOf(filters, changeFilters)
  return (
    <SectionCard
      role="group"
      aria-label="Preview employee balance impact"
      title="Preview employee balance impact"
      description="Preview which employees would receive ledger-backed balances before applying anything. Existing balances and waiting periods are shown as skipped or blocked rows."
      actions={
        <>
          <StatusChip color="primary" label="Dry run first" />
          <StatusChip color="success" label="Ledger-backed apply" />
        </>
      }
      sx={{ p: 2 }}
    >
      <Caption>
        Policy setup does not automatically create balances for all current employees. Preview eligible employees first,
        then apply ledger-backed balances when ready.
      </Caption>
      <Note>
        Auto-apply to new hires controls future employees. It does not initialize balances for employees who already
        exist today.
      </Note>
      <PostingFilterFields filters={filters} onChange={changeFilters}>
        <SelectField
          label="Apply mode"
          options={APPLY_MODES}
          helperText="Initialize missing only means employees with existing balance rows are skipped, not overwritten. For a new year’s allowance choose “Apply previewed eligible rows”."
          {...field('action_mode')}
        />
        <DateFilter label="As of date" {...field('as_of_date')} />
        <DateFilter label="Effective date" {...field('effective_date')} />
      </PostingFilterFields>
      <PostingActions posting={posting} labels={LABELS} />
      {result && <EntitlementApplyResult result={result} />}
      {preview && <EntitlementPreviewResult preview={preview} />}
      {posting.isConfirming && preview && <ApplyEntitlementsDialog preview={preview} {...posting.confirmation} />}
    </SectionCard>
  )
})
