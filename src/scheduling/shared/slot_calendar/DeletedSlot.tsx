/*
 * Tells the user that bookable hours were deleted and, where `isAddable` allows it, offers a
 * button that posts the same hours again. The request is built from the slot's own start and end,
 * and `onTakenBack` runs once it succeeds.
 */
import Button from '@mui/material/Button'
import { apiClient } from '@/core/http/apiClient'
import { useAction } from '@/core/http/useAction'
import { type FreeSlot, isAddable, slotText } from './changedSlot'
import { wallClock } from './slotDay'

interface Props {
  slot: FreeSlot
  mayAdd: boolean
  onTakenBack: () => void
}

/** What to say of a slot that is gone, with the way back. */
export function DeletedSlot({ slot, mayAdd, onTakenBack }: Props) {
  const { recruiter_id, startMs, endMs } = slot
  const [date, start_time] = wallClock(startMs).split('T')
  // The end keeps only what follows "yyyy-MM-ddT". The duration is in minutes: 09:00 to 10:30
  // gives 90.
  const times = { date, start_time, end_time: wallClock(endMs).slice(11), duration: (endMs - startMs) / 60_000 }
  const adding = useAction({
    mutationFn: () => apiClient.post('/set-daily-availability', { recruiter_id, ...times, cooling_time: 0 }),
    // What is open already is not opened again.
    isRepeatable: true,
    successText: 'Clients can book these hours again.',
    failureText: 'These hours could not be added again.',
    onSuccess: onTakenBack,
  })
  return (
    <>
      Bookable hours deleted: {slotText(slot)}.{' '}
      {isAddable(slot, mayAdd) && (
        <Button color="inherit" size="small" loading={adding.isPending} onClick={() => adding.run()}>
          Take it back
        </Button>
      )}
    </>
  )
}
