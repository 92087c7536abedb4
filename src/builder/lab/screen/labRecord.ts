import { isRecord } from '@/core/isRecord'
import type { LayoutLabPreset } from '../labSettings'
import type { StoredLabPreset } from '../withLabPreset'

export const FIRST_RECORD: LayoutLabPreset = {
  layout: 'boxed',
  density: 'standard',
  sectionSpacing: 6,
  gutterX: 16,
  bleedLeft: false,
  bleedRight: false,
  heroHeight: 80,
  safeTop: true,
  contentMaxWidth: 'lg',
  maxWidthMapEnabled: true,
  device: 'desktop',
}

/** A stored record with what it lacks filled in: a missing switch is off, any other field has its first value. */
export function loadedRecord(stored: StoredLabPreset): LayoutLabPreset {
  const fields = Object.entries(FIRST_RECORD).map(([name, first]) => {
    const value = stored[name as keyof LayoutLabPreset]
    return [name, typeof first === 'boolean' ? Boolean(value) : (value ?? first)]
  })
  return Object.fromEntries(fields)
}

/** The record in the website's settings, at the first of its three places that has one. */
export function presetIn(settings: unknown): StoredLabPreset | undefined {
  if (!isRecord(settings)) return undefined
  const places = [settings, settings.settings, settings.website]
  return places.map((place) => isRecord(place) && place.layout_lab_preset).find(isRecord)
}
