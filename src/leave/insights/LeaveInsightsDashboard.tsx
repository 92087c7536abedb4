/*
 * Loads the range of days that pending leave covers, then opens a filtered workforce query on it
 * and draws the answer in one of two modes. The outer component waits for the range, and the inner
 * one owns the filters, the query and the link to the requests page. Both modes read the same
 * readiness object, so the mode changes the wording and the view but not the request.
 */
import Alert from '@mui/material/Alert'
import useEventCallback from '@mui/utils/useEventCallback'
import { useQuery } from '@tanstack/react-query'
import { useRangeFilters } from '@/analytics/shared/useRangeFilters'
import { type FilterWording, WorkforceFiltersCard } from '@/analytics/shared/WorkforceFiltersCard'
import { type LeaveReadiness, useWorkforce } from '@/analytics/shared/workforce'
import type { DateRange } from '@/core/dates/dateRange'
import { Loaded } from '@/core/ui/Loaded'
import { Section } from '@/core/ui/layout/SectionCard'
import { EVERYBODY } from '@/manager/shared/StaffFilter'
import { LeaveOperationsSummary } from '../operations/LeaveOperationsSummary'
import { LeaveOperationsView } from '../operations/LeaveOperationsView'
import type { LeaveRequestFilters } from '../requests/leaveRequestFilters'
import { pendingDaysQuery } from '../requests/leaveRequestsApi'
import { LeaveInsightsBody } from './LeaveInsightsBody'

/**
 * Wording alone; which view belongs to a mode is decided in Dashboard, so a new mode needs an
 * entry here and a branch there.
 */
const MODES = {
  insights: {
    title: 'Leave Insights',
    description: 'Analytics-first view of leave readiness, payroll-prep signals, blockers, and team attention areas.',
    note: 'This is an analytics view. Finalized payroll still uses only payroll-ready leave and the existing payroll rules; estimated items are shown for manager review, not as finalized payroll truth.',
  },
  operations: {
    title: 'Leave Operations',
    description:
      'Action queues for leave exceptions, booking conflicts, availability cleanup, and payroll-ready review.',
    note: 'Use this workspace to clear manager actions and exceptions. Finalized payroll still uses the existing payroll rules and payroll-ready leave inputs.',
  },
}

const WORDING: FilterWording = {
  group: 'Group by',
  groups: { day: 'Day', week: 'Week', month: 'Month' },
  presets: { WTD: 'Week to date', MTD: 'Month to date', QTD: 'Quarter to date', YTD: 'Year to date' },
}

/**
 * One object for the life of the module. A fresh `{}` at each render would be a new prop each time
 * and undo the memo of LeaveInsightsBody.
 */
const NO_LEAVE: LeaveReadiness = {}

interface Props {
  mode: keyof typeof MODES
  onOpenOperations: () => void
  /**
   * Takes a partial set: Dashboard fills in department and employee, and the view that calls it
   * adds what it wants to see.
   */
  onOpenRequests: (filters: Partial<LeaveRequestFilters>) => void
}

/** One set of filters and one answer, drawn as analytics or as queues of work. */
export function LeaveInsightsDashboard(props: Props) {
  const { title, description } = MODES[props.mode]
  return (
    <Section title={title} description={description}>
      <Loaded query={useQuery(pendingDaysQuery)} what="pending leave">
        {(pendingDays) => <Dashboard {...props} pendingDays={pendingDays} />}
      </Loaded>
    </Section>
  )
}

/**
 * A component of its own because the filters need pendingDays at their first render, and a hook
 * cannot wait inside a condition.
 */
function Dashboard({ mode, onOpenOperations, onOpenRequests, pendingDays }: Props & { pendingDays: DateRange }) {
  const { note } = MODES[mode]
  // Leave is decided before it begins, or as its month is paid: the first range holds every request that waits.
  const [filters, change] = useRangeFilters(EVERYBODY, pendingDays)
  const workforce = useWorkforce(filters)
  // Keeps one identity across renders yet reads the current filters when called. `wanted` is
  // spread last and wins: with department 3 chosen, a call with employee 7 opens the requests for
  // both, and a call that names another department replaces the 3.
  const openRequests = useEventCallback((wanted: Partial<LeaveRequestFilters>) =>
    onOpenRequests({ departmentId: filters.departmentId, employeeId: filters.employeeId, ...wanted }),
  )
  // Undefined until there is data, so neither view is drawn. An answer without leave_readiness
  // becomes the empty object, which is truthy, and the view appears with its empty texts. Fetching
  // is not looked at here, so a refresh that keeps its data keeps the view.
  const readiness = workforce.data && (workforce.data.leave_readiness ?? NO_LEAVE)

  return (
    <>
      <WorkforceFiltersCard
        title="Insight filters"
        description="Use the same workforce analytics window and team filters for leave readiness reporting."
        refreshLabel="Refresh insights"
        failureText="Failed to load leave insights."
        wording={WORDING}
        filters={filters}
        onChange={change}
        workforce={workforce}
      />
      <Alert role="note" severity="info">
        {note}
      </Alert>
      {readiness && mode === 'operations' && (
        <LeaveOperationsView readiness={readiness} onOpenRequests={openRequests} />
      )}
      {readiness && mode === 'insights' && (
        <>
          <LeaveOperationsSummary readiness={readiness} onOpenOperations={onOpenOperations} />
          <LeaveInsightsBody readiness={readiness} />
        </>
      )}
    </>
  )
}
