/*
 * Frames the My Time panel as a workspace tab, with a subtitle on wider windows.
 */
import { todayIn } from '@/core/dates/formatDate'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { EmployeePage } from '../shared/EmployeePage'
import { MyTimePanel } from './MyTimePanel'
import { daysAround } from './shifts/myShifts'
import { myShiftsQuery } from './shifts/myShiftsApi'

export function MyTimePage() {
  const isPhone = useIsNarrow()
  return (
    <EmployeePage tab="my-time" title="My Time" subtitle={!isPhone && 'Review your time tracking and shift history.'}>
      <MyTimePanel />
    </EmployeePage>
  )
}

// A function and not a fixed list, so that today is worked out at the call and stays right in a
// window left open past midnight.
MyTimePage.firstQueries = () => [myShiftsQuery(daysAround(todayIn()))]
