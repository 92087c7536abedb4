/*
 * Connects two shared editors, one for the menu style and one for the header, footer and branding,
 * to the chrome kept in the builder. Both write through editChrome with a function from the
 * present chrome to the next, so they work on one value. Their saving, message and error states
 * are kept apart, in navSave and brandingSave.
 */
import { useCallback } from 'react'
import {
  HeaderFooterSettingsPanel,
  type HeaderFooterSettingsPanelProps,
} from '@/builder_inspector/shared/HeaderFooterSettingsPanel'
import { NavMenuStyleEditor } from '@/builder_inspector/shared/NavMenuStyleEditor'
import type { Update } from '@/builder_inspector/shared/sectionEditor'
import type { NavStyle } from '@/public_site/shared/navStyle'
import { defaultBuilderThemeOverrides } from '@/public_site/shared/websiteSettings'
import { pagesMeta } from '../canvas/previewSite'
import { editChrome } from '../operations/editing'
import { saveBranding, saveNavStyle } from '../operations/saving'
import { previewSlug } from '../state/siteAddresses'
import { useBuilder, useBuilderState } from '../state/useBuilder'
import { jumpToCard } from './jumpToCard'

export function NavigationPanel() {
  const builder = useBuilder()
  const value = useBuilderState(({ chrome }) => ({ nav_style: chrome.nav_style }))
  const { saving, message, error } = useBuilderState((state) => state.navSave)
  // The change is applied to the chrome that editChrome passes in, not to the value last drawn. So
  // the callback depends on the builder alone and keeps its identity across edits, and the spread
  // leaves the other chrome fields as they were.
  const onChange = useCallback<Update<NavStyle>>(
    (change) => editChrome(builder, (chrome) => ({ ...chrome, nav_style: change(chrome.nav_style) })),
    [builder],
  )
  return (
    <NavMenuStyleEditor
      {...{ value, onChange, saving, message, error }}
      companyId={builder.companyId}
      onSave={() => saveNavStyle(builder)}
    />
  )
}

export function BrandingPanel() {
  const builder = useBuilder()
  const value = useBuilderState((state) => state.chrome)
  const pages = useBuilderState(pagesMeta)
  // Used as the key of the panel below: when the count changes, React mounts the panel anew and
  // drops what it held in local state.
  const loadCount = useBuilderState((state) => state.loadCount)
  const { saving, message, error } = useBuilderState((state) => state.brandingSave)
  // An empty text falls through just like a missing one: slug '' with the name 'Studio' gives
  // 'Studio', and the preview slug is used only when both are empty.
  const companySlug = useBuilderState((state) => {
    const { company } = state.settings
    return company?.slug || company?.name || previewSlug(state, builder.companyId)
  })
  // Here the change gets the whole chrome and its result is laid over it, so it may return just
  // the fields that differ.
  const onChange = useCallback<HeaderFooterSettingsPanelProps['onChange']>(
    (change) => editChrome(builder, (chrome) => ({ ...chrome, ...change(chrome) })),
    [builder],
  )
  return (
    <HeaderFooterSettingsPanel
      key={loadCount}
      {...{ value, onChange, pages, companySlug, saving, message, error }}
      companyId={builder.companyId}
      defaultThemeOverrides={defaultBuilderThemeOverrides}
      onSave={(branding) => saveBranding(builder, branding)}
      onRequestPagesJump={() => jumpToCard(builder, 'pageSettings')}
    />
  )
}
