import { queryOptions } from '@tanstack/react-query'
import { visitsDuring } from '@/busy/shared/visits'
import { addDays } from '@/core/dates/formatDate'
import { startMillis } from '@/core/dates/startMillis'
import { lostShiftLines } from '../../shared/lostShift'
import { leaveIdOf, type ManagedLeave } from '../managedLeave'

/**
 * Of some hours without a time of day nobody can tell which visits they meet, and clients also book hours beside a shift:
 * then the whole day counts.
 */
function spanOf({ duration_mode, start_date, end_date, start_time, end_time }: ManagedLeave, zone: string) {
  const first = start_date ?? ''
  const last = end_date || first
  const [from, until] = duration_mode === 'shift_linked' ? [] : [start_time, end_time]
  return [
    startMillis(first, from || '00:00', zone),
    until ? startMillis(last, until, zone) : startMillis(addDays(last, 1), '00:00', zone),
  ] as const
}

const STOPS_APPROVAL = 'The leave can be approved once they are moved or given to somebody else.'

/** What to say of the visits and interviews that a leave meets, and of a shift that it is for no longer. */
export const leaveClashesQuery = (leave: ManagedLeave, zone: string) =>
  queryOptions({
    queryKey: ['leave-clashes', leaveIdOf(leave), zone],
    async queryFn({ client }) {
      const { recruiter_id, start_date, end_date } = leave
      const during = end_date && end_date !== start_date ? 'this leave' : 'that day'
      const [lostShift, visits] = await Promise.all([
        lostShiftLines(leave, recruiter_id),
        visitsDuring(client, [[recruiter_id, spanOf(leave, zone)]], during, STOPS_APPROVAL),
      ])
      return { lostShift, visits }
    },
    // Whoever moves the visits in another tab comes back to see them gone.
    refetchOnWindowFocus: ({ state }) => Boolean(state.data?.visits.length),
  })
