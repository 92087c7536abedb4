/*
 * Drives the whole page style panel as a user would, by label and button text, and checks the
 * style that comes out. `openPanel` mounts it in a host that feeds each change back in, and hands
 * the tests a `host` object with the newest style and a mock for applied presets. The tests cover
 * typing and reset, the secondary background across two tabs, and the two ways to apply a starter
 * pack.
 */
import { screen, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import type { PageStyle } from '@/public_site/shared/pageStyle'
import { normalizeSiteTheme, type SiteTheme } from '@/public_site/shared/websiteSettings'
import { renderControl } from '@/testing/renderControl'
import { PageStylePanel } from '../shared/PageStylePanel'
import type { Change } from '../style_parts/change'
import { TestHost } from '../style_parts/TestHost'

/**
 * `saved` is both the starting style and the one the panel compares with. `site_theme` may be
 * partial, as it is normalized before the panel gets it.
 */
async function openPanel(saved: PageStyle = {}, site_theme: Partial<SiteTheme> = {}) {
  // One mock stands behind the three preset callbacks, so its calls are told apart by the `key` of
  // the preset.
  const host = { style: saved, onApply: vi.fn() }
  function panel(style: PageStyle, setStyle: Change<PageStyle>) {
    // Recorded at each render, so a test must read `host.style` afresh after an action and not
    // keep an earlier copy.
    host.style = style
    return (
      <PageStylePanel
        value={style}
        savedValue={saved}
        onChange={setStyle}
        siteTheme={normalizeSiteTheme({ site_theme })}
        applyToAll={false}
        onToggleApplyToAll={vi.fn()}
        onToggleSyncChrome={vi.fn()}
        onApplyStarterPack={host.onApply}
        onApplyThemePreset={host.onApply}
        onApplyButtonStylePreset={host.onApply}
        onReapplyThemeToChrome={vi.fn()}
        onResetToSiteTheme={vi.fn()}
        onApplyNow={vi.fn()}
        onOpenAdvanced={vi.fn()}
      />
    )
  }
  const { user } = await renderControl(<TestHost initial={saved}>{panel}</TestHost>)
  async function retype(label: string, text: string) {
    // A slider with a number box carries the same label on its range input; without this filter
    // the query would find two elements and throw.
    const box = screen.getByLabelText(label, { selector: 'input:not([type=range])' })
    await user.clear(box)
    // An empty text means that the box is only cleared, with no typing after it.
    if (text) await user.keyboard(text)
    return box
  }
  return { host, user, retype }
}

test('a box keeps what is typed while only its own fields are written, and "Reset" returns to the saved style', async () => {
  const { host, user, retype } = await openPanel({ textLinkColor: 'teal' })
  expect(screen.getByLabelText('Link color')).toHaveValue('teal')

  const color = await retype('Card background color', '#ABC')
  // The box still has the focus, so it shows the text as typed, not the normalized color.
  expect(color).toHaveValue('#ABC')
  await retype('Card radius (px)', '50')
  await retype('Button radius (px)', '')
  // The focus has moved on to other boxes, and now the stored form of #ABC shows.
  expect(color).toHaveValue('#aabbcc')
  // The typed radius of 50 ends at 32, the maximum of that slider. The color edit alone wrote
  // three card fields, with the default opacity 0.92, and the cleared button radius is stored as
  // an empty string.
  expect(host.style).toEqual({
    textLinkColor: 'teal',
    cardColor: '#aabbcc',
    cardOpacity: 0.92,
    cardBg: 'rgba(170, 187, 204, 0.92)',
    cardRadius: 32,
    btnRadius: '',
  })
  expect(screen.getByText('Unsaved changes')).toBeVisible()

  await user.click(screen.getByText('Reset'))
  expect(host.style).toEqual({ textLinkColor: 'teal' })
  expect(screen.getByText('All changes saved')).toBeVisible()
})

test('the secondary background is a color or free CSS, and its box is never locked under the caret', async () => {
  const { host, user, retype } = await openPanel()
  expect(await retype('Secondary background', 'rgb(1,2,3)')).toBeEnabled()
  expect(host.style.secondaryBackground).toBe('rgb(1,2,3)')

  await user.click(screen.getByText('Custom CSS'))
  await retype('Angle', '90')
  await user.click(screen.getByText('Apply gradient'))
  expect(host.style.secondaryBackground).toBe('linear-gradient(90deg, #1d4ed8 0%, #14b8a6 100%)')
  await user.click(screen.getByText('Style'))
  expect(screen.getByLabelText('Secondary background')).toBeDisabled()

  await user.click(screen.getByText('Advanced'))
  // The angle outlived the switch to the other tab and back, since the draft gradient is not kept
  // inside the fields themselves.
  expect(screen.getByLabelText('Angle', { selector: '[type=text]' })).toHaveValue('90')
  // A plain color typed as CSS makes the color box on the other tab usable again.
  await retype('Secondary background (CSS or gradient)', '#f00')
  await user.click(screen.getByText('Style'))
  expect(screen.getByLabelText('Secondary background')).toBeEnabled()
  expect(screen.getByLabelText('Secondary background')).toHaveValue('#ff0000')
})

test('a pack goes to all pages by its own button, whatever the switch says', async () => {
  const { host, user } = await openPanel({}, { industryStarterPackKey: 'premium-noir', themePresetKey: 'modern-noir' })
  expect(screen.getByText('Active pack: Premium Noir')).toBeVisible()
  // The theme also has a key here, but the pack takes precedence and the theme is not named.
  expect(screen.queryByText(/Active theme/)).toBeNull()

  const card = within(screen.getByLabelText('Lifestyle Service'))
  expect(card.getByText('Buttons: Pill')).toBeVisible()
  await user.click(card.getByText('Apply starter pack'))
  await user.click(card.getByText('Apply to all pages'))
  // The switch is off for both clicks: the first button follows it, the second sends `true`
  // regardless.
  expect(host.onApply.mock.calls).toMatchObject([
    [{ key: 'lifestyle-service' }, { applyToAll: false }],
    [{ key: 'lifestyle-service' }, { applyToAll: true }],
  ])
})
