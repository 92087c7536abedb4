/*
 * Holds three groups of header controls: the colors, the brand text with its switches, and the
 * button that belongs to scrolling. They read the normalized `header` from the editor and mostly
 * get `value` and `onChange` together from `headerField`, which writes a single field back.
 * Settings that depend on each other, such as the button's switch and its fields, are linked here
 * by disabling or hiding, not by changing what is stored.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { brandingTexts } from '@/core/i18n/resources/en/manager.visualBuilder.branding'
import { useTexts } from '@/core/i18n/useTexts'
import { Row } from '@/core/ui/layout/Row'
import { useDebouncedField } from '../fields/editing/useDebouncedField'
import { SliderField } from '../fields/SliderField'
import { SwitchField } from '../fields/SwitchField'
import { TextBox } from '../fields/TextBox'
import { PanelGroup } from '../style_parts/PanelGroup'
import { headerRanges } from './chromeChoices'
import { ColorTokenField, TransparentColorField } from './colorFields'
import type { EditorProps } from './useBrandingEditor'

/**
 * The first two fields show the theme's color while the header has none of its own. Typing still
 * stores into the header, so the theme stays as it is.
 */
export function HeaderColorFields({ editor: { header, tokens, headerField } }: EditorProps) {
  const texts = useTexts(brandingTexts).headerColors
  // In those two fields `value` has to follow the `headerField` spread; placed before it, the
  // header's empty color would win over the theme's. The note appears once either scrolled color
  // is set.
  return (
    <Stack useFlexGap spacing={2}>
      <ColorTokenField label={texts.background} {...headerField('bg')} value={header.bg || tokens.header?.background} />
      <ColorTokenField
        label={texts.text}
        {...headerField('text_color')}
        value={header.text_color || tokens.header?.text}
      />
      {(header.scrolled_bg || header.scrolled_text_color) && (
        <Alert severity="info" role="note">
          {texts.note}
        </Alert>
      )}
      <TransparentColorField
        label={texts.transparent}
        helperText={texts.transparentHint}
        defaultOpacity={0.18}
        {...headerField('transparent_bg')}
      />
      <TransparentColorField
        label={texts.scrolled}
        helperText={texts.scrolledHint}
        defaultOpacity={0.72}
        emptyActionLabel={texts.useMain}
        {...headerField('scrolled_bg')}
      />
      <ColorTokenField
        label={texts.scrolledText}
        helperText={texts.scrolledTextHint}
        {...headerField('scrolled_text_color')}
      />
    </Stack>
  )
}

/**
 * Clearing writes an empty text with `setHeader` and leaves both switches alone; the button is
 * disabled when there is no text to clear.
 */
export function BrandTextFields({ editor: { header, headerField, setHeader } }: EditorProps) {
  const texts = useTexts(brandingTexts).header
  return (
    <Stack useFlexGap spacing={1.25}>
      <TextBox label={texts.text} helperText={texts.textHint} {...headerField('text')} />
      <Row sx={{ columnGap: 2 }}>
        <SwitchField label={texts.showText} {...headerField('show_brand_text')} />
        <SwitchField label={texts.fullWidth} {...headerField('full_width')} />
        <Button size="small" disabled={!header.text} onClick={() => setHeader({ text: '' })}>
          {texts.clearText}
        </Button>
      </Row>
    </Stack>
  )
}

export function ScrollCtaFields({ editor: { header, headerField } }: EditorProps) {
  const texts = useTexts(brandingTexts).scrollButton
  // Switching the button off just disables its fields. Label, link and distance stay stored and
  // are back when it is switched on.
  const disabled = !header.scroll_cta_enabled
  // Both hooks run on every render, also while the fields are disabled, because React needs hooks
  // in the same order each time.
  const label = useDebouncedField(header.scroll_cta_label, headerField('scroll_cta_label').onChange, 0)
  const link = useDebouncedField(header.scroll_cta_href, headerField('scroll_cta_href').onChange, 0)
  // The slider takes `min` and `max` (0 to 400) from `headerRanges`, and `value` and `onChange`
  // from `headerField`. The link field is always left to right, as an address reads that way in
  // any language.
  return (
    <PanelGroup title={texts.title}>
      <SwitchField label={texts.show} {...headerField('scroll_cta_enabled')} />
      <TextField {...label} size="small" label={texts.label} disabled={disabled} />
      <TextField
        {...link}
        size="small"
        label={texts.link}
        placeholder="?page=booking"
        disabled={disabled}
        slotProps={{ htmlInput: { dir: 'ltr' } }}
      />
      <SliderField
        label={texts.after}
        step={1}
        disabled={disabled}
        {...headerRanges.scroll_cta_after}
        {...headerField('scroll_cta_after')}
      />
    </PanelGroup>
  )
}
