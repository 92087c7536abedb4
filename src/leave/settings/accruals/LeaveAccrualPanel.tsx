/*
 * Puts the date filters, the action buttons, the results and the confirmation dialog of a manual
 * accrual posting on one card. The state of the workflow lives in usePreviewedPosting, which is
 * given accrualSteps for the calls to make and the saved policies, and this panel passes its parts
 * on to the children. The dialog needs both a pending confirmation and a preview, because its
 * figures and its posting key are read from that preview.
 */
import Button from '@mui/material/Button'
import { memo, useState } from 'react'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import type { LeavePolicies } from '../policies/policySets'
import { DateFilter, PostingActions, PostingFilterFields } from '../postings/PostingParts'
import { usePreviewedPosting } from '../postings/usePreviewedPosting'
import { Note } from '../settingsParts'
import { fieldsOf } from '../useEditor'
import { AccrualDryRun, AccrualPostResult } from './AccrualResults'
import { accrualSteps } from './accrualSteps'
import { PostAccrualsDialog } from './PostAccrualsDialog'

const TITLE = 'Accrual preview / manual posting'
const LABELS = { preview: 'Run dry run', previewing: 'Running preview...', post: 'Post accruals now' }

/**
 * memo compares savedPolicies by identity, so a render is skipped only while the parent passes the
 * very same object.
 */
export const LeaveAccrualPanel = memo(({ savedPolicies }: { savedPolicies?: LeavePolicies }) => {
  const posting = usePreviewedPosting(accrualSteps, savedPolicies)
  const { filters, changeFilters, preview, result } = posting
  const field = fieldsOf(filters, changeFilters)
  /** A half-typed date is no filter yet, and goes with its field. */
  const [resets, setResets] = useState(0)
  function reset() {
    posting.reset()
    // The counter is the key of the filter fields. Going from 0 to 1 makes React discard the old
    // inputs and mount new ones, so text held only inside them goes too.
    setResets(resets + 1)
  }
  return (
    <SectionCard
      role="group"
      aria-label={TITLE}
      title={TITLE}
      description="Preview policy-based accruals, then optionally post them manually. This is not scheduled automation."
    >
      <Note>
        This is a manual accrual workflow. The dry run simulates saved policy settings, and posting only happens after
        manager confirmation. It does not enforce scheduled eligibility, tenure, anniversary, carryover, expiry, or
        payroll calculations.
      </Note>
      <PostingFilterFields key={resets} filters={filters} onChange={changeFilters}>
        <DateFilter label="As of date" {...field('as_of_date')} />
        <DateFilter label="Period start" {...field('period_start')} />
        <DateFilter label="Period end" {...field('period_end')} />
      </PostingFilterFields>
      <PostingActions posting={posting} labels={LABELS}>
        <Button disabled={posting.isPreviewing} onClick={reset}>
          Reset
        </Button>
      </PostingActions>
      {result && <AccrualPostResult result={result} />}
      {preview && <AccrualDryRun preview={preview} />}
      {posting.isConfirming && preview && (
        <PostAccrualsDialog preview={preview} filters={posting.dated} {...posting.confirmation} />
      )}
    </SectionCard>
  )
})
