import { compareNames } from '@/core/i18n/compareNames'
import type { TrainingItem, TrainingProgressStatus } from '../content/item'
import { percentOf, requiredProgressOf } from '../content/progress'
import { isUsable, itemCountLabel, itemCountOf, type TrainingProgram } from '../programs/program'

/** One employee's assignment of one training set. */
export interface TrainingAssignment {
  assignment_id: number
  employee_name?: string
  training_set_name?: string
  department?: string
  /** "department" when a department's rule made it. */
  source_type?: string
  status?: TrainingProgressStatus
}

interface QuizAttemptOutcome {
  passed?: boolean
  /** Empty while the attempt is open. */
  submitted_at?: string | null
  score_percent?: number | null
}

export interface ProgressItem extends TrainingItem {
  quiz_attempts?: { attempt_count?: number; latest_attempt?: QuizAttemptOutcome | null }
}

export interface TrainingProgressRow extends TrainingAssignment {
  completed_required_count?: number
  required_item_count?: number
  items?: ProgressItem[]
}

export type TrainingProgressSummary = Partial<
  Record<'assignments' | 'completed' | 'in_progress' | 'quiz_attempts' | 'failed_quiz_attempts', number>
>

/** A standing rule: the employees of this department receive this set. */
export interface DepartmentSetRule {
  id: number
  department_id: number
  department_name?: string
  training_set_name?: string
  is_active?: boolean
}

/**
 * The sets that a department's rules stand for. A rule that was switched off stays listed, and must not come back with the
 * department's next save. Rules know their sets by name only, so both have to come in one answer: a set may be renamed.
 */
export function standingSetsOf(departmentId: number | '', rules: DepartmentSetRule[], sets: TrainingProgram[]) {
  const names = rules
    .filter((rule) => rule.is_active && rule.department_id === departmentId)
    .map(({ training_set_name }) => training_set_name)
  const count = (among: readonly unknown[], name: unknown) => among.filter((one) => one === name).length
  const offered = sets.map(({ name }) => name)
  return {
    set_ids: sets.filter(({ name }) => names.includes(name)).map(({ id }) => id),
    /** A name that more sets have than rules: nobody can tell which of them stands. */
    unclear: names.find((name) => count(offered, name) > count(names, name)),
  }
}

export interface DepartmentSyncResult {
  message?: string
  employees_evaluated?: number
  assignments_created?: number
  assignments_skipped_existing?: number
  assignments_skipped_manual_already_present?: number
}

/** Without required items all items count, as on the employee's own page. */
export const completionPercent = ({ completed_required_count, required_item_count, items }: TrainingProgressRow) =>
  required_item_count
    ? percentOf(completed_required_count ?? 0, required_item_count)
    : requiredProgressOf(items ?? []).percent

/** An attempt as the props of a `StatusChip`. */
export function attemptChip({ passed, submitted_at, score_percent }: QuizAttemptOutcome) {
  const score = score_percent === null || score_percent === undefined ? '' : ` · ${score_percent}%`
  if (passed) return { label: `Passed${score}`, color: 'success' } as const
  return submitted_at
    ? ({ label: `Not passed${score}`, color: 'warning' } as const)
    : ({ label: `Started${score}`, color: 'default' } as const)
}

export interface DepartmentRuleGroup {
  id: number
  name: string
  rules: DepartmentSetRule[]
}

export function departmentRuleGroups(rules: readonly DepartmentSetRule[]): DepartmentRuleGroup[] {
  const groups = new Map<string, DepartmentRuleGroup>()
  for (const rule of rules) {
    const key = String(rule.department_id)
    const group = groups.get(key) ?? { id: rule.department_id, name: rule.department_name ?? '', rules: [] }
    group.rules.push(rule)
    groups.set(key, group)
  }
  return [...groups.values()].sort((a, b) => compareNames(a.name, b.name))
}

export const trainingSetOption = (set: TrainingProgram) => ({
  value: set.id,
  label: [set.name, itemCountLabel(set), !set.is_active && 'inactive', !itemCountOf(set) && 'add items first']
    .filter(Boolean)
    .join(' · '),
  disabled: !isUsable(set),
})

export const syncResultText = (result: DepartmentSyncResult) =>
  `Evaluated ${result.employees_evaluated ?? 0} employee(s). Created ${result.assignments_created ?? 0}; ` +
  `skipped existing ${result.assignments_skipped_existing ?? 0}; ` +
  `skipped manual ${result.assignments_skipped_manual_already_present ?? 0}.`
