// @vitest-environment jsdom
import { beforeEach, describe, expect, test } from 'vitest'
import { recordRequests } from '@/testing/recordRequests'
import { NOW, sends, signInAtNow } from '@/testing/sends'
import { chatbotSettingsApi } from '../assistant/chatbotSettingsApi'
import { navStyleApi } from './navStyleApi'
import { websiteBuilderApi as builder } from './websiteBuilderApi'
import { websiteContentApi as content } from './websiteContentApi'
import { websiteSiteApi } from './websiteSiteApi'

// The cases that expect `_ts=${NOW}` need `Date.now()` to give exactly `NOW`, because the API
// reads the clock at the moment of the call.
beforeEach(signInAtNow)

/**
 * Goes out in two forms: as URL-encoded JSON in the query of `preview`, and as the plain body of
 * `saveSettings`.
 */
const style = { color: 'red' }
/**
 * `as const` keeps `variant` the literal type `'pill'`; widened to `string`, it would not fit a
 * type that lists its variants.
 */
const navStyle = { variant: 'pill' } as const
const pageStyle = { linkColor: 'red' }
const page = { slug: 'team' }

describe('the tenant is the one that the caller names', () => {
  // A row holds a call, the expected method and address and, where there is one, the expected
  // body. Company 7 is passed to each call here, as an option or as the first argument, and
  // differs from the 3 expected below for calls without one. The query is compared too:
  // `importTemplate` and `listPages` repeat the company there, the others do not.
  // `publish(undefined)` posts an empty body, whereas `publish(null)` saves `is_live: false` as a
  // draft.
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

    [() => builder.getSettings(7), `GET /admin/website/settings?_ts=${NOW}`],
    [() => builder.publish(7), 'POST /admin/website/publish', {}],
    [() => builder.listPages(7, { locale: 'fr' }), `GET /api/website/pages?locale=fr&_ts=${NOW}&company_id=7`],
    [() => builder.getPage(7, 5), 'GET /api/website/pages/5'],
    [() => builder.createPage(7, page), 'POST /api/website/pages', page],
    [() => builder.updatePage(7, 5, page), 'PUT /api/website/pages/5', page],
    [() => builder.deletePage(7, 5), 'DELETE /api/website/pages/5'],
    [() => builder.listCheckpoints(7), 'GET /api/website/checkpoints?limit=20'],
    [() => builder.createCheckpoint(7), 'POST /api/website/checkpoints', {}],
    [() => builder.getCheckpoint(7, 5), 'GET /api/website/checkpoints/5'],
    [() => builder.restoreCheckpoint(7, 5), 'POST /api/website/checkpoints/5/restore', {}],
    [() => builder.deleteCheckpoint(7, 5), 'DELETE /api/website/checkpoints/5'],

    [() => navStyleApi.getStyle(7), 'GET /admin/website/nav-style'],
    [() => navStyleApi.updateStyle(7, navStyle), 'PUT /admin/website/nav-style', { style: navStyle }],
    [() => navStyleApi.updateStyle(7, { style: navStyle }), 'PUT /admin/website/nav-style', { style: navStyle }],

    [() => chatbotSettingsApi.getSettings(7), `GET /api/chatbot/settings?_ts=${NOW}`],
    [() => chatbotSettingsApi.saveSettings(7, { enabled: true }), 'PUT /api/chatbot/settings', { enabled: true }],
  ])
})

describe('the tenant is the one that is signed in', () => {
  // These calls have no parameter for a company, so the expected one comes from the session. The
  // second row also fixes the encoding of a key: the space in `hair salon` becomes `%20` in the
  // path.
  sends({ company: '3', token: true }, [
    [() => content.listTemplates(), 'GET /api/website/templates'],
    [() => content.getTemplate('hair salon', 2), 'GET /api/website/templates/hair%20salon?version=2'],
    [() => content.getSitePageStyleDefault(), 'GET /api/website/style/default'],
    [() => content.putSitePageStyleDefault(pageStyle), 'PUT /api/website/style/default', { pageStyle }],
  ])
})

describe('the address names the tenant', () => {
  // No `company` is stated for this row, because the slug in the path is all that the call is
  // given.
  sends({ token: true }, [[() => builder.publicBySlug('acme'), 'GET /api/public/acme/website']])
})

test('a missing record is refused before anything is sent', async () => {
  // Recording starts before the call, so an empty list at the end shows that nothing was sent.
  const requests = recordRequests()
  // An empty id would otherwise leave `/api/website/pages/`, which names no single page. `rejects`
  // needs a promise: if `deletePage` were not `async`, the exception would be thrown here before
  // `expect` could receive it.
  await expect(builder.deletePage(7, '')).rejects.toThrow()
  expect(requests).toEqual([])
})
