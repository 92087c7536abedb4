import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { Row } from '@/core/ui/layout/Row'
import { useDebouncedField } from '../fields/editing/useDebouncedField'
import { SliderField } from '../fields/SliderField'
import { SwitchField } from '../fields/SwitchField'
import { TextBox } from '../fields/TextBox'
import { PanelGroup } from '../style_parts/PanelGroup'
import { headerRanges } from './chromeChoices'
import { ColorTokenField, TransparentColorField } from './colorFields'
import type { EditorProps } from './useBrandingEditor'

export function HeaderColorFields({ editor: { header, tokens, headerField } }: EditorProps) {
  return (
    <Stack useFlexGap spacing={2}>
      <ColorTokenField
        label="Header background"
        {...headerField('bg')}
        value={header.bg || tokens.header?.background}
      />
      <ColorTokenField
        label="Header text color"
        {...headerField('text_color')}
        value={header.text_color || tokens.header?.text}
      />
      {(header.scrolled_bg || header.scrolled_text_color) && (
        <Alert severity="info" role="note">
          The “Scrolled” colors below win over these two whenever the header is not see-through. Empty them to use
          these.
        </Alert>
      )}
      <TransparentColorField
        label="Transparent top background"
        helperText="Pick a normal color, then use the transparency slider. Used only when transparent top mode is enabled."
        defaultOpacity={0.18}
        {...headerField('transparent_bg')}
      />
      <TransparentColorField
        label="Scrolled header background"
        helperText="Pick the scrolled header color and use the transparency slider. Reset to reuse the main header background."
        defaultOpacity={0.72}
        emptyActionLabel="Use main header"
        {...headerField('scrolled_bg')}
      />
      <ColorTokenField
        label="Scrolled header text color"
        helperText="Leave empty to reuse the main header text color."
        {...headerField('scrolled_text_color')}
      />
    </Stack>
  )
}

export function BrandTextFields({ editor: { header, headerField, setHeader } }: EditorProps) {
  return (
    <Stack useFlexGap spacing={1.25}>
      <TextBox label="Header text" helperText="Used for brand headline." {...headerField('text')} />
      <Row sx={{ columnGap: 2 }}>
        <SwitchField label="Show brand text" {...headerField('show_brand_text')} />
        <SwitchField label="Edge-to-edge header" {...headerField('full_width')} />
        <Button size="small" disabled={!header.text} onClick={() => setHeader({ text: '' })}>
          Clear text
        </Button>
      </Row>
    </Stack>
  )
}

export function ScrollCtaFields({ editor: { header, headerField } }: EditorProps) {
  const disabled = !header.scroll_cta_enabled
  const label = useDebouncedField(header.scroll_cta_label, headerField('scroll_cta_label').onChange, 0)
  const link = useDebouncedField(header.scroll_cta_href, headerField('scroll_cta_href').onChange, 0)
  return (
    <PanelGroup title="Scroll CTA">
      <SwitchField label="Show sticky CTA after scrolling" {...headerField('scroll_cta_enabled')} />
      <TextField {...label} size="small" label="CTA label" disabled={disabled} />
      <TextField
        {...link}
        size="small"
        label="CTA link"
        placeholder="?page=booking"
        disabled={disabled}
        slotProps={{ htmlInput: { dir: 'ltr' } }}
      />
      <SliderField
        label="CTA appears after this many pixels of scrolling"
        step={1}
        disabled={disabled}
        {...headerRanges.scroll_cta_after}
        {...headerField('scroll_cta_after')}
      />
    </PanelGroup>
  )
}
