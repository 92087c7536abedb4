import { isRecord } from '@/core/isRecord'

export interface OnboardingTask {
  /** A task without one is shown, but cannot be ticked. */
  id?: number | string
  title: string
  description?: string
  /** Everything but "done" is open. */
  status?: string
  category?: string
  due_day_offset?: number | null
}

interface OnboardingPlan {
  tasks: OnboardingTask[]
}

type RawTask = OnboardingTask & { task_id?: OnboardingTask['id'] }

/** The plan of an answer; null when the tenant has none. */
export function readOnboardingPlan(body: unknown): OnboardingPlan | null {
  const plan = isRecord(body) && body.plan
  if (!isRecord(plan)) return null
  const tasks: RawTask[] = Array.isArray(plan.tasks) ? plan.tasks : []
  return { ...plan, tasks: tasks.map((task) => ({ ...task, id: task.id ?? task.task_id ?? undefined })) }
}

export const isDone = ({ status }: OnboardingTask) => status === 'done'

export const isPlanDone = (plan: OnboardingPlan | null) => plan?.tasks.every(isDone) ?? false

/** The groups in the order of their first tasks. */
export function tasksByCategory({ tasks }: OnboardingPlan): [string, OnboardingTask[]][] {
  const groups = new Map<string, OnboardingTask[]>()
  for (const task of tasks) {
    const category = (task.category || 'General').replace(/(^|\s)\S/g, (first) => first.toUpperCase())
    groups.set(category, [...(groups.get(category) ?? []), task])
  }
  return [...groups]
}
