/*
 * Provides the groups of controls for the everyday parts of a page style: background, typography,
 * cards, buttons and bottom spacing. Most controls spread a binding from `styleFields`, which
 * supplies the shown value and a setter for one field. Cards go through `cardPaint` and
 * `withCardPaint` instead, as their color and opacity are stored in linked fields, and the button
 * radius has a text box with its own parsing. The style belongs to the caller, and edits reach it
 * as updates of the current style.
 */
import InfoOutlined from '@mui/icons-material/InfoOutlined'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import type { ReactNode } from 'react'
import { pageStyleTexts } from '@/core/i18n/resources/en/manager.visualBuilder.pageStyle'
import { useTexts } from '@/core/i18n/useTexts'
import { parseNumber } from '@/core/ui/form/parseNumber'
import { IconAction } from '@/core/ui/IconAction'
import { normalizeHexColor } from '@/public_site/shared/colorOpacity'
import { ColorField } from '../fields/ColorField'
import { useDebouncedField } from '../fields/editing/useDebouncedField'
import { useHeldWhileFocused } from '../fields/editing/useHeldWhileFocused'
import { FieldRow } from '../fields/FieldRow'
import { SliderField } from '../fields/SliderField'
import { TextBox } from '../fields/TextBox'
import { Columns, PanelGroup } from '../style_parts/PanelGroup'
import { cardPaint, DEFAULT_SECONDARY_COLOR, secondaryColor, withCardPaint } from './pageStyleRules'
import { type StyleProps, styleFields } from './styleFields'

/**
 * The caller decides `isCustomCss`; the group only turns it into a locked or open color box.
 */
interface BackgroundProps extends StyleProps {
  /** The secondary background is edited as CSS, on another tab. */
  isCustomCss: boolean
  /**
   * Called by the button beside the color box, which stays usable while that box is locked.
   */
  onCustomCss: () => void
}

export function BackgroundGroup({ isCustomCss, onCustomCss, ...props }: BackgroundProps) {
  const texts = useTexts(pageStyleTexts).background
  const { text, number } = styleFields(props)
  // Reads the older `secondaryBackgroundColor` when the newer field is absent; an edit is written
  // to the newer one. While the box is locked its value is not shown, as a gradient has no single
  // color to put there.
  const secondary = text('secondaryBackground')
  // The first letters of "rgb(" count as CSS, and must not lock the box in which they are typed.
  const [isLocked, focusHandlers] = useHeldWhileFocused(isCustomCss)

  return (
    <PanelGroup title={texts.title}>
      <ColorField label={texts.color} {...text('backgroundColor', '#ffffff')} />
      <FieldRow columns="minmax(0, 1fr) auto">
        <Box {...focusHandlers}>
          <ColorField
            label={texts.secondary}
            disabled={isLocked}
            value={isLocked ? DEFAULT_SECONDARY_COLOR : secondaryColor(secondary.value)}
            onChange={(color) => secondary.onChange(normalizeHexColor(color) || DEFAULT_SECONDARY_COLOR)}
          />
        </Box>
        <Button size="small" variant="outlined" onClick={onCustomCss} sx={{ alignSelf: 'stretch' }}>
          {texts.customCss}
        </Button>
      </FieldRow>
      <ColorField label={texts.overlayColor} helperText={texts.overlayHint} {...text('overlayColor', '#000000')} />
      <SliderField
        box
        label={texts.overlayOpacity}
        step={0.05}
        aside={
          <IconAction label={texts.overlayOpacityHint}>
            <InfoOutlined fontSize="inherit" />
          </IconAction>
        }
        {...number('overlayOpacity', 0)}
      />
    </PanelGroup>
  )
}

/**
 * The colors passed here are shown for unset fields and are not written until edited. The fonts
 * have no such value: an unset font leaves its box empty, with an example as placeholder.
 */
export function TypographyGroup(props: StyleProps) {
  const texts = useTexts(pageStyleTexts).typography
  const { text } = styleFields(props)
  return (
    <PanelGroup title={texts.title}>
      <Columns>
        <ColorField label={texts.headingColor} {...text('headingColor', '#111827')} />
        <ColorField label={texts.bodyColor} {...text('bodyColor', '#374151')} />
      </Columns>
      <ColorField label={texts.linkColor} {...text('linkColor', '#2563eb')} />
      <TextBox label={texts.headingFont} placeholder={texts.headingFontExample} {...text('headingFont')} />
      <TextBox label={texts.bodyFont} placeholder={texts.bodyFontExample} {...text('bodyFont')} />
    </PanelGroup>
  )
}

/**
 * Color and opacity are two views of one paint. Choosing #ABC on a page without card fields writes
 * `cardColor` #aabbcc, `cardOpacity` 0.92 and a matching `cardBg`, so the finished color never
 * lags behind its parts.
 */
export function CardGroup({ style, onChange }: StyleProps) {
  const texts = useTexts(pageStyleTexts).cards
  const { number } = styleFields({ style, onChange })
  // Used for display only. The handlers pass `current` to `withCardPaint`, so that a color edit
  // does not bring back an opacity from an earlier render.
  const paint = cardPaint(style)
  return (
    <PanelGroup title={texts.title}>
      <ColorField
        label={texts.color}
        value={paint.color}
        onChange={(color) => onChange((current) => withCardPaint(current, { color }))}
      />
      <SliderField
        box
        label={texts.opacity}
        helperText={texts.opacityHint}
        step={0.05}
        value={paint.opacity}
        onChange={(opacity) => onChange((current) => withCardPaint(current, { opacity }))}
      />
      <SliderField box label={texts.radius} max={32} step={1} {...number('cardRadius', 12)} />
      <SliderField box label={texts.blur} max={30} step={1} {...number('cardBlur', 0)} />
    </PanelGroup>
  )
}

/**
 * The preset cards come from the caller as ready content, which keeps this group free of the rules
 * for applying them.
 */
export function ButtonGroup({ presets, ...props }: StyleProps & { presets: ReactNode }) {
  const texts = useTexts(pageStyleTexts).buttons
  const { text, set } = styleFields(props)
  // Takes the text of the box, not a number: an empty box is a valid entry and has to be told
  // apart from unreadable text.
  function setRadius(typed: string) {
    const number = parseNumber(typed)
    // Unreadable text parses to NaN and is not written, so the stored radius stays. An emptied box
    // has no number and stores an empty string; "8" stores the number 8.
    if (!Number.isNaN(number)) set('btnRadius')(number ?? '')
  }
  // `??` fills in 10 only for an absent radius. A stored empty string stays empty, so a box the
  // user has cleared does not jump back to 10 and shows the placeholder instead.
  const radius = useDebouncedField(String(props.style.btnRadius ?? 10), setRadius, 0)
  return (
    <PanelGroup title={texts.title} caption={texts.caption}>
      {presets}
      <Columns>
        <ColorField label={texts.color} {...text('btnBg', '#1976d2')} />
        <ColorField label={texts.textColor} {...text('btnColor', '#ffffff')} />
      </Columns>
      <TextField {...radius} fullWidth size="small" label={texts.radius} placeholder="10" />
    </PanelGroup>
  )
}

/**
 * The title serves as the label of the slider too, as the group has a single control.
 */
export function BottomSpacingGroup(props: StyleProps) {
  const title = useTexts(pageStyleTexts).bottomSpacing
  // Kept in a variable because the caption and the slider must show the same number: an unset
  // field gives 0 and the caption "0px".
  const spacing = styleFields(props).number('pageBottomSpacing', 0)
  return (
    <PanelGroup title={title}>
      <SliderField label={title} caption={`${spacing.value}px`} max={200} step={1} {...spacing} />
    </PanelGroup>
  )
}
