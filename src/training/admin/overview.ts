/*
 * Turns the back end's optional training figures into wording and choices for the admin screens:
 * upload limits, category names and a note about assignments. The functions are pure, share no
 * state and give a usable result even for an empty answer.
 */
import { formatNumber } from '@/core/format'
import { compareNames } from '@/core/i18n/compareNames'

export interface TrainingCapabilities {
  hosted_video_message?: string
  /** With or without the leading dot. */
  document_allowed_extensions?: string[]
  document_max_mb?: number
  document_max_bytes?: number
}

export interface TrainingOverview {
  summary?: Partial<Record<'assets' | 'quizzes' | 'collections' | 'assignments' | 'completed_assignments', number>>
  capabilities?: TrainingCapabilities
  categories?: string[]
}

/** Which documents may be uploaded, in words and for the file chooser. */
export function documentLimits(capabilities: TrainingCapabilities | undefined) {
  const extensions = (capabilities?.document_allowed_extensions ?? []).map((ending) => ending.replace(/^\./, ''))
  // An absent list and an empty one both join to '', so the usual types are named while `accept`
  // stays undefined and the chooser is not narrowed.
  const types = extensions.join(', ').toUpperCase() || 'PDF, DOC, DOCX, TXT, RTF, PNG, JPG, JPEG'
  const bytes = capabilities?.document_max_bytes
  // The megabyte figure wins. 0 or none falls through to the bytes, so 5,000,000 bytes read as
  // 4.8, and with neither figure the limit is 25.
  const megabytes = capabilities?.document_max_mb || (bytes ? formatNumber(bytes / 1024 ** 2, { digits: 1 }) : 25)
  return {
    text: `Supported: ${types}. Maximum size: ${megabytes} MB.`,
    // A chooser ignores an ending without its dot.
    accept: extensions.map((ending) => `.${ending}`).join(',') || undefined,
  }
}

export type DocumentLimits = ReturnType<typeof documentLimits>

const defaultTrainingCategories = ['Onboarding', 'New Hire', 'HR Policies', 'Safety', 'Cleaning', 'Customer Service']

/**
 * Sorts a fresh array, so `known` keeps its order. A name found in both lists appears once.
 */
export const trainingCategoryChoices = (known: readonly string[]) =>
  [...new Set([...known, ...defaultTrainingCategories])].filter(Boolean).sort(compareNames)

export const overviewNote = ({ summary }: TrainingOverview) =>
  summary?.assignments
    ? `${summary.assignments} assignment(s) exist, with ${summary.completed_assignments ?? 0} completed.`
    : 'Create library assets and reusable quizzes first. Training sets and assignments are intentionally deferred to keep this phase focused.'
