import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import CircularProgress from '@mui/material/CircularProgress'
import Skeleton from '@mui/material/Skeleton'
import { keepPreviousData, useQuery } from '@tanstack/react-query'
import {
  type ComponentProps,
  memo,
  Suspense,
  startTransition,
  useCallback,
  useDeferredValue,
  useMemo,
  useOptimistic,
} from 'react'
import { employeeAccessTexts } from '@/core/i18n/resources/en/manager.employeeAccess'
import { employeeManagementTexts } from '@/core/i18n/resources/en/manager.employeeManagement'
import { useTexts } from '@/core/i18n/useTexts'
import { EmptyState } from '@/core/ui/EmptyState'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Loaded } from '@/core/ui/Loaded'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { optionalPart } from '@/core/ui/optionalPart'
import { type Employee, isArchived } from '../shared/employee'
import { employeesQuery } from '../shared/employeesQuery'
import { EmployeeCard } from './EmployeeCard'
import { useEmployeeChoices } from './employeeChoices'

// The cards need not wait for a menu's code, which is more than theirs; and it need not draw its options whenever they change.
const DepartmentSelect = memo(optionalPart(async () => (await import('../shared/DepartmentSelect')).DepartmentSelect))

/** The menu stands ready among hundreds of cards, where it would else open late. */
const menuAtHand = { select: { MenuProps: { keepMounted: true } } }

/** More than any window shows; the others follow in the background. */
const FIRST_CARDS = 30

export function EmployeeList({ isManager }: { isManager: boolean }) {
  const texts = useTexts(employeeManagementTexts)
  const access = useTexts(employeeAccessTexts)
  const [{ departmentId, showsArchived }, choose] = useEmployeeChoices()
  const employees = useQuery({
    ...employeesQuery({ departmentId, includeArchived: showsArchived }),
    // Narrowed below until the next list has come.
    placeholderData: keepPreviousData,
  })
  const shown = useMemo(
    () =>
      (employees.data ?? []).filter(
        (employee) =>
          (!departmentId || String(employee.department_id) === String(departmentId)) &&
          (showsArchived || !isArchived(employee)),
      ),
    [employees.data, departmentId, showsArchived],
  )
  // The field shows the choice at once; telling hundreds of cards of it takes longer than a frame.
  const [chosenId, showChosen] = useOptimistic(departmentId)
  const chooseDepartment = useCallback(
    (id: number | null) =>
      startTransition(() => {
        showChosen(id)
        choose({ departmentId: id, comparedIds: [] })
      }),
    [choose, showChosen],
  )

  return (
    <>
      <FilterBar
        actions={employees.isPlaceholderData && <CircularProgress size={20} aria-label={access.list.loading} />}
      >
        <Suspense
          fallback={<Skeleton variant="rounded" height={40} sx={{ flex: '1 1 150px', maxWidth: { sm: 240 } }} />}
        >
          <DepartmentSelect
            label={texts.department}
            emptyLabel={texts.allDepartments}
            failureText={access.list.departmentsFailed}
            value={chosenId}
            onChange={chooseDepartment}
            slotProps={menuAtHand}
          />
        </Suspense>
        <Button onClick={() => chooseDepartment(null)}>{texts.clearFilter}</Button>
        <SwitchField
          label={texts.showArchived}
          value={showsArchived}
          onChange={(isOn) => choose({ showsArchived: isOn })}
        />
      </FilterBar>
      <Loaded query={employees} what={access.list.what} failureText={access.list.loadFailed}>
        {() => <EmployeeCards employees={shown} isManager={isManager} texts={access} />}
      </Loaded>
      {employees.isSuccess && !employees.isPlaceholderData && !shown.length && (
        <EmptyState>{access.list.empty}</EmptyState>
      )}
    </>
  )
}

const cardsSx = {
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', sm: 'repeat(2, minmax(0, 1fr))' },
  alignItems: 'start',
  gap: 1.5,
  '&:empty': { display: 'none' },
  // Kept as they are painted when a menu or dialog stops the page from scrolling.
  willChange: 'opacity',
  [`& > :nth-of-type(n + ${FIRST_CARDS + 1})`]: { contentVisibility: 'auto', containIntrinsicBlockSize: 'auto 68px' },
}

/** Hundreds of cards come and go between the user's keys and clicks; only what a card says is never behind. */
const EmployeeCards = memo(function EmployeeCards({
  employees,
  ...card
}: {
  employees: Employee[]
} & Omit<ComponentProps<typeof EmployeeCard>, 'employee'>) {
  const drawn = useDeferredValue(employees, employees.slice(0, FIRST_CARDS))
  const current = new Map(employees.map((employee) => [employee.id, employee]))
  return (
    <Box sx={cardsSx}>
      {drawn.map((employee) => (
        <EmployeeCard key={employee.id} employee={current.get(employee.id) ?? employee} {...card} />
      ))}
    </Box>
  )
})
