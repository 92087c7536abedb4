/*
 * Shows which starter pack or theme preset the site uses and holds the switch for `syncChrome`. It
 * keeps no state: the chips and the switch are drawn from `siteTheme`, and a toggle goes straight
 * to the caller.
 */
import Box from '@mui/material/Box'
import Chip from '@mui/material/Chip'
import { findPreset, industryStarterPacks, type Preset, themePresets } from '@/builder/shared/presets'
import { pageStyleTexts } from '@/core/i18n/resources/en/manager.visualBuilder.pageStyle'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { Row } from '@/core/ui/layout/Row'
import type { SiteTheme } from '@/public_site/shared/websiteSettings'
import { framed } from '../fields/FieldGroup'
import { SwitchField } from '../fields/SwitchField'
import { PanelGroup } from '../style_parts/PanelGroup'

interface Props {
  siteTheme: SiteTheme
  onToggleSyncChrome: (isOn: boolean) => void
}

/**
 * An empty key comes back as it is, and being falsy it lets the next candidate have its turn. A
 * key that matches no preset is shown itself in place of a label.
 */
const named = (text: string, presets: readonly Preset[], key: string) =>
  key && fill(text, { name: findPreset(presets, key)?.label ?? key })

export function SiteThemeBehavior({ siteTheme, onToggleSyncChrome }: Props) {
  const texts = useTexts(pageStyleTexts).sync
  // The pack is asked first: with "premium-noir" as pack and "modern-noir" as theme, the chip
  // names Premium Noir alone. With neither key there is no chip.
  const active =
    named(texts.activePack, industryStarterPacks, siteTheme.industryStarterPackKey) ||
    named(texts.activeTheme, themePresets, siteTheme.themePresetKey)

  return (
    <Box sx={framed}>
      <PanelGroup title={texts.title} caption={texts.caption}>
        <SwitchField label={texts.toggle} value={siteTheme.syncChrome} onChange={onToggleSyncChrome} />
        <Row>
          {active && <Chip size="small" color="primary" label={active} />}
          <Chip size="small" variant="outlined" label={siteTheme.syncChrome ? texts.on : texts.off} />
        </Row>
      </PanelGroup>
    </Box>
  )
}
