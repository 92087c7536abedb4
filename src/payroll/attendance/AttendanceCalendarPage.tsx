/*
 * Shows the attendance calendar of a month that the user picks. The month is held as the text of
 * year and month, which feeds the query, the select and the table alike.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { SelectField } from '@/core/ui/form/SelectField'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { AttendanceCalendarTable } from './AttendanceCalendarTable'
import { attendanceCalendarQuery, offeredMonths } from './attendanceCalendar'

export function AttendanceCalendarPage() {
  // Read once, on the first render, so the choice stays when a new month begins while the page is
  // open.
  const [month, setMonth] = useState(() => todayIn().slice(0, 7))
  const calendar = useQuery(attendanceCalendarQuery(month))
  // Offered from today's year, whichever month is chosen.
  const months = offeredMonths(Number(todayIn().slice(0, 4))).map((value) => ({ value, label: value }))
  return (
    <WorkspacePageHero
      title="Monthly Attendance Calendar"
      headerActions={
        <SelectField label="Month" options={months} value={month} onChange={setMonth} sx={{ width: 140 }} />
      }
    >
      <AttendanceCalendarTable month={month} calendar={calendar} />
    </WorkspacePageHero>
  )
}

export const AttendanceCalendarRoute = () => (
  <StandalonePage>
    <AttendanceCalendarPage />
  </StandalonePage>
)
