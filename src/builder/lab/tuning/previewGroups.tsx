/*
 * Provides two form groups for the preview: one for the overlay guides, one for theme colors and
 * corner radius. Neither keeps state; both show the value they are given. Unlike a partial change,
 * what they report is the complete new object, so the parent can put it in place of the old one.
 */
import { ColorField, SliderField } from '@/builder_inspector/shared/fields'
import { NumberField } from '@/core/ui/form/NumberField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Row } from '@/core/ui/layout/Row'
import type { ThemeOverrides } from '@/public_site/shared/siteRecords'
import { Group } from './Group'
import { type OverlaySettings, overlayFlags, overlayLabels } from './LayoutOverlays'

export const OverlaysGroup = ({
  overlays,
  onChange,
}: {
  overlays: OverlaySettings
  onChange: (overlays: OverlaySettings) => void
}) => (
  <Group title="Preview overlays">
    <Row sx={{ rowGap: 0 }}>
      {overlayFlags.map((flag) => (
        <SwitchField
          key={flag}
          label={overlayLabels[flag]}
          value={overlays[flag]}
          onChange={(isOn) => onChange({ ...overlays, [flag]: isOn })}
        />
      ))}
    </Row>
    <NumberField
      label="Gutter px"
      value={overlays.containerPx ?? 16}
      onChange={(typed) => onChange({ ...overlays, containerPx: typed ?? 0 })}
    />
  </Group>
)

/**
 * `unset` is the color shown while the theme has none. It is for display and enters the theme only
 * if it is chosen.
 */
const COLORS = [
  { name: 'primary', label: 'Primary color', unset: '#1976d2' },
  { name: 'secondary', label: 'Secondary color', unset: '#9c27b0' },
] as const

export function ThemeGroup({ theme, onChange }: { theme: ThemeOverrides; onChange: (theme: ThemeOverrides) => void }) {
  // Likewise, 10 is merely shown until the slider is moved; the theme itself stays without a
  // radius.
  const radius = theme.shape?.borderRadius ?? 10

  /** A color that is half typed is no choice yet. */
  function setColor(name: 'primary' | 'secondary', main: string) {
    // One or two groups of three hex digits: '#abc' and '#1976d2' pass, '#ab12' does not. The
    // other palette color is kept.
    if (/^#([\da-f]{3}){1,2}$/i.test(main))
      return onChange({ ...theme, palette: { ...theme.palette, [name]: { main } } })
    // Unfinished text ends here with the theme unchanged, so only an empty string goes on to
    // remove the color.
    if (main) return
    // Destructuring leaves the color out without changing the theme object, and the `= {}` covers
    // a theme that has no palette.
    const { palette: { [name]: _emptied, ...palette } = {}, ...others } = theme
    // If the removed color was the last one, the palette goes as well: { palette: { primary } }
    // becomes {}, not { palette: {} }.
    onChange(Object.keys(palette).length ? { ...others, palette } : others)
  }

  return (
    <Group
      title="Theme (preview only)"
      caption="Pass these overrides to <ThemeRuntimeProvider /> in your preview. CSS vars update too."
    >
      {COLORS.map(({ name, label, unset }) => (
        <ColorField
          key={name}
          label={label}
          value={theme.palette?.[name]?.main ?? unset}
          onChange={(main) => setColor(name, main)}
        />
      ))}
      <SliderField
        label="Radius"
        max={24}
        step={1}
        aside={String(radius)}
        value={radius}
        onChange={(borderRadius) => onChange({ ...theme, shape: { borderRadius } })}
      />
    </Group>
  )
}
