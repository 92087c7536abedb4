/*
 * Draws one group of leave work as a box in the group's tone: label, employee and size first, then
 * dates, leave type and a sentence, with an optional action beside them. The texts come from the
 * functions in operationGroups and the colors from kitTone, so the only state held here is whether
 * the affected rows are open. The rows are rendered only while they are open.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { type ReactNode, useState } from 'react'
import type { LeaveOperationRow } from '@/analytics/shared/leaveOperationRow'
import { countOf } from '@/core/format'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { kitTone, labelCase } from '../insights/insightLooks'
import { ToneBox } from '../insights/ToneBox'
import {
  describeLeaveOperationGroup,
  type LeaveOperationGroup,
  leaveRowDateLabel,
  operationGroupDateLabel,
} from './operationGroups'

/**
 * A group of 11 rows shows 8 and then says that 3 more exist.
 */
const ROWS_SHOWN = 8

export function LeaveOperationGroupCard({ group, action }: { group: LeaveOperationGroup; action?: ReactNode }) {
  const [isExpanded, setIsExpanded] = useState(false)
  const { leave_type } = group.representative
  // A single row gets no toggle, since the card's own lines already describe it.
  const hasDetails = group.rows.length > 1
  // This matches availability_open and blocked_availability, whose rows can stand for several
  // slots: one row with slot_count 3 reads as 3 slots. Other kinds count their rows.
  const size = group.type.includes('availability') ? countOf(group.slots, 'slot') : countOf(group.rows.length, 'item')
  return (
    <ToneBox tone={kitTone(group.tone)}>
      <Row>
        <StatusChip label={group.label} color={kitTone(group.tone)} />
        <strong>{group.employeeName}</strong>
        <StatusChip label={size} />
      </Row>
      <Row justify="between">
        <div>
          <Muted variant="caption">
            {operationGroupDateLabel(group)}
            {leave_type && ` · ${labelCase(leave_type)}`}
          </Muted>
          <div>{describeLeaveOperationGroup(group)}</div>
        </div>
        {(hasDetails || action) && (
          <Row>
            {hasDetails && (
              <Button size="small" aria-expanded={isExpanded} onClick={() => setIsExpanded(!isExpanded)}>
                {isExpanded ? 'Hide rows' : 'Show affected rows'}
              </Button>
            )}
            {action}
          </Row>
        )}
      </Row>
      {hasDetails && isExpanded && <LeaveOperationDetailRows rows={group.rows} />}
    </ToneBox>
  )
}

/**
 * The order decides when a row has several ids: one with both an availability_id and a leave_id is
 * named by its availability. With none of them the caption stays empty.
 */
function recordOf({ availability_id, appointment_id, leave_id }: LeaveOperationRow) {
  if (availability_id) return `Availability #${availability_id}`
  if (appointment_id) return `Booking #${appointment_id}`
  return leave_id ? `Leave #${leave_id}` : null
}

/**
 * The rows share no id that each of them must have, so the index is the key. The text falls
 * through from the row's own messages to its service, its reason code and a fixed phrase.
 */
const LeaveOperationDetailRows = ({ rows }: { rows: LeaveOperationRow[] }) => (
  <>
    {rows.slice(0, ROWS_SHOWN).map((row, index) => (
      <Box key={index} sx={{ pt: 0.75, borderTop: 1, borderColor: 'divider' }}>
        <Row justify="between">
          <strong>
            {leaveRowDateLabel(row)}
            {row.start_time && row.end_time && ` · ${row.start_time}-${row.end_time}`}
          </strong>
          <Muted variant="caption">{recordOf(row)}</Muted>
        </Row>
        <Muted variant="caption">
          {row.message || row.leave_message || row.service || labelCase(row.reason_code) || 'Operational detail row.'}
        </Muted>
      </Box>
    ))}
    {rows.length > ROWS_SHOWN && (
      <Muted variant="caption">
        {rows.length - ROWS_SHOWN} more row(s) are available on the linked management page.
      </Muted>
    )}
  </>
)
