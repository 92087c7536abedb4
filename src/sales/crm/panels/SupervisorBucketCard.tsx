/*
 * Shows one bucket of the supervisor queue: its size, its first few leads, and buttons to select
 * or open each of them. The card holds no selection of its own. A click reports the lead's id
 * through onToggle, and the new selected list comes back from the parent, so a lead that sits in
 * several buckets is marked in all of them.
 */
import Button from '@mui/material/Button'
import { memo, useState } from 'react'
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { countOf } from '@/core/format'
import { Chips } from '@/core/ui/Chips'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { ifAny, StatusChip } from '@/core/ui/StatusChip'
import { Lines } from '@/platform_admin/shared/Lines'
import { EntryList } from '../../common/EntryList'
import { prefixed } from '../../common/prefixed'
import type { OpenLead } from '../actions/useLeadActions'
import { dotted } from '../records/leadDisplay'
import type { SupervisorQueueEntry } from '../records/supervision'

/**
 * Limits only the rows drawn. With 7 entries the header counts 7 leads, 4 are listed and the
 * footer says "Showing 4 of 7"; with 4 or fewer there is no footer.
 */
const SHOWN = 4

interface Props {
  label: string
  entries: readonly SupervisorQueueEntry[]
  /**
   * Ids chosen across the whole queue, so it can hold leads that are not in this bucket or are
   * beyond the rows shown.
   */
  selected: readonly number[]
  onToggle: (id: number) => void
  onOpenLead: (lead: OpenLead) => void
}

/**
 * Takes the entry without its lead_id because the row has already split the id off under a shorter
 * name. A rep without a workload record is allowed, hence the optional chaining.
 */
const chipsOf = (entry: Omit<SupervisorQueueEntry, 'lead_id'>, zone: string) => [
  prefixed('Callback: ', formatInZone(entry.callback_at, zone)),
  prefixed('Last outcome: ', entry.last_attempt_outcome),
  prefixed('Stale: ', entry.stale_escalation_reason),
  prefixed('QA: ', entry.qa_review_state),
  prefixed('Rep: ', entry.assigned_rep_workload?.fairness_state),
]

export const SupervisorBucketCard = memo(function SupervisorBucketCard(props: Props) {
  const { label, entries, selected, onToggle, onOpenLead } = props
  // The function is passed without being called, so React runs it once on mount and the zone stays
  // the same for as long as the card is mounted.
  const [zone] = useState(resolveTimezone)
  return (
    <SectionCard
      title={label}
      actions={<StatusChip color={ifAny(entries.length, 'warning')} label={countOf(entries.length, 'lead')} />}
    >
      <EntryList entries={entries.slice(0, SHOWN)}>
        {({ lead_id: id, ...entry }) => (
          <>
            <Lines
              title={dotted(entry.company_name || 'Unnamed company', entry.contact_name)}
              details={[dotted(`Lead #${id}`, entry.assigned_rep_name, entry.status)]}
            />
            <Chips chips={chipsOf(entry, zone)} />
            <Row>
              <Button
                size="small"
                variant={selected.includes(id) ? 'contained' : 'outlined'}
                onClick={() => onToggle(id)}
              >
                {selected.includes(id) ? 'Selected' : 'Select'}
              </Button>
              <Button size="small" onClick={() => onOpenLead({ id })}>
                Open lead
              </Button>
            </Row>
          </>
        )}
      </EntryList>
      {entries.length > SHOWN && (
        <Muted>
          Showing {SHOWN} of {entries.length} leads in this bucket.
        </Muted>
      )}
    </SectionCard>
  )
})
