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

/** The open page and what stands around it. What an operation does not change stays the same object. */
interface SiteDraft {
  page: StyledPage
  chrome: ChromeLook
}

/** The new draft, and what to tell the manager: a `message`, an `error`, or nothing. */
export interface PresetOutcome<Draft extends SiteDraft> {
  draft: Draft
  message?: string
  error?: string
}

const restyled = <Page extends StyledPage>(page: Page, fields: PresetPageStyle): Page =>
  withPageStyle(page, { ...currentPageStyle(page), ...fields })

export function applyThemePreset<Draft extends SiteDraft>(draft: Draft, theme: ThemePreset): PresetOutcome<Draft> {
  const page = restyled(draft.page, { ...theme.pageStyle, themePresetKey: theme.key })
  const keys = { themePresetKey: theme.key, industryStarterPackKey: '' }
  const chrome = withSiteTheme(withTheme(draft.chrome, theme), keys)
  return { draft: { ...draft, page, chrome }, message: `Applied theme preset: ${theme.label}` }
}

export function applyButtonStylePreset<Draft extends SiteDraft>(
  draft: Draft,
  buttonStyle: ButtonStylePreset,
): PresetOutcome<Draft> {
  const page = restyled(draft.page, { ...buttonStyle.values, buttonStylePresetKey: buttonStyle.key })
  return { draft: { ...draft, page }, message: `Applied button style: ${buttonStyle.label}` }
}

export function applyStarterPack<Draft extends SiteDraft>(draft: Draft, pack: StarterPack): PresetOutcome<Draft> {
  const { theme, headerMode, buttonStyle } = starterPackParts(pack)
  if (!theme) return { draft }

  const keys = { themePresetKey: theme.key, industryStarterPackKey: pack.key }
  const buttons = buttonStyle && { ...buttonStyle.values, buttonStylePresetKey: buttonStyle.key }
  const page = restyled(draft.page, { ...theme.pageStyle, ...buttons, ...keys })
  const chrome = withSiteTheme(withTheme(draft.chrome, theme, headerMode), {
    ...keys,
    headerModeKey: headerMode?.key ?? '',
    buttonStylePresetKey: buttonStyle?.key ?? '',
  })
  return { draft: { ...draft, page, chrome }, message: `Applied starter pack: ${pack.label}` }
}

/** Brings header, footer and menu back to the active theme, also while they are not kept synced. */
export function reapplyThemeToChrome<Draft extends SiteDraft>(
  draft: Draft,
  settings: SiteSettings | null,
): PresetOutcome<Draft> {
  const { site_theme: siteTheme } = draft.chrome
  const pack = findPreset(industryStarterPacks, siteTheme.industryStarterPackKey)
  const themeKey =
    pack?.themePresetKey ||
    siteTheme.themePresetKey ||
    currentPageStyle(draft.page).themePresetKey ||
    siteDefaultPageStyle(settings).themePresetKey
  if (!themeKey) return { draft, error: 'No theme preset is active on this page.' }

  const theme = findPreset(themePresets, themeKey)
  if (!theme) return { draft, error: 'The saved theme preset could not be found.' }

  const headerMode = findPreset(headerModePresets, pack?.headerModeKey || siteTheme.headerModeKey)
  return {
    draft: { ...draft, chrome: withThemedChrome(draft.chrome, theme, headerMode) },
    message: `Reapplied theme to header, footer, and menu: ${theme.label}`,
  }
}

/** Switching the sync on also catches up with the theme. The switch keeps its new state when there is no theme. */
export function setChromeSync<Draft extends SiteDraft>(
  draft: Draft,
  syncChrome: boolean,
  settings: SiteSettings | null,
): PresetOutcome<Draft> {
  const switched = { ...draft, chrome: withSiteTheme(draft.chrome, { syncChrome }) }
  return syncChrome ? reapplyThemeToChrome(switched, settings) : { draft: switched }
}

export function resetPageStyleToSiteTheme<Draft extends SiteDraft>(
  draft: Draft,
  settings: SiteSettings | null,
): PresetOutcome<Draft> {
  const style = siteDefaultPageStyle(settings)
  const hasDefault = Object.keys(style).length > 0
  return {
    draft: { ...draft, page: withPageStyle(draft.page, style) },
    message: hasDefault ? 'Reset this page to the saved site theme.' : 'Cleared page-specific style overrides.',
  }
}
