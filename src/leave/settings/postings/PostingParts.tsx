// What the entitlement preview and the accrual dry run show alike.
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import type { ReactNode } from 'react'
import { DateField } from '@/core/dates/DateField'
import { focusHalfTyped } from '@/core/dates/focusHalfTyped'
import { errorMessage } from '@/core/http/errorMessage'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { StaffFilter } from '@/manager/shared/StaffFilter'
import { leaveTypeOptions } from '../../shared/leaveTypeOptions'
import { Caption } from '../settingsParts'
import type { PostingFilters } from './postingFilters'
import type { PostingRow } from './postings'
import type { PreviewedPosting } from './usePreviewedPosting'

interface FilterProps {
  filters: PostingFilters
  /**
   * Gets only the fields that changed; `changeFilters` of `usePreviewedPosting` lays them over the
   * rest. The staff filter reports department and employee in one call, so the two are never half
   * updated between renders.
   */
  onChange: (changes: Partial<PostingFilters>) => void
  /** The posting's own filters, after those that say whom it is for. */
  children: ReactNode
}

export const PostingFilterFields = ({ filters, onChange, children }: FilterProps) => (
  <AutoGrid min={280} sx={{ alignItems: 'start' }}>
    <SelectField
      label="Leave type"
      options={leaveTypeOptions}
      value={filters.leave_type}
      onChange={(leave_type) => onChange({ leave_type })}
    />
    <StaffFilter
      value={{ departmentId: filters.department_id, employeeId: filters.recruiter_id }}
      onChange={({ departmentId, employeeId }) => onChange({ department_id: departmentId, recruiter_id: employeeId })}
    />
    {children}
  </AutoGrid>
)

/**
 * The order of the props matters: `onChange` stands after the spread and so replaces the caller's
 * handler, which expects the date text. Before the spread it would be overridden, and the caller
 * would get the event instead.
 */
export const DateFilter = (props: { label: string; value: string; onChange: (date: string) => void }) => (
  <DateField {...props} onChange={({ target }) => props.onChange(target.value)} />
)

/**
 * Only the members that the buttons and alerts read. None of them mentions the type of the
 * preview, so `unknown` can stand for it and both postings fit.
 */
type Progress = Pick<
  PreviewedPosting<PostingFilters, unknown>,
  'isPreviewing' | 'runPreview' | 'canPost' | 'askToPost' | 'isOutdated' | 'previewError' | 'postError' | 'failureTexts'
>

interface ActionsProps {
  /**
   * A preview starts only if `focusHalfTyped()` returns something falsy; otherwise the click ends
   * there. The post button writes nothing itself: `askToPost` opens the confirmation, and
   * submitting that does the posting. A post error whose text contains "preview-only" is shown as
   * information instead of as a failure.
   */
  posting: Progress
  /**
   * `previewing` replaces `preview` on the first button while the preview runs, when that button
   * is also disabled.
   */
  labels: { preview: string; previewing: string; post: string }
  /** Further buttons. */
  children?: ReactNode
}

/** The buttons, and under them what went wrong. */
export const PostingActions = ({ posting, labels, children }: ActionsProps) => (
  <>
    <Row>
      <Button
        variant="contained"
        disabled={posting.isPreviewing}
        onClick={() => focusHalfTyped() || posting.runPreview()}
      >
        {posting.isPreviewing ? labels.previewing : labels.preview}
      </Button>
      <Button variant="outlined" color="warning" disabled={!posting.canPost} onClick={posting.askToPost}>
        {labels.post}
      </Button>
      {children}
      {posting.isOutdated && (
        <Caption>The filters or the saved rules have changed since this preview. Run it again first.</Caption>
      )}
    </Row>
    <FailureAlert error={posting.previewError} fallback={posting.failureTexts.preview} />
    {errorMessage(posting.postError, '').includes('preview-only') ? (
      <Alert severity="info">{errorMessage(posting.postError, '')}</Alert>
    ) : (
      <FailureAlert error={posting.postError} fallback={posting.failureTexts.post} />
    )}
  </>
)

interface TableProps<Row> {
  label: string
  columns: readonly Column<Row>[]
  /**
   * An employee may appear only once, since `recruiter_id` is the key of a row. The table shows 25
   * rows a page.
   */
  rows: readonly Row[]
  /**
   * The default text steps in only when this is left out or undefined; an empty string is passed
   * on as it is.
   */
  emptyText?: string
}

/** One line an employee. */
export const PostingTable = <Row extends PostingRow>({
  emptyText = 'No employees matched these filters.',
  ...table
}: TableProps<Row>) => (
  <DataTable {...table} emptyText={emptyText} rowKey={({ recruiter_id }) => recruiter_id} pageSize={25} />
)
