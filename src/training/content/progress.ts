import type { StatusColor } from '@/core/ui/StatusChip'
import type { TrainingItem, TrainingProgressStatus } from './item'

export const PROGRESS_STATUS_LABELS: Record<TrainingProgressStatus, string> = {
  not_started: 'Not started',
  in_progress: 'In progress',
  completed: 'Completed',
}

const TONES: Record<string, StatusColor> = { completed: 'success' }

/** A status as the props of a `StatusChip`. */
export const progressChip = (status: TrainingProgressStatus | undefined) => ({
  label: (status && PROGRESS_STATUS_LABELS[status]) || PROGRESS_STATUS_LABELS.not_started,
  color: TONES[status ?? ''] ?? 'default',
})

/** The share of a video, in percent, at which the back end completes it. */
export const WATCHED_ENOUGH = 90

type Counted = Pick<TrainingItem, 'item_type' | 'is_required' | 'progress'>

/** Nobody can complete a live session, so it is never required. */
export const isRequired = (item: Counted) => Boolean(item.is_required) && item.item_type !== 'live_session'

export const isCompleted = (item: Counted) => item.progress?.status === 'completed'

export const percentOf = (completed: number, total: number) => (total ? Math.round((100 * completed) / total) : 0)

/** Counts the required items, or all of them where none is required. */
export function requiredProgressOf(items: readonly Counted[]) {
  const counted = items.some(isRequired) ? items.filter(isRequired) : items
  const [completed, total] = [counted.filter(isCompleted).length, counted.length]
  return {
    percent: percentOf(completed, total),
    label: total ? `${completed} of ${total} required items complete` : 'No required items yet',
  }
}
