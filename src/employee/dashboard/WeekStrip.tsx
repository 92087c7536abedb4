import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import visuallyHidden from '@mui/utils/visuallyHidden'
import { DateTime } from 'luxon'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'

/** A phone's way through the days: the week, from Sunday, that holds the selected one. */
export function WeekStrip({ date, onSelect }: { date: string; onSelect: (date: string) => void }) {
  const selected = DateTime.fromISO(date)
  const sunday = selected.minus({ days: selected.weekday % 7 })
  const days = Array.from({ length: 7 }, (_, index) => sunday.plus({ days: index }))
  const select = (day: DateTime) => onSelect(day.toISODate() ?? date)
  return (
    <div>
      <Row justify="between">
        <IconAction label="Previous week" onClick={() => select(selected.minus({ weeks: 1 }))}>
          ‹
        </IconAction>
        <Typography sx={{ fontWeight: 600 }}>{sunday.toFormat('LLL yyyy')}</Typography>
        <IconAction label="Next week" onClick={() => select(selected.plus({ weeks: 1 }))}>
          ›
        </IconAction>
      </Row>
      <Box sx={{ display: 'flex' }}>
        {days.map((day) => (
          <Button
            key={day.day}
            variant={day.day === selected.day ? 'contained' : 'text'}
            aria-pressed={day.day === selected.day}
            onClick={() => select(day)}
            sx={{ flex: 1, minWidth: 0, px: 0 }}
          >
            <span aria-hidden>
              {day.toFormat('ccc').slice(0, 2)}
              <br />
              {day.day}
            </span>
            <span style={visuallyHidden}>{day.toFormat('cccc, LLLL d')}</span>
          </Button>
        ))}
      </Box>
    </div>
  )
}
