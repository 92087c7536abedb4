/*
 * Shows a drawer with the availability report and lets a manager grant or remove access overrides
 * for the same employees. The filter exists twice: `choice` is what the fields show, `asked` is
 * what the queries use, and Refresh or a saved override copies the first to the second.
 * `useReport` loads the report and the overrides separately, and the rows are merged from both
 * before the tabs get them.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { MultiSelect } from '@/core/ui/form/SearchSelect'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { DepartmentSelect } from '@/manager/shared/StaffFilter'
import type { AvailabilityOverride, AvailabilityReportItem } from '../../shared/smartShiftRecords'
import { allAccessQueries, plannerApi } from '../smartShiftQueries'
import { inDepartment, type PlannerInput } from '../usePlannerInput'
import { ReportDetails } from './ReportDetails'
import { ReportSummary } from './ReportSummary'

interface Choice {
  departmentId: number | null
  /** Empty for the whole department. */
  employeeIds: number[]
}

const TABS = [
  { key: 'summary', label: 'Summary' },
  { key: 'details', label: 'Details' },
] as const

/**
 * Derived from the tabs, so a new tab extends the type by itself.
 */
export type ReportTab = (typeof TABS)[number]['key']

interface Props {
  input: PlannerInput
  /** The planner holds it, so that it is kept between openings. */
  tab: ReportTab
  onTab: (tab: ReportTab) => void
  onClose: () => void
}

function useReport({ range, rows, recruiters }: PlannerInput, { departmentId, employeeIds }: Choice) {
  const department_id = departmentId ?? undefined
  // An empty pick is spelled out as the ids of the whole department here, whereas the overrides
  // filter below sends the department alone.
  const request = {
    range,
    recruiter_ids: employeeIds.length ? employeeIds : inDepartment(recruiters, departmentId),
    coverage: rows,
    department_id,
  }
  // Ids travel as one string, "3,7" for two employees. An empty pick joins to an empty string,
  // which becomes undefined so that no employee filter is set.
  const filter = { department_id, recruiter_ids: employeeIds.join() || undefined }
  // The whole request is part of the key, so another range, coverage or asked choice loads its own
  // report. The shared prefix lets the action below invalidate both queries at once.
  const report = useQuery({
    queryKey: [...allAccessQueries.queryKey, 'report', request],
    queryFn: () => bodyOf(plannerApi.availabilityReport(request)),
  })
  const overrides = useQuery({
    queryKey: [...allAccessQueries.queryKey, 'overrides', filter],
    async queryFn() {
      const items = listIn<AvailabilityOverride>(await bodyOf(plannerApi.getEmployeeOverrides(filter)), 'items')
      // Ids are made numbers because `Set.has` does not convert types: the string "7" would not be
      // found as 7. Items whose override is off are left out, so the size of the set is the number
      // of active overrides.
      return new Set(items.filter((item) => item.availability_override).map(({ recruiter_id }) => Number(recruiter_id)))
    },
  })
  return { report, overrides }
}

export function AvailabilityReportDrawer({ input, tab, onTab, onClose }: Props) {
  // Starts from the planner's current department and selection. Later edits stay in the drawer and
  // do not change the planner's filter.
  const [choice, setChoice] = useState<Choice>({
    departmentId: input.pool.departmentId,
    employeeIds: input.includeList(input.selectedIds),
  })
  // Editing the filter does not fetch anything until this is set to the new choice.
  const [asked, setAsked] = useState(choice)
  const [detailsId, setDetailsId] = useState<number | null>(null)
  const { report, overrides } = useReport(input, asked)
  // Follows the choice on screen, not the one asked for, so the employee options change as soon as
  // another department is picked.
  const departmentIds = inDepartment(input.recruiters, choice.departmentId)

  const access = useAction({
    async mutationFn(availability_override: boolean) {
      // As in the report, no picked employee means the whole department. An empty result is
      // refused before anything is sent.
      const recruiter_ids = choice.employeeIds.length ? choice.employeeIds : departmentIds
      if (!recruiter_ids.length) throw new UserError('Select at least one employee or department with employees.')
      await plannerApi.putEmployeeOverrides({ recruiter_ids, availability_override })
      // Set only after the save succeeded, so that the report moves to the employees who were just
      // changed.
      setAsked(choice)
      // The count goes on to the success text.
      return recruiter_ids.length
    },
    invalidates: [allAccessQueries],
    successText: (count, isGranted) =>
      `${isGranted ? 'Granted' : 'Removed'} availability access override ${isGranted ? 'to' : 'from'} ${count} employee(s).`,
  })
  const isAccessBusy = access.isPending || overrides.isFetching
  // Compares by identity: the same object means the filter was not touched since the last request,
  // so both queries are fetched again. Otherwise the new choice changes the query keys, and that
  // does the loading.
  const refresh = () => (asked === choice ? [report.refetch(), overrides.refetch()] : setAsked(choice))

  // What the report says about its range wins. The planner's own values fill in while it loads or
  // where a field is absent.
  const {
    range_start = input.range.start_date,
    range_end = input.range.end_date,
    timezone = input.zone,
  } = report.data?.summary ?? {}
  // A row's own override flag wins, even when it is false; the separate overrides query only fills
  // a missing one. Until that query has loaded, the flag may be undefined, which the tabs show as
  // not overridden.
  const items = listIn<AvailabilityReportItem>(report.data, 'items').map((item) => ({
    ...item,
    name: item.name || `#${item.recruiter_id}`,
    availability_override: item.availability_override ?? overrides.data?.has(item.recruiter_id),
  }))
  // The employee is kept in this drawer and the tab in the planner, so a new opening remembers the
  // tab but not the employee.
  function showDetails(id: number) {
    setDetailsId(id)
    onTab('details')
  }

  // Picking another department also empties the employee picks, as the options then come from that
  // department. The access buttons wait while an override is being saved or the overrides are
  // loading, and Refresh waits for the report as well.
  return (
    <DetailDrawer
      width={760}
      title="Availability Report"
      subtitle="One-click manager report for employee availability inputs, exceptions, and blocked-day reasons."
      closeLabel="Close"
      onClose={onClose}
    >
      <Muted variant="caption">
        {range_start && range_end ? `Range: ${range_start} to ${range_end} (${timezone})` : `Timezone: ${timezone}`}
      </Muted>
      <FilterBar
        actions={
          <Button variant="outlined" disabled={report.isFetching || isAccessBusy} onClick={refresh}>
            Refresh
          </Button>
        }
      >
        <DepartmentSelect
          value={choice.departmentId}
          onChange={(departmentId) => setChoice({ departmentId, employeeIds: [] })}
        />
      </FilterBar>
      <MultiSelect
        label="Employees"
        options={departmentIds.map((value) => ({ value, label: input.nameOf(value) }))}
        value={choice.employeeIds}
        onChange={(employeeIds) => setChoice({ ...choice, employeeIds })}
      />
      <SectionCard
        title="Employee Availability Access Overrides"
        description='Use this when global "Hide employee availability tab" is ON. Overrides allow selected employees to still access and submit their availability.'
      >
        <Row>
          <Button size="small" variant="contained" disabled={isAccessBusy} onClick={() => access.run(true)}>
            Grant access for selected/filter
          </Button>
          <Button size="small" variant="outlined" disabled={isAccessBusy} onClick={() => access.run(false)}>
            Remove access for selected/filter
          </Button>
          {overrides.data && <StatusChip color="info" label={`Overrides in report: ${overrides.data.size}`} />}
        </Row>
        <FailureAlert of={access} fallback="Failed to update employee availability overrides." />
        <FailureAlert
          of={overrides}
          fallback="Failed to load availability access overrides."
          onRetry={overrides.refetch}
        />
      </SectionCard>
      <TabStrip label="Availability Report" tabs={TABS} value={tab} onChange={onTab}>
        {report.isLoading && <Alert severity="info">Loading report...</Alert>}
        <FailureAlert of={report} fallback="Failed to load availability report." onRetry={report.refetch} />
        {report.isSuccess && tab === 'summary' && (
          <ReportSummary summary={report.data?.summary} items={items} onDetails={showDetails} />
        )}
        {report.isSuccess && tab === 'details' && (
          <ReportDetails items={items} employeeId={detailsId} onEmployee={setDetailsId} />
        )}
      </TabStrip>
    </DetailDrawer>
  )
}
