// @vitest-environment jsdom
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { smartShiftsApi } from '@/scheduling/shared/smartShiftsApi'
import { recordRequests } from '@/testing/recordRequests'
import { chatbotSettingsApi } from '@/website/shared/chatbotSettingsApi'
import { domainsApi } from '@/website/shared/domainsApi'
import { navStyleApi } from '@/website/shared/navStyleApi'
import { websiteBuilderApi } from '@/website/shared/websiteBuilderApi'
import { websiteContentApi } from '@/website/shared/websiteContentApi'
import { websiteSiteApi } from '@/website/shared/websiteSiteApi'
import { localStore } from '../../storage'
import { publicSiteApi } from './publicSiteApi'

type Call = [call: () => Promise<unknown>, line: string, body?: unknown]

const NOW = 1_700_000_000_000

beforeEach(() => {
  localStorage.clear()
  localStore.set('token', 'session')
  localStore.set('company_id', '3')
  vi.spyOn(Date, 'now').mockReturnValue(NOW)
})

/** Each call sends exactly one request, with these headers. */
function sends(headers: { company?: string; token: boolean; publicHost?: boolean }, calls: Call[]) {
  test.each(calls.map(([call, line, body]) => ({ call, line, body })))('$line', async ({ call, line, body }) => {
    const requests = recordRequests()
    await call()
    expect(requests).toHaveLength(1)
    const [request] = requests
    expect(request).toMatchObject({ line, body })
    expect(request?.headers.get('Authorization') ?? undefined).toBe(headers.token ? 'Bearer session' : undefined)
    expect(request?.headers.get('X-Company-Id') ?? undefined).toBe(headers.company)
    expect(request?.headers.get('X-Public-Host') ?? undefined).toBe(headers.publicHost ? 'localhost' : undefined)
  })
}

const style = { color: 'red' }
const page = { slug: 'team' }
const site = publicSiteApi
const content = websiteContentApi
const builder = websiteBuilderApi
const own = smartShiftsApi.recruiter
const planner = smartShiftsApi.manager

describe('the tenant is the one that the caller names', () => {
  sends({ company: '7', token: true }, [
    [
      () => content.importTemplate({ key: 'spa' }, { companyId: 7 }),
      'POST /api/website/templates/import?company_id=7',
      { key: 'spa' },
    ],
    [() => content.listMedia({ companyId: 7 }), 'GET /api/website/media?offset=0&limit=30'],
    [() => content.deleteMedia(5, { companyId: 7 }), 'DELETE /api/website/media/5'],
    [
      () => content.preview({ page: 'home', theme_overrides: style, companyId: 7 }),
      'GET /api/website/preview?page=home&theme_overrides=%7B%22color%22%3A%22red%22%7D',
    ],

    [() => websiteSiteApi.listThemes({ companyId: 7 }), 'GET /admin/website/themes'],
    [() => websiteSiteApi.getSettings({ companyId: 7 }), 'GET /api/website/settings'],
    [() => websiteSiteApi.saveSettings(style, { companyId: 7 }), 'PUT /api/website/settings', style],
    [() => websiteSiteApi.publish(undefined, { companyId: 7 }), 'POST /admin/website/publish', {}],
    [
      () => websiteSiteApi.publish(null, { companyId: 7 }),
      'PUT /api/website/settings',
      { is_live: false, _draft_only: true, _publish_now: false },
    ],
    [
      () => websiteSiteApi.connectDomain('acme.test', { companyId: 7 }),
      'POST /admin/website/connect-domain',
      { custom_domain: 'acme.test' },
    ],
    [() => websiteSiteApi.verifyDomain({ companyId: 7 }), 'GET /admin/website/verify-domain'],

    [() => domainsApi.status(7), 'GET /api/domains/status?company_id=7'],
    [
      () => domainsApi.request(7, 'acme.test', { www: true }),
      'POST /api/domains/request',
      { company_id: 7, domain: 'acme.test', www: true },
    ],
    [() => domainsApi.verify(7), 'POST /api/domains/verify', { company_id: 7 }],
    [() => domainsApi.remove(7), 'DELETE /api/domains', { company_id: 7 }],
    [() => domainsApi.connectStart(7, { a: 1 }), 'POST /api/domains/connect/start', { company_id: 7, a: 1 }],
    [() => domainsApi.connectSession(7, 's/1'), 'GET /api/domains/connect/session/s%2F1?company_id=7'],
    [() => domainsApi.notify(7, 0), 'POST /api/domains/notify', { company_id: 7, notify_email_enabled: false }],
    [() => domainsApi.diagnose(7), 'POST /api/domains/diagnose', { company_id: 7 }],
    [() => domainsApi.sslRetry(7), 'POST /api/domains/ssl/retry', { company_id: 7 }],

    [() => builder.getSettings(7), `GET /admin/website/settings?_ts=${NOW}`],
    [() => builder.publish(7), 'POST /admin/website/publish', {}],
    [() => builder.listPages(7, { locale: 'fr' }), `GET /api/website/pages?locale=fr&_ts=${NOW}&company_id=7`],
    [() => builder.getPage(7, 5), 'GET /api/website/pages/5'],
    [() => builder.createPage(7, page), 'POST /api/website/pages', page],
    [() => builder.updatePage(7, 5, page), 'PUT /api/website/pages/5', page],
    [() => builder.applyPageStyleToAll(7, style), 'POST /api/website/pages/apply-style', style],
    [() => builder.deletePage(7, 5), 'DELETE /api/website/pages/5'],
    [() => builder.listCheckpoints(7), 'GET /api/website/checkpoints?limit=20'],
    [() => builder.createCheckpoint(7), 'POST /api/website/checkpoints', {}],
    [() => builder.getCheckpoint(7, 5), 'GET /api/website/checkpoints/5'],
    [() => builder.restoreCheckpoint(7, 5), 'POST /api/website/checkpoints/5/restore', {}],
    [() => builder.deleteCheckpoint(7, 5), 'DELETE /api/website/checkpoints/5'],
    [() => builder.mediaList(7), 'GET /api/website/media?offset=0&limit=50'],

    [() => navStyleApi.getStyle(7), 'GET /admin/website/nav-style'],
    [() => navStyleApi.updateStyle(7, style), 'PUT /admin/website/nav-style', { style }],
    [() => navStyleApi.updateStyle(7, { style }), 'PUT /admin/website/nav-style', { style }],
    [() => navStyleApi.getOverrides(7), 'GET /admin/website/nav-overrides'],
    [() => navStyleApi.updateOverrides(7, []), 'PUT /admin/website/nav-overrides', { overrides: [] }],
    [() => navStyleApi.listPages(7), 'GET /admin/pages/nav'],
    [() => navStyleApi.updatePage(7, 5, style), 'PUT /admin/pages/5/nav', style],

    [() => chatbotSettingsApi.getSettings(7), `GET /api/chatbot/settings?_ts=${NOW}`],
    [() => chatbotSettingsApi.saveSettings(7, style), 'PUT /api/chatbot/settings', style],
  ])
})

describe('the tenant is the one that is signed in', () => {
  sends({ company: '3', token: true }, [
    [() => content.listTemplates(), 'GET /api/website/templates'],
    [() => content.getTemplate('hair salon', 2), 'GET /api/website/templates/hair%20salon?version=2'],
    [() => content.getSitePageStyleDefault(), 'GET /api/website/style/default'],
    [() => content.putSitePageStyleDefault(style), 'PUT /api/website/style/default', { pageStyle: style }],
    [
      () => content.applyStyleToAllPages({ includeHero: false }),
      'POST /api/website/style/apply',
      { mode: 'merge', includeBackground: true, includeFonts: true, includeCards: true, includeHero: false },
    ],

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
  sends({ token: true }, [
    [() => site.getBySlug(' Acme '), 'GET /api/public/acme/website'],
    [() => builder.publicBySlug('acme'), 'GET /api/public/acme/website'],
  ])
  sends({ token: false }, [
    [() => site.getArtist('acme', '42'), 'GET /public/acme/artists/42'],
    [() => site.getArtist('acme', 'x42'), 'GET /public/acme/artists/by-token/x42'],
    [() => site.getArtistAvailability('acme', 42), 'GET /public/acme/availability-by-artist/42'],
    [() => site.getArtistAvailability('acme', 'x42'), 'GET /public/acme/availability-by-token/x42'],
    [() => site.bookArtistMeeting('acme', 42, style), 'POST /api/public/acme/artists/42/appointments', style],
    [() => site.bookArtistMeeting('acme', 'x', style), 'POST /api/public/acme/artists/by-token/x/appointments', style],
  ])
  sends({ token: false, publicHost: true }, [
    [() => site.getByHost(), 'GET /public/website'],
    [() => site.getWebsiteShellByHost(), 'GET /public/website-shell'],
    [() => site.getPageByHost(' Home'), 'GET /public/page/home'],
    [() => site.getChatbotConfigByHost(), 'GET /public/chatbot-config'],
  ])
})

test.each<[string, () => Promise<unknown>]>([
  ['a site that is a path', () => site.getWebsiteShell('acme/../admin')],
  ['a site with a query', () => site.getArtist('acme?x', 1)],
  ['a missing record', () => builder.deletePage(7, '')],
])('%s is refused before anything is sent', async (_what, call) => {
  const requests = recordRequests()
  await expect(call()).rejects.toThrow()
  expect(requests).toEqual([])
})
