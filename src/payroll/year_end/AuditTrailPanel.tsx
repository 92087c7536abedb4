/*
 * Shows what was recorded about one year-end record, as a table. The trail is loaded by record
 * type and id, and the table gets the query along with its rows.
 */
import { useQuery } from '@tanstack/react-query'
import { formatDateTime } from '@/core/dates/formatDate'
import { humanizeCode } from '@/core/format'
import { Section } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { type AuditEntry, auditTrailQuery, type YearEndRecordType } from './yearEndForms'

/**
 * An entry without a user name shows the user's id instead, and the action's code is turned into
 * readable words.
 */
const COLUMNS: Column<AuditEntry>[] = [
  { label: 'Date', cell: (entry) => formatDateTime(entry.timestamp) },
  { label: 'User', cell: (entry) => entry.user_name || entry.user_id },
  { label: 'Action', cell: (entry) => humanizeCode(entry.action) },
  { label: 'Comment', cell: (entry) => entry.comment },
]

export function AuditTrailPanel({ recordType, recordId }: { recordType: YearEndRecordType; recordId: number }) {
  const trail = useQuery(auditTrailQuery(recordType, recordId))
  return (
    <Section title="Audit Trail">
      <DataTable
        label="Audit trail"
        columns={COLUMNS}
        rows={trail.data}
        query={trail}
        emptyText="Nothing is recorded yet."
      />
    </Section>
  )
}
