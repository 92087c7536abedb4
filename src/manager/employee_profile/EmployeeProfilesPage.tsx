import Button from '@mui/material/Button'
import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Loaded } from '@/core/ui/Loaded'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { Muted } from '@/core/ui/Muted'
import { useServerPage } from '@/core/ui/table/Pager'
import { employeeName, isArchived } from '../shared/employee'
import { DepartmentSelect } from '../shared/StaffFilter'
import { ProfileEditor } from './ProfileEditor'
import { employeePageQuery, PAGE_SIZE, profileQuery } from './profileApi'

export function EmployeeProfilesPage() {
  const { isManager } = useCurrentUser()
  const [departmentId, setDepartmentId] = useState<number | null>(null)
  const [includeArchived, setIncludeArchived] = useState(false)
  const [chosenId, setChosenId] = useState<number | ''>('')
  const { page, onPageChange } = useServerPage(PAGE_SIZE, [departmentId, includeArchived])
  const list = useQuery({
    ...employeePageQuery(page, departmentId, includeArchived),
    placeholderData: keepPreviousData,
  })
  const pageCount = Math.max(1, Math.ceil((list.data?.total ?? 0) / PAGE_SIZE))
  const offered = (list.data?.recruiters ?? []).filter(
    (one) => (includeArchived || !isArchived(one)) && (isManager || one.role !== 'manager'),
  )
  if (chosenId && list.data && !offered.some(({ id }) => id === chosenId)) setChosenId('')

  const options = [
    { value: '' as const, label: 'None' },
    ...offered.map((one) => ({ value: one.id, label: `${employeeName(one)} (${one.email})` })),
  ]
  const pager = (
    <>
      <Button disabled={page === 1} onClick={() => onPageChange(page - 1)}>
        Previous
      </Button>
      <Muted>
        Page {page} of {pageCount}
      </Muted>
      <Button disabled={page >= pageCount} onClick={() => onPageChange(page + 1)}>
        Next
      </Button>
    </>
  )

  return (
    <WorkspacePageHero
      title="Employee Profile"
      subtitle="Manage your employee details, payroll and contact information."
      disableContentCard
      contentSx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 2 }}
    >
      <SectionCard>
        <FilterBar actions={pager}>
          <DepartmentSelect
            label="Filter by Department"
            emptyLabel="All Departments"
            value={departmentId}
            onChange={setDepartmentId}
          />
          <SwitchField label="Show archived employees" value={includeArchived} onChange={setIncludeArchived} />
        </FilterBar>
        <SelectField<number | ''> label="Select Employee" options={options} value={chosenId} onChange={setChosenId} />
        <FailureAlert
          error={list.error}
          fallback="Could not load recruiter list."
          sources={[]}
          onRetry={list.refetch}
        />
      </SectionCard>
      {/* Its own instance for each employee: nothing typed, uploaded or answered can land on the next one. */}
      {chosenId && <Profile key={chosenId} id={chosenId} isManager={isManager} />}
    </WorkspacePageHero>
  )
}

function Profile({ id, isManager }: { id: number; isManager: boolean }) {
  return (
    <Loaded
      query={useQuery(profileQuery(id))}
      what="employee profile"
      failureText="Could not load employee profile."
      sources={[]}
    >
      {(employee) => <ProfileEditor employee={employee} isManager={isManager} />}
    </Loaded>
  )
}
