/*
 * Holds the wording and chip colours of accrual runs, shared by the list of runs and the details
 * of one so that both describe a run alike.
 */
import type { StatusColor } from '@/core/ui/StatusChip'
import type { LeaveAccrualRun } from '../../common/leaveAccrualsApi'
import { leaveTypeLabel } from '../../shared/leaveTypes'
import { labelledBy } from '../settingsFormats'

export const triggerTypeLabel = labelledBy({ manual: 'Manual posting', scheduled: 'Scheduled automation' }, 'manual')

const accrualRunStatusColors: Record<string, StatusColor> = { posted: 'success', partial: 'warning', failed: 'error' }

/**
 * A missing or unlisted status finds no entry in the table, which leaves the colour undefined.
 */
export const accrualRunChip = ({ status }: LeaveAccrualRun) => ({
  label: leaveTypeLabel(status),
  color: accrualRunStatusColors[status ?? ''],
})

export const HISTORY_TITLE = 'Accrual posting history'
export const HISTORY_FAILURE = 'Unable to load accrual run history.'
export const HOW_RUNS_COME =
  'Manual dry run/posting is available above. Scheduled automation only posts for companies that explicitly opt in.'
