/*
 * These tests run the preset operations on a small draft of one page and its surrounding chrome,
 * then read the returned draft. They follow a theme, a starter pack, a button style, a reapply, a
 * sync switch and a reset. Expected colors, radii and labels come from the real preset tables, so
 * changing a preset can change a result here. Several checks compare with `toBe`, because an
 * operation must hand back the very same object for what it leaves alone.
 */
import { expect, test } from 'vitest'
import { normalizeNavStyle } from '@/public_site/shared/navStyle'
import { normalizeFooterSettings, normalizeHeaderSettings } from '@/public_site/shared/siteChrome'
import { normalizePage } from '@/public_site/shared/sitePages'
import { normalizeSiteTheme, type SiteTheme } from '@/public_site/shared/websiteSettings'
import {
  applyButtonStylePreset,
  applyStarterPack,
  applyThemePreset,
  reapplyThemeToChrome,
  resetPageStyleToSiteTheme,
  setChromeSync,
} from './applyPresets'
import { buttonStylePresets } from './buttonStylePresets'
import { industryStarterPacks } from './industryStarterPacks'
import { currentPageStyle, ownPageStyle } from './pageLook'
import { findPreset, type Preset } from './presetRecords'
import { starterPackParts } from './starterPackParts'
import { themePresets } from './themePresets'

/**
 * The cast drops the `undefined` that `findPreset` can give, so a misspelled key is not caught by
 * the compiler and only shows when a test uses the preset.
 */
const named = <P extends Preset>(presets: readonly P[], key: string) => findPreset(presets, key) as P
const noir = named(themePresets, 'modern-noir')
const noirPack = named(industryStarterPacks, 'premium-noir')

/**
 * Each part goes through its normalizer, so a draft has the shape the operations expect although
 * only a few fields are given. Those few are markers: 'Sunrise', 'underline', Georgia and Lora
 * must survive a theme, while the teal backgrounds must give way to it when the chrome is synced.
 * The site theme does not set `syncChrome` here, and the tests below rely on its default being on.
 */
const siteDraft = (site_theme: Partial<SiteTheme> = {}, pageStyle: object = { bodyFont: 'Georgia' }) => ({
  page: normalizePage({ content: { sections: [{ id: 'top', type: 'hero' }], meta: { pageStyle } } }),
  chrome: {
    header: normalizeHeaderSettings({ text: 'Sunrise', bg: 'teal', scroll_cta_after: 200 }),
    footer: normalizeFooterSettings({ text: 'Since 2019' }),
    nav_style: normalizeNavStyle({ variant: 'underline' }),
    theme_overrides: { header: { background: 'teal' }, typography: { fontFamily: 'Lora' } },
    site_theme: normalizeSiteTheme({ site_theme }),
  },
})

// Pack keys are plain strings that the compiler does not check against the preset tables. An
// unknown one becomes `undefined` in `starterPackParts`, which this looks for in all packs at
// once.
test('every starter pack names presets that exist', () => {
  expect(industryStarterPacks.map(starterPackParts).flatMap(Object.values)).not.toContain(undefined)
})

test('a theme is written to all three places of the page and recolors the chrome, whose content stays', () => {
  // The draft starts with a starter pack on record, so that the empty `industryStarterPackKey`
  // expected below proves that a theme chosen by itself clears it.
  const before = siteDraft({ industryStarterPackKey: 'wellness-spa' })
  const untouched = structuredClone(before)
  const { draft, message } = applyThemePreset(before, noir)

  // Georgia comes first because the theme sets no body font: fields that a theme leaves out are
  // kept from the page.
  const style = { bodyFont: 'Georgia', ...noir.pageStyle, themePresetKey: 'modern-noir' }
  // The style section is placed ahead of the existing 'top' section, and `meta` and `style` carry
  // the same fields.
  expect(draft.page.content).toMatchObject({
    sections: [{ type: 'pageStyle', props: style }, { id: 'top' }],
    meta: { pageStyle: style },
    style,
  })
  expect(draft.chrome).toMatchObject({
    header: { text: 'Sunrise', bg: '#151619', sticky: true, overlay_hero: false },
    footer: { text: 'Since 2019', link_color: '#d1a257' },
    nav_style: { variant: 'underline', bg: '#d1a257' },
    theme_overrides: { brandColor: '#d1a257', header: { background: '#151619' }, typography: { fontFamily: 'Lora' } },
    site_theme: { themePresetKey: 'modern-noir', industryStarterPackKey: '' },
  })
  expect(message).toBe('Applied theme preset: Modern Noir')
  // The operation has to build new objects; a change made in place would show against the clone.
  expect(before).toEqual(untouched)
})

// The tokens are derived from the page style: a card shadow containing 60px gives 'lg', one
// containing 36px gives 'sm', and others give 'md'. The surface is dark only for one exact page
// background, and the radius is the theme's card radius.
test.each([
  ['modern-noir', { surface: 'dark', shadow: 'lg', radius: 12 }],
  ['soft-minimal', { surface: 'light', shadow: 'sm', radius: 12 }],
  ['ocean-clean', { surface: 'light', shadow: 'md', radius: 16 }],
])('%s gives the site the tokens %o', (key, tokens) => {
  expect(applyThemePreset(siteDraft(), named(themePresets, key)).draft.chrome.theme_overrides).toMatchObject(tokens)
})

test('a starter pack adds its header mode and button style to its theme', () => {
  const { page, chrome } = applyStarterPack(siteDraft(), named(industryStarterPacks, 'lifestyle-service')).draft
  const keys = {
    themePresetKey: 'sunset-glow',
    buttonStylePresetKey: 'pill',
    industryStarterPackKey: 'lifestyle-service',
  }
  // 999 is the radius of the pill style, which wins over the radius that the theme brings itself.
  expect(currentPageStyle(page)).toMatchObject({ ...keys, btnRadius: 999 })
  expect(chrome.site_theme).toMatchObject({ ...keys, headerModeKey: 'transparent-hero' })
  // The transparent header mode sets the threshold to 56 but has no `scroll_cta_after`, so the 200
  // of the draft stays.
  expect(chrome.header).toMatchObject({
    bg: '#ffd8c2',
    overlay_hero: true,
    scroll_threshold: 56,
    scroll_cta_after: 200,
  })
})

// The theme is the one part a pack cannot do without. The other two are skipped when their keys
// are unknown.
test('a pack is applied without an unknown header mode or button style, and not at all without its theme', () => {
  const before = siteDraft({ headerModeKey: 'minimal-solid' }, { buttonStylePresetKey: 'pill' })
  const { page, chrome } = applyStarterPack(before, { ...noirPack, headerModeKey: 'x', buttonStyleKey: 'x' }).draft
  // The page keeps 'pill', since nothing is written over it, while the site's record of both keys
  // is emptied.
  expect(currentPageStyle(page).buttonStylePresetKey).toBe('pill')
  expect(chrome.site_theme).toMatchObject({ headerModeKey: '', buttonStylePresetKey: '' })
  // The outcome has neither message nor error, only the draft that was passed in.
  expect(applyStarterPack(before, { ...noirPack, themePresetKey: 'x' })).toEqual({ draft: before })
})

test('unsynced, header, footer and menu keep their colors, also those that come from the tokens', () => {
  const before = siteDraft({ syncChrome: false })
  const { chrome } = applyStarterPack(before, noirPack).draft
  // Identity is checked, not just equality: unsynced parts are not even rebuilt.
  for (const part of ['header', 'footer', 'nav_style'] as const) expect(chrome[part]).toBe(before.chrome[part])
  // The general tokens follow the new theme even unsynced. The header's token stays teal, and no
  // footer token appears, because only themed chrome writes those two.
  expect(chrome.theme_overrides).toMatchObject({ brandColor: '#d1a257', header: { background: 'teal' } })
  expect(chrome.theme_overrides).not.toHaveProperty('footer')

  // Switching on finds the pack that was recorded while unsynced, and so also its header mode,
  // whose 96 now replaces the 200.
  const synced = setChromeSync({ ...before, chrome }, true, null).draft.chrome
  expect(synced.header).toMatchObject({ bg: '#151619', scroll_cta_enabled: true, scroll_cta_after: 96 })
  expect(synced.site_theme.syncChrome).toBe(true)
})

// The sharp style sets the radius to 2 and merges into the look, so the key of the theme applied
// before remains.
test('a button style changes only the page, and keeps its theme', () => {
  const themed = applyThemePreset(siteDraft(), noir).draft
  const { draft } = applyButtonStylePreset(themed, named(buttonStylePresets, 'sharp-minimal'))
  expect(currentPageStyle(draft.page)).toMatchObject({ btnRadius: 2, themePresetKey: 'modern-noir' })
  expect(draft.chrome).toBe(themed.chrome)
})

/**
 * The default sits one level down and under its snake case name, one of the four places where
 * `siteDefaultPageStyle` looks.
 */
const savedDefault = { settings: { page_style_default: { themePresetKey: 'forest-calm', bodyColor: 'green' } } }
const reapplied = 'Reapplied theme to header, footer, and menu: '

// The rows follow the order of precedence: the pack's theme, the site's theme key, the page's key,
// then the saved default. In the last row a key is found but names no preset; this ends in an
// error and does not fall through to Forest Calm.
test.each([
  [{ industryStarterPackKey: 'premium-noir', themePresetKey: 'blush-spa' }, {}, null, `${reapplied}Modern Noir`],
  [{ themePresetKey: 'blush-spa' }, { themePresetKey: 'ocean-clean' }, null, `${reapplied}Blush Spa`],
  [{}, { themePresetKey: 'ocean-clean' }, savedDefault, `${reapplied}Ocean Clean`],
  [{}, {}, savedDefault, `${reapplied}Forest Calm`],
  [{}, {}, null, 'No theme preset is active on this page.'],
  [{ themePresetKey: 'retired' }, {}, savedDefault, 'The saved theme preset could not be found.'],
])('the active theme of site %o and page %o', (siteTheme, pageStyle, settings, said) => {
  const before = siteDraft(siteTheme, pageStyle)
  const { draft, message, error } = reapplyThemeToChrome(before, settings)
  expect(message ?? error).toBe(said)
  // The chrome is the same object exactly when there was an error.
  expect(draft.chrome === before.chrome).toBe(Boolean(error))
  expect(draft.page).toBe(before.page)
})

// The page wears Modern Noir before the reset, and `toEqual` would reveal any field left over from
// it. Without a saved default the page's own look is an empty record, not null.
test.each([
  [savedDefault, savedDefault.settings.page_style_default, 'Reset this page to the saved site theme.'],
  [null, {}, 'Cleared page-specific style overrides.'],
])('a reset replaces the look of the page', (settings, style, said) => {
  const { draft, message } = resetPageStyleToSiteTheme(applyThemePreset(siteDraft(), noir).draft, settings)
  expect(ownPageStyle(draft.page)).toEqual(style)
  expect(message).toBe(said)
})
