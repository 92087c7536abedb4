/*
 * Shows one of three things: a request to pick a day, a note that the day has nothing free, or a
 * button for each time. It keeps no state; a click hands the time to the parent, which sends it
 * back as `chosen`.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { formatLongDate, viewerTimezone } from '@/core/dates/zonedMoment'
import { TimeButton } from '../shared/slot_picker/TimeButton'
import type { MeetTime } from './meetTimes'

interface Props {
  date: string
  /**
   * Labels serve as React keys, so they must differ within one list.
   */
  times: MeetTime[]
  /**
   * Compared by identity: an equal copy of a time would not be highlighted.
   */
  chosen: MeetTime | null
  onChoose: (time: MeetTime) => void
}

/** The free times of one day on the visitor's clock, to choose one. */
export function MeetTimeButtons({ date, times, chosen, onChoose }: Props) {
  // Checked before the empty list, so that a missing day is not reported as a full one.
  if (!date) return <Typography>Pick a date to see available times.</Typography>
  if (!times.length) return <Alert severity="info">No available times for this day. Please choose another date.</Alert>
  return (
    <>
      <Typography variant="body2" sx={{ mb: 1.5 }}>
        {formatLongDate(date)} ({viewerTimezone()})
      </Typography>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
        {times.map((time) => (
          <TimeButton key={time.label} isChosen={time === chosen} onClick={() => onChoose(time)}>
            <bdi>{time.label}</bdi>
          </TimeButton>
        ))}
      </Box>
    </>
  )
}
