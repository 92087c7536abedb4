/*
 * Lays out the page style controls in three tabs, above a footer that stays the same on each of
 * them. The style itself is controlled: field groups send their changes through `onChange`, while
 * presets and actions that may reach beyond this page go to separate callbacks of the host. The
 * panel keeps just the chosen tab and the state of the advanced fields, which the style tab and
 * the advanced tab share.
 */
import TuneOutlined from '@mui/icons-material/TuneOutlined'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import type { ButtonStylePreset, StarterPack, ThemePreset } from '@/builder/shared/presets'
import type { CompanyId } from '@/core/http/requestParts'
import { pageStyleTexts } from '@/core/i18n/resources/en/manager.visualBuilder.pageStyle'
import { useTexts } from '@/core/i18n/useTexts'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import type { PageStyle } from '@/public_site/shared/pageStyle'
import type { SiteTheme } from '@/public_site/shared/websiteSettings'
import { SwitchField } from '../fields/SwitchField'
import { AdvancedStyleFields } from '../page_style/AdvancedStyleFields'
import { BackgroundImageFields } from '../page_style/BackgroundImageFields'
import { type ApplyPreset, ButtonStyleCards, StarterPackCards, ThemePresetCards } from '../page_style/presetCards'
import { SiteThemeBehavior } from '../page_style/SiteThemeBehavior'
import { StyleStatusBar } from '../page_style/StyleStatusBar'
import { styleFields } from '../page_style/styleFields'
import { BackgroundGroup, BottomSpacingGroup, ButtonGroup, CardGroup, TypographyGroup } from '../page_style/styleGroups'
import { useAdvancedState } from '../page_style/useAdvancedState'
import type { Change } from '../style_parts/change'
import { clearOfSticky, PanelStack } from '../style_parts/PanelStack'

interface PageStylePanelProps {
  value: PageStyle
  /** The style as it was last loaded or saved, to which "Reset" returns. */
  savedValue: PageStyle
  /** An upload calls the one that it began with, also after another page was opened: bind it to its page. */
  onChange: Change<PageStyle>
  companyId?: CompanyId
  siteTheme: SiteTheme
  /** Disables what would be sent to other pages. */
  busy?: boolean
  /**
   * Held by the host; the footer's switch changes it, and the preset cards receive it as well.
   */
  applyToAll: boolean
  onToggleApplyToAll: (isOn: boolean) => void
  onToggleSyncChrome: (isOn: boolean) => void
  /**
   * The preset callbacks bypass `onChange`, so the host has to work out the new style and pass it
   * back as `value`.
   */
  onApplyStarterPack: ApplyPreset<StarterPack>
  onApplyThemePreset: ApplyPreset<ThemePreset>
  onApplyButtonStylePreset: ApplyPreset<ButtonStylePreset>
  onReapplyThemeToChrome: () => void
  onResetToSiteTheme: () => void
  onApplyNow: () => void
  onOpenAdvanced: () => void
}

/**
 * The order of display. The panel nevertheless opens on "style", the second tab.
 */
const TABS = ['content', 'style', 'advanced'] as const

/** Edits the look of one page. Give it the page as its `key`, so that it starts afresh with each. */
export function PageStylePanel(props: PageStylePanelProps) {
  const { value, savedValue, onChange, applyToAll, busy = false } = props
  const texts = useTexts(pageStyleTexts)
  const [tab, setTab] = useState<(typeof TABS)[number]>('style')
  // One bundle for all field groups, so they read the same style and write through the same
  // function.
  const fields = { style: value, onChange }
  const presets = { applyToAll, busy }
  // Called here and not in the advanced tab, because `BackgroundGroup` on the style tab reads
  // `isCustomCss` from it, and because a tab's own state would go when the tab is left. It follows
  // the text of the `secondaryBackground` field.
  const advanced = useAdvancedState(styleFields(fields).text('secondaryBackground').value)

  // Leads from the background group to the advanced fields. React applies both updates in one
  // render, so the advanced tab appears with custom CSS already asked for.
  function editAsCss() {
    advanced.wantCustomCss()
    setTab('advanced')
  }

  // The comparison is made on JSON text, so the order of keys counts: `{ a: 1, b: 2 }` and `{ b:
  // 2, a: 1 }` differ, whereas a key set to undefined equals a missing one. Code that rebuilds the
  // style should keep its key order, or the page shows as changed. "Reset" ignores the current
  // style and returns `savedValue` itself, after which the two texts match again.
  return (
    <Stack id="page-style-card" useFlexGap spacing={1.5} sx={{ minWidth: 0, ...clearOfSticky('Bottom', 96) }}>
      <TabStrip
        label={texts.tabs.label}
        tabs={TABS.map((key) => ({ key, label: texts.tabs[key] }))}
        tabsProps={{ variant: 'fullWidth' }}
        value={tab}
        onChange={setTab}
      >
        {tab === 'content' && <BackgroundImageFields {...fields} companyId={props.companyId} />}
        {tab === 'style' && (
          <PanelStack>
            <Stack spacing={2.25}>
              <SiteThemeBehavior siteTheme={props.siteTheme} onToggleSyncChrome={props.onToggleSyncChrome} />
              <StarterPackCards {...presets} onApply={props.onApplyStarterPack} />
            </Stack>
            <ThemePresetCards
              {...presets}
              onApply={props.onApplyThemePreset}
              onReapply={props.onReapplyThemeToChrome}
            />
            <BackgroundGroup {...fields} isCustomCss={advanced.isCustomCss} onCustomCss={editAsCss} />
            <TypographyGroup {...fields} />
            <CardGroup {...fields} />
            <ButtonGroup
              {...fields}
              presets={<ButtonStyleCards {...presets} onApply={props.onApplyButtonStylePreset} />}
            />
            <BottomSpacingGroup {...fields} />
          </PanelStack>
        )}
        {tab === 'advanced' && <AdvancedStyleFields {...fields} state={advanced} />}
      </TabStrip>
      <Divider />
      <SwitchField label={texts.footer.applyToAll} value={applyToAll} onChange={props.onToggleApplyToAll} />
      <StyleStatusBar
        isChanged={JSON.stringify(value) !== JSON.stringify(savedValue)}
        busy={busy}
        onReset={() => onChange(() => savedValue)}
        onResetToSiteTheme={props.onResetToSiteTheme}
        onApplyNow={props.onApplyNow}
      />
      <Button variant="contained" startIcon={<TuneOutlined />} onClick={() => props.onOpenAdvanced()}>
        {texts.footer.openAdvanced}
      </Button>
    </Stack>
  )
}
