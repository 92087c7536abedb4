import type { StaffRequest } from '../../business/staffRoutes'
import { round, sum } from '../../core/lists'

type Request = Pick<StaffRequest<unknown>, 'rows'>

/** Every goal is measured by the candidates whom the employee looks after. */
export function goalsOf({ rows }: Request, staffId: number) {
  const isOwn = ({ recruiter_id }: { recruiter_id: number | null }) => recruiter_id === staffId
  const reached = rows('candidates', isOwn).length
  return rows('recruiter_goals', isOwn).map((goal) => ({
    ...goal,
    progress: Math.round((100 * reached) / goal.target),
  }))
}

/** How far an employee's goals have come on average, in percent; nothing for somebody who was set none. */
export function goalCompletion(request: Request, staffId: number) {
  const goals = goalsOf(request, staffId)
  return goals.length > 0 ? round(sum(goals, ({ progress }) => Math.min(100, progress)) / goals.length, 1) : undefined
}
