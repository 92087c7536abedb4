/*
 * Shows who holds a lead, how loaded that rep is and who has it locked, with buttons to reassign,
 * take back or unlock it, and separately lists its past assignments. Neither component sends a
 * request: the buttons call onAssign or onAsk, and the drawer opens the matching dialog. Names,
 * times and the time zone come from useLeadWords, so both parts word them alike.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { FactList } from '@/platform_admin/shared/FactList'
import { Lines } from '@/platform_admin/shared/Lines'
import { EntryList } from '../../common/EntryList'
import { prefixed } from '../../common/prefixed'
import type { LeadActionType } from '../actions/leadActions'
import { adminName } from '../records/leadDisplay'
import type { LeadAssignment, LeadLockInfo, RepWorkload, SalesLead } from '../records/salesLead'
import { DEFAULT_SOFT_CAP } from '../records/salesLead'
import { useLeadWords } from './useLeadWords'

interface Props {
  lead: SalesLead
  /**
   * Null when the lead was loaded without lock details; the panel then shows the same warning as
   * for a lock that is not valid.
   */
  lock: LeadLockInfo | null
  onAssign: (title: string) => void
  onAsk: (type: LeadActionType) => void
}

/**
 * Active leads against the soft cap. With 12 assigned and a cap of 40 it reads '12 / 40'; a
 * missing count becomes 0 and a missing cap DEFAULT_SOFT_CAP. Because ?? is used, a cap of 0 is
 * shown as 0 and not replaced.
 */
const loadOf = (workload: RepWorkload) =>
  `${workload.active_assigned_count ?? 0} / ${workload.soft_cap_active_assigned_leads ?? DEFAULT_SOFT_CAP}`

export function AssignmentControl({ lead, lock, onAssign, onAsk }: Props) {
  const { zone, time, rep } = useLeadWords()
  // Can be absent, for instance when no rep is assigned, which is why the facts below guard each
  // use of it.
  const workload = lead.assigned_rep_workload
  // Serves as the button's text and as the title passed to onAssign, so the dialog opens under the
  // words that were clicked.
  const assignLabel = lead.assigned_rep_id ? 'Reassign lead' : 'Assign lead'

  // The alert goes by whether the lock is valid for the assigned rep, while Force unlock goes by
  // locked_by_rep_id alone. The warning and an enabled unlock button can therefore appear
  // together, as when the lock no longer counts as valid but its owner is still recorded.
  return (
    <Section
      title="Assignment control"
      description="Admin can reassign, take back, or unlock leads without exposing bulk browsing to reps."
    >
      <FactList
        facts={{
          'Assigned rep': rep(lead.assigned_rep_id),
          [`Assigned at (${zone})`]: time(lead.assigned_at),
          'Assigned rep active load': workload && loadOf(workload),
          'Assigned rep fairness state': workload?.fairness_state,
          'Current lock owner': rep(lead.locked_by_rep_id),
          [`Locked at (${zone})`]: time(lead.locked_at),
        }}
      />
      {lock?.valid_for_assigned_rep ? (
        <Alert severity="info">The assigned rep currently holds a valid lock on this lead.</Alert>
      ) : (
        <Alert severity="warning">No valid rep lock is active on this lead.</Alert>
      )}
      <Row>
        <Button variant="contained" onClick={() => onAssign(assignLabel)}>
          {assignLabel}
        </Button>
        <Button variant="outlined" color="warning" disabled={!lead.assigned_rep_id} onClick={() => onAsk('unassign')}>
          Unassign / take back
        </Button>
        <Button variant="outlined" disabled={!lead.locked_by_rep_id} onClick={() => onAsk('unlock')}>
          Force unlock
        </Button>
      </Row>
    </Section>
  )
}

/**
 * Entries appear in the order they are passed in; nothing is sorted here.
 */
export function AssignmentHistory({ assignments }: { assignments: readonly LeadAssignment[] }) {
  const { time, rep } = useLeadWords()
  return (
    <Section title="Assignment history">
      <EntryList entries={assignments} emptyText="No assignment history yet.">
        {(entry) => (
          <>
            <Lines
              title={rep(entry.sales_rep_id)}
              details={[
                `Assigned ${time(entry.assigned_at)} · Released ${time(entry.unassigned_at)}`,
                prefixed('Assigned by ', adminName(entry.assigned_by_admin_name, entry.assigned_by_admin_id)),
              ]}
            />
            {entry.reason}
          </>
        )}
      </EntryList>
    </Section>
  )
}
