/*
 * Answers the leave accounting report as JSON, CSV or PDF, and takes the order to apply a
 * carry-over. The query's report_type picks a builder from one table, the builder returns columns,
 * rows and a summary, and the format decides how these leave the server. The report route is
 * registered with two permissions, the carry-over route with the payroll one alone.
 */
import type { Hono } from 'hono'
import { formatNumber, humanizeCode } from '@/core/format'
import type { CarryoverScope, LeaveReportType } from '@/leave/reports/leaveReportsApi'
import { staffRoutes } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { csvAnswer, pdfAnswer } from '../../core/fileAnswers'
import { refuse } from '../../core/session'
import { accrualRunRows, accrualRuns } from './accrualReports'
import { applyCarryover, carryoverPreview, carryoverRunRows, carryoverRuns } from './carryover'
import type { Report, ReportRequest } from './reportParts'
import { activityReport, balanceReport, ledgerReport, liabilityReport } from './requestReports'

/**
 * The Record type makes a new LeaveReportType fail to compile until it has its builder here.
 */
const REPORTS: Record<LeaveReportType, (backend: Backend, request: ReportRequest) => Report> = {
  activity: activityReport,
  balance: balanceReport,
  ledger: ledgerReport,
  liability: liabilityReport,
  accrual_runs: accrualRuns,
  accrual_run_rows: accrualRunRows,
  carryover_preview: carryoverPreview,
  carryover_runs: carryoverRuns,
  carryover_run_rows: carryoverRunRows,
}

/**
 * The header row comes first, then the cells in the order of the column keys. A row field without
 * a column, such as an id, stays out of the file.
 */
const asTable = ({ columns, rows }: Report) => [
  Object.values(columns),
  ...rows.map((row) => Object.keys(columns).map((key) => row[key])),
]

function answerReport(backend: Backend, request: ReportRequest) {
  const { report_type = '', format } = request.query
  // hasOwn keeps inherited names such as "toString" from passing as report types, so the cast
  // below holds.
  if (!Object.hasOwn(REPORTS, report_type)) refuse(400, 'Choose a report type.')
  const report = REPORTS[report_type as LeaveReportType](backend, request)
  const name = `leave-${report_type}-${request.today}.${format}`
  if (format === 'csv') return csvAnswer(name, asTable(report))
  // Any other format, a missing one too, gets JSON. There the columns become a list of key and
  // label, so that their order is explicit.
  if (format !== 'pdf')
    return { ...report, report_type, columns: Object.entries(report.columns).map(([key, label]) => ({ key, label })) }

  // Of the nine types these two go on to a PDF; the others still have their CSV and JSON.
  if (!['activity', 'liability'].includes(report_type)) refuse(400, 'This report has no PDF summary.')
  return pdfAnswer(name, {
    title: `${request.company.name}: leave ${report_type}`,
    lines: Object.entries(report.summary).map(([field, value]) => `${humanizeCode(field)}: ${formatNumber(value)}`),
    tables: [asTable(report)],
    landscape: true,
  })
}

export function reportRoutes(app: Hono, backend: Backend) {
  const accountants = staffRoutes(app, backend, 'can_manage_onboarding', 'can_manage_payroll')
  const payroll = staffRoutes(app, backend, 'can_manage_payroll')
  accountants.get('/manager/leave-accounting-report', (request) => answerReport(backend, request))
  payroll.post<CarryoverScope>('/manager/leave-carryover/apply', (request) => applyCarryover(backend, request))
}
