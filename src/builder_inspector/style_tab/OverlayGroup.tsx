import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { cssValue } from '@/core/safety/css'
import { numberOr } from '@/public_site/shared/sectionValues'
import { GradientFields } from '../fields/GradientBuilder'
import { SliderField } from '../fields/SliderField'
import { textOf } from '../schemas/fieldValues'
import { StyleGroup, type StyleGroupProps } from './StyleGroup'

const SAMPLE_OVERLAY = 'linear-gradient(180deg, rgba(0,0,0,0.2), rgba(0,0,0,0.6))'

export function OverlayGroup({ props, shows, write }: StyleGroupProps) {
  if (!shows('overlayGradient') && !shows('brightness')) return null
  const gradient = textOf(props.overlayGradient)
  const brightness = numberOr(props.brightness, 1)

  return (
    <StyleGroup title="Background overlay">
      <GradientFields
        presetLabel="Overlay preset"
        cssLabel="Overlay gradient CSS"
        value={gradient}
        onChange={write('overlayGradient')}
      />
      {shows('brightness') && (
        <SliderField
          label="Background brightness"
          min={0.5}
          max={1.5}
          step={0.05}
          box={{ emptyAs: 1 }}
          value={brightness}
          onChange={write('brightness')}
          helperText="1.0 = original brightness"
          aside={
            <Button size="small" onClick={() => write('brightness')(1)}>
              Reset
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
          Overlay preview
        </Box>
      </Box>
    </StyleGroup>
  )
}
