/*
 * Lays out the starter packs, theme presets and button styles as cards with buttons to apply them.
 * The three lists share one path: `applying` turns a preset and the panel's props into the click
 * handler and disabled state of a button, and a click calls `onApply` with the preset and its
 * reach. Names and looks come from the preset lists, while descriptions are looked up in the
 * translated texts by preset key.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import {
  type ButtonStylePreset,
  buttonStylePresets,
  industryStarterPacks,
  type StarterPack,
  type ThemePreset,
  themePresets,
} from '@/builder/shared/presets'
import { pageStyleTexts } from '@/core/i18n/resources/en/manager.visualBuilder.pageStyle'
import { presetTexts } from '@/core/i18n/resources/en/manager.visualBuilder.presets'
import { useTexts } from '@/core/i18n/useTexts'
import { Columns, PanelGroup } from '../style_parts/PanelGroup'
import { PresetButton, PresetCard } from '../style_parts/PresetCard'
import { Bar } from '../style_parts/sketch'
import { StarterPackPreview, ThemePresetPreview } from './presetPreviews'

/**
 * The reach travels with each call, because a card may ask for all pages while the panel's switch
 * says otherwise.
 */
export type ApplyPreset<Preset> = (preset: Preset, options: { applyToAll: boolean }) => void

interface Props<Preset> {
  onApply: ApplyPreset<Preset>
  applyToAll: boolean
  /** Whatever would be sent to other pages has to wait. */
  busy: boolean
}

/**
 * Made to be spread into a button. While `busy`, a button that reaches one page stays usable and
 * one that reaches all pages is disabled.
 */
const applying = <Preset,>(preset: Preset, { onApply, applyToAll, busy }: Props<Preset>) => ({
  disabled: busy && applyToAll,
  onClick: () => onApply(preset, { applyToAll }),
})

/**
 * Each pack has two buttons. The first follows the panel's switch; the second overrides
 * `applyToAll` with `true`, and so is disabled whenever `busy` is set, even with the switch off.
 */
export function StarterPackCards(props: Props<StarterPack>) {
  const texts = useTexts(pageStyleTexts).packs
  // Widened to a plain string record, since `pack.key` is not known to the type system as one of
  // the text keys. A preset without a text gives `undefined` at run time, despite the type.
  const descriptions: Record<string, string> = useTexts(presetTexts).packs
  return (
    <PanelGroup title={texts.title} caption={texts.caption}>
      <Columns>
        {industryStarterPacks.map((pack) => (
          <PresetCard
            key={pack.key}
            label={pack.label}
            description={descriptions[pack.key]}
            preview={<StarterPackPreview pack={pack} />}
          >
            <Stack spacing={0.25}>
              <PresetButton {...applying(pack, props)}>{texts.apply}</PresetButton>
              <PresetButton variant="text" {...applying(pack, { ...props, applyToAll: true })}>
                {texts.applyToAll}
              </PresetButton>
            </Stack>
          </PresetCard>
        ))}
      </Columns>
    </PanelGroup>
  )
}

/**
 * `onReapply` is taken out first, so that `props` holds just what `applying` needs.
 */
export function ThemePresetCards({ onReapply, ...props }: Props<ThemePreset> & { onReapply: () => void }) {
  const texts = useTexts(pageStyleTexts).themes
  const descriptions: Record<string, string> = useTexts(presetTexts).themes
  return (
    <PanelGroup title={texts.title} caption={texts.caption}>
      <Button size="small" onClick={() => onReapply()} sx={{ alignSelf: 'flex-end', my: -0.75 }}>
        {texts.reapply}
      </Button>
      <Columns>
        {themePresets.map((preset) => {
          // The card wears the theme's own colors: the secondary background, which may be a
          // gradient, goes before the page background, and an empty string is passed when neither
          // is set.
          const { secondaryBackground, backgroundColor, headingColor } = preset.pageStyle
          const color = headingColor ?? ''
          return (
            <PresetCard
              key={preset.key}
              label={preset.label}
              description={descriptions[preset.key]}
              preview={<ThemePresetPreview preset={preset} />}
              badge={<Swatches preset={preset} />}
              colors={{ background: secondaryBackground || backgroundColor || '', color }}
            >
              <PresetButton color="inherit" {...applying(preset, props)}>
                {texts.apply}
              </PresetButton>
            </PresetCard>
          )
        })}
      </Columns>
    </PanelGroup>
  )
}

/**
 * Shows the page, link and button colors in that order. A missing color gives no bar, not an empty
 * one. The index can be the key because the order is fixed, and two equal colors would clash as
 * keys.
 */
const Swatches = ({ preset: { pageStyle } }: { preset: ThemePreset }) => (
  <Stack direction="row" spacing="2px">
    {[pageStyle.backgroundColor, pageStyle.linkColor, pageStyle.btnBg].map(
      (color, index) =>
        color && <Bar key={index} width={10} height={10} background={color} border="1px solid rgba(100,116,139,0.5)" />,
    )}
  </Stack>
)

/**
 * There is no separate preview: the apply button itself takes the preset's radius and so shows the
 * shape. The cards come without a group of their own, so that the caller can place them inside
 * one.
 */
export function ButtonStyleCards(props: Props<ButtonStylePreset>) {
  const texts = useTexts(pageStyleTexts).buttons
  const descriptions: Record<string, string> = useTexts(presetTexts).buttons
  return (
    <Columns>
      {buttonStylePresets.map((preset) => (
        <PresetCard key={preset.key} label={preset.label} description={descriptions[preset.key]}>
          <PresetButton style={{ borderRadius: preset.values.btnRadius }} {...applying(preset, props)}>
            {texts.apply}
          </PresetButton>
        </PresetCard>
      ))}
    </Columns>
  )
}
