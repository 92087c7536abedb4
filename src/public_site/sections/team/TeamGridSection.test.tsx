/*
 * Draws the team grid through renderSection and checks the photos, contact links and column widths
 * that come out of loosely stored settings.
 */
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderSection } from '@/testing/renderSection'

test('members show what is known of them', async () => {
  // Ada is a full record, '/ben.png' is the address of a photo alone, Cleo has a link that must
  // come out as '#', and 7 gives neither a photo nor a link.
  const { section } = await renderSection('teamGrid', {
    items: [
      { name: 'Ada', role: 'Stylist', avatar: '/ada.png', email: 'ada@acme.test', website: 'https://ada.test/' },
      '/ben.png',
      { name: 'Cleo', linkedin: 'javascript:alert(1)' },
      7,
    ],
  })
  const photos = [...section.querySelectorAll('img')].map(({ alt, src }) => [alt, new URL(src).pathname])
  expect(photos).toEqual([
    ['Ada', '/ada.png'],
    ['', '/ben.png'],
  ])
  const links = screen.getAllByRole('link').map((link) => [link.getAttribute('aria-label'), link.getAttribute('href')])
  expect(links).toEqual([
    ['Email', 'mailto:ada@acme.test'],
    ['Website', 'https://ada.test/'],
    ['LinkedIn', '#'],
  ])
  expect(screen.getByRole('link', { name: 'Website' })).toHaveAttribute('rel', expect.stringContaining('noreferrer'))
})

test.each([
  [{ gap: 24 }, 'calc(33.3333% - 24px)'],
  [{ columnsMd: 0, columnsSm: 2 }, 'calc(50% - 18px)'],
  [{ gap: '2rem' }, 'calc(33.3333% - 0px)'],
])('with %j a member is %s wide', async (settings, width) => {
  await renderSection('teamGrid', { items: [{ name: 'Ada' }], ...settings })
  // The widths are in style sheets inserted while drawing, some of them inside media queries, so
  // the text of the rules is searched.
  const rules = [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules]).map((rule) => rule.cssText)
  expect(rules.join('\n')).toContain(`width: ${width}`)
})
