/*
 * Lets a manager choose a range, staff and a metric, and shows the ranking that answers them. The
 * filters become a `question`, in which an employee outside the chosen department is dropped. That
 * question drives the request, the heading and the export alike, so the three agree. The directory
 * loads first, because the question and the ranking both need its employees; the departments only
 * supply names.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import LinearProgress from '@mui/material/LinearProgress'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { departmentsQuery } from '@/manager/shared/departmentsQuery'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { DepartmentSelect, EmployeeSelect, EVERYBODY, type StaffChoice } from '@/manager/shared/StaffFilter'
import { PresetButtons, RangeFields } from '../shared/RangeFields'
import { useRangeFilters } from '../shared/useRangeFilters'
import { type KpiMetric, kpiMetricCatalog } from './kpiMetrics'
import { kpiRankingQuery } from './kpiRankingQuery'
import { departmentName, exportKpiRankingCsv, nameRows, RankedEmployees } from './RankedEmployees'
import { providerDisplayName } from './staffNames'

/**
 * The select works with keys, while the filters hold the whole metric; its change handler looks
 * the metric up again by key.
 */
const METRICS = kpiMetricCatalog.map(({ key, label }) => ({ value: key, label }))

/**
 * Kept outside the component because `useRangeFilters` has it among its memo's dependencies: a new
 * object on each render would rebuild the filters each time. The first metric of the catalog is
 * the one that is chosen at the start.
 */
const UNCHOSEN: StaffChoice & { metric: KpiMetric } = { ...EVERYBODY, metric: kpiMetricCatalog[0] }

/** The ten best employees by a metric of the manager's choice. */
export function StaffKpiDirectory() {
  const [chosen, change] = useRangeFilters(UNCHOSEN)
  // Separate from the filters, since it is a parameter of the directory request and not of the
  // range or the staff choice.
  const [includeArchived, setIncludeArchived] = useState(false)
  const directory = useQuery(employeesQuery({ includeArchived }))
  const departments = useQuery(departmentsQuery)
  const employees = directory.data ?? []
  // Without a department, everybody in the directory is in scope.
  const inScope = employees.filter(({ department_id }) => !chosen.departmentId || department_id === chosen.departmentId)
  const employee = inScope.find(({ id }) => id === chosen.employeeId)
  // The employee counts only while in scope. With employee 12 of department 3 chosen, a switch to
  // department 5 finds no match, so the ranking covers all of department 5. The department field
  // stores this resolved id with its next change, so going back to department 3 does not bring
  // employee 12 back.
  const question = { ...chosen, employeeId: employee?.id ?? null }
  const { metric, departmentId } = question

  // While the directory loads, `employees` is empty and a chosen employee would resolve to null,
  // so an earlier request would ask the wrong question. A directory that failed is no longer
  // loading, and the ranking then runs without it.
  const ranking = useQuery({ ...kpiRankingQuery(question, employees), enabled: !directory.isLoading })
  // Names are joined on each render, so rows that show bare ids gain their names once the
  // directory or the departments arrive.
  const rows = ranking.data && nameRows(ranking.data.rows, employees, departments.data)
  const department = departmentName(departments.data, departmentId)
  const selected = employee && providerDisplayName(employee)
  // Only the first that applies is shown, with trouble in the ranking ahead of trouble in the
  // directory. An empty ranking warns just for metrics without a fallback; for the others the
  // list's own text for no data is enough.
  const warning =
    (ranking.data?.isIncomplete && 'Failed to load Top-10') ||
    (rows?.length === 0 && !metric.fallback && 'No data (or endpoint not implemented) for this metric.') ||
    ((directory.error || departments.error) && 'Failed to load directory (employees / departments).')

  return (
    <Section
      title="Top-10 Employees (by Metric)"
      description="Pick a Department, then (optionally) an Employee to filter. Export or drill into any metric."
      actions={<PresetButtons presets={['MTD', '30D', 'YTD']} onChange={change} />}
    >
      <FilterBar
        actions={
          <>
            <Button
              variant="outlined"
              disabled={!rows?.length}
              onClick={() => rows && exportKpiRankingCsv(question, rows)}
            >
              Export CSV
            </Button>
            <Button variant="contained" onClick={() => ranking.refetch()}>
              Refresh
            </Button>
          </>
        }
      >
        <RangeFields value={question} onChange={change} />
        <DepartmentSelect
          emptyLabel="All Departments"
          value={departmentId}
          onChange={(id) => change({ departmentId: id, employeeId: question.employeeId })}
        />
        <EmployeeSelect
          placeholder="All Employees"
          helperText="Optional — pick a specific employee"
          departmentId={departmentId}
          includeArchived={includeArchived}
          value={question.employeeId}
          onChange={(employeeId) => change({ employeeId })}
        />
        <SelectField
          label="Metric"
          options={METRICS}
          value={metric.key}
          onChange={(key) => change({ metric: kpiMetricCatalog.find((one) => one.key === key) })}
        />
        <SwitchField label="Show archived employees" value={includeArchived} onChange={setIncludeArchived} />
      </FilterBar>
      {(directory.isLoading || ranking.isFetching) && <LinearProgress aria-label="Loading ranking" />}
      {warning && <Alert severity="warning">{warning}</Alert>}
      {employees.length > 0 && (
        <Muted variant="caption">
          {`Directory: ${inScope.length} employee(s)`}
          {department && ` in ${department}`}
          {selected && ` • Selected: ${selected}`}
        </Muted>
      )}
      <RankedEmployees {...{ question, department, selected, rows }} />
    </Section>
  )
}
