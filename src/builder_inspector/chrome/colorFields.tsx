/*
 * Provides the two color controls of the panel: a plain one with quick choices, and one that edits
 * color and opacity apart. Neither holds a color itself; both report a complete color string
 * through `onChange`. The second takes the stored string apart with `parseTranslucentColor` on
 * each render and joins the halves again with `translucentColor` on each change.
 */
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import Stack from '@mui/material/Stack'
import { brandingTexts } from '@/core/i18n/resources/en/manager.visualBuilder.branding'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { Row } from '@/core/ui/layout/Row'
import { ColorField } from '../fields/ColorField'
import { FieldGroup } from '../fields/FieldGroup'
import { SliderField } from '../fields/SliderField'
import { memoField } from '../style_parts/memoField'
import { colorTokenChips } from './chromeChoices'
import { parseTranslucentColor, translucentColor } from './translucentColor'

interface Props {
  label: string
  /**
   * Undefined stands for a color that neither the site nor its theme has set.
   */
  value: string | undefined
  onChange: (color: string) => void
  helperText?: string
}

/** A color, with the site's own colors one click away. */
export const ColorTokenField = memoField(function ColorTokenField(field: Props) {
  const texts = useTexts(brandingTexts).colors
  return (
    <Stack spacing={0.75} useFlexGap sx={{ pb: 0.5 }}>
      <ColorField {...field} placeholder={texts.placeholder} />
      <Row role="group" aria-label={fill(texts.quickChoices, { field: field.label })} sx={{ gap: 0.5 }}>
        {colorTokenChips.map(({ name, value }) => (
          <Chip key={name} size="small" variant="outlined" label={texts[name]} onClick={() => field.onChange(value)} />
        ))}
      </Row>
    </Stack>
  )
})

interface TransparentProps extends Props {
  /** Shown while there is no color. */
  defaultOpacity: number
  /** The label of a button that empties the color. */
  emptyActionLabel?: string
}

/**
 * Each control changes one half and takes the other from the current value. With '#112233' stored,
 * moving the slider to 50 calls `translucentColor('#112233', 0.5)`.
 */
export const TransparentColorField = memoField(function TransparentColorField(props: TransparentProps) {
  const { label, value, onChange, helperText, defaultOpacity, emptyActionLabel } = props
  const texts = useTexts(brandingTexts).colors
  // For an empty value this gives white at `defaultOpacity`. That is display only: nothing is
  // stored until a control is used.
  const { hex, opacity } = parseTranslucentColor(value, defaultOpacity)
  // The empty button calls `onChange('')` directly. Through `translucentColor` an empty text would
  // turn into white, and the color could not be unset.
  return (
    <FieldGroup isFramed label={label}>
      <ColorField
        label={texts.color}
        helperText={helperText}
        value={hex}
        onChange={(color) => onChange(translucentColor(color, opacity))}
      />
      <SliderField
        label={texts.transparency}
        max={100}
        step={1}
        valueLabelFormat={(percent) => `${percent}%`}
        value={Math.round(opacity * 100)}
        onChange={(percent) => onChange(translucentColor(hex, percent / 100))}
        aside={
          emptyActionLabel && (
            <Button size="small" onClick={() => onChange('')}>
              {emptyActionLabel}
            </Button>
          )
        }
      />
    </FieldGroup>
  )
})
