/*
 * Fills the chain's tenant with enough data to try long lists and long forms. The template has to
 * exist before the intake that uses it; the jobs and candidates are independent of each other, as
 * these candidates get a job title but no application.
 */
import { CHAIN_ID } from '../../business/companies'
import { madeUpPerson } from '../../business/demo/names'
import type { Backend } from '../../core/backend'
import { chance, pick } from '../../core/chance'
import { addCandidate, inDays } from '../candidates'
import { openSubmission } from '../submissions'
import { addFormTemplate } from '../templateRoutes'
import { interviewFields } from './forms'
import { type DemoJob, sunriseJobs } from './jobs'
import { applicants } from './people'
import { seedJob } from './seed'
import { demoTokens } from './tokens'

const company_id = CHAIN_ID
const CITIES = ['Toronto', 'Ottawa', 'Hamilton', 'Kingston', 'London']

/** Sixty open jobs, five thousand candidates and a form of a hundred fields. */
export function seedChainRecruiting(backend: Backend) {
  // Leaves out the candidate's name and keeps eleven questions, which repeat until there are a
  // hundred. Index 11 starts over with the first one, as `question_12` in "Part 2"; the numbered
  // keys keep the answers apart.
  const questions = interviewFields.slice(1)
  const fields = Array.from({ length: 100 }, (_, index) => {
    const field = questions[index % questions.length]
    return {
      ...field,
      key: `question_${index + 1}`,
      label: `${index + 1}. ${field?.label}`,
      section: `Part ${Math.floor(index / 10) + 1}`,
      is_required: false,
    }
  })
  const template = addFormTemplate(backend, { company_id, name: 'Everything we ever wanted to know', fields })
  openSubmission(backend, {
    company_id,
    template_id: template.id,
    intake_token: demoTokens.longIntake,
    invite_name: 'Ida Holm',
    invite_email: 'ida.holm@example.test',
    booking_required: false,
  })

  for (let index = 0; index < 60; index++) {
    // The first three jobs take turns, and the number in the slug keeps the addresses distinct.
    // The overrides must follow `...job`.
    const job = sunriseJobs[index % 3] as DemoJob
    seedJob(backend, {
      ...job,
      company_id,
      slug: `${job.slug}-${index + 1}`,
      city: pick(CITIES, chance(index)),
      daysAgo: index,
    })
  }

  const staff = backend.store.table('staff').list((member) => member.company_id === company_id)
  for (let index = 0; index < 5000; index++) {
    const { first_name, last_name, email } = madeUpPerson(index, 'applicants.test')
    // Inserts without looking for the address first, unlike `candidateFor`. Position 3 of an
    // applicant is the stage.
    addCandidate(backend, {
      company_id,
      name: `${first_name} ${last_name}`,
      email,
      status: pick(applicants, chance(index, 1))[3],
      job_applied: pick(sunriseJobs, chance(index, 2)).title,
      recruiter_id: staff[index % 12]?.id ?? null,
      created_at: inDays(backend, -(index % 365)),
    })
  }
}
