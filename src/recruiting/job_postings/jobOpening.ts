/*
 * Describes a job posting as it is sent and as it is stored, and turns its status, times and slug
 * into what a screen shows. The two field lists are the source of the types: the body takes its
 * optional keys from them, and the stored posting is derived from the body in turn. A name added
 * to a list therefore appears in both types at once.
 */
import { formatDateTime } from '@/core/dates/formatDate'
import { linkOrigin } from '@/core/hosts/origins'
import type { StatusColor } from '@/core/ui/StatusChip'

/** The optional texts of a posting, which travel as they were typed. */
export const JOB_TEXT_FIELDS = [
  'summary',
  'responsibilities',
  'requirements',
  'benefits',
  'role_details',
  'key_requirements',
  'ai_must_have_skills',
  'ai_nice_to_have_skills',
  'ai_notes',
  'location',
  'country',
  'region',
  'city',
  'postal_code',
  'work_arrangement',
  'employment_type',
  'job_category',
  'seniority',
  'pay_currency',
  'pay_period',
  'department',
  'apply_deadline',
  'seo_title',
  'seo_description',
  'og_image',
] as const

/**
 * A name in this list makes the body take a number, so a value typed as '12' has to be converted
 * before it is sent.
 */
export const JOB_NUMBER_FIELDS = ['pay_min', 'pay_max', 'apply_form_id'] as const

type JobTextField = (typeof JOB_TEXT_FIELDS)[number]
type JobNumberField = (typeof JOB_NUMBER_FIELDS)[number]

/** What creating and editing send. */
export interface JobOpeningBody extends Partial<Record<JobTextField, string>>, Partial<Record<JobNumberField, number>> {
  title: string
  description: string
  slug?: string
  /** The older name of `work_arrangement`. */
  location_type: string
  show_recruiter: boolean
}

/**
 * Even `title` and `description` may be missing or null here, so readers need a fallback; only
 * `id` is certain.
 */
export type JobOpening = { [Field in keyof JobOpeningBody]?: JobOpeningBody[Field] | null } & {
  id: number
  status?: string
  application_count?: number
  published_at?: string | null
}

export interface JobStatusChange {
  status_from?: string | null
  status_to?: string
  timestamp?: string
  user_id?: number | null
}

export const jobStatusFilterOptions = [
  { value: '', label: 'All (excluding deleted)' },
  { value: 'draft', label: 'Draft' },
  { value: 'published', label: 'Published' },
  { value: 'closed', label: 'Closed' },
  { value: 'deleted', label: 'Deleted' },
]

export const payPeriodOptions = [
  { value: 'hour', label: 'Per hour' },
  { value: 'year', label: 'Per year' },
]

const STATUS_COLORS = new Map<string, StatusColor>([
  ['published', 'success'],
  ['draft', 'warning'],
  ['deleted', 'error'],
])

/**
 * The status is lowercased before the lookup, so 'Published' gives 'success'. 'closed', a missing
 * status and an unknown one fall through to 'default'.
 */
export const jobStatusColor = (status?: string | null) => STATUS_COLORS.get(status?.toLowerCase() ?? '') ?? 'default'

export const isPublished = ({ status }: JobOpening) => status?.toLowerCase() === 'published'

/**
 * The check comes first, so `formatDateTime` is not called without a timestamp.
 */
export const timeOrDash = (timestamp?: string | null) => (timestamp ? formatDateTime(timestamp) : '-')

/** Empty without both slugs: a guessed company would lead to somebody else's page. */
export const publicJobLink = (companySlug: string | undefined, { slug }: JobOpening) =>
  companySlug && slug
    ? `${linkOrigin()}/public/${encodeURIComponent(companySlug)}/jobs/${encodeURIComponent(slug)}`
    : ''
