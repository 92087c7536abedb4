// @vitest-environment jsdom
import { beforeEach, describe, expect, test } from 'vitest'
import { smartShiftsApi } from '@/scheduling/shared/smartShiftsApi'
import { recordRequests } from '@/testing/recordRequests'
import { sends, signInAtNow } from '@/testing/sends'
import { publicSiteApi } from './publicSiteApi'

beforeEach(signInAtNow)

/**
 * Stands in for any request body; the rows that send it expect it to arrive unchanged.
 */
const style = { color: 'red' }
const site = publicSiteApi
const own = smartShiftsApi.recruiter
const planner = smartShiftsApi.manager

describe('the tenant is the one that is signed in', () => {
  // Each row holds a call, the method and address it must produce, and the body if there is one.
  // `listRuns` takes either a bare limit or a filter object: 5 gives `limit=5` alone, while an
  // object also sends an offset, with 20 and 0 as defaults. A status of `all` and an empty `q`
  // mean no filter and are left out. The run id `r/1` must become `r%2F1`, or its slash would
  // start a new path segment.
  sends({ company: '3', token: true }, [
    [() => own.getPolicy(), 'GET /api/recruiter/smart-shifts/policy'],
    [() => own.getAvailability(), 'GET /api/recruiter/smart-shifts/availability'],
    [() => own.createRule(style), 'POST /api/recruiter/smart-shifts/availability-rules', style],
    [() => own.updateRule(5, style), 'PUT /api/recruiter/smart-shifts/availability-rules/5', style],
    [() => own.deleteRule(5), 'DELETE /api/recruiter/smart-shifts/availability-rules/5'],
    [() => own.createException(style), 'POST /api/recruiter/smart-shifts/exceptions', style],
    [() => own.updateException(5, style), 'PUT /api/recruiter/smart-shifts/exceptions/5', style],
    [() => own.deleteException(5), 'DELETE /api/recruiter/smart-shifts/exceptions/5'],
    [() => own.putPreference(style), 'PUT /api/recruiter/smart-shifts/preferences', style],
    [() => planner.getPolicy(), 'GET /api/smart-shifts/policy'],
    [() => planner.putPolicy(style), 'PUT /api/smart-shifts/policy', style],
    [() => planner.getEmployeeOverrides({ a: 1 }), 'GET /api/smart-shifts/policy/employee-overrides?a=1'],
    [() => planner.putEmployeeOverrides(style), 'PUT /api/smart-shifts/policy/employee-overrides', style],
    [() => planner.suggest(style), 'POST /api/smart-shifts/suggest', style],
    [() => planner.apply(style), 'POST /api/smart-shifts/apply', style],
    [() => planner.availabilityReport(style), 'POST /api/smart-shifts/availability-report', style],
    [() => planner.listRuns(), 'GET /api/smart-shifts/runs?limit=20'],
    [() => planner.listRuns(5), 'GET /api/smart-shifts/runs?limit=5'],
    [() => planner.listRuns({ status: 'all', q: '' }), 'GET /api/smart-shifts/runs?limit=20&offset=0'],
    [
      () => planner.listRuns({ limit: 5, offset: 10, status: 'applied', q: 'may' }),
      'GET /api/smart-shifts/runs?limit=5&offset=10&status=applied&q=may',
    ],
    [() => planner.getRun('r/1'), 'GET /api/smart-shifts/runs/r%2F1'],
    [() => planner.deleteRun('r1'), 'DELETE /api/smart-shifts/runs/r1'],
  ])
})

describe('the address names the tenant', () => {
  // The slug is trimmed and put in lower case, so ` Acme ` asks for `acme`.
  sends({ token: true }, [[() => site.getBySlug(' Acme '), 'GET /api/public/acme/website']])
  // An artist is given by number or by token, and the form of the value picks the route: `'42'`
  // and 42 go to the numeric one, `'x42'` to the one by token.
  sends({ token: false }, [
    [() => site.getArtist('acme', '42'), 'GET /public/acme/artists/42'],
    [() => site.getArtist('acme', 'x42'), 'GET /public/acme/artists/by-token/x42'],
    [() => site.getArtistAvailability('acme', 42), 'GET /public/acme/availability-by-artist/42'],
    [() => site.getArtistAvailability('acme', 'x42'), 'GET /public/acme/availability-by-token/x42'],
    [() => site.bookArtistMeeting('acme', 42, style), 'POST /api/public/acme/artists/42/appointments', style],
    [() => site.bookArtistMeeting('acme', 'x', style), 'POST /api/public/acme/artists/by-token/x/appointments', style],
  ])
  // These addresses hold no slug, so the page's host has to tell the back end which site is meant.
  // Page names are normalized like slugs: ` Home` becomes `home`.
  sends({ token: false, publicHost: true }, [
    [() => site.getByHost(), 'GET /public/website'],
    [() => site.getWebsiteShellByHost(), 'GET /public/website-shell'],
    [() => site.getPageByHost(' Home'), 'GET /public/page/home'],
    [() => site.getChatbotConfigByHost(), 'GET /public/chatbot-config'],
  ])
})

// Put into an address as they are, `..` would climb out of the site's path and `?` would cut the
// rest off into a query.
test.each<[string, () => Promise<unknown>]>([
  ['a site that is a path', () => site.getWebsiteShell('acme/../admin')],
  ['a site with a query', () => site.getArtist('acme?x', 1)],
])('%s is refused before anything is sent', async (_what, call) => {
  // Recording has to start before the call, or a request sent by it would go unnoticed.
  const requests = recordRequests()
  // The call must return a rejected promise; an error thrown synchronously would escape `expect`
  // and fail the test.
  await expect(call()).rejects.toThrow()
  // A rejection alone could also come from a request that failed; the empty list shows that none
  // was made.
  expect(requests).toEqual([])
})
