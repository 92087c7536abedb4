/*
 * Draws a month of attendance as a grid, with a row for an employee and a column for a day, under
 * a legend built by the same function as the cells. The month alone decides the columns, while the
 * calendar load brings the rows and also the query state that the table gets. Cells carry no
 * styles of their own: a mark becomes an abbr whose title is matched by the shared rules on the
 * surrounding box.
 */
import Box from '@mui/material/Box'
import { useMemo } from 'react'
import type { Load } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { firstColumnStays } from '../common/firstColumnStays'
import { type AttendanceRow, daysOfMonth } from './attendanceCalendar'

/**
 * The keys must equal the mark strings exactly, as they become the title selectors, and their
 * order is the legend's. A mark without a key still gets its letter, but no colour.
 */
const MARK_COLORS = { present: '#81c784', absent: '#e57373', leave: '#ffd54f' }

// One set of rules for all marks: there are thousands.
const gridSx = {
  ...firstColumnStays,
  '&& tbody': { '--row-height': '33px' },
  '&& th, && td': { height: 32, py: 0 },
  '&& th + th, && td + td': { px: '2px', textAlign: 'center' },
  '& abbr': { display: 'inline-block', width: 24, lineHeight: '24px', borderRadius: '5px', textAlign: 'center' },
  '& abbr[title]': { textDecoration: 'none', fontSize: '0.75rem', fontWeight: 700 },
  ...Object.fromEntries(
    Object.entries(MARK_COLORS).map(([mark, bgcolor]) => [`& abbr[title=${mark}]`, { bgcolor, color: '#111' }]),
  ),
}

/**
 * "present" becomes "P". A day without a mark gives undefined back, which leaves the cell blank.
 */
const letterOf = (mark: string | undefined) => mark && <abbr title={mark}>{mark.charAt(0).toUpperCase()}</abbr>

const columnsOf = (month: string): Column<AttendanceRow>[] => [
  { label: 'Name', width: '170px', cell: (row) => row.name },
  ...daysOfMonth(month).map((day) => ({
    label: String(day),
    width: '28px',
    // The number finds the string key, so day 5 reads marks["5"]; a padded "05" would not match.
    cell: (row: AttendanceRow) => letterOf(row.marks[day]),
  })),
]

export function AttendanceCalendarTable({ month, calendar }: { month: string; calendar: Load<AttendanceRow[]> }) {
  const columns = useMemo(() => columnsOf(month), [month])
  return (
    <Box sx={gridSx}>
      <Row sx={{ mb: 1.5, gap: 2, typography: 'body2' }}>
        {Object.keys(MARK_COLORS).map((mark) => (
          <span key={mark}>
            {letterOf(mark)} {mark}
          </span>
        ))}
      </Row>
      <DataTable
        label="Attendance"
        noCards
        maxHeight="70vh"
        columns={columns}
        rows={calendar.data}
        query={calendar}
        failureText="Failed to fetch attendance calendar"
        emptyText="No attendance in this month."
      />
    </Box>
  )
}
