import { formatInZone } from '@/core/dates/formatInZone'
import { formatNumber, humanizeCode } from '@/core/format'

type Text = string | null

/** A published job opening, as far as visitors may see it. */
export interface PublicJob {
  id: number
  slug: string
  title: string
  summary?: Text
  description?: Text
  responsibilities?: Text
  requirements?: Text
  role_details?: Text
  key_requirements?: Text
  benefits?: Text
  /** Free text, shown when there is neither city nor region. */
  location?: Text
  country?: Text
  region?: Text
  city?: Text
  work_arrangement?: Text
  /** The older name of `work_arrangement`. */
  location_type?: Text
  employment_type?: Text
  job_category?: Text
  seniority?: Text
  pay_min?: number | null
  pay_max?: number | null
  pay_currency?: Text
  published_at?: Text
  apply_deadline?: Text
  recruiter?: { name?: Text; email?: Text } | null
}

type Job = Partial<PublicJob>

export function jobPayLabel({ pay_min, pay_max, pay_currency }: Job): string | null {
  const [min, max] = [pay_min, pay_max].map((amount) =>
    amount === null || amount === undefined ? '' : `${pay_currency ?? ''} ${formatNumber(amount)}`.trim(),
  )
  if (min && max) return `${min} - ${max}`
  if (min) return `From ${min}`
  return max ? `Up to ${max}` : null
}

export function jobLocationLabel({ city, region, country, location }: Job): string {
  if (!city && !region) return location ?? ''
  return [city, region, country !== 'CA' && country].filter(Boolean).join(', ')
}

/** What the chips of a job say, in their order. */
export const jobFacts = (job: Job): string[] =>
  [
    jobLocationLabel(job),
    humanizeCode(job.work_arrangement || job.location_type),
    humanizeCode(job.employment_type),
    job.job_category,
    job.seniority,
    jobPayLabel(job),
  ].filter((fact): fact is string => Boolean(fact))

const TEASER_LENGTH = 140

export function jobTeaser({ summary, description }: Job): string {
  if (summary || !description) return summary ?? ''
  return description.length > TEASER_LENGTH ? `${description.slice(0, TEASER_LENGTH)}...` : description
}

/** The browser's own short form of a date. */
const DATE_ONLY: Intl.DateTimeFormatOptions = {}

export const formatDay = (timestamp: Text | undefined) => formatInZone(timestamp, null, DATE_ONLY)

/** Once its last day has ended everywhere: until then the business's own calendar decides, which the job does not name. */
export const isClosedByDeadline = ({ apply_deadline }: Job) =>
  Date.parse(`${apply_deadline?.slice(0, 10)}T23:59:59-12:00`) < Date.now()

/** A deadline without an offset is a day on the business's calendar, and reads the same wherever the visitor is. */
export function formatDeadline(deadline: Text | undefined): string {
  const hasOffset = /[T ].*(Z|[+-]\d\d(:?\d\d)?)$/i.test(deadline ?? '')
  return formatInZone(deadline, hasOffset ? null : 'UTC', DATE_ONLY)
}
