/*
 * Lets employees work through their assigned training and open the resources shared with them.
 * Each item route first resolves the assignment and item from the path, which checks that they
 * belong to the caller, and then saves progress through the `record` function it gets back. That
 * function also builds the answer, so the client receives the updated assignment with each step.
 * Quizzes keep their attempts inside the same progress entry, while resources only remember who
 * has opened them.
 */
import { percentOf, WATCHED_ENOUGH } from '@/training/content/progress'
import type { ItemAnswer, MyResourceList, MyTrainingList } from '@/training/my_training/myTrainingApi'
import type { VideoProgressReport } from '@/training/player/useTrackedPlayback'
import { reaches } from '../business/audience'
import { fileUrl } from '../business/files'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { pageOf } from '../core/lists'
import { refuse } from '../core/session'
import { applyRules } from './assignmentRoutes'
import { cleanFileOf, resourceStatus } from './libraryRoutes'
import { CAPABILITIES, type StoredAttempt, type StoredItem, type StoredProgress } from './tables'
import { countByStatus, countWhere, trainingViews } from './views'

const ITEM = '/employee/my-training/:assignment/items/:item'
/**
 * The most seconds that a single progress report can add.
 */
const LONGEST_HEARTBEAT = 10

/**
 * Leaves out the body so that the helpers accept requests whatever body type their route declares.
 */
type Request = Omit<StaffRequest, 'body'>

/** The item that the path names, in one of the caller's own assignments. */
function assignedItem(backend: Backend, request: Request, ...kinds: StoredItem['item_type'][]) {
  const { find, change, params, me } = request
  const [assignment, item] = [find('training_assignments', params.assignment), find('training_items', params.item)]
  // Checking the item against the assigned set matters as much as checking the owner: without it,
  // progress could be saved for an item of another program.
  if (assignment.employee_id !== me.id || item.program_id !== assignment.set_id) refuse(404, 'Not found.')
  // Naming no kinds allows every kind, as `start` does.
  if (kinds.length && !kinds.includes(item.item_type)) refuse(400, 'This item does not allow that.')
  const progress = assignment.progress[item.id] ?? { status: 'not_started' }

  /** What is completed stays so. */
  function record(changes: Partial<StoredProgress>, completes = false): ItemAnswer {
    // An employee who passed a quiz and then fails a retake therefore keeps the item completed.
    const status = completes || progress.status === 'completed' ? 'completed' : 'in_progress'
    // The whole progress map is written back, so the other items have to be spread in. `status`
    // comes last, which keeps `changes` from overriding the rule above.
    const saved = change('training_assignments', assignment.id, {
      progress: { ...assignment.progress, [item.id]: { ...progress, ...changes, status } },
    })
    const view = trainingViews(backend, request).assignment(saved)
    return { assignment: view, progress: view.items.find(({ id }) => id === item.id)?.progress ?? undefined }
  }

  return { item, progress, record }
}

function itemRoutes(employee: StaffRoutes, backend: Backend) {
  // Saves no details, only moves an item that was not started to in progress.
  employee.post(`${ITEM}/start`, (request) => assignedItem(backend, request).record({}))

  employee.post(`${ITEM}/confirm`, (request) => {
    const { item, record } = assignedItem(backend, request, 'document', 'acknowledgement')
    // Called for its refusal alone; the result is not needed. Acknowledgements without an asset
    // and documents without a file skip it.
    if (item.asset_id && request.find('training_assets', item.asset_id).file_id)
      cleanFileOf(backend, request, item.asset_id)
    return { ...record({}, true), message: 'Training item completed.' }
  })

  employee.get(`${ITEM}/document`, (request) => {
    const { item, record } = assignedItem(backend, request, 'document')
    // The address is worked out before `record` runs, so a refused file leaves the progress as it
    // was.
    return { url: fileUrl(backend, cleanFileOf(backend, request, item.asset_id)), ...record({}) }
  })

  // Only the seconds of heartbeats count; where the playhead stands does not.
  employee.post<VideoProgressReport>(`${ITEM}/video-progress`, (request) => {
    const { progress, record } = assignedItem(backend, request, 'video')
    const {
      duration_seconds: duration = 0,
      watched_seconds_delta: delta = 0,
      position_seconds,
      event_type,
    } = request.body
    // A report of 45 seconds adds 10, and a negative one adds nothing.
    const watched_seconds = (progress.watched_seconds ?? 0) + Math.max(0, Math.min(delta, LONGEST_HEARTBEAT))
    // Without a duration the former percentage stands, which also avoids dividing by zero.
    const progress_percent = duration
      ? Math.min(100, percentOf(watched_seconds, duration))
      : (progress.progress_percent ?? 0)
    // After the end, the next playback starts from the beginning.
    const last_position_seconds = event_type === 'ended' ? 0 : position_seconds
    return record({ watched_seconds, progress_percent, last_position_seconds }, progress_percent >= WATCHED_ENOUGH)
  })
}

function quizRoutes(employee: StaffRoutes, backend: Backend) {
  employee.post(`${ITEM}/quiz-start`, (request): ItemAnswer => {
    const { item, progress, record } = assignedItem(backend, request, 'quiz')
    const { id, title, passing_score_percent } = request.find('training_quizzes', item.quiz_id)
    const questions = trainingViews(backend, request).questionsOf(id)
    // Also keeps the scoring sound, as it divides by the number of questions.
    if (!questions.length) refuse(409, 'This quiz has no questions yet.')
    // An attempt that was closed unanswered gives its place to this one.
    const submitted = (progress.attempts ?? []).filter(({ submitted_at }) => submitted_at)
    // The new attempt is always the last, and no other is open. It holds the questions and the
    // passing mark, and scoring reads those rather than looking up the quiz again.
    const attempts = [
      ...submitted,
      { questions, passing_score_percent, submitted_at: null, score_percent: null, passed: false },
    ]
    // The id is the position counted from 1: after two submitted attempts the new one is 3, found
    // at index 2. `is_correct` is left out of the options, so the answers are not sent along.
    const attempt = {
      attempt_id: attempts.length,
      attempt_number: attempts.length,
      quiz_title: title,
      passing_score_percent,
      questions: questions.map(({ id, question_text, options }) => ({
        id,
        question_text,
        options: options.map(({ id, option_text }) => ({ id, option_text })),
      })),
    }
    return { ...record({ attempts }), attempt }
  })

  employee.post<{ attempt_id: number; answers: Record<number, number> }>(
    `${ITEM}/quiz-submit`,
    (request): ItemAnswer => {
      const { progress, record } = assignedItem(backend, request, 'quiz')
      const { attempt_id = 0, answers = {} } = request.body
      const attempts = progress.attempts ?? []
      // A missing id defaults to 0, which looks at index -1 and so ends in the 404.
      const attempt: StoredAttempt = attempts[attempt_id - 1] ?? refuse(404, 'There is no such attempt.')
      if (attempt.submitted_at)
        refuse(409, 'This attempt was already submitted. Close the quiz and start a new attempt.')
      // A question without an answer counts as wrong. Two right out of three give 67, which fails
      // a mark of 80.
      const right = countWhere(attempt.questions, ({ id, options }) =>
        options.some((option) => option.is_correct && option.id === answers[id]),
      )
      const score_percent = Math.round((100 * right) / attempt.questions.length)
      const passed = score_percent >= attempt.passing_score_percent
      // Changes the attempt inside `attempts`, so it has to come before `record`, which saves that
      // array and builds the answer from it.
      Object.assign(attempt, { score_percent, passed, submitted_at: request.now })
      return {
        ...record({ attempts }, passed),
        passed,
        score_percent,
        message: `Quiz ${passed ? 'passed' : 'not passed'} with ${score_percent}%.`,
      }
    },
  )
}

function resourceRoutes(employee: StaffRoutes, backend: Backend) {
  const path = '/employee/training/resources'
  const sharedWith = ({ rows, me }: Request) =>
    rows('learning_resources', (row) => resourceStatus(row) === 'published' && reaches(row, me)).reverse()

  /** Counts as viewed only when `addressOf` has not refused. */
  function open(request: Request, addressOf: (assetId: number) => string) {
    const row = sharedWith(request).find(({ id }) => id === Number(request.params.id)) ?? refuse(404, 'Not found.')
    const url = addressOf(row.asset_id)
    // The set keeps one entry per person, however often they open the resource.
    request.change('learning_resources', row.id, { viewer_ids: [...new Set([...row.viewer_ids, request.me.id])] })
    return { url }
  }

  employee.get(path, (request): MyResourceList => {
    const { resource } = trainingViews(backend, request)
    // Built for all resources before paging, so the unread count covers more than the page shown.
    const all = sharedWith(request).map((row) => ({
      ...resource(row),
      is_new: !row.viewer_ids.includes(request.me.id),
    }))
    return {
      ...pageOf(all, request.query),
      summary: { resources: all.length, unread_count: countWhere(all, ({ is_new }) => is_new) },
    }
  })
  employee.get(`${path}/:id/document`, (request) =>
    open(request, (assetId) => fileUrl(backend, cleanFileOf(backend, request, assetId))),
  )
  // For assets that are links: it returns the external address and, through `open`, marks the
  // resource as viewed.
  employee.post(`${path}/:id/view`, (request) => ({
    resource: { action: open(request, (assetId) => request.find('training_assets', assetId).external_url) },
  }))
}

export function employeeRoutes(employee: StaffRoutes, backend: Backend) {
  employee.get('/employee/my-training', (request): MyTrainingList => {
    const { me, rows, query } = request
    // Whoever has joined the department since its rules were made gets its sets now.
    if (me.department_id) applyRules(request, me.department_id)
    // Read after `applyRules`, so that sets it has just assigned are already in the list and in
    // the counts.
    const mine = rows('training_assignments', ({ employee_id }) => employee_id === me.id)
      .reverse()
      .map(trainingViews(backend, request).assignment)
    return {
      ...pageOf(mine, query),
      summary: { assigned: mine.length, ...countByStatus(mine) },
      capabilities: CAPABILITIES,
    }
  })
  itemRoutes(employee, backend)
  quizRoutes(employee, backend)
  resourceRoutes(employee, backend)
}
