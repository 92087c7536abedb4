import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { saveAnswer } from '@/core/files/saveFile'
import { apiClient } from '@/core/http/apiClient'
import { errorMessage, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { type LeaveAccountingReport, leaveAccountingReportQuery } from './leaveReportsApi'
import {
  buildLeaveReportParams,
  defaultLeaveReportFilters,
  type LeaveReportFilters,
  missingRunMessage,
  previewsCarryover,
} from './reportFilters'

async function downloadLeaveReport(filters: LeaveReportFilters, format: 'csv' | 'pdf') {
  const missingRun = missingRunMessage(filters, 'exporting')
  if (missingRun) throw new UserError(missingRun)
  const params = buildLeaveReportParams(filters, format)
  const answer = await apiClient.get<Blob>('/manager/leave-accounting-report', { params, responseType: 'blob' })
  saveAnswer(answer, `leave-${filters.report_type}-report.${format}`)
}

const useExport = (format: 'csv' | 'pdf', onProblem: (problem?: UserError) => void) =>
  useAction({
    mutationFn: (filters: LeaveReportFilters) => downloadLeaveReport(filters, format),
    onMutate: () => onProblem(),
    onError: (cause) =>
      onProblem(new UserError(errorMessage(cause, `Unable to export ${format.toUpperCase()}.`), { cause })),
  })

/** Whether two sets of filters ask for the same report. */
const asksSame = (one: LeaveReportFilters, other: LeaveReportFilters) =>
  JSON.stringify(buildLeaveReportParams(one)) === JSON.stringify(buildLeaveReportParams(other))

interface LoadedReport {
  report: LeaveAccountingReport
  madeWith: LeaveReportFilters
}

/** The filters as they are edited, and the report of the filters as they stood at the last "Refresh". */
export function useLeaveReports() {
  const [filters, setFilters] = useState(() => defaultLeaveReportFilters())
  const [asked, setAsked] = useState(filters)
  const [problem, setProblem] = useState<UserError>()
  const missingRun = missingRunMessage(asked, 'loading')
  const query = useQuery({ ...leaveAccountingReportQuery(buildLeaveReportParams(asked)), enabled: !missingRun })

  // Kept apart from the query: the last report stays under the failure of the next.
  const [loaded, setLoaded] = useState<LoadedReport>()
  if (query.data && query.data !== loaded?.report) setLoaded({ report: query.data, madeWith: asked })
  if (missingRun && loaded) setLoaded(undefined)

  function refresh() {
    setProblem(undefined)
    setAsked(filters)
    if (asksSame(asked, filters) && !missingRun) void query.refetch()
  }

  const isPreviewed = Boolean(loaded?.report.rows.length && previewsCarryover(loaded.madeWith, filters))
  return {
    filters,
    setFilters,
    refresh,
    report: loaded?.report,
    /** The type of the report on screen, once other filters are chosen than it was made with. */
    outdatedType: loaded && !query.isFetching && !asksSame(loaded.madeWith, filters) && loaded.madeWith.report_type,
    isLoading: query.isFetching,
    lacksRun: Boolean(missingRun),
    loadFailure: query.isFetching ? null : query.error,
    problem: problem ?? (missingRun && new UserError(missingRun)),
    setProblem,
    /** Only what stands on screen may be written to the ledger. */
    canApply: isPreviewed && !query.isFetching,
    csv: useExport('csv', setProblem),
    pdf: useExport('pdf', setProblem),
  }
}

export type LeaveReports = ReturnType<typeof useLeaveReports>
