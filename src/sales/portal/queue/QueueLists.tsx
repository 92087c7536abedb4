/*
 * Draws the two side lists of the queue page: follow-ups due today and the latest queue actions.
 * Both get their entries ready loaded, hand them to `EntryList` with a text for the empty case,
 * and turn times into the rep's zone as they draw. They fetch nothing and change nothing.
 */
import { memo } from 'react'
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { humanizeCode } from '@/core/format'
import { Chips } from '@/core/ui/Chips'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { bulleted, Lines } from '@/platform_admin/shared/Lines'
import { EntryList } from '../../common/EntryList'
import { prefixed } from '../../common/prefixed'
import { formatCrmTimestamp } from '../../crm/records/leadDisplay'
import type { DueCallback, QueueHistoryEntry } from './repQueue'

/**
 * Memoised, as the page is drawn again when the phone or a step changes state, while this list
 * depends on its entries alone. Taking the next lead replaces `lead` in the cached queue and
 * leaves this array as it is.
 */
export const CallbacksToday = memo(function CallbacksToday({ callbacks }: { callbacks: readonly DueCallback[] }) {
  const zone = resolveTimezone()
  return (
    <SectionCard title="Callbacks Today" description="Your due follow-ups for today.">
      <EntryList
        entries={callbacks}
        emptyText="No callbacks due today. Follow-ups will appear here as soon as they are scheduled."
      >
        {({ company_name, contact_name, callback_at }) => (
          <Lines
            title={company_name}
            details={[bulleted(contact_name || 'No contact', formatCrmTimestamp(callback_at, zone))]}
          />
        )}
      </EntryList>
    </SectionCard>
  )
})

export const RecentQueueHistory = memo(function RecentQueueHistory({
  history,
}: {
  /**
   * Entries may lack a company name; one for lead 42 is then titled "Lead #42". Memoisation
   * compares this array by identity, so pass a new array when entries change and do not alter it
   * in place.
   */
  history: readonly QueueHistoryEntry[]
}) {
  // Read once per drawing, so the time of an action and its callback time are given in the same
  // zone.
  const zone = resolveTimezone()
  return (
    <SectionCard title="Recent History" description="Minimal recent actions from your queue activity.">
      <EntryList
        entries={history}
        emptyText="No recent queue activity yet. Submitted and skipped actions will appear here."
      >
        {(entry) => (
          <>
            <Lines
              title={entry.company_name || `Lead #${entry.lead_id}`}
              details={[
                bulleted(humanizeCode(entry.action_type), entry.outcome, formatCrmTimestamp(entry.created_at, zone)),
              ]}
            />
            <Chips chips={[prefixed('Callback ', formatInZone(entry.callback_at, zone))]} />
          </>
        )}
      </EntryList>
    </SectionCard>
  )
})
