/*
 * Shows which employee gives which service and on what terms, and lets a manager filter, add, edit
 * and delete these assignments. The staff choice narrows the loaded rows in the browser, without
 * another request for them. `opened` holds the step and the row for the editor or the delete
 * question. That question gets a test that matches bookings by both employee and service, so
 * visits to the same employee for another service do not count.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { Suspense, useDeferredValue, useMemo, useState } from 'react'
import { apiClient } from '@/core/http/apiClient'
import { localizedDollars } from '@/core/i18n/localizedMoney'
import { assignmentTexts } from '@/core/i18n/resources/en/manager.assignments'
import { catalogTexts } from '@/core/i18n/resources/en/manager.catalog'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { currencySign } from '@/core/money/formatMoney'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Section } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { DepartmentSelect, EmployeeSelect, EVERYBODY, type StaffChoice } from '@/manager/shared/StaffFilter'
import { type ServiceAssignment, serviceAssignmentsQuery, termsOf } from '../common/serviceAssignment'
import { bookingEmployeeId } from '../shared/managerBooking'
import { AssignmentEditor } from './AssignmentEditor'
import { actionsColumn, DeleteQuestion, type Opened } from './parts'

/**
 * A missing employee or service leaves its side of the comma empty, so the row still gets a name
 * for its actions and the delete question.
 */
const nameOf = ({ recruiter, service }: ServiceAssignment) => `${recruiter?.full_name ?? ''}, ${service?.name ?? ''}`

/**
 * Takes the choice first and returns the test for filter. An empty part of the choice lets
 * everything through: department 2 with no employee keeps all rows of department 2. A row without
 * a recruiter passes only when both parts are empty.
 */
const isOf =
  ({ departmentId, employeeId }: StaffChoice) =>
  ({ recruiter }: ServiceAssignment) =>
    (!departmentId || recruiter?.department_id === departmentId) && (!employeeId || recruiter?.id === employeeId)

/**
 * Shows and sorts by the same value. Where the shown form must differ, the caller spreads this and
 * replaces `cell`.
 */
const column = (label: string, read: (row: ServiceAssignment) => string | number | null | undefined) => ({
  label,
  cell: read,
  sortBy: read,
})

/**
 * Stands outside the component and takes all it uses as arguments, so the memo that calls it can
 * name exactly what the columns depend on.
 */
const columnsWith = (
  catalog: typeof catalogTexts.english,
  { columns: texts }: typeof assignmentTexts.english,
  sign: string,
  open: (opened: Opened<ServiceAssignment>) => void,
): Column<ServiceAssignment>[] => [
  column(texts.employee, ({ recruiter }) => recruiter?.full_name),
  column(texts.service, ({ service }) => service?.name),
  {
    ...column(fill(texts.price, { sign }), (row) => termsOf(row).price),
    numeric: true,
    // Has to follow the spread to replace its `cell`. Sorting still uses the bare number, so 9
    // comes before 10, which formatted text would not ensure.
    cell: (row) => localizedDollars(termsOf(row).price),
  },
  { ...column(texts.duration, (row) => termsOf(row).duration), numeric: true },
  { ...column(texts.cooling, (row) => termsOf(row).cooling), numeric: true },
  actionsColumn(catalog, nameOf, open),
]

export function ServiceAssignments() {
  const texts = useTexts(assignmentTexts)
  const catalog = useTexts(catalogTexts)
  const assignments = useQuery(serviceAssignmentsQuery)
  // Picking a department also clears the employee. Both parts must match in the filter, so an
  // employee kept from another department would leave the table empty.
  const [staff, setStaff] = useState(EVERYBODY)
  const { departmentId, employeeId } = staff
  // Decides which employees can be picked here and in the editor. The rows do not depend on it, so
  // assignments of archived employees stay in the table either way.
  const [includeArchived, setIncludeArchived] = useState(false)
  // The add button opens the edit step with a row that has id 0 and neither employee nor service.
  const [opened, open] = useState<Opened<ServiceAssignment>>()
  const onClose = () => open(undefined)
  // The fields answer at once; the table follows.
  const shownStaff = useDeferredValue(staff)
  // Undefined until the assignments have loaded, which keeps "not yet known" apart from an empty
  // result.
  const rows = useMemo(() => assignments.data?.filter(isOf(shownStaff)), [assignments.data, shownStaff])
  const sign = currencySign()
  // `open` can be left out of the list because React keeps a state setter the same between
  // renders.
  const columns = useMemo(() => columnsWith(catalog, texts, sign, open), [catalog, texts, sign])
  const employees = useQuery(employeesQuery({ includeArchived }))
  // Disables the employee field once the loaded list has nobody in the chosen department. While
  // the list is loading, the value is undefined and the field stays usable. Showing archived
  // employees loads another list and may enable it again.
  const hasNobody = Boolean(departmentId) && employees.data?.every((one) => one.department_id !== departmentId)
  return (
    <Section title={texts.title}>
      <FilterBar
        actions={
          <Button variant="contained" onClick={() => open({ step: 'edit', row: { id: 0 } })}>
            {texts.add}
          </Button>
        }
      >
        <DepartmentSelect
          label={texts.department}
          emptyLabel={texts.allDepartments}
          value={departmentId}
          onChange={(id) => setStaff({ departmentId: id, employeeId: null })}
        />
        <EmployeeSelect
          label={texts.columns.employee}
          placeholder={departmentId ? texts.allInDepartment : texts.allEmployees}
          departmentId={departmentId}
          includeArchived={includeArchived}
          disabled={hasNobody}
          value={employeeId}
          onChange={(id) => setStaff({ departmentId, employeeId: id })}
        />
        <SwitchField checkbox label={texts.showArchived} value={includeArchived} onChange={setIncludeArchived} />
      </FilterBar>
      <DataTable
        label={texts.label}
        columns={columns}
        rows={rows}
        query={assignments}
        failureText={texts.loadFailed}
        emptyText={texts.empty}
        pageSize={10}
        filters={[departmentId, employeeId]}
        pager={{ pageSizes: [10, 25, 50] }}
      />
      <Suspense>
        {opened?.step === 'edit' && (
          <AssignmentEditor assignment={opened.row} staff={{ departmentId, includeArchived }} onClose={onClose} />
        )}
        {opened?.step === 'delete' && (
          <DeleteQuestion
            question={texts.question}
            name={nameOf(opened.row)}
            remove={() => apiClient.delete('/booking/employee-services', { params: { id: opened.row.id } })}
            successText={texts.deleted}
            failureText={texts.deleteFailed}
            isBookedFor={(booking) =>
              bookingEmployeeId(booking) === opened.row.recruiter?.id && booking.service?.id === opened.row.service?.id
            }
            onClose={onClose}
          />
        )}
      </Suspense>
    </Section>
  )
}
