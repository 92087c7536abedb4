/*
 * Lets a manager choose employees and a time range, compares them and offers the result as a PDF.
 * The choices and the result live together in useEmployeeChoices. A changed choice empties the
 * result in the same step, so the cards and the export do not show rows of an earlier selection.
 * Comparing starts only with the button; its rows are stored with the number of days they cover,
 * and both the export and the cards take the stored rows.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { MultiSelect } from '@/core/ui/form/SearchSelect'
import { SelectField } from '@/core/ui/form/SelectField'
import { Row } from '@/core/ui/layout/Row'
import { useEmployeeChoices } from '../employees/employeeChoices'
import { employeeName } from '../shared/employee'
import { employeesQuery } from '../shared/employeesQuery'
import { compareEmployees, comparisonRanges, daysOf } from './comparison'
import { exportEmployeeComparisonPdf } from './comparisonPdf'
import { RecruiterPerformanceCards } from './RecruiterPerformanceCards'

export function EmployeeComparisonPanel() {
  // The days are kept beside the rows, so that the PDF names the range of the comparison it
  // prints.
  const [{ comparedIds, timeRange, comparison, comparedDays }, choose] = useEmployeeChoices()
  const employees = useQuery(employeesQuery())
  // Built again only when the employee list changes. The address in the label tells people of the
  // same name apart.
  const options = useMemo(
    () =>
      (employees.data ?? []).map((employee) => ({
        value: employee.id,
        label: `${employeeName(employee)} (${employee.email})`,
      })),
    [employees.data],
  )
  const comparing = useAction({
    mutationFn: compareEmployees,
    // The ids are compared by reference, so an equal list in a new array counts as another choice.
    // An answer that comes too late is dropped, and the result stays empty until the next
    // comparison.
    onSuccess(rows, asked) {
      // Another choice may have been made meanwhile.
      if (asked.ids === comparedIds && asked.timeRange === timeRange)
        choose({ comparison: rows, comparedDays: daysOf(timeRange) })
    },
  })
  // Takes no arguments and exports the rows on view. Its button is there only while there are
  // rows, so an empty comparison is not exported.
  const exporting = useAction({ mutationFn: () => exportEmployeeComparisonPdf(comparison, comparedDays) })

  return (
    <>
      <Row sx={{ alignItems: 'flex-start', gap: 1.5 }}>
        <MultiSelect
          label="Select Employees"
          options={options}
          loading={employees.isLoading}
          value={comparedIds}
          onChange={(ids) => choose({ comparedIds: ids, comparison: [] })}
          sx={{ flex: '3 1 320px', minWidth: 0 }}
        />
        <SelectField
          label="Time Range (days)"
          options={comparisonRanges}
          value={timeRange}
          onChange={(range) => choose({ timeRange: range, comparison: [] })}
          sx={{ flex: '1 1 160px' }}
        />
        <Button
          variant="contained"
          loading={comparing.isPending}
          onClick={() => comparing.run({ ids: comparedIds, timeRange })}
        >
          Compare
        </Button>
        {comparison.length > 0 && (
          <Button variant="outlined" color="secondary" loading={exporting.isPending} onClick={() => exporting.run()}>
            Export PDF
          </Button>
        )}
      </Row>
      <FailureAlert of={employees} fallback="Failed to fetch employees." onRetry={employees.refetch} />
      <FailureAlert of={comparing} fallback="Failed to load employee stats." words="fixed" />
      <FailureAlert of={exporting} fallback="Failed to export the comparison." />
      <RecruiterPerformanceCards data={comparison} />
    </>
  )
}
