/*
 * These operations take a draft of the open page and its chrome, and return a new draft with a
 * text for the manager; nothing is saved or changed in place here. Applying a theme or pack writes
 * the look to the page, recolors the chrome as far as its sync allows, and records the chosen keys
 * in `site_theme`. Reapplying later reads those keys to find the active theme again, so look and
 * keys must be written together. A reset replaces the page's look where the others merge into it.
 */
import { builderMessages } from '@/core/i18n/resources/en/manager.visualBuilder.messages'
import { fill } from '@/core/i18n/useTexts'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { type ChromeLook, withSiteTheme, withTheme, withThemedChrome } from './chromeLook'
import { headerModePresets } from './headerModePresets'
import { industryStarterPacks } from './industryStarterPacks'
import { currentPageStyle, type StyledPage, siteDefaultPageStyle, withPageStyle } from './pageLook'
import {
  type ButtonStylePreset,
  findPreset,
  type PresetPageStyle,
  type StarterPack,
  type ThemePreset,
} from './presetRecords'
import { starterPackParts } from './starterPackParts'
import { themePresets } from './themePresets'

/**
 * The default for every `texts` parameter, and the source of the type that translated texts have
 * to match.
 */
const english = builderMessages.english.style
export type StyleTexts = typeof english

/** The open page and what stands around it. What an operation does not change stays the same object. */
interface SiteDraft {
  page: StyledPage
  chrome: ChromeLook
}

/** The new draft, and what to tell the manager: a `message`, an `error`, or nothing. */
export interface PresetOutcome<Draft extends SiteDraft> {
  /**
   * Present beside an error too, so a caller can take it over in every case.
   */
  draft: Draft
  message?: string
  error?: string
}

/**
 * Starts from the look that the editors show, so fields a preset does not name survive, such as a
 * chosen font. Fields that it does name win.
 */
const restyled = <Page extends StyledPage>(page: Page, fields: PresetPageStyle): Page =>
  withPageStyle(page, { ...currentPageStyle(page), ...fields })

export function applyThemePreset<Draft extends SiteDraft>(
  draft: Draft,
  theme: ThemePreset,
  texts = english,
): PresetOutcome<Draft> {
  const page = restyled(draft.page, { ...theme.pageStyle, themePresetKey: theme.key })
  // The pack key must be emptied: `reapplyThemeToChrome` asks the pack first, and a 'wellness-spa'
  // left here would bring back Forest Calm instead of the theme just chosen.
  const keys = { themePresetKey: theme.key, industryStarterPackKey: '' }
  const chrome = withSiteTheme(withTheme(draft.chrome, theme), keys)
  return { draft: { ...draft, page, chrome }, message: fill(texts.appliedTheme, { name: theme.label }) }
}

/**
 * The chrome is passed on untouched, `site_theme` included, so the choice is recorded on the page
 * alone.
 */
export function applyButtonStylePreset<Draft extends SiteDraft>(
  draft: Draft,
  buttonStyle: ButtonStylePreset,
  texts = english,
): PresetOutcome<Draft> {
  const page = restyled(draft.page, { ...buttonStyle.values, buttonStylePresetKey: buttonStyle.key })
  return { draft: { ...draft, page }, message: fill(texts.appliedButtons, { name: buttonStyle.label }) }
}

export function applyStarterPack<Draft extends SiteDraft>(
  draft: Draft,
  pack: StarterPack,
  texts = english,
): PresetOutcome<Draft> {
  const { theme, headerMode, buttonStyle } = starterPackParts(pack)
  // Without its theme a pack changes nothing, not even the keys, and gives no message.
  if (!theme) return { draft }

  const keys = { themePresetKey: theme.key, industryStarterPackKey: pack.key }
  // Undefined for an unknown button style; spreading that adds nothing, so the page keeps its
  // former button key.
  const buttons = buttonStyle && { ...buttonStyle.values, buttonStylePresetKey: buttonStyle.key }
  // The order decides: a theme has a `btnRadius` of its own, and the buttons must come after it to
  // win. With 'lifestyle-service' the radius ends as 999.
  const page = restyled(draft.page, { ...theme.pageStyle, ...buttons, ...keys })
  // Empty strings replace the keys of an earlier pack, so that a later reapply does not bring back
  // a header mode that this pack did not set.
  const chrome = withSiteTheme(withTheme(draft.chrome, theme, headerMode), {
    ...keys,
    headerModeKey: headerMode?.key ?? '',
    buttonStylePresetKey: buttonStyle?.key ?? '',
  })
  return { draft: { ...draft, page, chrome }, message: fill(texts.appliedPack, { name: pack.label }) }
}

/** Brings header, footer and menu back to the active theme, also while they are not kept synced. */
export function reapplyThemeToChrome<Draft extends SiteDraft>(
  draft: Draft,
  settings: SiteSettings | null,
  texts = english,
): PresetOutcome<Draft> {
  const { site_theme: siteTheme } = draft.chrome
  const pack = findPreset(industryStarterPacks, siteTheme.industryStarterPackKey)
  // `||` rather than `??`, because a cleared key is stored as an empty string and has to count as
  // absent. The first key found decides, even if no theme bears it.
  const themeKey =
    pack?.themePresetKey ||
    siteTheme.themePresetKey ||
    currentPageStyle(draft.page).themePresetKey ||
    siteDefaultPageStyle(settings).themePresetKey
  if (!themeKey) return { draft, error: texts.noTheme }

  const theme = findPreset(themePresets, themeKey)
  if (!theme) return { draft, error: texts.themeNotFound }

  // The pack's mode goes before the site's own. If neither names a known one, the header takes the
  // theme's colors and keeps its behavior.
  const headerMode = findPreset(headerModePresets, pack?.headerModeKey || siteTheme.headerModeKey)
  return {
    draft: { ...draft, chrome: withThemedChrome(draft.chrome, theme, headerMode) },
    message: fill(texts.reappliedTheme, { name: theme.label }),
  }
}

/** Switching the sync on also catches up with the theme. The switch keeps its new state when there is no theme. */
export function setChromeSync<Draft extends SiteDraft>(
  draft: Draft,
  syncChrome: boolean,
  settings: SiteSettings | null,
  texts = english,
): PresetOutcome<Draft> {
  // Switched before reapplying, so the draft that comes back with an error already holds the new
  // state. Switching off recolors nothing and gives no message.
  const switched = { ...draft, chrome: withSiteTheme(draft.chrome, { syncChrome }) }
  return syncChrome ? reapplyThemeToChrome(switched, settings, texts) : { draft: switched }
}

/**
 * Uses `withPageStyle` directly, not `restyled`, which would merge the page's current look back
 * in.
 */
export function resetPageStyleToSiteTheme<Draft extends SiteDraft>(
  draft: Draft,
  settings: SiteSettings | null,
  texts = english,
): PresetOutcome<Draft> {
  const style = siteDefaultPageStyle(settings)
  // An empty default means that the site has saved none: the page's own look is then emptied, and
  // the message says so.
  const hasDefault = Object.keys(style).length > 0
  return {
    draft: { ...draft, page: withPageStyle(draft.page, style) },
    message: hasDefault ? texts.reset : texts.cleared,
  }
}
