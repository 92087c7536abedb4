/*
 * Stacks the groups of the tuning panel and holds the frame and section knobs they share. Turning
 * one of these changes local state only; the page changes when `ApplyGroups` applies them or
 * `SnapshotGroup` passes one on. Overlays and theme skip that stage and go straight to the parent.
 */
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { HeadingLevelContext } from '@/core/ui/layout/Heading'
import type { ThemeOverrides } from '@/public_site/shared/siteRecords'
import type { LabPage } from '../screen/labPages'
import { ApplyGroups } from './ApplyGroups'
import { FrameGroup, PresetsGroup } from './frameGroups'
import { frameFields, frameOf, type SectionKnobs, storedRecord } from './knobs'
import type { OverlaySettings } from './LayoutOverlays'
import { OverlaysGroup, ThemeGroup } from './previewGroups'
import { SectionKnobGroups } from './SectionKnobGroups'
import { SnapshotGroup } from './SnapshotGroup'

interface Props {
  /**
   * Not copied into state: each group works on the page of the current render, so a new page from
   * the parent reaches them at once.
   */
  page: LabPage
  onChange: (page: LabPage) => void
  /** -1 while no section is selected. */
  selectedIndex: number
  overlays: OverlaySettings
  onOverlaysChange: (overlays: OverlaySettings) => void
  /** Only what the manager has changed. */
  themeOverrides: ThemeOverrides
  onThemeOverridesChange: (changes: ThemeOverrides) => void
}

/** The lab's finer controls. They change the page that they are given, and never ask the back end. */
export function LayoutKnobsPanel({ page, onChange, selectedIndex, ...preview }: Props) {
  // Read from storage once, when the panel mounts. These fields lie over the page's own in
  // `FrameGroup`, so a field missing here shows the page's value, while `ApplyGroups` gets just
  // what is held here.
  const [frame, setFrame] = useState(() => frameFields(storedRecord()))
  // Starts empty, so applying passes on only knobs that were turned since the panel was mounted.
  const [knobs, setKnobs] = useState<SectionKnobs>({})
  return (
    <HeadingLevelContext value={3}>
      <Stack useFlexGap spacing={2} divider={<Divider />}>
        <PresetsGroup frame={frame} onChange={setFrame} />
        <FrameGroup frame={{ ...frameOf(page), ...frame }} onChange={(changes) => setFrame({ ...frame, ...changes })} />
        <SectionKnobGroups knobs={knobs} onChange={(changes) => setKnobs({ ...knobs, ...changes })} />
        <ApplyGroups page={page} frame={frame} knobs={knobs} selectedIndex={selectedIndex} onChange={onChange} />
        <OverlaysGroup overlays={preview.overlays} onChange={preview.onOverlaysChange} />
        <ThemeGroup theme={preview.themeOverrides} onChange={preview.onThemeOverridesChange} />
        <SnapshotGroup page={page} onChange={onChange} />
      </Stack>
    </HeadingLevelContext>
  )
}
