/*
 * Shows the leave requests as a filtered, paged table and opens two overlays from it: the review
 * of one request and the leave details of one employee. The filter bar, table and pager all share
 * one list object, so a change in the bar reaches the rows through it. Each overlay is mounted
 * only while its own state holds something, and closing it sets that state back to null.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { countOf } from '@/core/format'
import { EmptyState } from '@/core/ui/EmptyState'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { DataTable } from '@/core/ui/table/DataTable'
import { type Employee, employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { EmployeeLeaveDetailsDrawer } from '../balances/EmployeeLeaveDetailsDrawer'
import { LeaveRequestFilterBar } from './LeaveRequestFilterBar'
import { leaveRequestColumns } from './leaveRequestColumns'
import type { LeaveRequestFilters } from './leaveRequestFilters'
import { leaveIdOf, type ManagedLeave } from './managedLeave'
import { PageLine } from './PageLine'
import { LeaveReviewDialog } from './review/LeaveReviewDialog'
import { useLeaveRequestList } from './useLeaveRequestList'

export function LeaveRequestsTab({ isShown, asked }: { isShown: boolean; asked: LeaveRequestFilters }) {
  const list = useLeaveRequestList(isShown, asked)
  const { rows, pagination } = list
  // This is the request as it stood when it was opened. The dialog also gets the matching row of
  // the current list, which is undefined once the request has left the list, for example when a
  // decided request no longer matches Pending.
  const [reviewed, setReviewed] = useState<ManagedLeave | null>(null)
  // A state setter keeps its identity, so the columns can be built once and need no dependency.
  const columns = useMemo(() => leaveRequestColumns(setReviewed), [])

  // Archived employees are included because the staff filter offers them too. Without a chosen
  // employee, or before the employees have loaded, nothing is found, and the buttons for the leave
  // details are disabled or absent.
  const employee = useQuery(employeesQuery({ includeArchived: true })).data?.find(
    ({ id }) => id === list.filters.employeeId,
  )
  // The drawer holds its own employee, so it stays on that person when the filter changes beneath
  // it.
  const [inspected, setInspected] = useState<Employee | null>(null)
  const openEmployee = employee && (() => setInspected(employee))

  return (
    <SectionCard>
      <LeaveRequestFilterBar list={list} onOpenEmployee={openEmployee} />
      {rows?.length === 0 ? (
        <EmptyState
          title="No leave requests match this filter."
          action={employee && <Button onClick={openEmployee}>Open {employeeName(employee)} leave details</Button>}
        >
          Change the status, department, or employee filter to review another set.
        </EmptyState>
      ) : (
        <DataTable label="Leave requests" columns={columns} rows={rows} query={list.query} emptyText={null} />
      )}
      {pagination && pagination.total > 0 && (
        <PageLine label="Pages of requests" page={list.page} pages={pagination.total_pages} onChange={list.setPage}>
          Showing page {pagination.page} of {pagination.total_pages} · {countOf(pagination.total, 'request')}
        </PageLine>
      )}
      {reviewed && (
        <LeaveReviewDialog
          opened={reviewed}
          listed={rows?.find((row) => leaveIdOf(row) === leaveIdOf(reviewed))}
          onClose={() => setReviewed(null)}
        />
      )}
      {inspected && <EmployeeLeaveDetailsDrawer employee={inspected} onClose={() => setInspected(null)} />}
    </SectionCard>
  )
}
