/*
 * Lists what has happened to a lead, one entry per activity, with its type, outcome, time, actor,
 * note and further details. The wording of actors and details is left to leadDisplay, which gets
 * the rep names and time zone from here.
 */
import { Chips } from '@/core/ui/Chips'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { Lines } from '@/platform_admin/shared/Lines'
import { EntryList } from '../../common/EntryList'
import { prefixed } from '../../common/prefixed'
import { describeLeadActivityMeta, describeLeadActor } from '../records/leadDisplay'
import type { LeadActivity } from '../records/salesLead'
import { useLeadWords } from './useLeadWords'

/**
 * Keeps the order of the given list. An entry without an action type is labelled 'activity', so
 * its row still has a chip, and the callback line is built just for entries that have a callback
 * time.
 */
export function LeadActivityTimeline({ activity }: { activity: readonly LeadActivity[] }) {
  // The names map turns rep ids into names, for the actor as well as for ids mentioned in the
  // details.
  const { zone, names, time } = useLeadWords()
  return (
    <Section title="Activity timeline">
      <EntryList entries={activity} emptyText="No lead activity yet.">
        {(entry) => (
          <>
            <Row justify="between">
              <Chips
                chips={[entry.action_type || 'activity', entry.outcome && { label: entry.outcome, color: 'primary' }]}
              />
              <Muted variant="caption">
                {time(entry.created_at)} ({zone})
              </Muted>
            </Row>
            <Lines details={[prefixed('Actor: ', describeLeadActor(entry, names))]} />
            {entry.note}
            <Lines
              details={[
                entry.callback_at && `Callback: ${time(entry.callback_at)} (${zone})`,
                ...describeLeadActivityMeta(entry, names, zone),
              ]}
            />
          </>
        )}
      </EntryList>
    </Section>
  )
}
