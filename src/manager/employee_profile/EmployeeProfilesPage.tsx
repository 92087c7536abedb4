/*
 * Lets a manager or HR find an employee and edit the profile. The department, the archive switch
 * and the page number select a list from the server; that list fills the picker and, while nobody
 * is open, the cards. The open person is either chosen here or named by the link, and the profile
 * is loaded separately by id. Steps that would replace an edited profile first go through the
 * unsaved guard, which reads a ref shared with the editor.
 */
import Button from '@mui/material/Button'
import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { useRef, useState } from 'react'
import { useSearchParams } from 'react-router'
import { commonTexts } from '@/core/i18n/resources/en/common'
import { employeeManagementTexts } from '@/core/i18n/resources/en/manager.employeeManagement'
import { employeeProfileTexts } from '@/core/i18n/resources/en/manager.employeeProfiles'
import { employeeRecordTexts } from '@/core/i18n/resources/en/manager.employeeRecord'
import { fill, useTexts } from '@/core/i18n/useTexts'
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
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import { employeeName, isArchived } from '../shared/employee'
import { employeesQuery } from '../shared/employeesQuery'
import { DepartmentSelect } from '../shared/StaffFilter'
import { PeopleCards } from './PeopleCards'
import { ProfileEditor } from './ProfileEditor'
import { employeePageQuery, PAGE_SIZE, profileQuery } from './profileApi'

/** Whom a link names. The list hides managers from HR, and so does a link. */
function useLinkedId(): number | '' {
  const { isManager } = useCurrentUser()
  // A missing parameter, 0 or something that is not a number all end up as "nobody".
  const linkedId = Number(useSearchParams()[0].get('employee_id')) || ''
  // Only for a user who is not a manager is the staff list needed, to learn the linked person's
  // role. Until it has arrived, the link opens nobody, so no profile is requested too early.
  const everybody = useQuery({ ...employeesQuery({ includeArchived: true }), enabled: !isManager && linkedId !== '' })
  const mayOpen = isManager || everybody.data?.some(({ id, role }) => id === linkedId && role !== 'manager')
  return mayOpen ? linkedId : ''
}

export function EmployeeProfilesPage() {
  const { title, subtitle, filters, pagination, messages, unsaved } = useTexts(employeeProfileTexts)
  const { showArchived } = useTexts(employeeManagementTexts)
  const { what, departmentsFailed } = useTexts(employeeRecordTexts)
  const common = useTexts(commonTexts)
  const { isManager } = useCurrentUser()
  const [departmentId, setDepartmentId] = useState<number | null>(null)
  const [includeArchived, setIncludeArchived] = useState(false)
  const { page, onPageChange } = useServerPage(PAGE_SIZE, [departmentId, includeArchived])
  const list = useQuery({
    ...employeePageQuery(page, departmentId, includeArchived),
    placeholderData: keepPreviousData,
  })
  // An empty list still has one page, so the pager reads 1 of 1 and not 1 of 0.
  const pageCount = Math.max(1, Math.ceil((list.data?.total ?? 0) / PAGE_SIZE))
  // If the list has shrunk, for example from 3 pages to 2 while page 3 is open, this moves to the
  // last page left. Placeholder data is skipped because its total belongs to the previous request.
  if (list.data && !list.isPlaceholderData && page > pageCount) onPageChange(pageCount)
  // The filters are applied again here because the previous list stays on screen while the next
  // one loads, and its people may not match the new filters.
  const offered = (list.data?.recruiters ?? []).filter(
    (one) =>
      (includeArchived || !isArchived(one)) &&
      (!departmentId || one.department_id === departmentId) &&
      (isManager || one.role !== 'manager'),
  )
  // Until somebody is chosen here, the profile of a link stands, wherever the list has its person.
  const [chosenId, setChosenId] = useState<number | ''>()
  const linkedId = useLinkedId()
  // Undefined means that nothing has been chosen yet, while an empty string is a choice of nobody.
  // Only the first falls through to the link, so closing a profile does not reopen the linked one.
  const openId = chosenId ?? linkedId
  const isOffered = offered.some(({ id }) => id === openId)
  // A chosen person who is no longer in the list is closed. A linked one is not affected, as
  // chosenId is still undefined then.
  if (chosenId && list.data && !isOffered) setChosenId('')
  const profile = useQuery({ ...profileQuery(Number(openId)), enabled: openId !== '' })
  // A linked person may be on another page of the list, so the loaded profile is put in front;
  // otherwise the picker would have no option for its value.
  const listed = profile.data && !isOffered ? [profile.data, ...offered] : offered

  const options = [
    { value: '' as const, label: common.none },
    ...listed.map((one) => ({ value: one.id, label: `${employeeName(one)} (${one.email})` })),
  ]
  const choice = useRef<HTMLInputElement>(null)
  function choose(id: number) {
    setChosenId(id)
    // The card that was pressed is gone.
    choice.current?.focus()
  }

  // A ref, so that the editor can update it without rendering the page, and the guard reads the
  // value of the moment it is asked.
  const hasEdits = useRef(false)
  const mayClose = useUnsavedGuard(() => hasEdits.current, { ...unsaved, isDangerous: true })
  /** For whatever puts another profile, or none, in the place of the open one. */
  const closing =
    <Value,>(step: (value: Value) => void) =>
    async (value: Value) => {
      // The step waits for the answer and is dropped if the user stays, so picker, filters and
      // page keep their old values.
      if (await mayClose()) step(value)
    }
  /** The same for the list's filters and pages. */
  const narrowing = <Value,>(step: (value: Value) => void) => (chosenId ? closing(step) : step)
  // Turning the page can remove a chosen person from the list and so close the profile, which is
  // why it asks first. A linked profile stays open on any page, so it needs no question.
  const turnTo = narrowing(onPageChange)

  const pager = (
    <>
      <Button disabled={page === 1} onClick={() => turnTo(page - 1)}>
        {common.previous}
      </Button>
      <Muted>{fill(pagination.page, { page, total: pageCount })}</Muted>
      <Button disabled={page >= pageCount} onClick={() => turnTo(page + 1)}>
        {common.next}
      </Button>
    </>
  )

  return (
    <WorkspacePageHero
      title={title}
      subtitle={subtitle}
      disableContentCard
      contentSx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 2 }}
    >
      <SectionCard>
        <FilterBar actions={pager}>
          <DepartmentSelect
            label={filters.department}
            emptyLabel={filters.allDepartments}
            failureText={departmentsFailed}
            value={departmentId}
            onChange={narrowing(setDepartmentId)}
          />
          <SwitchField label={showArchived} value={includeArchived} onChange={narrowing(setIncludeArchived)} />
        </FilterBar>
        <SelectField<number | ''>
          label={filters.employee}
          options={options}
          value={openId}
          onChange={closing(setChosenId)}
          inputRef={choice}
        />
        <FailureAlert of={list} fallback={messages.listFailed} words="fixed" onRetry={list.refetch} />
      </SectionCard>
      {openId ? (
        // Its own instance for each employee: nothing typed, uploaded or answered can land on the next one.
        <Loaded key={openId} query={profile} what={what} failureText={messages.loadFailed} words="fixed">
          {(employee) => <ProfileEditor employee={employee} isManager={isManager} hasEdits={hasEdits} />}
        </Loaded>
      ) : (
        <PeopleCards people={offered} onChoose={choose} />
      )}
    </WorkspacePageHero>
  )
}
