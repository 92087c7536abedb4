/*
 * Offers ready-made nav styles in three groups: general presets, color palettes and industry
 * presets. A preset of either kind replaces the whole style, while a palette is merged into the
 * current one. The pressed chip is not stored anywhere: it is worked out from the style on each
 * render, so it goes out as soon as an edit breaks the match.
 */
import { navigationTexts } from '@/core/i18n/resources/en/manager.visualBuilder.navigation'
import { useTexts } from '@/core/i18n/useTexts'
import { type NavStyle, normalizeNavStyle } from '@/public_site/shared/navStyle'
import type { Change } from '../style_parts/change'
import { memoField } from '../style_parts/memoField'
import { Columns, PanelGroup } from '../style_parts/PanelGroup'
import { PanelStack } from '../style_parts/PanelStack'
import { PresetButton, PresetCard } from '../style_parts/PresetCard'
import { ChipChoice } from './ChipChoice'
import { industryNavPresets } from './industryNavPresets'
import { NavStylePreview } from './NavStylePreview'
import type { NavPreset } from './navChoices'
import { navColorPalettes } from './navColorPalettes'
import { navStylePresets } from './navStylePresets'
import { matchingNavPalette, matchingNavPreset, withNavFields } from './navStyleRules'

const nameOf = ({ name }: { name: string }) => name

export function NavPresetGroups({ style, onChange }: { style: NavStyle; onChange: Change<NavStyle> }) {
  const texts = useTexts(navigationTexts)
  // The current style is ignored on purpose. `normalizeNavStyle` makes a full style of the partial
  // preset, so nothing of the former look is left over.
  const apply = (preset: NavPreset) => onChange(() => normalizeNavStyle(preset.style))
  return (
    <PanelStack>
      <PanelGroup title={texts.presets}>
        <ChipChoice options={navStylePresets} chosen={matchingNavPreset(style)} labelOf={nameOf} onChoose={apply} />
      </PanelGroup>
      <PanelGroup title={texts.palettes}>
        <ChipChoice
          options={navColorPalettes}
          chosen={matchingNavPalette(style)}
          labelOf={nameOf}
          onChoose={({ colors }) => onChange((current) => withNavFields(current, colors))}
        />
      </PanelGroup>
      <IndustryCards onChange={apply} />
    </PanelStack>
  )
}

/**
 * Takes no style, since the cards show fixed presets and mark none as chosen. Each preview is
 * normalized just as `apply` does it, so the card shows what a click will give.
 */
const IndustryCards = memoField(({ onChange }: { onChange: (preset: NavPreset) => void }) => {
  const texts = useTexts(navigationTexts)
  return (
    <PanelGroup title={texts.industryPresets}>
      <Columns>
        {industryNavPresets.map((preset) => (
          <PresetCard
            key={preset.name}
            label={preset.name}
            preview={<NavStylePreview isMiniature tokens={normalizeNavStyle(preset.style)} highlightActive={false} />}
          >
            <PresetButton onClick={() => onChange(preset)}>{texts.apply}</PresetButton>
          </PresetCard>
        ))}
      </Columns>
    </PanelGroup>
  )
})
