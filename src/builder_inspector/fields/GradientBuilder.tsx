/*
 * Edits a background string that is either a solid color or a linear gradient, with a switch
 * between the two forms. The CSS string is the source of truth: gradient controls parse it on
 * render and send back a complete new string on each change. The one thing kept beside it is the
 * gradient put aside by the switch, which lives as long as the component. `GradientFields` can
 * also be used without the switch.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { normalizeHexColor } from '@/public_site/shared/colorOpacity'
import { ColorField } from './ColorField'
import { CustomCssBox, PresetSelect } from './css/CssPresets'
import {
  buildLinearGradient,
  type GradientStop,
  gradientPresets,
  isLinearGradient,
  isSolidColor,
  parseLinearGradient,
} from './css/gradientCss'
import { OpacitySlider, PartColorField } from './css/PartColorField'
import { useHeldWhileFocused } from './editing/useHeldWhileFocused'
import { FieldGroup } from './FieldGroup'
import { FieldRow } from './FieldRow'
import { NumberBox } from './NumberBox'
import { SliderField } from './SliderField'
import { SwitchField } from './SwitchField'

interface Props {
  label: string
  value: string
  onChange: (css: string) => void
}

/**
 * Serves as both the placeholder and the example in the help text.
 */
const EXAMPLE = 'linear-gradient(180deg, rgba(0,0,0,.15), rgba(0,0,0,.6))'

/** Edits a background that is a linear gradient or a solid color. */
export function GradientBuilder({ label, value, onChange }: Props) {
  /** The gradient that was switched to a solid color; it stays stored until a color is chosen, and comes back after. */
  const [setAside, setSetAside] = useState<string | null>(null)
  // The handlers sit on the box around the fields, not on the switch. While focus is inside, the
  // choice of fields is held, so a half-typed text that is no solid color for a moment does not
  // swap the color box for the gradient fields.
  const [isSolid, focusHandlers] = useHeldWhileFocused(isSolidColor(value) || value === setAside)
  const words = useTexts(inspectorTexts).css
  // Black stands in when the value has no hex form, as with a gradient.
  const color = normalizeHexColor(value) || '#000000'

  function switchSolid(isOn: boolean) {
    // An empty value is not worth keeping, and switching off clears what was kept. The next line
    // still reads the old `setAside`, because a state setter does not change the variable of the
    // current render.
    setSetAside(isOn && value ? value : null)
    onChange(isOn ? color : buildLinearGradient(parseLinearGradient(setAside ?? value)))
  }

  return (
    <FieldGroup isFramed label={label}>
      <SwitchField label={words.solidColor} value={isSolid} onChange={switchSolid} />
      <Box {...focusHandlers}>
        {isSolid ? (
          <ColorField label={fill(words.colorOf, { field: label })} value={color} onChange={onChange} />
        ) : (
          <GradientFields
            presetLabel={fill(words.preset, { field: label })}
            cssLabel={`${label} (CSS)`}
            value={value}
            onChange={onChange}
          />
        )}
      </Box>
    </FieldGroup>
  )
}

interface FieldsProps extends Omit<Props, 'label'> {
  presetLabel: string
  cssLabel: string
}

/** Edits a linear gradient: by preset, part by part, or as CSS. */
export function GradientFields({ presetLabel, cssLabel, value, onChange }: FieldsProps) {
  const words = useTexts(inspectorTexts).css
  // Angle and stops are all that the part controls know. Moving the angle from 180 to 90 rebuilds
  // the gradient from 90 and the same stops, so anything else in a hand-written value is lost at
  // that point.
  const { angle, stops } = parseLinearGradient(value)
  // Decides only the error look and the hint; an invalid text is still reported, so it can be
  // typed step by step.
  const isValid = isLinearGradient(value)
  const css = { presets: gradientPresets, value, onChange }

  // `stops.with` copies the list and replaces one entry, leaving the parsed list untouched. The
  // index can be the key because no control here moves, adds or removes a stop.
  return (
    <Stack spacing={2} useFlexGap>
      <PresetSelect {...css} label={presetLabel} helperText={words.gradientHint} />
      <SliderField
        box
        label={words.angle}
        max={360}
        step={1}
        value={angle}
        onChange={(turned) => onChange(buildLinearGradient({ angle: turned, stops }))}
      />
      {stops.map((stop, index) => (
        <StopRow
          key={index}
          label={fill(words.stop, { number: index + 1 })}
          value={stop}
          onChange={(changed) => onChange(buildLinearGradient({ angle, stops: stops.with(index, changed) }))}
        />
      ))}
      <CustomCssBox
        {...css}
        label={cssLabel}
        placeholder={EXAMPLE}
        error={!isValid}
        helperText={isValid ? fill(words.example, { css: EXAMPLE }) : words.invalidGradient}
      />
    </Stack>
  )
}

interface StopProps {
  label: string
  value: GradientStop
  onChange: (stop: GradientStop) => void
}

/**
 * Color, position and opacity each report a full copy of the stop with one field changed. The
 * position is a percentage, and the number box limits it: 120 is reported as 100.
 */
const StopRow = ({ label, value, onChange }: StopProps) => (
  <Stack spacing={0.5} useFlexGap>
    <FieldRow columns="minmax(0, 1fr) 90px">
      <PartColorField label={label} value={value.color} onChange={(color) => onChange({ ...value, color })} />
      <NumberBox label="%" min={0} max={100} value={value.stop} onChange={(stop) => onChange({ ...value, stop })} />
    </FieldRow>
    <OpacitySlider
      label={fill(useTexts(inspectorTexts).css.opacityOf, { field: label })}
      value={value.opacity}
      onChange={(opacity) => onChange({ ...value, opacity })}
    />
  </Stack>
)
