import type { PageLayout } from '@/public_site/shared/sitePages'

export type LabDevice = 'mobile' | 'tablet' | 'desktop'

/** What the layout lab hands to the builder. A stored one may lack any field. */
export interface LayoutLabPreset {
  layout: PageLayout
  density: 'compact' | 'standard' | 'comfortable'
  sectionSpacing: number
  gutterX: number
  bleedLeft: boolean
  bleedRight: boolean
  /** In percent of the window's height; 0 lets the content decide. */
  heroHeight: number
  safeTop: boolean
  /** False is the full width. */
  contentMaxWidth: 'sm' | 'md' | 'lg' | 'xl' | false
  maxWidthMapEnabled: boolean
  device: LabDevice
  /** The inset of a full-width page in px; only the tuning panel writes it. */
  defaultGutterX?: number
}

/** Keys of the browser's local storage, each holding JSON. */
export const layoutLabStorageKeys = {
  settings: 'layout_tuning_lab_v1',
  /** The manager's own presets, the newest first: `{ id, name, data }`. */
  presets: 'lab_presets_v2',
  /** Knob values by section type. */
  typeDefaults: 'lab_type_defaults_v1',
} as const

interface SpacingPreset extends Required<Pick<LayoutLabPreset, 'layout' | 'sectionSpacing' | 'defaultGutterX'>> {
  name: string
}

export const layoutLabPresets: readonly SpacingPreset[] = [
  { name: 'Default', layout: 'boxed', sectionSpacing: 6, defaultGutterX: 16 },
  { name: 'Compact', layout: 'boxed', sectionSpacing: 4, defaultGutterX: 12 },
  { name: 'Comfortable', layout: 'boxed', sectionSpacing: 8, defaultGutterX: 24 },
  { name: 'Full-bleed Showcase', layout: 'full', sectionSpacing: 6, defaultGutterX: 24 },
]

export const layoutChoices = [
  { value: 'boxed', label: 'Boxed' },
  { value: 'full', label: 'Full-bleed' },
] as const

/** What "Apply" can write to. */
export const layoutLabScopes = [
  { key: 'page', label: 'Page meta' },
  { key: 'selected', label: 'Selected section' },
  { key: 'all', label: 'All sections' },
  { key: 'type', label: 'All of type…' },
] as const

export type LabScope = (typeof layoutLabScopes)[number]['key']

export const layoutLabViewportWidths: Readonly<Record<LabDevice, number>> = { mobile: 390, tablet: 768, desktop: 1200 }

export const labViewportWidth = (device: unknown): number =>
  layoutLabViewportWidths[device === 'mobile' || device === 'tablet' ? device : 'desktop']

/** The section spacing and the gutter, in px, that a density stands for. */
const labDensities = {
  compact: { sectionSpacing: 4, gutterX: 12 },
  standard: { sectionSpacing: 6, gutterX: 16 },
  comfortable: { sectionSpacing: 8, gutterX: 24 },
} as const

export const labDensity = (density: unknown) =>
  labDensities[density === 'compact' || density === 'comfortable' ? density : 'standard']
