/*
 * Defines the stored rows of the training area, the blank values new rows start from, and the
 * limits the routes apply. Rows refer to one another by id: resources and items point to assets,
 * questions and items to quizzes, items and assignments to programs. The store's Tables interface
 * is extended here, which ties each table name to its row type. The route modules spread a NEW_
 * value under the request body, so a field added to such a row needs its default here.
 */
import type { TrainingAssetType } from '@/training/content/asset'
import type { TrainingItem, TrainingItemType, TrainingProgressStatus } from '@/training/content/item'
import type { ProgramKind } from '@/training/programs/program'
import type { QuizOption } from '@/training/quizzes/quiz'
import type { StoredAudience } from '../business/audience'
import type { tenantTables } from '../business/staffRoutes'
import type { OfTenant } from '../core/store'

interface Described extends OfTenant {
  description: string
  category: string
  is_active: boolean
}

export interface StoredAsset extends Described {
  asset_type: TrainingAssetType
  title: string
  external_url: string
  /**
   * Whole seconds, though the form sends minutes; 0 gives no duration label.
   */
  duration_seconds: number
  file_id: number | null
}

/**
 * Empty overrides and an empty category mean that the asset's own values are shown.
 */
export interface StoredResource extends OfTenant, StoredAudience {
  asset_id: number
  title_override: string
  description_override: string
  category: string
  is_published: boolean
  is_archived: boolean
  /** The employees who have opened it. */
  viewer_ids: number[]
  shared_by: string
  created_at: string
  updated_at: string
}

export interface StoredQuiz extends Described {
  title: string
  passing_score_percent: number
  /**
   * Starts at 1 and goes up when the quiz is saved again or one of its questions is added, changed
   * or removed.
   */
  version: number
}

export interface StoredQuestion extends OfTenant {
  quiz_id: number
  question_text: string
  options: Required<QuizOption>[]
}

export interface StoredProgram extends Described {
  kind: ProgramKind
  name: string
}

export interface StoredItem extends OfTenant {
  program_id: number
  item_type: TrainingItemType
  /**
   * Which of the two ids must be filled depends on item_type: asset_id for a video or document,
   * quiz_id for a quiz.
   */
  asset_id: number | null
  quiz_id: number | null
  title_override: string
  description_override: string
  acknowledgement_text: string
  is_required: boolean
  sort_order: number
  live_session_json: TrainingItem['live_session_json']
}

export interface StoredAttempt {
  /** As they were when the attempt began. */
  questions: StoredQuestion[]
  passing_score_percent: number
  submitted_at: string | null
  score_percent: number | null
  passed: boolean
}

export interface StoredProgress {
  status: TrainingProgressStatus
  progress_percent?: number
  watched_seconds?: number
  last_position_seconds?: number
  attempts?: StoredAttempt[]
}

/**
 * An item without an entry in progress reads as not started, so adding an item to the set needs no
 * change here.
 */
export interface StoredAssignment extends OfTenant {
  employee_id: number
  set_id: number
  source_type: 'manual' | 'department'
  /** By item id. */
  progress: Record<number, StoredProgress>
}

export interface StoredRule extends OfTenant {
  department_id: number
  set_id: number
  is_active: boolean
}

declare module '../core/store' {
  interface Tables {
    training_assets: StoredAsset
    learning_resources: StoredResource
    training_quizzes: StoredQuiz
    quiz_questions: StoredQuestion
    training_programs: StoredProgram
    training_items: StoredItem
    training_assignments: StoredAssignment
    department_set_rules: StoredRule
  }
}

export const TRAINING_TABLES = [
  'training_assets',
  'learning_resources',
  'training_quizzes',
  'quiz_questions',
  'training_programs',
  'training_items',
  'training_assignments',
  'department_set_rules',
] as const

export type Tenant = ReturnType<typeof tenantTables>

export const TRAINING = '/manager/training'

const DESCRIBED = { description: '', category: '', is_active: true }

export const NEW_ASSET: Omit<StoredAsset, keyof OfTenant> = {
  ...DESCRIBED,
  asset_type: 'video_link',
  title: '',
  external_url: '',
  duration_seconds: 0,
  file_id: null,
}

export const NEW_QUIZ = { ...DESCRIBED, title: '', passing_score_percent: 80, version: 1 }

export const NEW_PROGRAM = { ...DESCRIBED, name: '' }

/**
 * The sort_order of 0 does not last: appendItem replaces it with the next free place.
 */
export const NEW_ITEM: Omit<StoredItem, keyof OfTenant | 'program_id'> = {
  item_type: 'video',
  asset_id: null,
  quiz_id: null,
  title_override: '',
  description_override: '',
  acknowledgement_text: '',
  is_required: true,
  sort_order: 0,
  live_session_json: null,
}

/**
 * A new resource is published unless the body says otherwise, and asset_id 0 makes the first real
 * asset count as a change in changedResource.
 */
export const NEW_RESOURCE: Omit<StoredResource, keyof OfTenant | 'shared_by' | 'created_at' | 'updated_at'> = {
  asset_id: 0,
  title_override: '',
  description_override: '',
  category: '',
  department_ids: [],
  employee_ids: [],
  is_published: true,
  is_archived: false,
  viewer_ids: [],
}

/**
 * Extensions are lower case and start with a dot, because the upload route compares them with the
 * end of a lower-cased file name. The overview route sends this object out as well.
 */
export const CAPABILITIES = {
  hosted_video_message: 'Hosted video upload is not part of this release. Link to your videos instead.',
  document_allowed_extensions: ['.pdf', '.doc', '.docx', '.txt', '.rtf', '.png', '.jpg', '.jpeg'],
  document_max_mb: 25,
}
