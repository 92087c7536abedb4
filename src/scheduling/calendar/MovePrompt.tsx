/*
 * Saves a dragged shift and draws the prompt that asks about it. The save treats the drag as an
 * edit of a form: it takes the times from before and after the drag, reads the shift again, and
 * joins the edit with what is stored by then. The prompt itself saves nothing; it shows the new
 * times and passes the choice to its caller, which also supplies the busy state and any failure.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useQueryClient } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { formatDate } from '@/core/dates/formatDate'
import { useAction } from '@/core/http/useAction'
import { holdsEdits, joinEdits } from '@/core/merge/joinEdits'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import { readShift } from '../common/decorateShift'
import { useNewHours } from '../common/shiftQuestions'
import { allShiftQueries, updateShift } from '../shared/shiftsApi'
import { isoWallDate, wallSpan } from '../shared/shiftTimes'
import { moveBody, type PlacedShift, placeShift, SHIFT_HOURS, timesForm, timesOf } from './placedShift'

/** Saves a move, and ends only when the shifts are loaded anew: until then the shift would jump back. */
export function useMoveSave(move: PlacedShift, successText: string) {
  const queryClient = useQueryClient()
  const newHours = useNewHours()
  // The form before the drag and after it; their difference is the edit. Moving 09:00–17:00 to
  // 10:00–18:00 on the same day changes both times but not the date.
  const [shown, moved] = [timesForm(placeShift(move.shift)), timesForm(move)]
  return useAction({
    read: () => readShift(move.shift, moved.date),
    questionBefore: (_, { shift }) => newHours.question(move.shift, shift, move),
    async mutationFn(_, { shift }) {
      // The third form comes from the shift as just read, so a change that someone else saved
      // meanwhile takes part in the join. SHIFT_HOURS ties the start to the end.
      const { date, startTime, endTime } = await joinEdits(shown, moved, timesForm(placeShift(shift)), SHIFT_HOURS)
      // Built on the freshly read shift, so the location, note and status sent along are the
      // stored ones and not those from when the drag began.
      return updateShift(shift.id, moveBody({ shift, ...wallSpan(date, startTime, endTime) }))
    },
    // True when the stored shift already has the moved times, which lets a save that did get
    // through be recognised.
    findDone: (_, { shift }) => holdsEdits(shown, moved, timesForm(placeShift(shift)), SHIFT_HOURS),
    successText,
    once: true,
    onSuccess() {
      newHours.sayOpen()
      // The promise has to be returned, or the save would not wait for the reload.
      return queryClient.invalidateQueries(allShiftQueries)
    },
  })
}

/** A prompt with this key starts afresh for each move. */
export const moveKey = ({ shift, start, end }: PlacedShift) => `${shift.id} ${start} ${end}`

interface Props {
  title: string
  move: PlacedShift
  isBusy: boolean
  failure: ReactNode
  onSave: () => void
  onCancel: () => void
  /** Further buttons. */
  children?: ReactNode
}

const floatingSx = {
  position: 'fixed',
  // Above the notice of the save before, which stands in the same corner.
  bottom: 88,
  insetInlineEnd: 16,
  zIndex: 'drawer',
  display: 'grid',
  gap: 1.5,
  width: 380,
  maxWidth: 'calc(100vw - 32px)',
  p: 2,
  border: 1,
  borderColor: 'divider',
  borderRadius: 1,
  bgcolor: 'background.paper',
  boxShadow: '0 8px 32px rgba(15, 23, 42, 0.3)',
}

/** Asks in the corner of the window what becomes of a dragged shift. */
export function MovePrompt({ title, move, isBusy, failure, onSave, onCancel, children }: Props) {
  // Counts as unsaved for as long as the prompt is mounted, so the caller must remove it once the
  // move is saved or dropped.
  useUnsavedGuard(() => true)
  return (
    <Box component="section" aria-label={title} sx={floatingSx}>
      <div role="status">
        <Typography sx={{ fontWeight: 700 }}>{title}</Typography>
        <Muted>
          {formatDate(isoWallDate(move.start))} · {timesOf(move)}
        </Muted>
      </div>
      {failure}
      <Row sx={{ gap: 0.5 }}>
        <Button variant="contained" disabled={isBusy} onClick={onSave}>
          Save
        </Button>
        <Button disabled={isBusy} onClick={onCancel}>
          Cancel
        </Button>
        {children}
      </Row>
    </Box>
  )
}
