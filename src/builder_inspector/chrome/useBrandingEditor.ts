/*
 * Turns a site's stored branding into what the panel shows, and the panel's edits into changes to
 * the site. Stored values are normalized or merged with defaults on every render, so the controls
 * work on that result and not on the raw settings. The setters pass `onChange` a function from
 * site to site. Link lists run through `useEnteredRows`, and `checked` validates the rows as
 * entered before anything is handed over for storing.
 */
import { useState } from 'react'
import { builderMessages } from '@/core/i18n/resources/en/manager.visualBuilder.messages'
import { useTexts } from '@/core/i18n/useTexts'
import {
  MAX_HEADER_ITEMS,
  normalizeFooterColumns,
  normalizeFooterSettings,
  normalizeHeaderSettings,
  normalizeNavItems,
  normalizeSocialLinks,
} from '@/public_site/shared/siteChrome'
import type { Change, SetFields } from '../style_parts/change'
import { bindFields } from './bindFields'
import { MAX_LINKS } from './chromeChoices'
import { menuSource, type SiteBranding } from './siteBranding'
import { mergeTokens, type ThemeTokens } from './themeTokens'
import { useEnteredRows } from './useEnteredRows'
import { validateHeaderFooter } from './validateHeaderFooter'

/**
 * These cleaners stand outside the hook, so each stays the same function from render to render.
 */
const cleanMenu = (rows: unknown) => normalizeNavItems(rows, MAX_HEADER_ITEMS)
const cleanLinks = (rows: unknown) => normalizeNavItems(rows, MAX_LINKS)
const cleanSocial = (rows: unknown) => normalizeSocialLinks(rows, MAX_LINKS)

/** What the three cards of the header and footer panel show and change. */
export function useBrandingEditor(value: SiteBranding, onChange: Change<SiteBranding>, defaultTokens: ThemeTokens) {
  // Holds the result of the last `checked` call. It is not updated while the user types; the next
  // check or a dismissal replaces it.
  const [problems, setProblems] = useState<string[]>([])
  const texts = useTexts(builderMessages).problems
  const header = normalizeHeaderSettings(value.header)
  const footer = normalizeFooterSettings(value.footer)
  const tokens = mergeTokens(defaultTokens, value.theme_overrides)
  const source = menuSource(value.nav_overrides)

  // Merges into the `site` it is given, not into the rendered `value`, so a change made earlier in
  // the same moment is not overwritten. The whole header is normalized again after each change.
  const setHeader: SetFields<SiteBranding['header']> = (fields) =>
    onChange((site) => ({ ...site, header: normalizeHeaderSettings({ ...site.header, ...fields }) }))
  const setFooter: SetFields<SiteBranding['footer']> = (fields) =>
    onChange((site) => ({ ...site, footer: normalizeFooterSettings({ ...site.footer, ...fields }) }))
  // The inner merge fills in the defaults, so the first edit stores them as well: `setTokens({
  // radius: 12 })` on a site without overrides writes the full default theme with radius 12. The
  // outer merge keeps a header's text color when just its background changes.
  const setTokens: SetFields<ThemeTokens> = (fields) =>
    onChange((site) => ({
      ...site,
      theme_overrides: mergeTokens(mergeTokens(defaultTokens, site.theme_overrides), fields),
    }))
  // Spreading null gives nothing, so a site without `nav_overrides` ends up with just
  // `menu_source`.
  const setSource = (menu_source: string) =>
    onChange((site) => ({ ...site, nav_overrides: { ...site.nav_overrides, menu_source } }))

  // Each entry calls a hook, so none may be made conditional. Every list writes back its own field
  // through `setHeader` or `setFooter`.
  const rows = {
    menu: useEnteredRows(header.nav_items, cleanMenu, (nav_items) => setHeader({ nav_items })),
    headerSocial: useEnteredRows(header.social_links, cleanSocial, (social_links) => setHeader({ social_links })),
    columns: useEnteredRows(footer.columns, normalizeFooterColumns, (columns) => setFooter({ columns })),
    legal: useEnteredRows(footer.legal_links, cleanLinks, (legal_links) => setFooter({ legal_links })),
    footerSocial: useEnteredRows(footer.social_links, cleanSocial, (social_links) => setFooter({ social_links })),
  }

  /** The settings to store; null, with `problems` set, when the rows as entered do not pass. */
  function checked(): SiteBranding | null {
    // Writes the source out in full: a missing or unknown `menu_source` becomes 'pages'.
    const nav_overrides = { ...value.nav_overrides, menu_source: source }
    // The entered rows take the place of the normalized ones for the check, so that faults are
    // reported against what the user sees.
    const entered = {
      header: { ...header, nav_items: rows.menu.items, social_links: rows.headerSocial.items },
      footer: { ...footer, legal_links: rows.legal.items, social_links: rows.footerSocial.items },
      nav_overrides,
    }
    const found = validateHeaderFooter(entered, texts)
    // Also clears the earlier problems when nothing is found. As this sets state, `checked`
    // belongs in an event handler and not in rendering.
    setProblems(found)
    // What is returned holds the normalized header and footer, not `entered`, and the theme with
    // its defaults merged in.
    return found.length ? null : { header, footer, theme_overrides: tokens, nav_overrides }
  }

  return {
    header,
    footer,
    tokens,
    brandColor: tokens.brandColor || defaultTokens.brandColor || '#6366f1',
    source,
    rows,
    headerField: bindFields(header, setHeader),
    footerField: bindFields(footer, setFooter),
    setHeader,
    setFooter,
    setTokens,
    setSource,
    checked,
    problems,
    dismissProblems: () => setProblems([]),
  }
}

/**
 * Derived from the hook, so a field added to its result reaches the cards without a second
 * declaration.
 */
export type BrandingEditor = ReturnType<typeof useBrandingEditor>

export interface EditorProps {
  editor: BrandingEditor
}
