/*
 * Renders the controls for single values: numbers, texts and colors. Each takes a bound field,
 * turns its unknown value into a number or text that can be shown, and hands edits back through
 * onChange. Typed numbers and texts are committed after a shared typing pause, while the slider
 * under a number box keeps its position in local state until it is released.
 */
import Box from '@mui/material/Box'
import Slider from '@mui/material/Slider'
import { useState } from 'react'
import { stripHtmlTags } from '@/public_site/shared/richText'
import { numberOr } from '@/public_site/shared/sectionValues'
import { ColorField } from '../fields/ColorField'
import { TYPING_PAUSE_MS } from '../fields/editing/useDebouncedField'
import { useHeldWhileFocused } from '../fields/editing/useHeldWhileFocused'
import { clampToField, NumberBox } from '../fields/NumberBox'
import { SliderField } from '../fields/SliderField'
import { TextBox } from '../fields/TextBox'
import { textOf } from '../schemas/fieldValues'
import type { BoundField } from './boundField'
import { looksLikeColorField } from './controlKind'

/**
 * A value that is no number puts the slider at the field's minimum, or at 0 without one. The
 * caption has two decimals, so 1 reads as "1.00".
 */
export function InlineSliderControl({ field, label, value, onChange }: BoundField) {
  const { min, max, step, help } = field
  const number = numberOr(value, min ?? 0)
  return (
    <SliderField
      {...{ label, min, max, step, onChange }}
      caption={`${label} — ${number.toFixed(2)}`}
      value={number}
      helperText={help}
    />
  )
}

/** A number that is committed when typing pauses, with a slider that commits when it is released. */
export function NumberFieldControl({ field, label, value, onChange }: BoundField) {
  const { min, max, step, render, help } = field
  // Null means that no drag is going on. During one, this number stands in for the stored value in
  // both the box and the slider, so they move together without a write for each step.
  const [dragged, setDragged] = useState<number | null>(null)
  const number = dragged ?? numberOr(value, 0)
  // Bounds on both sides are enough for a slider. One that is only asked for by the render hint
  // runs from 0 to 100 in steps of 1 where the field sets no bounds or step.
  const hasSlider = render === 'slider' || (min !== undefined && max !== undefined)

  function release(released: number) {
    // A press that moves nothing leaves dragged at null and released equal to the shown number, so
    // it writes nothing. Without this test, touching the slider of an unset field would store its
    // fallback as if it had been chosen.
    if (dragged !== null || released !== number) onChange(clampToField(released, field))
    setDragged(null)
  }

  return (
    // An emptied box shows its blank placeholder, and has no number for the slider.
    <Box sx={{ '&:has(:placeholder-shown) .MuiSlider-root': { visibility: 'hidden' } }}>
      <NumberBox
        {...{ label, min, max, step, onChange }}
        value={number}
        placeholder=" "
        helperText={help}
        delayMs={TYPING_PAUSE_MS}
      />
      {hasSlider && (
        <Box sx={{ display: 'flex', px: 1, mb: -1 }}>
          <Slider
            size="small"
            aria-label={label}
            min={min ?? 0}
            max={max ?? 100}
            step={step ?? 1}
            value={number}
            valueLabelDisplay="auto"
            onChange={(_, moved) => setDragged(moved)}
            onChangeCommitted={(_, released) => release(released)}
          />
        </Box>
      )}
    </Box>
  )
}

/**
 * A minRows of 0 counts as not set and gives three rows, like a missing one.
 */
export const TextAreaFieldControl = ({ field, label, value, onChange }: BoundField) => (
  <TextBox
    label={label}
    value={textOf(value)}
    onChange={onChange}
    minRows={field.minRows || 3}
    helperText={field.help}
    delayMs={TYPING_PAUSE_MS}
  />
)

/** One line, shown and stored without tags and double blanks. */
export const PlainTextFieldControl = ({ field, label, value, onChange }: BoundField) => (
  <TextBox
    label={label}
    value={stripHtmlTags(textOf(value))}
    onChange={(text) => onChange(stripHtmlTags(text))}
    helperText={field.help}
    delayMs={TYPING_PAUSE_MS}
  />
)

/**
 * The contrast hint hangs on the ui hint alone, so a field whose type is color gets none.
 */
export const ColorFieldControl = ({ field, label, value, onChange }: BoundField) => (
  <ColorField
    label={label}
    value={textOf(value)}
    onChange={onChange}
    helperText={field.ui === 'color' ? 'Check contrast for accessibility.' : undefined}
  />
)

/** A text that is offered as a color when it seems to be one. */
export function TextOrColorControl(bound: BoundField) {
  // The answer depends on the value being edited: typing "#fff" into a plain text turns it into a
  // color. Swapping the controls at that moment would unmount the input in use, so the choice goes
  // through the hook, whose focus handlers sit on the box around both controls.
  const [isColor, focusHandlers] = useHeldWhileFocused(looksLikeColorField(bound.field, bound.value))
  return (
    <Box {...focusHandlers}>{isColor ? <ColorFieldControl {...bound} /> : <PlainTextFieldControl {...bound} />}</Box>
  )
}
