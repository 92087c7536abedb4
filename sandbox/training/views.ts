/*
 * Turns stored training rows into the shapes the screens read, resolving ids to the rows they
 * point to. The functions inside trainingViews build on one another: items contain assets and
 * quizzes, programs and assignments contain items, and resources contain an asset. Display titles
 * and assignment statuses are derived at reading time and not written back. The helpers at the end
 * count, filter and collect categories for the list routes.
 */
import type { ProgressItem, TrainingProgressRow } from '@/training/assignments/assignment'
import type { TrainingAsset } from '@/training/content/asset'
import { itemKindLabel, type TrainingItem } from '@/training/content/item'
import { isCompleted, isRequired, requiredProgressOf } from '@/training/content/progress'
import { inItemOrder, type TrainingProgram } from '@/training/programs/program'
import type { TrainingQuiz } from '@/training/quizzes/quiz'
import type { LearningResource } from '@/training/resources/resource'
import { scanFields } from '../business/files'
import type { Backend } from '../core/backend'
import type {
  StoredAsset,
  StoredAssignment,
  StoredItem,
  StoredProgram,
  StoredProgress,
  StoredQuiz,
  StoredResource,
  Tenant,
} from './tables'

const TRACKED_LINKS = {
  youtube: /^https?:\/\/([\w-]+\.)*(youtube\.com|youtu\.be)\//i,
  vimeo: /^https?:\/\/([\w-]+\.)*vimeo\.com\//i,
}

function progressedItem(item: TrainingItem, stored: StoredProgress = { status: 'not_started' }): ProgressItem {
  const { attempts = [], ...progress } = stored
  const latest = attempts.at(-1)
  // Picks three fields, so the questions stored with the attempt, correct options included, do not
  // go out with the progress.
  const latest_attempt = latest && {
    passed: latest.passed,
    submitted_at: latest.submitted_at,
    score_percent: latest.score_percent,
  }
  return { ...item, progress, quiz_attempts: { attempt_count: attempts.length, latest_attempt } }
}

/** A tenant's records as the screens read them. Make it after a change: it remembers the items of each set. */
export function trainingViews(backend: Backend, { rows, find }: Tenant) {
  // company_id is taken out and file_id held back, so neither appears in the result.
  function asset({ company_id: _, file_id, ...stored }: StoredAsset): TrainingAsset {
    if (stored.asset_type === 'video_hosted') return { ...stored, tracking_mode: 'hosted_future' }
    if (stored.asset_type === 'video_link') {
      // The key of the first matching pattern is the provider; a link that matches neither has
      // none and becomes view_only.
      const video_provider = Object.entries(TRACKED_LINKS).find(([, pattern]) => pattern.test(stored.external_url))?.[0]
      // Rounded up, so 90 seconds read as 2 min; 0 seconds give an empty label.
      const duration_label = stored.duration_seconds ? `${Math.ceil(stored.duration_seconds / 60)} min` : ''
      return {
        ...stored,
        video_provider,
        duration_label,
        tracking_mode: video_provider ? 'tracked_embed' : 'view_only',
      }
    }
    if (!file_id) return { ...stored, has_file: false }
    const file = find('stored_files', file_id)
    const scan = scanFields(backend, file)
    return { ...stored, ...scan, has_file: true, file_name: file.name, mime_type: file.content_type }
  }

  const questionsOf = (quizId: number | null) => rows('quiz_questions', ({ quiz_id }) => quiz_id === quizId)

  const quiz = (stored: StoredQuiz): TrainingQuiz => ({ ...stored, question_count: questionsOf(stored.id).length })

  function item(stored: StoredItem): TrainingItem {
    const content = {
      asset: stored.asset_id ? asset(find('training_assets', stored.asset_id)) : null,
      quiz: stored.quiz_id ? quiz(find('training_quizzes', stored.quiz_id)) : null,
    }
    // The asset is preferred when a row has both. In the two display fields, an empty override
    // falls through because || treats an empty string as missing.
    const source = content.asset ?? content.quiz
    const display_title = stored.title_override || source?.title || itemKindLabel(stored.item_type)
    return {
      ...stored,
      ...content,
      display_title,
      display_description: stored.description_override || source?.description,
    }
  }

  // Shared by the views of one trainingViews call, so many assignments of one set build its items
  // once. Items changed after that are not seen.
  const known = new Map<number, TrainingItem[]>()
  function itemsOf(programId: number) {
    const items =
      known.get(programId) ??
      inItemOrder(rows('training_items', ({ program_id }) => program_id === programId)).map(item)
    known.set(programId, items)
    return items
  }

  const program = (stored: StoredProgram): TrainingProgram => ({
    ...stored,
    items: itemsOf(stored.id),
    item_count: itemsOf(stored.id).length,
  })

  function assignment({ id, employee_id, set_id, source_type, progress }: StoredAssignment) {
    const [set, employee] = [find('training_programs', set_id), find('staff', employee_id)]
    const items = itemsOf(set_id).map((entry) => progressedItem(entry, progress[entry.id]))
    // An entry for a current item is enough for in_progress, whatever its status; entries of items
    // since removed from the set do not count.
    const unfinished = items.some(({ id: itemId }) => progress[itemId]) ? 'in_progress' : 'not_started'
    const row = {
      assignment_id: id,
      employee_name: employee.full_name,
      department: employee.department_id ? find('departments', employee.department_id).name : '',
      training_set_name: set.name,
      source_type,
      status: requiredProgressOf(items).percent === 100 ? 'completed' : unfinished,
      required_item_count: items.filter(isRequired).length,
      completed_required_count: items.filter(isRequired).filter(isCompleted).length,
      items,
    } satisfies TrainingProgressRow
    return { ...row, description: set.description, training_set_description: set.description }
  }

  /** What both sides may know of it. */
  function resource(stored: StoredResource): LearningResource {
    const shared = asset(find('training_assets', stored.asset_id))
    return {
      id: stored.id,
      asset: shared,
      title: stored.title_override || shared.title,
      description: stored.description_override || shared.description,
      category: stored.category || shared.category,
      shared_by: stored.shared_by,
      shared_date: stored.created_at,
    }
  }

  return { asset, quiz, questionsOf, itemsOf, program, assignment, resource }
}

/**
 * An empty category becomes [], which flatMap drops, and the Set removes repeats: Safety, an empty
 * one and Safety give a single Safety. The order is that of first appearance.
 */
export const categoriesOf = (records: { category: string }[]) => [
  ...new Set(records.flatMap(({ category }) => category || [])),
]

/**
 * The test's result counts by truthiness, which lets an optional flag such as is_correct be
 * returned directly.
 */
export const countWhere = <Item>(items: Item[], test: (item: Item) => unknown) => items.filter(test).length

export const countByStatus = (assignments: TrainingProgressRow[]) => ({
  completed: countWhere(assignments, ({ status }) => status === 'completed'),
  in_progress: countWhere(assignments, ({ status }) => status === 'in_progress'),
  not_started: countWhere(assignments, ({ status }) => status === 'not_started'),
})

/** A list's filters: one that is not set lets everything through. */
export const fitsQuery = (query: Record<string, string | undefined>, values: Record<string, unknown>) =>
  Object.entries(values).every(([name, value]) => !query[name] || query[name] === String(value))
