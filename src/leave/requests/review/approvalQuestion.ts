/*
 * Gathers what approving a leave would upset, lost shifts and visits, into one question for the
 * manager. Null means there is nothing to ask.
 */
import type { QueryClient } from '@tanstack/react-query'
import { knownTeamTime, visitsDuring } from '@/busy/shared/visits'
import { addDays } from '@/core/dates/formatDate'
import { startMillis } from '@/core/dates/startMillis'
import type { Change } from '@/core/ui/ask'
import { lostShiftLines } from '../../shared/lostShift'
import type { ManagedLeave } from '../managedLeave'

export async function approvalQuestion(client: QueryClient, leave: ManagedLeave, zone: string): Promise<Change | null> {
  const { recruiter_id, start_date, start_time, end_time } = leave
  if (!start_date) return null
  const end_date = leave.end_date || start_date
  // Without an end time the span runs to the midnight after the last day: Monday to Tuesday ends
  // on Wednesday at 00:00 in the given zone.
  const span = [
    startMillis(start_date, start_time || '00:00', zone),
    end_time ? startMillis(end_date, end_time, zone) : startMillis(addDays(end_date, 1), '00:00', zone),
  ] as const
  const lines = [
    ...(await lostShiftLines(leave, recruiter_id)),
    ...(await visitsDuring(await knownTeamTime(client), [[recruiter_id, span]], 'this leave')),
  ]
  return lines.length ? { title: 'Approve this leave?', confirmLabel: 'Approve', text: lines.join('\n') } : null
}
