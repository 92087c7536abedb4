/*
 * Draws a small box of controls over the preview for zoom, width, overlays and opening the tuning
 * panel. It keeps no state: each control shows a value from the props and reports the wanted one
 * through a callback. Being positioned absolutely, it takes its corner from the nearest positioned
 * ancestor.
 */
import Bleeds from '@mui/icons-material/BorderOuter'
import Gutters from '@mui/icons-material/BorderVertical'
import Grid from '@mui/icons-material/GridOn'
import Tune from '@mui/icons-material/Tune'
import ZoomIn from '@mui/icons-material/ZoomIn'
import Paper from '@mui/material/Paper'
import Slider from '@mui/material/Slider'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { optionsOf } from '@/core/ui/form/SelectField'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { type LabDevice, layoutLabViewportWidths } from '../labSettings'
import { type OverlaySettings, overlayFlags, overlayLabels } from './LayoutOverlays'

/**
 * Looked up by flag while the buttons are drawn, so each entry of `overlayFlags` needs an icon
 * under the same key.
 */
const ICONS = { showGrid: <Grid />, showGutters: <Gutters />, showBleeds: <Bleeds /> }
const WIDTHS = optionsOf<LabDevice>(layoutLabViewportWidths)

interface Props {
  /**
   * A missing flag counts as off. A click passes on a copy with that one flag flipped: `{}`
   * becomes `{ showGrid: true }`, and the next click makes it false.
   */
  overlays: OverlaySettings
  onOverlaysChange: (overlays: OverlaySettings) => void
  /**
   * A factor, not a percentage: the slider goes from 0.75 to 1.5, shown as 75% to 150%. The label
   * is rounded because products such as 1.15 * 100 come out as 114.99999999999999.
   */
  zoom: number
  onZoomChange: (zoom: number) => void
  device: LabDevice
  onDeviceChange: (device: LabDevice) => void
  /**
   * Only asks for the panel; whether it is already open isn't known here.
   */
  onOpenPanel: () => void
}

/** Floats in the preview's corner. */
export const LayoutLabToolbar = ({
  overlays,
  onOverlaysChange,
  zoom,
  onZoomChange,
  device,
  onDeviceChange,
  onOpenPanel,
}: Props) => (
  <Paper
    elevation={6}
    sx={{
      position: 'absolute',
      top: 16,
      insetInlineEnd: 16,
      zIndex: 11,
      p: 1,
      display: 'grid',
      gap: 0.5,
      justifyItems: 'center',
    }}
  >
    <IconAction label="Open tuning panel" onClick={onOpenPanel}>
      <Tune />
    </IconAction>
    <Row sx={{ gap: 1.5 }}>
      <ZoomIn fontSize="small" />
      <Slider
        aria-label="Zoom"
        size="small"
        min={0.75}
        max={1.5}
        step={0.05}
        value={zoom}
        onChange={(_event, moved) => onZoomChange(moved)}
        sx={{ width: 140 }}
      />
      <Muted variant="caption">{Math.round(zoom * 100)}%</Muted>
    </Row>
    <SegmentedControl label="Preview width" options={WIDTHS} value={device} onChange={onDeviceChange} />
    <Row>
      {overlayFlags.map((flag) => (
        <IconAction
          key={flag}
          label={overlayLabels[flag]}
          aria-pressed={Boolean(overlays[flag])}
          color={overlays[flag] ? 'primary' : 'default'}
          onClick={() => onOverlaysChange({ ...overlays, [flag]: !overlays[flag] })}
        >
          {ICONS[flag]}
        </IconAction>
      ))}
    </Row>
  </Paper>
)
