/*
 * Edits a box or text shadow held as one CSS string. Presets, part fields and the free CSS box
 * read the same `value` and report whole strings through the same `onChange`, so a change in one
 * shows up in the others on the next render. The part fields appear only while the builder is
 * open, and that open state belongs either to this component or to its host.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { cssValue } from '@/core/safety/css'
import { CustomCssBox, findPreset, PresetSelect } from './css/CssPresets'
import { OpacitySlider, PartColorField } from './css/PartColorField'
import {
  buildShadowCss,
  isLikelyCssShadow,
  parseShadowCss,
  type ShadowParts,
  type ShadowType,
  shadowPresets,
} from './css/shadowCss'
import { FieldRow } from './FieldRow'
import { NumberBox } from './NumberBox'

interface ShadowTexts {
  /** The labels of the drop-down and of the box for free CSS. */
  preset: string
  css: string
  placeholder?: string
  /** The hints under that box. */
  example: string
  /**
   * Replaces the example hint while the CSS does not look like a shadow.
   */
  invalid: string
}

interface Props {
  label: string
  value: string
  onChange: (css: string) => void
  shadowType?: ShadowType
  /** In place of the texts that follow from the label. */
  texts?: Partial<ShadowTexts>
  /** Where the shadow is shown. */
  preview?: 'above' | 'inBuilder' | 'none'
  /** Offers "Reset to preset" while the value is one. */
  hasPresetReset?: boolean
  /** For a host that remembers whether the builder is open longer than this control lives. */
  isOpen?: boolean
  /**
   * Belongs with `isOpen`: a host that passes `isOpen` alone would pin the builder, because clicks
   * would then change only the local state, which is not read.
   */
  onOpenChange?: (isOpen: boolean) => void
}

/** Edits a box or text shadow: by preset, part by part, or as CSS. */
export function ShadowBuilder(props: Props) {
  const { label, value, onChange, shadowType = 'box', preview = 'above', hasPresetReset } = props
  const [isOpenHere, setOpenHere] = useState(false)
  // The local state serves as the default for both props, so the button below works the same way
  // whoever owns the state.
  const { isOpen = isOpenHere, onOpenChange = setOpenHere } = props
  const words = useTexts(inspectorTexts).css
  // Spread last, so a host can replace single texts and keep the defaults for the rest. The
  // placeholder has no default.
  const texts: ShadowTexts = {
    preset: fill(words.preset, { field: label }),
    css: `${label} (CSS)`,
    example: fill(words.example, { css: '0 8px 24px rgba(0,0,0,0.12)' }),
    invalid: words.invalidShadow,
    ...props.texts,
  }
  // Found only when the value equals a preset apart from outer spaces; the reset button depends on
  // it.
  const preset = findPreset(shadowPresets, value)
  // Controls the error look and the hint, not what is reported: unfinished CSS still reaches
  // `onChange`.
  const isValid = isLikelyCssShadow(value)
  // Shared by the preset list and the CSS box, so both judge "custom" by the same presets and
  // value.
  const css = { presets: shadowPresets, value, onChange }

  // The preview stands on top by default. With `inBuilder` it appears below the part fields and
  // only while they are open; with `none` it is left out.
  return (
    <Stack spacing={2} useFlexGap>
      {preview === 'above' && <ShadowPreview text={words.shadowPreview} value={value} shadowType={shadowType} />}
      <PresetSelect {...css} label={texts.preset} helperText={words.shadowHint} />
      <Stack direction="row" spacing={1}>
        <Button size="small" variant="outlined" aria-expanded={isOpen} onClick={() => onOpenChange(!isOpen)}>
          {isOpen ? words.hideBuilder : words.shadowBuilder}
        </Button>
        {hasPresetReset && preset && (
          <Button size="small" onClick={() => onChange(preset.value)}>
            {words.resetToPreset}
          </Button>
        )}
      </Stack>
      {isOpen && <ShadowPartFields value={value} onChange={onChange} shadowType={shadowType} />}
      {isOpen && preview === 'inBuilder' && (
        <ShadowPreview text={words.shadowPreviewText} value={value} shadowType={shadowType} />
      )}
      <CustomCssBox
        {...css}
        label={texts.css}
        placeholder={texts.placeholder}
        error={!isValid}
        helperText={isValid ? texts.example : texts.invalid}
      />
    </Stack>
  )
}

interface ShadowProps {
  value: string
  shadowType: ShadowType
}

function ShadowPartFields({ value, shadowType, onChange }: ShadowProps & Pick<Props, 'onChange'>) {
  const words = useTexts(inspectorTexts).css
  // The type goes into both parsing and building, since a text shadow has no spread in CSS.
  const parts = parseShadowCss(value, shadowType)
  // Ties a field to one part and writes the whole shadow anew. If the parts are y 8, blur 24 and
  // opacity 0.12, entering 12 for y builds a shadow with y 12, and blur and opacity stay as they
  // were.
  const part = <Name extends keyof ShadowParts>(name: Name) => ({
    value: parts[name],
    onChange: (changed: ShadowParts[Name]) => onChange(buildShadowCss({ ...parts, [name]: changed }, shadowType)),
  })

  // X and Y may be negative, which moves the shadow left or up. Blur may not, as CSS forbids it:
  // typing -5 reports 0. An emptied box also counts as 0. Color and opacity are separate controls,
  // so changing one keeps the other.
  return (
    <>
      <FieldRow>
        <NumberBox label="X" {...part('x')} />
        <NumberBox label="Y" {...part('y')} />
        <NumberBox label={words.blur} min={0} {...part('blur')} />
        {shadowType === 'box' && <NumberBox label={words.spread} {...part('spread')} />}
      </FieldRow>
      <FieldRow>
        <PartColorField label={words.shadowColor} {...part('color')} />
        <OpacitySlider {...part('opacity')} />
      </FieldRow>
    </>
  )
}

/** On a light ground in every palette, since a dark one would hide the shadow. */
const ShadowPreview = ({ text, value, shadowType }: ShadowProps & { text: string }) => (
  <Box
    sx={{ display: 'grid', placeItems: 'center', height: 72, overflow: 'hidden', borderRadius: 1, bgcolor: '#f1f5f9' }}
  >
    <Typography
      variant="subtitle2"
      component="span"
      style={{ [shadowType === 'box' ? 'boxShadow' : 'textShadow']: cssValue(value) ?? 'none' }}
      sx={{ px: 2, py: 0.5, borderRadius: 999, color: '#0f172a', bgcolor: '#ffffff' }}
    >
      {text}
    </Typography>
  </Box>
)
