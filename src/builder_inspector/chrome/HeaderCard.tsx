/*
 * Lets a manager edit the site's header, from theme preset and sizes to logo, colours, menu and
 * social links, with a live sketch at the end. State lives in the branding editor: the groups read
 * from it and write through its setters or field bindings. Dragging the logo in the sketch writes
 * the same `logo_width` as the size fields, so both stay in step. The presets go two ways, as
 * token presets replace theme tokens while the mode cards change header settings.
 */
import Box from '@mui/material/Box'
import FormControl from '@mui/material/FormControl'
import Stack from '@mui/material/Stack'
import { brandingTexts } from '@/core/i18n/resources/en/manager.visualBuilder.branding'
import { useTexts } from '@/core/i18n/useTexts'
import { optionsOf } from '@/core/ui/form/SelectField'
import { NumberBox } from '../fields/NumberBox'
import { SelectField } from '../fields/SelectField'
import { SliderField } from '../fields/SliderField'
import { SwitchField } from '../fields/SwitchField'
import { PanelCard } from '../style_parts/PanelCard'
import { PanelStack } from '../style_parts/PanelStack'
import { headerRanges } from './chromeChoices'
import { HeaderPreview } from './HeaderPreview'
import { BrandTextFields, HeaderColorFields, ScrollCtaFields } from './headerLookFields'
import { HeaderMenuFields, HeaderSocialFields } from './headerMenuFields'
import { LogoUploadField } from './LogoUploadField'
import { FooterStyleCards, HeaderModeCards } from './presetCards'
import { type MenuPage, noLogo } from './siteBranding'
import { TogglePicker } from './TogglePicker'
import { matchingTokenPreset, themeTokenPresets } from './themeTokens'
import type { BrandingEditor, EditorProps } from './useBrandingEditor'
import type { LogoUpload } from './useLogoUpload'

interface Props {
  editor: BrandingEditor
  logo: LogoUpload
  companySlug: string
  pages: readonly MenuPage[]
  onEditPages: () => void
}

/**
 * `FooterStyleCards` stands in the header's card but writes through `setFooter`, so applying a
 * style here changes what the footer's card shows. `setHeader` takes just the fields to change, as
 * with `{ logo_width }` from the preview.
 */
export function HeaderCard({ editor, logo, companySlug, pages, onEditPages }: Props) {
  const { header, tokens, setHeader } = editor
  const texts = useTexts(brandingTexts).header
  return (
    <PanelCard title={texts.title} description={texts.description} actions={<TokenPresetSelect editor={editor} />}>
      <PanelStack>
        <HeaderSizeFields editor={editor} />
        <HeaderModeCards onChange={setHeader} />
        <FooterStyleCards onChange={editor.setFooter} />
        <HeaderScrollFields editor={editor} />
        <LogoUploadField {...logo} label={texts.logo} asset={header.logo_asset} onClear={() => setHeader(noLogo)} />
        <HeaderColorFields editor={editor} />
        <BrandTextFields editor={editor} />
        <ScrollCtaFields editor={editor} />
        <HeaderMenuFields editor={editor} pages={pages} onEditPages={onEditPages} />
        <HeaderSocialFields editor={editor} />
        <HeaderPreview
          header={header}
          theme={tokens}
          companySlug={companySlug}
          onLogoResize={(logo_width) => setHeader({ logo_width })}
        />
      </PanelStack>
    </PanelCard>
  )
}

/**
 * Stands in the list for tokens that match no preset. It must differ from the preset keys, or
 * `choose` would apply a preset for it.
 */
const CUSTOM = 'custom'
const tokenPresetOptions = themeTokenPresets.map(({ key, label }) => ({ value: key, label }))

/**
 * The selection is derived from the current tokens, not remembered. Editing one token of an
 * applied preset therefore turns the select to "Custom" without further bookkeeping.
 */
function TokenPresetSelect({ editor }: EditorProps) {
  const texts = useTexts(brandingTexts).header

  function choose(key: string) {
    // Choosing "Custom" finds no preset and leaves the tokens as they are.
    const preset = themeTokenPresets.find((known) => known.key === key)
    if (preset) editor.setTokens(preset.tokens)
  }
  return (
    <Box sx={{ width: 140, mt: 0.75 }}>
      <SelectField
        label={texts.themePreset}
        options={[...tokenPresetOptions, { value: CUSTOM, label: texts.custom }]}
        value={matchingTokenPreset(editor.tokens)?.key ?? CUSTOM}
        onChange={choose}
      />
    </Box>
  )
}

function HeaderSizeFields({ editor: { headerField } }: EditorProps) {
  const { header: texts, layout } = useTexts(brandingTexts)
  // Slider and number box share range, step, value and `onChange`, so they edit one width. The
  // number box then overrides `value` with a rounded one: a stored 180.6 reads 181 there, while
  // the slider still gets 180.6. Rounding for display stores nothing.
  const logoWidth = { ...headerRanges.logo_width, ...headerField('logo_width'), step: 1 }
  return (
    <Stack useFlexGap spacing={2}>
      <TogglePicker label={layout} options={optionsOf<string>(texts.layouts)} {...headerField('layout')} />
      <Box sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr) 128px', gap: 1.5, alignItems: 'end' }}>
        <SliderField label={texts.logoSize} {...logoWidth} />
        <NumberBox label={texts.logoWidth} {...logoWidth} value={Math.round(logoWidth.value)} />
      </Box>
      <SliderField label={texts.height} step={1} {...headerRanges.padding_y} {...headerField('padding_y')} />
      <SwitchField label={texts.sticky} {...headerField('sticky')} />
    </Stack>
  )
}

/**
 * Transparency at the top applies to a header that overlays the hero, so its switch is disabled
 * through the surrounding `FormControl` while `overlay_hero` is off. Turning the overlay off does
 * not reset the transparency here.
 */
function HeaderScrollFields({ editor: { header, headerField } }: EditorProps) {
  const texts = useTexts(brandingTexts).header
  return (
    <Stack useFlexGap spacing={1.5}>
      <SwitchField label={texts.overlay} {...headerField('overlay_hero')} />
      <FormControl disabled={!header.overlay_hero}>
        <SwitchField label={texts.transparent} {...headerField('transparent_on_top')} />
      </FormControl>
      <SwitchField label={texts.shadow} {...headerField('scrolled_shadow')} />
      <SliderField
        label={texts.threshold}
        step={1}
        {...headerRanges.scroll_threshold}
        {...headerField('scroll_threshold')}
      />
    </Stack>
  )
}
