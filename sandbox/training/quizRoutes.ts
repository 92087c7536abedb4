/*
 * Serves quizzes and their questions, which live in two tables and are answered together. Bodies
 * are checked by changedQuiz or questionFields before they are written. Saving an existing quiz,
 * or adding, changing or removing a question, then ends in nextVersion, which raises the quiz's
 * version and returns the fresh quiz. Creating a quiz leaves it at version 1.
 */
import type { QuizForm, QuizQuestion } from '@/training/quizzes/quiz'
import type { StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { only, pageOf } from '../core/lists'
import { refuse } from '../core/session'
import { NEW_QUIZ, type Tenant, TRAINING } from './tables'
import { categoriesOf, countWhere, trainingViews } from './views'

function changedQuiz(quiz: typeof NEW_QUIZ, body: Partial<QuizForm>) {
  // A body without a score gives NaN, which the range check below refuses, so a save must carry
  // the score even when it is unchanged.
  const passing_score_percent = Number(body.passing_score_percent)
  const saved = { ...quiz, ...only(body, ['title', 'description', 'category', 'is_active']), passing_score_percent }
  if (!saved.title.trim()) refuse(400, 'A title is required.')
  if (!(passing_score_percent >= 1 && passing_score_percent <= 100))
    refuse(400, 'The passing score must be between 1 and 100.')
  return saved
}

export function questionFields({ question_text = '', options = [] }: Partial<QuizQuestion>) {
  if (!question_text.trim()) refuse(400, 'Question text is required.')
  if (options.length < 2 || countWhere(options, ({ is_correct }) => is_correct) !== 1)
    refuse(400, 'A question needs at least two options, exactly one of them correct.')
  // Ids and order come from the place in the list, whatever the body sent: three options get ids 1
  // to 3 and sort_order 0 to 2. Moving an option therefore changes its id.
  const numbered = options.map(({ option_text = '', is_correct = false }, place) => ({
    id: place + 1,
    option_text,
    is_correct,
    sort_order: place,
  }))
  return { question_text, options: numbered }
}

export function quizRoutes(manager: StaffRoutes, backend: Backend) {
  const path = `${TRAINING}/quizzes`

  function answer(tenant: Tenant, id: unknown) {
    const { quiz, questionsOf } = trainingViews(backend, tenant)
    const stored = tenant.find('training_quizzes', id)
    return { quiz: { ...quiz(stored), questions: questionsOf(stored.id) } }
  }

  // Call it after the write, since its answer is read from the tables at once. The version goes up
  // by one per call, from 3 to 4 for example.
  function nextVersion(tenant: Tenant, id: number) {
    tenant.change('training_quizzes', id, { version: tenant.find('training_quizzes', id).version + 1 })
    return answer(tenant, id)
  }

  manager.get(path, (request) => {
    const all = request.rows('training_quizzes').reverse()
    return { ...pageOf(all.map(trainingViews(backend, request).quiz), request.query), categories: categoriesOf(all) }
  })
  manager.get(`${path}/:id`, (request) => answer(request, request.params.id))
  manager.post<QuizForm>(path, (request) =>
    answer(request, request.add('training_quizzes', changedQuiz(NEW_QUIZ, request.body)).id),
  )
  manager.put<QuizForm>(`${path}/:id`, (request) => {
    const stored = request.find('training_quizzes', request.params.id)
    request.change('training_quizzes', stored.id, changedQuiz(stored, request.body))
    return nextVersion(request, stored.id)
  })

  manager.post<QuizQuestion>(`${path}/:id/questions`, (request) => {
    const quiz_id = request.find('training_quizzes', request.params.id).id
    request.add('quiz_questions', { quiz_id, ...questionFields(request.body) })
    return nextVersion(request, quiz_id)
  })
  manager.put<QuizQuestion>(`${TRAINING}/quiz-questions/:id`, (request) =>
    nextVersion(request, request.change('quiz_questions', request.params.id, questionFields(request.body)).quiz_id),
  )
  manager.delete(`${TRAINING}/quiz-questions/:id`, (request) => {
    // quiz_id is read before the question is removed, because its quiz's version is still to be
    // raised.
    const { id, quiz_id } = request.find('quiz_questions', request.params.id)
    request.remove('quiz_questions', id)
    return nextVersion(request, quiz_id)
  })
}
