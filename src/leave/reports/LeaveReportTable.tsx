/*
 * Renders the rows of a report under whatever columns came with it, choosing the display of each
 * cell by its column key.
 */
import { useMemo } from 'react'
import { StatusChip } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import type { LeaveAccountingReport } from './leaveReportsApi'
import { reportCellText, reportStatusColor, reportStatusLabel } from './reportFormats'

type ReportRow = LeaveAccountingReport['rows'][number]

/**
 * A false or empty `payout_review_required` falls through to plain text, so the chip marks just
 * the rows that need a look.
 */
function renderLeaveReportCell(value: unknown, key: string) {
  if (key === 'status') return <StatusChip label={reportStatusLabel(value)} color={reportStatusColor(value)} />
  if (key === 'payout_review_required' && value) return <StatusChip label="Review payout" color="warning" />
  return reportCellText(value)
}

/** The back end decides the columns. */
const columnsOf = ({ columns, rows }: LeaveAccountingReport): Column<ReportRow>[] =>
  columns.map(({ key, label }) => ({
    label,
    noWrap: true,
    numeric: rows.some((row) => typeof row[key] === 'number'),
    cell: (row) => renderLeaveReportCell(row[key], key),
  }))

export function LeaveReportTable({ report, emptyText }: { report: LeaveAccountingReport; emptyText: string }) {
  // Building the columns scans the rows to find out which hold numbers, where a single number is
  // enough, so it is redone only for a new report.
  const columns = useMemo(() => columnsOf(report), [report])
  return (
    <DataTable
      label="Report"
      columns={columns}
      rows={report.rows}
      emptyText={emptyText}
      pageSize={50}
      maxHeight={560}
    />
  )
}
