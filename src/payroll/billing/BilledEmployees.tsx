/*
 * Lets the user narrow an invoice to a department and to chosen recruiters. Those two choices are
 * fields of the invoice form, while the search text and the archive switch are local and just
 * decide which names are offered. Two employee queries work together: one follows the search, the
 * other holds everybody, so that chosen people can still be named when the search does not find
 * them.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { type Control, useController } from 'react-hook-form'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SearchField } from '@/core/ui/form/SearchField'
import { MultiSelect } from '@/core/ui/form/SearchSelect'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { useDebouncedValue } from '@/core/useDebouncedValue'
import { employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { DepartmentSelect } from '@/manager/shared/StaffFilter'
import type { InvoiceForm } from './invoiceForm'

export function BilledEmployees({ control }: { control: Control<InvoiceForm> }) {
  const { field: department } = useController({ control, name: 'department_id' })
  const { field: billed } = useController({ control, name: 'recruiter_ids' })
  const [includeArchived, setIncludeArchived] = useState(false)
  const [typed, setTyped] = useState('')
  // The request waits until typing has paused for 250 ms, and outer spaces do not count as a
  // change.
  const search = useDebouncedValue(typed.trim(), 250)
  const everybody = useQuery(employeesQuery({ includeArchived: true }))
  // The previous result stays in place while the next loads, so the options do not vanish at each
  // new search.
  const found = useQuery({ ...employeesQuery({ includeArchived, search }), placeholderData: keepPreviousData })

  // With 3 and 8 chosen and a search that finds 3 and 5, the options are 3, 5 and 8. The check
  // against those offered keeps 3 from appearing twice.
  const options = useMemo(() => {
    const offered = (found.data ?? []).filter(
      ({ department_id }) => !department.value || Number(department_id) === department.value,
    )
    // Those already chosen keep their names while a search leaves them out, and after they have left.
    const others = (everybody.data ?? []).filter(
      ({ id }) => billed.value.includes(id) && !offered.some((employee) => employee.id === id),
    )
    // The fallback gives somebody without a usable name an entry that can be told apart, such as
    // "Recruiter 12".
    return [...offered, ...others].map((employee) => ({
      value: employee.id,
      label: employeeName(employee, `Recruiter ${employee.id}`),
      detail: employee.email,
    }))
  }, [found.data, everybody.data, department.value, billed.value])

  // The chosen recruiters are dropped along with the old department. They would otherwise stay
  // billed, and stay among the options, although they may not belong to the new one.
  function chooseDepartment(id: number | null) {
    department.onChange(id)
    billed.onChange([])
  }

  return (
    <>
      <AutoGrid min={240}>
        <DepartmentSelect
          label="Department (optional)"
          emptyLabel="All Departments"
          value={department.value}
          onChange={chooseDepartment}
        />
        <SearchField
          label="Search recruiters"
          placeholder="Search by name or email"
          value={typed}
          onChange={setTyped}
        />
        <SwitchField checkbox label="Show archived employees" value={includeArchived} onChange={setIncludeArchived} />
      </AutoGrid>
      <FailureAlert of={found} fallback="Failed to load recruiters." onRetry={found.refetch} />
      <MultiSelect
        label="Bill these recruiters (optional)"
        helperText="Leave empty to bill all recruiters for this payroll period."
        options={options}
        loading={found.isLoading}
        value={billed.value}
        onChange={billed.onChange}
      />
    </>
  )
}
