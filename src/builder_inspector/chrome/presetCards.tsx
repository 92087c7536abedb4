/*
 * Shows ready-made header modes and footer looks as cards, each with a sketch, a description and a
 * button to apply it. Names and values come from the preset lists, while descriptions come from
 * the translated texts and are matched by the preset's key. Nothing is applied here; a click
 * passes the preset's values to `onChange`.
 */
import { type HeaderModePreset, headerModePresets } from '@/builder/shared/presets'
import { brandingTexts } from '@/core/i18n/resources/en/manager.visualBuilder.branding'
import { presetTexts } from '@/core/i18n/resources/en/manager.visualBuilder.presets'
import { useTexts } from '@/core/i18n/useTexts'
import { memoField } from '../style_parts/memoField'
import { Columns, PanelGroup } from '../style_parts/PanelGroup'
import { PresetButton, PresetCard } from '../style_parts/PresetCard'
import { type FooterStylePreset, footerStylePresets } from './footerStylePresets'
import { FooterStylePreview, HeaderModePreview } from './presetSketches'

export const HeaderModeCards = memoField(function HeaderModeCards({
  onChange,
}: {
  /**
   * Receives the `values` object of the shared preset itself, not a copy, so a handler must spread
   * it and not write to it.
   */
  onChange: (values: HeaderModePreset['values']) => void
}) {
  const texts = useTexts(brandingTexts).modes
  // Typed as a plain record so that any preset key can look up its text. A preset without one gets
  // an undefined description, and the compiler does not point it out.
  const descriptions: Record<string, string> = useTexts(presetTexts).headers
  return (
    <PanelGroup title={texts.title} caption={texts.caption}>
      <Columns>
        {headerModePresets.map((mode) => (
          <PresetCard
            key={mode.key}
            label={mode.label}
            description={descriptions[mode.key]}
            preview={<HeaderModePreview preset={mode} />}
          >
            <PresetButton onClick={() => onChange(mode.values)}>{texts.apply}</PresetButton>
          </PresetCard>
        ))}
      </Columns>
    </PanelGroup>
  )
})

/**
 * Works like `HeaderModeCards`, but takes its looks from `footerStylePresets`, and `onChange` gets
 * just the three colors.
 */
export const FooterStyleCards = memoField(function FooterStyleCards({
  onChange,
}: {
  onChange: (values: FooterStylePreset['values']) => void
}) {
  const texts = useTexts(brandingTexts).footerStyles
  // The keys here must match those in `footerStylePresets`, such as 'soft-medspa'.
  const descriptions: Record<string, string> = useTexts(presetTexts).footers
  return (
    <PanelGroup title={texts.title} caption={texts.caption}>
      <Columns>
        {footerStylePresets.map((look) => (
          <PresetCard
            key={look.key}
            label={look.label}
            description={descriptions[look.key]}
            preview={<FooterStylePreview preset={look} />}
          >
            <PresetButton onClick={() => onChange(look.values)}>{texts.apply}</PresetButton>
          </PresetCard>
        ))}
      </Columns>
    </PanelGroup>
  )
})
