/*
 * Works out whether applying a run again would make shifts anew that it made before, and words the
 * question for the manager. It reads the run afresh, keeps the selected suggestions already marked
 * as applied, and compares them with the shifts now stored around them.
 */
import { hasShiftConflict, listShiftsAround } from '@/busy/shared/plans'
import { listIn } from '@/core/http/listIn'
import type { Change } from '@/core/ui/ask'
import type { ShiftSuggestion } from '../shared/smartShiftRecords'
import { linesOf } from '../templates/templateAssignment'
import type { NameOf } from './notices'
import { plannerApi } from './smartShiftQueries'

export const isApplied = ({ status }: ShiftSuggestion) => status?.toLowerCase() === 'applied'

/** Asked before a run is applied again; null unless it would bring back shifts that somebody has deleted or moved since. */
export async function remakingQuestion(
  runId: string,
  selected: ReadonlySet<string>,
  nameOf: NameOf,
): Promise<Change | null> {
  const { data } = await plannerApi.getRun(runId)
  const made = listIn<ShiftSuggestion>(data?.suggestions)
    .filter((one) => isApplied(one) && selected.has(one.suggestion_id))
    .map(({ recruiter_id, date, start_time, end_time, timezone }) => {
      const employeeId = Number(recruiter_id)
      // The zone list holds just this employee with the suggestion's own time zone, so the
      // conflict check below uses that one.
      return { employeeId, date, start: start_time, end: end_time, zone: [{ id: employeeId, timezone }] }
    })
  // With nothing applied before there is nothing to remake, and the lookup of stored shifts is
  // spared.
  if (!made.length) return null
  const stored = await listShiftsAround(made)
  // A stored shift that conflicts with the plan counts as the plan still being there. Only plans
  // that meet no such shift go into the question.
  const gone = made.filter((plan) => !hasShiftConflict(plan, stored, plan.zone))
  if (!gone.length) return null
  return {
    title: 'Make these shifts again?',
    text: `This run has made them before. They were deleted or moved since:\n${linesOf(gone, (id) => nameOf(id))}`,
    confirmLabel: 'Make again',
  }
}
