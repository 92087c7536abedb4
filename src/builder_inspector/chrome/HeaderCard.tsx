import Box from '@mui/material/Box'
import FormControl from '@mui/material/FormControl'
import Stack from '@mui/material/Stack'
import { NumberBox } from '../fields/NumberBox'
import { SelectField } from '../fields/SelectField'
import { SliderField } from '../fields/SliderField'
import { SwitchField } from '../fields/SwitchField'
import { PanelCard } from '../style_parts/PanelCard'
import { PanelStack } from '../style_parts/PanelStack'
import { headerLayoutOptions, headerRanges } from './chromeChoices'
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

export function HeaderCard({ editor, logo, companySlug, pages, onEditPages }: Props) {
  const { header, tokens, setHeader } = editor
  return (
    <PanelCard
      title="Header"
      description="Choose layout, logo, and navigation style."
      actions={<TokenPresetSelect editor={editor} />}
    >
      <PanelStack>
        <HeaderSizeFields editor={editor} />
        <HeaderModeCards onChange={setHeader} />
        <FooterStyleCards onChange={editor.setFooter} />
        <HeaderScrollFields editor={editor} />
        <LogoUploadField {...logo} label="Header logo" asset={header.logo_asset} onClear={() => setHeader(noLogo)} />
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

const CUSTOM = { value: 'custom', label: 'Custom' }
const tokenPresetOptions = [...themeTokenPresets.map(({ key, label }) => ({ value: key, label })), CUSTOM]

function TokenPresetSelect({ editor }: EditorProps) {
  function choose(key: string) {
    const preset = themeTokenPresets.find((known) => known.key === key)
    if (preset) editor.setTokens(preset.tokens)
  }
  return (
    <Box sx={{ width: 140, mt: 0.75 }}>
      <SelectField
        label="Theme preset"
        options={tokenPresetOptions}
        value={matchingTokenPreset(editor.tokens)?.key ?? CUSTOM.value}
        onChange={choose}
      />
    </Box>
  )
}

function HeaderSizeFields({ editor: { headerField } }: EditorProps) {
  const logoWidth = { ...headerRanges.logo_width, ...headerField('logo_width'), step: 1 }
  return (
    <Stack useFlexGap spacing={2}>
      <TogglePicker label="Layout" options={headerLayoutOptions} {...headerField('layout')} />
      <Box sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr) 128px', gap: 1.5, alignItems: 'end' }}>
        <SliderField label="Logo size" {...logoWidth} />
        <NumberBox label="Logo width (px)" {...logoWidth} value={Math.round(logoWidth.value)} />
      </Box>
      <SliderField label="Header height" step={1} {...headerRanges.padding_y} {...headerField('padding_y')} />
      <SwitchField label="Sticky header" {...headerField('sticky')} />
    </Stack>
  )
}

const HeaderScrollFields = ({ editor: { header, headerField } }: EditorProps) => (
  <Stack useFlexGap spacing={1.5}>
    <SwitchField label="Overlay header on hero" {...headerField('overlay_hero')} />
    <FormControl disabled={!header.overlay_hero}>
      <SwitchField label="Transparent header at top" {...headerField('transparent_on_top')} />
    </FormControl>
    <SwitchField label="Show shadow after scroll" {...headerField('scrolled_shadow')} />
    <SliderField
      label="Header scroll threshold"
      step={1}
      {...headerRanges.scroll_threshold}
      {...headerField('scroll_threshold')}
    />
  </Stack>
)
