import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { formatLongDate, viewerTimezone } from '../../services/shared/bookingTimes'
import type { MeetTime } from './meetTimes'

const ACCENT = 'var(--page-calendar-accent, var(--page-btn-bg, var(--korv-primary)))'
const chosenSx = {
  '&, &:hover': {
    backgroundColor: ACCENT,
    borderColor: ACCENT,
    color: 'var(--page-calendar-accent-contrast, var(--page-btn-color, #fff))',
  },
}

interface Props {
  date: string
  times: MeetTime[]
  chosen: MeetTime | null
  onChoose: (time: MeetTime) => void
}

/** The free times of one day on the visitor's clock, to choose one. */
export function MeetTimeButtons({ date, times, chosen, onChoose }: Props) {
  if (!date) return <Typography>Pick a date to see available times.</Typography>
  if (!times.length) return <Alert severity="info">No available times for this day. Please choose another date.</Alert>
  return (
    <>
      <Typography variant="body2" sx={{ mb: 1.5 }}>
        {formatLongDate(date)} ({viewerTimezone()})
      </Typography>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
        {times.map((time) => (
          <Button
            key={time.label}
            variant="outlined"
            color="inherit"
            aria-pressed={time === chosen}
            onClick={() => onChoose(time)}
            sx={{ borderRadius: 999, ...(time === chosen && chosenSx) }}
          >
            <bdi>{time.label}</bdi>
          </Button>
        ))}
      </Box>
    </>
  )
}
