import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { apiClient } from '@/core/http/apiClient'
import { currencySign, formatDollars } from '@/core/money/formatMoney'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Section } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { DepartmentSelect, EmployeeSelect, EVERYBODY } from '@/manager/shared/StaffFilter'
import { type ServiceAssignment, serviceAssignmentsQuery } from '../shared/serviceAssignment'
import { AssignmentEditor, termsOf } from './AssignmentEditor'
import { actionsColumn, DeleteQuestion, type Opened } from './parts'

const nameOf = ({ recruiter, service }: ServiceAssignment) => `${recruiter?.full_name ?? ''}, ${service?.name ?? ''}`

export function ServiceAssignments() {
  const assignments = useQuery(serviceAssignmentsQuery)
  const [{ departmentId, employeeId }, setStaff] = useState(EVERYBODY)
  const [includeArchived, setIncludeArchived] = useState(false)
  const [opened, open] = useState<Opened<ServiceAssignment>>()
  const onClose = () => open(undefined)
  const rows = useMemo(
    () =>
      assignments.data?.filter(
        ({ recruiter }) =>
          (!departmentId || recruiter?.department_id === departmentId) && (!employeeId || recruiter?.id === employeeId),
      ),
    [assignments.data, departmentId, employeeId],
  )
  const columns: Column<ServiceAssignment>[] = [
    {
      label: 'Employee',
      cell: ({ recruiter }) => recruiter?.full_name,
      sortBy: ({ recruiter }) => recruiter?.full_name,
    },
    { label: 'Service', cell: ({ service }) => service?.name, sortBy: ({ service }) => service?.name },
    { label: `Price (${currencySign()})`, numeric: true, cell: (row) => formatDollars(termsOf(row).price ?? 0) },
    { label: 'Duration (min)', numeric: true, cell: (row) => termsOf(row).duration },
    { label: 'Cooling (min)', numeric: true, cell: (row) => termsOf(row).cooling ?? 0 },
    actionsColumn(nameOf, open),
  ]
  return (
    <Section title="Service Assignments">
      <FilterBar
        actions={
          <Button variant="contained" onClick={() => open({ step: 'edit', row: { id: 0 } })}>
            Add Assignment
          </Button>
        }
      >
        <DepartmentSelect
          emptyLabel="All Departments"
          value={departmentId}
          onChange={(id) => setStaff({ departmentId: id, employeeId: null })}
        />
        <EmployeeSelect
          placeholder={departmentId ? 'All in Department' : 'All Employees'}
          departmentId={departmentId}
          includeArchived={includeArchived}
          value={employeeId}
          onChange={(id) => setStaff({ departmentId, employeeId: id })}
        />
        <SwitchField checkbox label="Show archived employees" value={includeArchived} onChange={setIncludeArchived} />
      </FilterBar>
      <DataTable
        label="Assignments"
        columns={columns}
        rows={rows}
        query={assignments}
        failureText="Error loading data."
        emptyText="No assignments yet."
        pageSize={10}
      />
      {opened?.step === 'edit' && (
        <AssignmentEditor assignment={opened.row} staff={{ departmentId, includeArchived }} onClose={onClose} />
      )}
      {opened?.step === 'delete' && (
        <DeleteQuestion
          question="Delete this assignment?"
          name={nameOf(opened.row)}
          remove={() => apiClient.delete('/booking/employee-services', { params: { id: opened.row.id } })}
          successText="Deleted."
          failureText="Delete failed."
          onClose={onClose}
        />
      )}
    </Section>
  )
}
