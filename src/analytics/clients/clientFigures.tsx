/*
 * Holds the pieces that several client reports share: the loading bar with its failure alert, the
 * money figures and the leading columns of a ranking. A ranking numbers its rows by looking each
 * one up in the array given to rankColumns, so that array must hold the very objects the table
 * draws.
 */
import LinearProgress from '@mui/material/LinearProgress'
import type { UseQueryResult } from '@tanstack/react-query'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { Column } from '@/core/ui/table/DataTable'
import type { Stat } from '../common/Stats'
import { figureOrDash, money } from '../shared/analyticsFormats'
import { type ClientRow, clientName, type MoneyFigures } from './clientAnalytics'

/** That a report is loading, or why it failed. */
export const ReportState = ({ query, failureText }: { query: UseQueryResult; failureText: string }) => (
  <>
    {query.isFetching && <LinearProgress aria-label="Loading" />}
    <FailureAlert of={query} fallback={failureText} onRetry={query.refetch} />
  </>
)

/**
 * Returns entries to be spread into a longer list for Stats. Stats uses the label as the React
 * key, so these labels must differ from those of the figures around them.
 */
export const moneyStats = (kpis: MoneyFigures): Stat[] => [
  ['Avg Lead Time', figureOrDash(kpis.avg_lead_time_hours, (hours) => `${hours} h`)],
  ['Avg Ticket', money(kpis.avg_ticket)],
  ['Gross', money(kpis.gross)],
  ['Tips', money(kpis.tips)],
  ['Refunds', money(kpis.refunds)],
  ['Net', money(kpis.net)],
]

/** The first columns of every ranking of clients. */
export const rankColumns = <Row extends ClientRow>(rows: readonly Row[] = []): Column<Row>[] => [
  { label: '#', cell: (row) => rows.indexOf(row) + 1 },
  { label: 'Name', isHeadline: true, cell: clientName },
  { label: 'Email', cell: (row) => row.email },
]
