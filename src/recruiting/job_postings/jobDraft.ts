import { parseNumber } from '@/core/ui/form/parseNumber'
import { regionOptionsOf } from '../careers/jobOptions'
import type { FormTemplateEntry } from '../forms/formTemplate'
import { isUsableTemplate } from '../invitations/invitation'
import { JOB_NUMBER_FIELDS, JOB_TEXT_FIELDS, type JobOpening, type JobOpeningBody } from './jobOpening'

const TYPED_FIELDS = ['title', 'slug', 'description', ...JOB_TEXT_FIELDS, ...JOB_NUMBER_FIELDS] as const

export type JobDraftField = (typeof TYPED_FIELDS)[number]

/** A posting as it is being typed. */
export type JobDraft = Record<JobDraftField, string> & { show_recruiter: boolean }

export type JobStep = 'basics' | 'description' | 'compensation' | 'apply' | 'seo'

export function draftOf(job: Partial<JobOpening> = {}): JobDraft {
  const texts = Object.fromEntries(TYPED_FIELDS.map((field) => [field, String(job[field] ?? '')]))
  return {
    ...(texts as Record<JobDraftField, string>),
    country: job.country || 'CA',
    work_arrangement: job.work_arrangement || job.location_type || '',
    show_recruiter: Boolean(job.show_recruiter),
  }
}

export function payRangeProblem({ pay_min, pay_max }: JobDraft): string | undefined {
  const [min, max] = [parseNumber(pay_min), parseNumber(pay_max)]
  if (Number.isNaN(min) || Number.isNaN(max)) return 'Pay range must be numeric.'
  return min !== null && max !== null && min > max ? 'pay_min must be <= pay_max.' : undefined
}

const REQUIRED = 'Title, description, employment type, work arrangement, and region are required.'

/**
 * Why the posting cannot be saved, and the step to show with it. A posting goes out with its form: without one, every
 * applicant would get the form that is the latest by then.
 */
export function draftProblem(
  draft: JobDraft,
  forms?: FormTemplateEntry[],
): { text: string; step: JobStep } | undefined {
  const basics = [draft.title, draft.employment_type, draft.work_arrangement]
  if (regionOptionsOf(draft.country).length > 0) basics.push(draft.region)
  if (basics.some((text) => !text.trim())) return { text: REQUIRED, step: 'basics' }
  if (!draft.description.trim()) return { text: REQUIRED, step: 'description' }

  const pay = payRangeProblem(draft)
  if (pay) return { text: pay, step: 'compensation' }
  const isFormOpen = !draft.apply_form_id && (!forms || forms.some(isUsableTemplate))
  return isFormOpen ? { text: 'Choose the form that applicants fill in.', step: 'apply' } : undefined
}

/** The only form that there is needs no choice. */
export function withForm(draft: JobDraft, forms: FormTemplateEntry[] = []): JobDraft {
  const [only, another] = forms.filter(isUsableTemplate)
  return only && !another && !draft.apply_form_id ? { ...draft, apply_form_id: String(only.id) } : draft
}

export function bodyOfDraft(draft: JobDraft): JobOpeningBody {
  const optional = [
    ['slug', draft.slug.trim()],
    ...JOB_TEXT_FIELDS.map((field) => [field, draft[field]]),
    ...JOB_NUMBER_FIELDS.map((field) => [field, parseNumber(draft[field])]),
  ]
  return {
    ...Object.fromEntries(optional.filter(([, value]) => value !== '' && value !== null)),
    title: draft.title.trim(),
    description: draft.description.trim(),
    location_type: draft.work_arrangement,
    show_recruiter: draft.show_recruiter,
  }
}
