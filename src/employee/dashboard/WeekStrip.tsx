/*
 * Shows the seven days around the selected date as buttons, with arrows to the weeks before and
 * after. It keeps no state: the week is worked out from `date`, and each click reports a new date
 * to the parent. The arrows move by seven days, so the weekday stays the same. The month above is
 * that of the Sunday, so a week from March 29 to April 4 is headed March.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import visuallyHidden from '@mui/utils/visuallyHidden'
import { addDays, formatDate } from '@/core/dates/formatDate'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'

/** A phone's way through the days: the week, from Sunday, that holds the selected one. */
export function WeekStrip({ date, onSelect }: { date: string; onSelect: (date: string) => void }) {
  // A date without a time is parsed as midnight UTC, so the weekday is read in UTC as well; west
  // of Greenwich the local weekday would be one too early. Wednesday 2026-03-11 gives 3, and three
  // days back is Sunday 2026-03-08.
  const sunday = addDays(date, -new Date(date).getUTCDay())
  const days = Array.from({ length: 7 }, (_, index) => addDays(sunday, index))
  return (
    <div>
      <Row justify="between">
        <IconAction label="Previous week" onClick={() => onSelect(addDays(date, -7))}>
          ‹
        </IconAction>
        <Typography sx={{ fontWeight: 600 }}>
          {formatDate(sunday, 'UTC', { year: 'numeric', month: 'short' })}
        </Typography>
        <IconAction label="Next week" onClick={() => onSelect(addDays(date, 7))}>
          ›
        </IconAction>
      </Row>
      <Box sx={{ display: 'flex' }}>
        {days.map((day) => (
          <Button
            key={day}
            variant={day === date ? 'contained' : 'text'}
            aria-pressed={day === date}
            onClick={() => onSelect(day)}
            sx={{ flex: 1, minWidth: 0, px: 0 }}
          >
            <span aria-hidden>
              {formatDate(day, 'UTC', { weekday: 'short' }).slice(0, 2)}
              <br />
              {formatDate(day, 'UTC', { day: 'numeric' })}
            </span>
            <span style={visuallyHidden}>
              {formatDate(day, 'UTC', { weekday: 'long', month: 'long', day: 'numeric' })}
            </span>
          </Button>
        ))}
      </Box>
    </div>
  )
}
