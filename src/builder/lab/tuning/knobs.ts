import { useState } from 'react'
import { localStore } from '@/core/storage'
import { labPageMeta, type PageLayout } from '@/public_site/shared/sitePages'
import { type LabScope, layoutLabStorageKeys } from '../labSettings'
import { type LabPage, sectionsIn, withFrame, withSectionProps } from '../screen/labPages'
import type { StoredLabPreset } from '../withLabPreset'

export interface PageFrame {
  layout: PageLayout
  sectionSpacing: number
  defaultGutterX: number
}

/** A knob without a value leaves a section's own as it is. */
export interface SectionKnobs {
  gutterX?: number
  bleedLeft?: boolean
  bleedRight?: boolean
  maxWidth?: string
  heroHeight?: number
  safeTop?: boolean
  contentMaxWidth?: string | false
}

const setOnes = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(
    Object.entries(fields).filter(([, value]) => value != null && !Number.isNaN(value)),
  ) as Partial<Fields>

/** Those of a record's fields that the tuning panel works on. */
export const frameFields = ({ layout, sectionSpacing, defaultGutterX }: StoredLabPreset) =>
  setOnes({ layout, sectionSpacing, defaultGutterX })

export const frameOf = (page: LabPage): PageFrame => ({
  layout: 'boxed',
  sectionSpacing: 6,
  defaultGutterX: 16,
  ...frameFields(labPageMeta(page)),
})

export interface Target {
  scope: LabScope
  selectedIndex: number
  type: string
}

export const applyKnobs = (
  page: LabPage,
  frame: Partial<PageFrame>,
  knobs: SectionKnobs,
  { scope, selectedIndex, type }: Target,
) =>
  scope === 'page'
    ? withFrame(page, frame)
    : withSectionProps(page, sectionsIn(scope, selectedIndex, type), () => setOnes(knobs))

export const storedRecord = () => localStore.getJson<StoredLabPreset>(layoutLabStorageKeys.settings) ?? {}

/** The lab's own knobs share the record, so it is read anew for every write. */
export const storeFrame = (frame: Partial<PageFrame>) =>
  void localStore.set(layoutLabStorageKeys.settings, JSON.stringify({ ...storedRecord(), ...frame }))

/** A value that the browser keeps as JSON; what cannot be read counts as empty. */
export function useStoredJson<Value extends object>(key: string, empty: Value) {
  const [value, setValue] = useState(() => {
    const stored = localStore.getJson<Value>(key)
    return stored?.constructor === empty.constructor ? stored : empty
  })
  function store(next: Value) {
    setValue(next)
    localStore.set(key, JSON.stringify(next))
  }
  return [value, store] as const
}
