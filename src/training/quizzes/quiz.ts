/**
 * Describes quizzes as the back end delivers them, with most fields optional, and derives labels
 * and form values that fill the gaps.
 */
export interface QuizOption {
  id?: number
  option_text?: string
  is_correct?: boolean
  sort_order?: number
}

export interface QuizQuestion {
  id: number
  question_text?: string
  options?: QuizOption[]
}

export interface TrainingQuiz {
  id: number
  title?: string
  description?: string
  category?: string
  passing_score_percent?: number | null
  is_active?: boolean
  /** Raised by the back end with every change of a question. */
  version?: number
  question_count?: number
  /** Lists leave them out. */
  questions?: QuizQuestion[]
}

/**
 * A version of 0 is shown as v1, just like a missing one.
 */
export const versionLabel = ({ version }: TrainingQuiz) => `v${version || 1}`

export const questionCountLabel = ({ question_count }: TrainingQuiz) => `${question_count ?? 0} question(s)`

export const hasQuestions = ({ question_count }: TrainingQuiz) => (question_count ?? 0) > 0

/**
 * Defaults depend on the id: a new quiz starts active and in "Onboarding", while a stored quiz
 * without these values gets an empty category and inactive.
 */
export const quizFormOf = (quiz: Partial<TrainingQuiz>) => ({
  title: quiz.title ?? '',
  description: quiz.description ?? '',
  category: quiz.category ?? (quiz.id ? '' : 'Onboarding'),
  passing_score_percent: (quiz.passing_score_percent ?? 80) as number | null,
  is_active: quiz.id ? Boolean(quiz.is_active) : true,
})

export type QuizForm = ReturnType<typeof quizFormOf>
