/*
 * Holds the rules of the question form: how it is filled, changed, checked and turned into a
 * request body. All functions return new objects and leave their input alone. The dialog and the
 * API call share checkQuestionForm, so both apply the same conditions.
 */
import type { QuizQuestion } from './quiz'

export const FEWEST_OPTIONS = 2

/**
 * One object is shared by all blank rows, so it must be copied rather than changed in place.
 */
export const BLANK_OPTION = { option_text: '', is_correct: false }

type OptionForm = typeof BLANK_OPTION

export interface QuestionForm {
  question_text: string
  options: OptionForm[]
}

/**
 * Marks one option and clears the rest; an index outside the list leaves none marked.
 */
export const withCorrect = (options: OptionForm[], correct: number) =>
  options.map((option, index) => ({ ...option, is_correct: index === correct }))

/**
 * Removing the marked option passes the mark to the first one left: from A, B (correct), C,
 * removing index 1 gives A (correct), C.
 */
export function withoutOption(options: OptionForm[], removed: number) {
  const left = options.filter((_, index) => index !== removed)
  return left.some(({ is_correct }) => is_correct) ? left : withCorrect(left, 0)
}

export function questionFormOf(question: Partial<QuizQuestion>): QuestionForm {
  if (!question.id) return { question_text: '', options: withCorrect(Array(4).fill(BLANK_OPTION), 0) }
  const options = (question.options ?? []).map(({ option_text, is_correct }) => ({
    option_text: option_text ?? '',
    is_correct: Boolean(is_correct),
  }))
  // Stored questions with fewer than two options are padded with unmarked blanks.
  while (options.length < FEWEST_OPTIONS) options.push(BLANK_OPTION)
  return { question_text: question.question_text ?? '', options }
}

/** Options without a text are left out; the others keep their places. */
export const questionBody = ({ question_text, options }: QuestionForm) => ({
  question_text: question_text.trim(),
  options: options
    .map(({ option_text, is_correct }, sort_order) => ({ option_text: option_text.trim(), is_correct, sort_order }))
    .filter(({ option_text }) => option_text),
})

const NO_TEXT = { step: 'add question text', refusal: 'Question text is required.' }
const TOO_FEW_OPTIONS = {
  step: 'type at least two answer options',
  refusal: 'Add at least two answer options before saving the question.',
}
const NONE_CORRECT = {
  step: 'choose one correct answer',
  refusal: 'Choose one correct answer before saving the question.',
}

/** What is still to be done before the question can be saved. */
export function checkQuestionForm(form: QuestionForm) {
  // Checking the trimmed body means that a marked option without text does not count as correct.
  const { question_text, options } = questionBody(form)
  // The order matters: saveQuestion reports the first problem.
  return [
    !question_text && NO_TEXT,
    options.length < FEWEST_OPTIONS && TOO_FEW_OPTIONS,
    !options.some(({ is_correct }) => is_correct) && NONE_CORRECT,
  ].filter((problem) => problem !== false)
}
