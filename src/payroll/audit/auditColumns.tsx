/*
 * Builds the columns of the audit table from the employee directory and the page's callbacks.
 * Nothing is kept here: names, button labels and disabled states are fixed by the arguments, so
 * the columns must be built again when the directory or the download state changes.
 */
import Button from '@mui/material/Button'
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { type Employee, employeeName } from '@/manager/shared/employee'
import { periodLine } from '../ledger/finalizedPayrollRow'
import type { MarkedAuditEntry } from './payrollAuditApi'

interface Page {
  directory: ReadonlyMap<number, Employee>
  view: (entry: MarkedAuditEntry) => void
  downloadPdf: (id: number) => void
  /**
   * One flag for the whole table: while any PDF is loading, the PDF button of every row is
   * disabled and reads "Downloading…".
   */
  isDownloading: boolean
}

/**
 * Number() lets an id that arrives as "12" find the key 12. A missing id becomes NaN and finds
 * nobody, which leaves the cell empty; an id that the directory lacks is shown as it is.
 */
function employeeCell(id: number | undefined, directory: Page['directory']) {
  const employee = directory.get(Number(id))
  return employee ? employeeName(employee) : id
}

export const auditColumns = ({ directory, view, downloadPdf, isDownloading }: Page): Column<MarkedAuditEntry>[] => [
  { label: 'Period', noWrap: true, cell: periodLine },
  { label: 'Region', cell: (entry) => entry.region?.toUpperCase() || NO_VALUE },
  { label: 'Employee', isHeadline: true, cell: (entry) => employeeCell(entry.employee_id, directory) },
  { label: 'Action', cell: (entry) => humanizeCode(entry.action) },
  {
    label: 'Snapshot',
    // Marked per period and not per table, so several rows on a page can be "Latest".
    cell: (entry) =>
      entry.isLatest ? <StatusChip color="success" label="Latest" /> : <StatusChip label="Historical" />,
  },
  { label: 'Finalized By', cell: (entry) => entry.finalized_by_email || entry.finalized_by_id || NO_VALUE },
  { label: 'Finalized At', cell: (entry) => formatInZone(entry.created_at, resolveTimezone()) || NO_VALUE },
  {
    label: 'Details',
    isAction: true,
    // Either a snapshot or a diff is enough to open the dialog, which shows a text in place of the
    // other.
    cell: (entry) => (
      <Row>
        <Button size="small" disabled={!entry.snapshot_json && !entry.diff_json} onClick={() => view(entry)}>
          View snapshot
        </Button>
        <Button size="small" disabled={isDownloading} onClick={() => downloadPdf(entry.id)}>
          {isDownloading ? 'Downloading…' : 'PDF'}
        </Button>
      </Row>
    ),
  },
]
