/*
 * Sends quiz and question changes to the training back end; questions are checked before a request
 * is made.
 */
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { saveRecord, TRAINING } from '../admin/trainingApi'
import type { RecordAnswer } from '../admin/useSelectedRecord'
import { checkQuestionForm, type QuestionForm, questionBody } from './questionForm'
import type { QuizForm, TrainingQuiz } from './quiz'

export type QuizAnswer = RecordAnswer<TrainingQuiz>

export const quizzesApi = {
  // A passing score of null is sent as an empty string.
  save: (id: number | undefined, form: QuizForm) =>
    saveRecord<QuizAnswer>('quizzes', id, { ...form, passing_score_percent: form.passing_score_percent ?? '' }),

  // The first unmet condition is thrown as a UserError. An existing question is addressed by its
  // own id alone; quizId matters just for a new one.
  async saveQuestion(quizId: number, id: number | undefined, form: QuestionForm) {
    const [problem] = checkQuestionForm(form)
    if (problem) throw new UserError(problem.refusal)
    return bodyOf(
      id
        ? apiClient.put<QuizAnswer>(`${TRAINING}/quiz-questions/${id}`, questionBody(form))
        : apiClient.post<QuizAnswer>(`${TRAINING}/quizzes/${quizId}/questions`, questionBody(form)),
    )
  },

  removeQuestion: (id: number) => bodyOf(apiClient.delete<QuizAnswer>(`${TRAINING}/quiz-questions/${id}`)),
}
