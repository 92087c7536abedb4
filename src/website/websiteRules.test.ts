/*
 * Checks the rules of the website tools as plain functions, without rendering or a back end.
 * Tables of cases cover the choices with several fallbacks, and single tests cover the conversions
 * between stored records, forms and request bodies. The expected values spell out the defaults, so
 * changing a default in the code means changing it here.
 */
import { expect, test } from 'vitest'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { chatbotBody, chatbotFormValues } from './assistant/chatbotForm'
import { domainReportFields, domainStage, domainSummaryOf } from './common/domainSummary'
import { contentProblem, pageBody, pageFormValues } from './pages/pageForm'
import { firstChoice } from './templates/siteTemplates'
import { nextTheme } from './theme/themeChoice'
import { themeDesignOf, withDesign } from './theme/themeDesign'

// A domain without a status is pending, and so is one whose certificate failed. In the third case
// the date of verification outweighs the status "none".
test.each([
  [{}, 'none'],
  [{ custom_domain: 'a.test' }, 'pending'],
  [{ custom_domain: 'a.test', domain_status: 'none', domain_verified_at: '2026-01-01' }, 'verified'],
  [{ custom_domain: 'a.test', domain_status: 'ssl_failed' }, 'pending'],
  [{ custom_domain: 'a.test', domain_status: 'ssl_active' }, 'verified'],
])('a domain of %j is %s', (settings, stage) => {
  expect(domainStage(domainSummaryOf(settings))).toBe(stage)
})

// The report is spread over the held settings, so its null date has to replace the old one; if the
// field were left out, the date of old.test would count for new.test.
test('a new domain does not inherit the verification of the former one', () => {
  const held = { custom_domain: 'old.test', domain_status: 'verified', domain_verified_at: '2026-01-01' }
  const report = { status: 'pending_dns', domain: 'new.test', verifiedAt: null }
  expect(domainSummaryOf({ ...held, ...domainReportFields(report) })).toEqual(report)
})

// Broken JSON and valid JSON of the wrong kind get different messages. An array and null both
// parse, so they need the check for an object.
test.each([
  ['{"sections": []}', /^none$/],
  ['{"sections": [', /^Invalid JSON: ./],
  ['', /^Invalid JSON/],
  ['[]', /must be a JSON object/],
  ['null', /must be a JSON object/],
])('the content %j', (text, problem) => {
  expect(contentProblem(text, websiteToolTexts.english.pages) ?? 'none').toMatch(problem)
})

test('a page goes through its form with its layout and content, and stays published', () => {
  const content = { sections: [{ type: 'cta' }], meta: { layout: 'full' } }
  // The record says nothing about being published or shown in the menu, and both are expected to
  // come out as true.
  const values = pageFormValues({ id: 4, slug: 'team', title: 'Team', layout: 'full', order: 3, content })
  expect(pageBody(values)).toMatchObject({
    published: true,
    show_in_menu: true,
    layout: 'full',
    sort_order: 3,
    content,
  })
  // An emptied order field is sent as 0, not as null.
  expect(pageBody({ ...values, sort_order: null }).sort_order).toBe(0)
})

test('the first eight quick replies are sent, trimmed, beside empty calls to action', () => {
  // Ten replies are joined with stray spaces, a Windows line end and a blank line between them;
  // Reply 0 to Reply 7 must come out clean.
  const lines = Array.from({ length: 10 }, (_, index) => `Reply ${index}`)
  const body = chatbotBody({ ...chatbotFormValues(null), quick_replies: lines.join(' \r\n\n ') })
  expect(body).toEqual({
    enabled: false,
    assistant_name: '',
    greeting_text: '',
    knowledge: '',
    quick_replies: lines.slice(0, 8),
    primary_cta: { label: '', href: '' },
    secondary_cta: { label: '', href: '' },
  })
})

// With three themes, "3" is at position 2, and (2 + 1) % 3 leads back to the first. The unknown
// "9" counts as position 0, so the second follows. An empty list gives a remainder by zero, NaN,
// which finds no theme.
test.each([
  [[1, 2, 3], '3', 1],
  [[1, 2, 3], '9', 2],
  [[1], '1', 1],
  [[], '1', undefined],
])('of the themes %j, %s is followed by %s', (ids, current, next) => {
  const themes = ids.map((id) => ({ id }))
  expect(nextTheme(themes, current)?.id).toBe(next)
})

// Dark mode, background and header are not among the designer's fields and must pass through. The
// missing secondary color gets its default, while the two emptied numbers become 0 and 700, not
// the 12 and 800 that the designer opens with.
test('a design leaves alone what the designer does not hold', () => {
  const stored = {
    palette: { mode: 'dark', primary: { main: '#112233' }, background: { default: '#000' } },
    header: { text: '#fff' },
  }
  expect(withDesign(stored, { ...themeDesignOf(stored), borderRadius: null, headingWeight: null })).toEqual({
    palette: { ...stored.palette, secondary: { main: '#00C2A8' } },
    header: stored.header,
    shape: { borderRadius: 0 },
    typography: { fontFamily: 'Inter, system-ui, sans-serif', h1: { fontWeight: 700 } },
  })
})

// The latest version wins even when the list does not contain it; next comes the first listed one,
// then the fixed default.
test.each([
  [{ latest: '2.0.0', versions: ['1.5.0'] }, '2.0.0'],
  [{ versions: ['1.5.0'] }, '1.5.0'],
  [{}, '1.0.0'],
])('a template of %j is offered as %s', (template, version) => {
  expect(firstChoice({ key: 'spa', ...template }).version).toBe(version)
})
