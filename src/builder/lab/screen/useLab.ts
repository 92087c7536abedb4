/*
 * Holds the state that the lab's cards, preview and requests share: the record of knobs, the page
 * under edit, the selection and the preview's settings. The record starts from the browser's
 * store, and the page starts empty. Loading a page fills both the working and the loaded copy, and
 * from then on they part as the working one is edited.
 */
import { useMemo, useState } from 'react'
import { localStore } from '@/core/storage'
import type { ThemeOverrides } from '@/public_site/shared/siteRecords'
import { type LayoutLabPreset, layoutLabStorageKeys } from '../labSettings'
import type { OverlaySettings } from '../tuning/LayoutOverlays'
import type { StoredLabPreset } from '../withLabPreset'
import { labDemoPage } from './labDemoPage'
import type { LabPage } from './labPages'
import { FIRST_RECORD, loadedRecord } from './labRecord'

/**
 * Gives a nullish value when nothing is stored, and each caller brings its own fallback: the first
 * record at the start, the present one on a later load.
 */
function localRecord() {
  const stored = localStore.getJson<StoredLabPreset>(layoutLabStorageKeys.settings)
  return stored && loadedRecord(stored)
}

/** What the lab holds while it is open. Nothing of it is saved by itself. */
export function useLab() {
  const [record, setRecord] = useState(() => localRecord() ?? FIRST_RECORD)
  const [workingPage, setWorkingPage] = useState<LabPage>()
  /** The working page as the back end had it when it was loaded or last saved. */
  const [loadedPage, setLoadedPage] = useState<LabPage>()
  // -1 means that no section is selected.
  const [selectedIndex, setSelectedIndex] = useState(-1)
  const [zoom, setZoom] = useState(1)
  const [overlays, setOverlays] = useState<OverlaySettings>({})
  const [themeChanges, setThemeChanges] = useState<ThemeOverrides>({})
  // A count instead of a flag, so that asking again for a panel closed in the meantime is a change
  // too.
  const [openSignal, setOpenSignal] = useState(0)
  // Follows the record only while no page is loaded; after that a turned knob returns the same
  // page object.
  const shownPage = useMemo(() => workingPage ?? labDemoPage(record), [workingPage, record])

  return {
    record,
    setRecord,
    tune: (changes: Partial<LayoutLabPreset>) => setRecord((held) => ({ ...held, ...changes })),
    saveLocalPreset: () => void localStore.set(layoutLabStorageKeys.settings, JSON.stringify(record)),
    loadLocalPreset: () => setRecord(localRecord() ?? record),
    workingPage,
    setWorkingPage,
    loadedPage,
    setLoadedPage,
    shownPage,
    selectedIndex,
    setSelectedIndex,
    zoom,
    setZoom,
    overlays,
    setOverlays,
    themeChanges,
    setThemeChanges,
    openSignal,
    openPanel: () => setOpenSignal((count) => count + 1),
  }
}

export type Lab = ReturnType<typeof useLab>
