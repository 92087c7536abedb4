import { type HeaderModePreset, headerModePresets } from '@/builder/shared/presets'
import { memoField } from '../style_parts/memoField'
import { Columns, PanelGroup } from '../style_parts/PanelGroup'
import { PresetButton, PresetCard } from '../style_parts/PresetCard'
import { type FooterStylePreset, footerStylePresets } from './footerStylePresets'
import { FooterStylePreview, HeaderModePreview } from './presetSketches'

export const HeaderModeCards = memoField(({ onChange }: { onChange: (values: HeaderModePreset['values']) => void }) => (
  <PanelGroup
    title="Header mode presets"
    caption="Apply a ready-made header behavior, then fine-tune colors or spacing if needed."
  >
    <Columns>
      {headerModePresets.map((mode) => (
        <PresetCard
          key={mode.key}
          label={mode.label}
          description={mode.description}
          preview={<HeaderModePreview preset={mode} />}
        >
          <PresetButton onClick={() => onChange(mode.values)}>Apply header mode</PresetButton>
        </PresetCard>
      ))}
    </Columns>
  </PanelGroup>
))

export const FooterStyleCards = memoField(
  ({ onChange }: { onChange: (values: FooterStylePreset['values']) => void }) => (
    <PanelGroup
      title="Footer style presets"
      caption="Apply a ready-made footer palette that matches the current theme direction."
    >
      <Columns>
        {footerStylePresets.map((look) => (
          <PresetCard
            key={look.key}
            label={look.label}
            description={look.description}
            preview={<FooterStylePreview preset={look} />}
          >
            <PresetButton onClick={() => onChange(look.values)}>Apply footer style</PresetButton>
          </PresetCard>
        ))}
      </Columns>
    </PanelGroup>
  ),
)
