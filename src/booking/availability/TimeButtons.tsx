/*
 * Draws a day's start times as buttons and passes the clicked one to the parent, which holds the
 * selection. Without a date it shows a prompt, and during loading only placeholder rows. After
 * that a failure alert or a notice of no open times may stand above the buttons. Times that cannot
 * be booked are still drawn, but disabled.
 */
import InfoOutlined from '@mui/icons-material/InfoOutlined'
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Tooltip from '@mui/material/Tooltip'
import Typography from '@mui/material/Typography'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { isSlotBookable } from '../shared/slot_picker/slotRules'
import { TimeButton } from '../shared/slot_picker/TimeButton'
import { type MergedTimeSlot, openTimes } from './mergedTimes'
import { timeButtonTexts } from './timeLabels'
import type { DayTimes } from './useDayTimes'

interface Props {
  /**
   * Carries the times along with their loading state, error, zone and retry, so all of them
   * describe the same request.
   */
  day: DayTimes
  date: string | null
  /**
   * Compared with each time's key, so a selection survives a reload that brings new objects with
   * the same keys; null marks none.
   */
  selectedKey: string | null
  onSelect: (time: MergedTimeSlot) => void
  /** One time a row, as in a drawer. */
  isList?: boolean
}

/** The start times of a day, to choose one. */
export function TimeButtons({ day, date, selectedKey, onSelect, isList = false }: Props) {
  // Comes before the loading check, so without a date the prompt shows whatever state the day is
  // in.
  if (!date) return <Typography>Select a date to view available times.</Typography>
  if (day.isLoading) return <LoadingRows label="Loading available times" />
  // After an error an empty list does not prove that the day is full, so the notice is held back
  // and only the failure is told.
  const isClosed = !day.error && !openTimes(day.times).length
  return (
    <>
      <FailureAlert of={day} fallback="Unable to load availability." onRetry={day.retry} />
      {isClosed && <Alert severity="info">No available times for this date. Choose another day.</Alert>}
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1, mt: day.error || isClosed ? 2 : 0 }}>
        {day.times.map((time) => {
          const isSelected = time.key === selectedKey
          // The label depends on the selection too, so it is worked out anew for each button at
          // every render.
          const { title, label, variesByProvider } = timeButtonTexts(time, day.zone, isSelected)
          return (
            <Box key={time.key} component="span" title={title} sx={{ width: isList ? '100%' : undefined }}>
              <TimeButton
                isChosen={isSelected}
                fullWidth={isList}
                disabled={!isSlotBookable(time)}
                onClick={() => onSelect(time)}
              >
                <bdi>{label}</bdi>
                {variesByProvider && (
                  <Tooltip title="Seats left may vary by provider.">
                    <InfoOutlined aria-label="Seats left are per provider." sx={{ fontSize: 16, ml: 0.5 }} />
                  </Tooltip>
                )}
              </TimeButton>
            </Box>
          )
        })}
      </Box>
    </>
  )
}
