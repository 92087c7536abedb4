/*
 * Gives staff the applications for a job: a paged list, stage changes, a ranking by score and a
 * CSV export. List, ranking and export all start from applicationsOf, which joins each application
 * to its candidate and submission. Ranking stores an assessment on the application, and the later
 * reads sort by that stored score. A stage change also updates the candidate's profile, which
 * shows one application at a time.
 */
import { candidateStages } from '@/recruiting/common/candidateStages'
import type { AiRankings, JobApplication, StageUpdate } from '@/recruiting/job_applications/jobApplication'
import { fileUrl, scanStatus } from '../../business/files'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { csvAnswer } from '../../core/fileAnswers'
import { groupBy, mentions, only, pageOf } from '../../core/lists'
import { refuse } from '../../core/session'
import { jobName } from '../candidates'
import type { StoredJobOpening, StoredSubmission } from '../data'
import { isHandedIn } from '../submissions'
import type { HiringRoutes } from './access'
import type { Assessment } from './data'
import { JOB } from './jobRoutes'

/**
 * Pairs of the least score and its verdict. They must run from high to low, because the first one
 * reached is taken: 72 misses 85, reaches 70 and gives 'Yes'.
 */
const VERDICTS = [
  [85, 'Strong yes'],
  [70, 'Yes'],
  [50, 'Maybe'],
  [30, 'No'],
] as const

/**
 * Splits at commas, semicolons and line breaks and drops empty parts: 'Cutting, Colour;' gives
 * 'Cutting' and 'Colour'. A missing text gives an empty list.
 */
const skillsIn = (text = '') =>
  text
    .split(/[,;\n]/)
    .map((skill) => skill.trim())
    .filter(Boolean)

/** Looks for the rubric's skills in the answers; experience counts up to ten years. */
function assess(job: StoredJobOpening, { responses }: StoredSubmission, ranked_at: string): Assessment {
  const has = (skill: string) => mentions(skill, ...Object.values(responses))
  // A job that lists no skills counts as half met, which also avoids dividing by zero.
  const share = (skills: string[]) => (skills.length > 0 ? skills.filter(has).length / skills.length : 0.5)
  const [required, welcome] = [skillsIn(job.ai_must_have_skills), skillsIn(job.ai_nice_to_have_skills)]
  // A missing answer, or one that is not a number, counts as no experience.
  const years = Number(responses.years_experience) || 0
  // The parts add up to 100 at best: 15 + 50 + 15 + 20. With 2 of 4 required skills, no welcome
  // ones listed and 3 years, it is 15 + 25 + 7.5 + 6 = 53.5, rounded to 54, a 'Maybe'.
  const score = Math.round(15 + 50 * share(required) + 15 * share(welcome) + 2 * Math.min(10, years))
  return {
    score,
    recommendation: VERDICTS.find(([least]) => score >= least)?.[1] ?? 'Strong no',
    summary: `Names ${required.filter(has).length} of ${required.length} required skills. Years of experience: ${years}.`,
    strengths: [...required, ...welcome].filter(has),
    gaps: required.filter((skill) => !has(skill)),
    ranked_at,
  }
}

/** The applications of the job in the path that match the search, the newest first. */
function applicationsOf({ find, rows, params, query }: StaffRequest<unknown>) {
  // The id in the path is text, so the rows are compared with the id of the job that was found.
  const { id } = find('job_openings', params.id)
  return rows('job_applications', ({ job_opening_id }) => job_opening_id === id)
    .map((row) => ({
      ...row,
      candidate: find('candidates', row.candidate_id),
      submission: find('form_submissions', row.submission_id),
    }))
    .filter(({ candidate }) => mentions(query.q, candidate.name, candidate.email))
    .sort((a, b) => b.applied_at.localeCompare(a.applied_at))
}

/**
 * Applications without an assessment count as -1 and so come after a score of 0. The sort is
 * stable, so equal scores stay newest first.
 */
const bestFirst = (request: StaffRequest<unknown>) =>
  applicationsOf(request).sort((a, b) => (b.assessment?.score ?? -1) - (a.assessment?.score ?? -1))

/**
 * The number comes as text from the query or as a number from the body. If it is missing, zero or
 * not a number, ten are returned.
 */
const topRankings = (request: StaffRequest<unknown>, topN: unknown) =>
  bestFirst(request)
    .filter(({ assessment }) => assessment)
    .slice(0, Number(topN) || 10)
    .map(({ id, stage, candidate: { name, email }, assessment }) => ({
      application_id: id,
      name,
      email,
      stage,
      ...assessment,
    }))

/**
 * The hr level, which includes limited onboarding rights, may read the list. Stage changes,
 * rankings and the export need fullHr.
 */
export function applicationRoutes({ hr, fullHr }: HiringRoutes, backend: Backend) {
  hr.get(`${JOB}/applications`, (request) => {
    const { items, pagination } = pageOf(applicationsOf(request), request.query)
    const results = items.map(({ candidate, submission, ...application }): JobApplication => {
      // Whoever applies twice may have written a resume for each job.
      const [own] = request.rows(
        'submission_files',
        ({ submission_id, field_key, is_stored }) =>
          submission_id === submission.id && field_key === 'resume' && is_stored,
      )
      // Falls back to the first resume on the profile if this submission stored none. The address
      // is given only once the scan status is 'clean', and is null until then.
      const resume = backend.store.table('stored_files').get(own?.file_id ?? candidate.resume_file_ids[0])
      return {
        application_id: application.id,
        ...only(application, [
          'stage',
          'stage_changed_at',
          'applied_at',
          'source',
          'utm_source',
          'utm_medium',
          'utm_campaign',
        ]),
        ...only(candidate, ['name', 'email', 'phone']),
        ...only(submission, ['intake_token', 'template_id', 'profession_key']),
        resume_url: resume && scanStatus(backend, resume) === 'clean' ? fileUrl(backend, resume) : null,
      }
    })
    return { results, ...pagination }
  })

  fullHr.patch<{ stage: string }>(
    '/manager/job-applications/:id',
    ({ body, params, change, find, rows, now }): StageUpdate => {
      // Refuses an unknown stage before anything is changed.
      const stage = candidateStages.find((known) => known === body.stage) ?? refuse(400, 'There is no such stage.')
      const application = change('job_applications', params.id, { stage, stage_changed_at: now })
      const { id, candidate_id } = application
      const others = rows('job_applications', (row) => row.candidate_id === candidate_id && row.id !== id)
      // Whoever is rejected for one job may still be in the running for another.
      const open = stage === 'Rejected' && others.findLast((row) => row.stage !== 'Rejected')
      // If Senior Stylist is rejected while Front Desk is at 'Applied', the profile shows Front
      // Desk and 'Applied'. If no other application is open, it shows the one just changed.
      const shown = open || application
      const job_applied = jobName(backend, find('job_openings', shown.job_opening_id))
      // Status and application_id change together, so that the profile's status is that of the
      // application it points to. The job's name is rewritten only for a candidate with several
      // applications.
      change('candidates', candidate_id, {
        status: shown.stage,
        application_id: shown.id,
        ...(others.length > 0 && { job_applied }),
      })
      // Answers with the stage of the application that was changed, even if the profile now shows
      // another.
      return { stage, interview_stage: stage, stage_changed_at: now }
    },
  )

  // Only reads stored assessments, so there is nothing that could fail for a single applicant and
  // the errors stay empty.
  fullHr.get(
    `${JOB}/ai-rankings`,
    (request): AiRankings => ({ results: topRankings(request, request.query.top_n), errors: [] }),
  )

  // Existing assessments are kept unless `force` is set. An applicant without a submitted form is
  // reported in the errors, and the others are still assessed.
  fullHr.post<{ top_n: number; force: boolean }>(`${JOB}/ai-rank`, (request): AiRankings => {
    const job = request.find('job_openings', request.params.id)
    const errors = []
    // An applicant who was invited again may have answered there instead.
    const handedIn = groupBy(request.rows('form_submissions', isHandedIn), ({ candidate_id }) => candidate_id)
    for (const { id, candidate_id, submission, assessment } of applicationsOf(request)) {
      // The application's own submission comes first. Otherwise the last form that the candidate
      // handed in counts, whichever application it belongs to.
      const answered = isHandedIn(submission) ? submission : handedIn.get(candidate_id)?.at(-1)
      if (!answered) errors.push({ application_id: id, error: 'The intake form has not been submitted.' })
      else if (request.body.force || !assessment)
        request.change('job_applications', id, { assessment: assess(job, answered, request.now) })
    }
    // Reads the applications again, so the ranking holds the assessments just stored as well as
    // earlier ones.
    return { results: topRankings(request, request.body.top_n), errors }
  })

  // Exports all matches without paging, the best score first. Those not yet assessed come last,
  // with empty cells for score and recommendation.
  fullHr.get(`${JOB}/applications/export`, (request) =>
    csvAnswer(`${request.find('job_openings', request.params.id).slug}-applications.csv`, [
      ['Name', 'Email', 'Phone', 'Stage', 'Applied', 'Source', 'Score', 'Recommendation'],
      ...bestFirst(request).map(({ candidate: { name, email, phone }, stage, applied_at, source, assessment }) => [
        name,
        email,
        phone,
        stage,
        applied_at,
        source,
        assessment?.score ?? '',
        assessment?.recommendation ?? '',
      ]),
    ]),
  )
}
