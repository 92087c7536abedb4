/*
 * Edits the overlay of a section, a gradient and a brightness, and previews both together in one
 * box. Values are read from `props` on each render and go back through `write`, so the component
 * keeps no state and the preview follows what is stored.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { useTexts } from '@/core/i18n/useTexts'
import { cssValue } from '@/core/safety/css'
import { numberOr } from '@/public_site/shared/sectionValues'
import { GradientFields } from '../fields/GradientBuilder'
import { SliderField } from '../fields/SliderField'
import { textOf } from '../schemas/fieldValues'
import { StyleGroup, type StyleGroupProps } from './StyleGroup'

/**
 * Background of the preview when `cssValue` yields nothing for the gradient; it is only drawn,
 * never written to the section.
 */
const SAMPLE_OVERLAY = 'linear-gradient(180deg, rgba(0,0,0,0.2), rgba(0,0,0,0.6))'

/**
 * Either prop is enough to show the group. The gradient fields then always appear, but the slider
 * only if `brightness` itself is shown.
 */
export function OverlayGroup({ props, shows, write }: StyleGroupProps) {
  const { look: texts, spacing } = useTexts(inspectorTexts)
  if (!shows('overlayGradient') && !shows('brightness')) return null
  const gradient = textOf(props.overlayGradient)
  // Without a stored number the slider and the preview both stand at 1, at which the CSS filter
  // changes nothing. The reset button writes that 1 explicitly and does not remove the prop.
  const brightness = numberOr(props.brightness, 1)

  return (
    <StyleGroup title={texts.overlay}>
      <GradientFields
        presetLabel={texts.overlayPreset}
        cssLabel={texts.overlayCss}
        value={gradient}
        onChange={write('overlayGradient')}
      />
      {shows('brightness') && (
        <SliderField
          label={texts.brightness}
          min={0.5}
          max={1.5}
          step={0.05}
          box={{ emptyAs: 1 }}
          value={brightness}
          onChange={write('brightness')}
          helperText={texts.brightnessHint}
          aside={
            <Button size="small" onClick={() => write('brightness')(1)}>
              {spacing.reset}
            </Button>
          }
        />
      )}
      <Box
        style={{ background: cssValue(gradient) ?? SAMPLE_OVERLAY, filter: `brightness(${brightness})` }}
        sx={{ display: 'grid', placeItems: 'center', height: 80, border: 1, borderColor: 'divider', borderRadius: 1 }}
      >
        {/* The overlay may be as light as the caption. */}
        <Box sx={{ typography: 'caption', px: 1, borderRadius: 999, color: '#ffffff', bgcolor: 'rgba(15,23,42,0.7)' }}>
          {texts.overlayPreview}
        </Box>
      </Box>
    </StyleGroup>
  )
}
