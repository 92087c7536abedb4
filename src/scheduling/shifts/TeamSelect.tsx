/*
 * Offers the schedule's employees as a multiple choice whose value lives in the schedule's
 * filters, so a change made here also decides for whom NewShiftDialog creates shifts.
 */
import { useMemo } from 'react'
import { MultiSelect } from '@/core/ui/form/SearchSelect'
import type { ShiftSchedule } from './useShiftSchedule'

/** The page's choice of employees; none means everybody. */
export function TeamSelect({ label, schedule }: { label: string; schedule: ShiftSchedule }) {
  const { employees, employeesQuery, filters, changeFilters } = schedule
  // The list is rebuilt only when employees changes, and an empty role or email drops out together
  // with its bullet.
  const options = useMemo(
    () =>
      employees.map(({ id, name, display_role, email }) => ({
        value: id,
        label: name,
        // Colleagues may share a name.
        detail: [display_role, email].filter(Boolean).join(' • '),
      })),
    [employees],
  )
  return (
    <MultiSelect
      label={label}
      placeholder={filters.employeeIds.length ? undefined : 'All employees'}
      options={options}
      loading={employeesQuery.isLoading}
      value={filters.employeeIds}
      onChange={(employeeIds) => changeFilters({ employeeIds })}
      sx={{ '&&': { flex: '3 1 240px', maxWidth: 'none' } }}
    />
  )
}
