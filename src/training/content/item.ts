/*
 * Describes the entries that make up a training set, a collection or an assignment, and puts their
 * kinds into words. One table of kinds gives both the type of an entry and its wording, so a kind
 * added there is at once allowed, labelled and counted in summaries.
 */
import { countOf } from '@/core/format'
import type { TrainingQuiz } from '../quizzes/quiz'
import type { TrainingAsset } from './asset'

/**
 * The order here is the order in a summary: three documents and one video read "1 video · 3
 * documents", however the items are sorted.
 */
const ITEM_KINDS = {
  video: { label: 'Video', plural: 'videos' },
  document: { label: 'Document', plural: 'documents' },
  quiz: { label: 'Quiz', plural: 'quizzes' },
  acknowledgement: { label: 'Acknowledgement', plural: 'acknowledgements' },
  live_session: { label: 'Live session', plural: 'live sessions' },
}

export type TrainingItemType = keyof typeof ITEM_KINDS

export type TrainingProgressStatus = 'not_started' | 'in_progress' | 'completed'

export interface TrainingItemProgress {
  status?: TrainingProgressStatus
  /**
   * In percent, from 0 to 100, and not a share of 1.
   */
  progress_percent?: number | null
  watched_seconds?: number
  last_position_seconds?: number
}

/** An entry of a training set or a collection; in an assignment it carries the employee's progress. */
export interface TrainingItem {
  id: number
  item_type: TrainingItemType
  asset_id?: number | null
  quiz_id?: number | null
  asset?: TrainingAsset | null
  quiz?: TrainingQuiz | null
  title_override?: string
  description_override?: string
  display_title?: string
  display_description?: string
  acknowledgement_text?: string
  is_required?: boolean
  sort_order?: number | null
  live_session_json?: { title?: string; description?: string; scheduled_at?: string; meeting_link?: string } | null
  progress?: TrainingItemProgress | null
}

/**
 * An unknown type is shown as it is and a missing one as "Item"; a fallback that the caller passes
 * replaces both.
 */
export const itemKindLabel = (type: string | undefined, fallback = type || 'Item') =>
  ITEM_KINDS[type as TrainingItemType]?.label ?? fallback

/** "2 videos · 1 quiz" */
export const itemKindSummary = (items: readonly TrainingItem[]) =>
  Object.entries(ITEM_KINDS)
    .flatMap(([type, { label, plural }]) => {
      // A kind without items gives an empty list, which flatMap drops, so no "0 quizzes" appears.
      // Items of an unknown type are not counted at all.
      const count = items.filter(({ item_type }) => item_type === type).length
      return count ? countOf(count, label.toLowerCase(), plural) : []
    })
    .join(' · ')
