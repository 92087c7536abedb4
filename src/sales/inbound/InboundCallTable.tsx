/*
 * Lists inbound calls in pages of 25, with a button on each row that passes the call's id to the
 * owner. The columns are built by a plain function from the time zone and the callback, then
 * memoized by the component. Calls are shown in the order they are given to the table.
 */
import Button from '@mui/material/Button'
import { useMemo } from 'react'
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { formatDuration, humanizeCode } from '@/core/format'
import { Chips, type MaybeChip } from '@/core/ui/Chips'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/columns'
import { DataTable } from '@/core/ui/table/DataTable'
import { Lines } from '@/platform_admin/shared/Lines'
import type { InboundCall } from './inboundCall'
import { callerOf, DASH, matchName, repOfCall } from './inboundCall'

/**
 * An entry may be false or absent instead of a chip, which is how a signal is left out. Only the
 * first recording counts: three recordings still give one chip, labelled with the first one's
 * status, or Recording if it has none.
 */
const signalsOf = ({ is_voicemail_left, recordings, route_result }: InboundCall): MaybeChip[] => [
  is_voicemail_left && { label: 'Voicemail', color: 'warning' },
  recordings?.[0] && { label: recordings[0].status || 'Recording', color: 'info' },
  route_result,
]

/**
 * The zone is a parameter so that all rows of a table show their times in the same one.
 */
const callColumns = (zone: string, onOpen: (id: number) => void): Column<InboundCall>[] => [
  { label: 'Time', cell: (call) => formatInZone(call.started_at, zone) || DASH },
  { label: 'Caller', noWrap: true, cell: (call) => callerOf(call) },
  { label: 'Department', cell: (call) => call.department_key || DASH },
  { label: 'Assigned Rep', cell: repOfCall },
  { label: 'Status', cell: (call) => <StatusChip label={call.status || 'unknown'} /> },
  { label: 'Duration', numeric: true, cell: (call) => formatDuration(call.duration_seconds) },
  { label: 'Wait', numeric: true, cell: (call) => formatDuration(call.wait_seconds) },
  {
    label: 'Matched Entity',
    // The type and id stand under the name, so records of different kinds that share a name can be
    // told apart.
    cell: ({ matched_preview: match }) =>
      match ? <Lines title={matchName(match)} details={[`${humanizeCode(match.type)} #${match.id}`]} /> : DASH,
  },
  { label: 'Signals', cell: (call) => <Chips chips={signalsOf(call)} /> },
  {
    label: 'Actions',
    isAction: true,
    // The visible text is the same in each row, so the label adds the call's number for screen
    // readers.
    cell: (call) => (
      <Button size="small" aria-label={`Open call #${call.id}`} onClick={() => onOpen(call.id)}>
        Open
      </Button>
    ),
  },
]

export function InboundCallTable({ calls, onOpen }: { calls: readonly InboundCall[]; onOpen: (id: number) => void }) {
  // The columns are rebuilt when onOpen changes identity, so an owner that passes a new function
  // on each render gains nothing from the memo.
  const columns = useMemo(() => callColumns(resolveTimezone(), onOpen), [onOpen])
  return (
    <DataTable
      label="Inbound calls"
      columns={columns}
      rows={calls}
      pageSize={25}
      emptyText="No inbound calls matched the current filters."
    />
  )
}
