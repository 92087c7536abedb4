/*
 * Lists the phone state of inbound reps, one entry per row: the rep and department on one side,
 * and chips for status, device registration, current call and last sighting on the other. It loads
 * nothing itself, since the rows arrive as a prop and change when the parent passes new ones.
 * Missing values get a readable substitute, so a row without a name shows as its rep number.
 */
import { useState } from 'react'
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { Chips } from '@/core/ui/Chips'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import type { StatusColor } from '@/core/ui/StatusChip'
import { Lines } from '@/platform_admin/shared/Lines'
import { EntryList } from '../common/EntryList'
import { prefixed } from '../common/prefixed'
import type { InboundRepAvailability } from './inboundCall'
import { DASH, registrationOf } from './inboundCall'

/**
 * Only these three statuses have a colour. Any other status, such as `paused`, and a missing one
 * look up as undefined, so their chip is given no colour.
 */
const STATUS_COLORS: Record<string, StatusColor> = { available: 'success', ringing: 'warning', in_call: 'primary' }

export function InboundRepAvailabilityBoard({ rows }: { rows: readonly InboundRepAvailability[] }) {
  // React calls the passed function once, on mount, so all rows use one zone that stays the same
  // until the board is mounted again.
  const [zone] = useState(resolveTimezone)
  return (
    <SectionCard
      title="Live Rep Availability"
      description="Current inbound phone-state board for reps assigned to inbound departments."
    >
      <EntryList entries={rows} emptyText="No inbound rep availability rows are available yet.">
        {(row) => (
          <Row justify="between">
            <Lines
              title={row.full_name || `Rep #${row.sales_rep_id}`}
              details={[row.department_key || 'No department selected']}
            />
            <Chips
              chips={[
                { label: row.status || 'unknown', color: STATUS_COLORS[row.status ?? ''] },
                registrationOf(row),
                prefixed('Call: ', row.current_call_sid),
                `Last seen: ${formatInZone(row.last_seen_at, zone) || DASH}`,
              ]}
            />
          </Row>
        )}
      </EntryList>
    </SectionCard>
  )
}
