/*
 * Keeps the day, the chosen time and the times that have gone since the page loaded, and shares
 * them between calendar, time buttons and form. The list of free times is worked out anew on each
 * render from `times` and `taken`, so a time reported by the form vanishes from all three at once.
 * Picking a day also picks a time, while a finished booking may leave none chosen.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { SlotPickerCalendar } from '../shared/slot_picker/SlotPickerCalendar'
import { MeetForm } from './MeetForm'
import { MeetTimeButtons } from './MeetTimeButtons'
import { isTakenWith, type MeetTime } from './meetTimes'

interface Props {
  slug: string
  artistKey: string
  times: MeetTime[]
}

/** Chooses a day and a time, and books the meeting. */
export function MeetRequest({ slug, artistKey, times }: Props) {
  // Read once, so the calendar's idea of today does not change while the page stays open.
  const [today] = useState(() => todayIn())
  const [taken, setTaken] = useState<MeetTime[]>([])
  // Compares by `isTakenWith`, not by identity, so one taken time can remove others from the offer
  // too.
  const free = times.filter((time) => !taken.some((other) => isTakenWith(time, other)))
  // The first entry of `times` gives both day and time. With an empty list the date is '' and the
  // calendar falls back to today.
  const [date, setDate] = useState(times[0]?.date ?? '')
  const [chosen, setChosen] = useState(times[0] ?? null)
  const ofDay = free.filter((time) => time.date === date)

  function choose(day: string) {
    setDate(day)
    // Takes the first free time of the day: if its first entry is taken, the second is chosen; if
    // none is left, null.
    setChosen(free.find((time) => time.date === day) ?? null)
  }
  /** The next press of the button must not book a time that nobody has chosen. */
  function take(time: MeetTime) {
    setTaken([...taken, time])
    // A time that does not rule itself out is still in `free`, so it may stay chosen.
    if (isTakenWith(time, time)) setChosen(null)
  }

  return (
    <Card sx={{ display: 'grid', gap: 4, p: { xs: 2, sm: 3 } }}>
      <Box sx={{ display: 'grid', gap: 3, gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: '340px minmax(0, 1fr)' } }}>
        <section aria-labelledby="meet-date">
          <Typography id="meet-date" variant="h6" component="h2">
            Select a date
          </Typography>
          <SlotPickerCalendar
            isFreeOnly
            date={date || today}
            today={today}
            freeDates={new Set(free.map((time) => time.date))}
            onSelect={choose}
          />
          {!free.length && <Alert severity="info">No upcoming availability at the moment.</Alert>}
        </section>
        <section aria-labelledby="meet-time">
          <Typography id="meet-time" variant="h6" component="h2">
            Available times
          </Typography>
          <MeetTimeButtons date={date} times={ofDay} chosen={chosen} onChoose={setChosen} />
        </section>
      </Box>
      <MeetForm slug={slug} artistKey={artistKey} chosen={chosen} isClosed={!free.length} onTaken={take} />
    </Card>
  )
}
