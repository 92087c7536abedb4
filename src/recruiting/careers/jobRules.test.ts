/*
 * Checks the careers rules that need no rendered page: how a job's pay, place and teaser read, how
 * filters travel between address, request and chips, and when a draft or a deadline is refused.
 * Most cases are tables of an input and its expected result.
 */
import { expect, test } from 'vitest'
import { emptyJobApplication, jobApplicationProblem } from './jobApplication'
import { jobListParams, readJobFilters, withJobFilters } from './jobFilters'
import { activeJobFilterChips, jobResultLine } from './jobFilterTexts'
import { isClosedByDeadline, jobLocationLabel, jobPayLabel, jobTeaser } from './publicJob'

// A minimum of 0 counts as an amount, because the check is made on the formatted text and not on
// the number. Null and a missing amount both mean no limit on that side.
test.each([
  [{}, null],
  [{ pay_min: 0, pay_max: 20, pay_currency: 'CAD' }, 'CAD 0 - CAD 20'],
  [{ pay_min: 18, pay_max: null }, 'From 18'],
  [{ pay_max: 900, pay_currency: 'USD' }, 'Up to USD 900'],
])('pay %j', (job, label) => expect(jobPayLabel(job)).toBe(label))

// The country is left out for Canada only. Without city and region the free text stands alone,
// even when a country is set.
test.each([
  [{ city: 'Toronto', region: 'ON', country: 'CA' }, 'Toronto, ON'],
  [{ city: 'Austin', region: 'TX', country: 'US' }, 'Austin, TX, US'],
  [{ country: 'DE', location: 'Anywhere' }, 'Anywhere'],
])('place %j', (job, label) => expect(jobLocationLabel(job)).toBe(label))

// 140 characters stay whole; 141 are cut to 140 and get three dots, which makes 143.
test('only a description of more than 140 characters is cut', () => {
  expect([140, 141].map((length) => jobTeaser({ description: 'x'.repeat(length) }).length)).toEqual([140, 143])
})

test('the address becomes the request', () => {
  // The list holds a blank and a trailing comma on purpose: entries are trimmed and empty ones
  // dropped. The plus signs around the search decode to blanks, which the request trims.
  const filters = readJobFilters('?page=2&employment_type=full_time, contract,&q=+cut+', 'page')
  expect(jobListParams(filters)).toEqual({
    q: 'cut',
    employment_type: 'full_time,contract',
    sort: 'newest',
    page: 2,
    page_size: 25,
  })
  // Anything but a finite number of at least 1 falls back to the first page.
  expect(['0', '-1', 'x', 'Infinity'].map((page) => readJobFilters(`?page=${page}`, 'page').page)).toEqual([1, 1, 1, 1])
})

test('inside a site the page number travels as pg, and foreign parameters stay', () => {
  // Here `page` belongs to the site and must survive, while `city` is one of the list's own names.
  const search = '?page=careers&embed=1&city=Ottawa&pg=3'
  const filters = { ...readJobFilters(search, 'pg'), city: '' }
  // The emptied city disappears. `pg` is deleted and set again, so it moves to the end, behind the
  // newly written sort.
  expect(`${withJobFilters(search, filters, 'pg')}`).toBe('page=careers&embed=1&sort=newest&pg=3')
  // The first page is the default and is not written to the address.
  expect(`${withJobFilters(search, { ...filters, page: 1 }, 'pg')}`).toBe('page=careers&embed=1&sort=newest')
})

test('every filter has a chip that takes away just itself, a value that no list knows too', () => {
  const filters = readJobFilters(
    '?country=US&region=TX&work_arrangement=afloat,remote,onsite&posted_within_days=7',
    'page',
  )
  // Chips follow the order of the options, with the unknown `afloat` last, while each removal
  // keeps the order of the address.
  expect(activeJobFilterChips(filters).map(({ label, removal }) => [label, removal])).toEqual([
    ['Country: United States', { country: '', region: '' }],
    ['Region: Texas', { region: '' }],
    ['On-site', { workArrangements: ['afloat', 'remote'] }],
    ['Remote', { workArrangements: ['afloat', 'onsite'] }],
    ['afloat', { workArrangements: ['remote', 'onsite'] }],
    ['Posted: last 7 days', { postedWithinDays: '' }],
  ])
  expect(jobResultLine(0, filters)).toBe(
    'No roles found • Filters: Country: United States · Region: Texas · Arrangement: On-site, Remote, afloat · Posted: last 7 days',
  )
})

// Each row is laid over an empty application, so it names only what has been filled in. The last
// one passes with an odd email and a blank as answer: only an empty answer is stopped here.
test.each([
  [{}, 'Email is required.'],
  [{ email: 'a@b.test', name: '  ' }, 'Name is required.'],
  [{ email: 'a@b.test', name: 'Ada' }, 'You must accept the privacy policy to continue.'],
  [{ email: 'a@b.test', name: 'Ada', hasConsent: true }, 'Please solve the quick math check.'],
  [{ email: 'a', name: 'Ada', hasConsent: true, answer: ' ' }, null],
])('application %j', (typed, problem) =>
  expect(jobApplicationProblem({ ...emptyJobApplication(), ...typed })).toBe(problem),
)

// The 15th ends last at UTC-12, which is 11:59:59 UTC on the 16th, so the clock must be past that
// moment. Without a deadline the date is invalid, and comparing it gives false.
test.each([
  [undefined, false],
  ['2026-09-15T23:59:00', true],
  ['2026-09-16', false],
])('with the deadline %s, on the 16th a job is closed: %s', (apply_deadline, isClosed) =>
  expect(isClosedByDeadline({ apply_deadline })).toBe(isClosed),
)
