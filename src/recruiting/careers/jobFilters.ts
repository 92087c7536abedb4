/** What a visitor has asked of the careers list. */
export interface JobFilters {
  /** As typed, blanks included. */
  search: string
  country: string
  region: string
  city: string
  workArrangements: string[]
  employmentTypes: string[]
  jobCategories: string[]
  postedWithinDays: string
  sort: string
  page: number
}

export type JobListFilter = 'workArrangements' | 'employmentTypes' | 'jobCategories'

export const emptyJobFilters: JobFilters = {
  search: '',
  country: '',
  region: '',
  city: '',
  workArrangements: [],
  employmentTypes: [],
  jobCategories: [],
  postedWithinDays: '',
  sort: 'newest',
  page: 1,
}

const PAGE_SIZE = 25

/** Inside a tenant's site `page` names the site's page, so the list's page number travels as `pg`. */
export type PagingParam = 'page' | 'pg'

export function readJobFilters(search: string, pagingParam: PagingParam): JobFilters {
  const query = new URLSearchParams(search)
  const text = (name: string) => query.get(name) ?? ''
  const list = (name: string) => [
    ...new Set(
      text(name)
        .split(',')
        .map((value) => value.trim())
        .filter(Boolean),
    ),
  ]
  const page = Math.floor(Number(text(pagingParam)))
  return {
    search: text('q'),
    country: text('country'),
    region: text('region'),
    city: text('city'),
    workArrangements: list('work_arrangement'),
    employmentTypes: list('employment_type'),
    jobCategories: list('job_category'),
    postedWithinDays: text('posted_within_days'),
    sort: text('sort') || emptyJobFilters.sort,
    page: Number.isFinite(page) && page > 0 ? page : 1,
  }
}

/** The address and the request name the filters alike; an empty text means no filter. */
const filterParams = (filters: JobFilters) =>
  Object.entries({
    q: filters.search.trim(),
    country: filters.country,
    region: filters.region,
    city: filters.city,
    work_arrangement: filters.workArrangements.join(','),
    employment_type: filters.employmentTypes.join(','),
    job_category: filters.jobCategories.join(','),
    posted_within_days: filters.postedWithinDays,
    sort: filters.sort,
  })

/** The address's query with the filters written into it; what is not the list's own stays. */
export function withJobFilters(search: string, filters: JobFilters, pagingParam: PagingParam): URLSearchParams {
  const query = new URLSearchParams(search)
  const paging = [pagingParam, filters.page > 1 ? String(filters.page) : ''] as const
  for (const [name, value] of [...filterParams(filters), paging]) {
    query.delete(name)
    if (value) query.set(name, value)
  }
  return query
}

export const jobListParams = (filters: JobFilters) => ({
  ...Object.fromEntries(filterParams(filters).filter(([, value]) => value)),
  page: filters.page,
  page_size: PAGE_SIZE,
})

/** The change that ticks a value of a list, or unticks it. */
export function toggleJobFilter(filters: JobFilters, list: JobListFilter, value: string): Partial<JobFilters> {
  const chosen = filters[list]
  return { [list]: chosen.includes(value) ? chosen.filter((other) => other !== value) : [...chosen, value] }
}
