/*
 * Offers the controls of the page frame: ready-made presets, presets saved in the browser, and
 * direct fields for layout, spacing and gutter. Loading a preset hands its frame fields to the
 * parent and writes the same fields to the stored settings. Saving goes the other way and combines
 * the stored record with the frame at hand. The direct fields report one changed value each and
 * store nothing themselves.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { SliderField } from '@/builder_inspector/shared/fields'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { SelectField } from '@/core/ui/form/SelectField'
import { Row } from '@/core/ui/layout/Row'
import { makeLongId } from '@/public_site/shared/sitePages'
import { layoutChoices, layoutLabPresets, layoutLabStorageKeys } from '../labSettings'
import type { StoredLabPreset } from '../withLabPreset'
import { Group } from './Group'
import { frameFields, type PageFrame, storedRecord, storeFrame, useStoredJson } from './knobs'

/**
 * The id tells saved presets apart, so two of them may have the same name.
 */
interface LabLocalPreset {
  id: string
  name: string
  data: StoredLabPreset
}

/**
 * FrameGroup needs a complete frame because its controls show every field, while PresetsGroup
 * makes do with a partial one.
 */
interface Props<Frame> {
  frame: Frame
  onChange: (frame: Partial<PageFrame>) => void
}

export function PresetsGroup({ frame, onChange }: Props<Partial<PageFrame>>) {
  const [presets, storePresets] = useStoredJson<LabLocalPreset[]>(layoutLabStorageKeys.presets, [])
  const [name, setName] = useState('')

  // Fields outside the frame, such as a preset's gutterX, are dropped here. The empty default
  // covers an id that is not found: frameFields({}) is {}, so the parent gets no changes and the
  // stored fields keep their values.
  function take(preset: StoredLabPreset = {}) {
    onChange(frameFields(preset))
    storeFrame(frameFields(preset))
  }
  // The frame is spread last so that the panel's values win: a stored sectionSpacing of 6 with 10
  // in the frame is saved as 10. Fields that only the stored record has are kept, and the newest
  // preset goes first.
  function save() {
    storePresets([{ id: makeLongId(), name, data: { ...storedRecord(), ...frame } }, ...presets])
    // An empty name disables the Save button, so a second click does not store the preset twice.
    setName('')
  }

  // The select of saved presets keeps the value '' and so works as a menu: choosing an entry
  // applies it, and the field does not show which one was applied.
  return (
    <Group title="Presets">
      <Row>
        {layoutLabPresets.map((preset) => (
          <Button key={preset.name} size="small" variant="outlined" onClick={() => take(preset)}>
            {preset.name}
          </Button>
        ))}
      </Row>
      <Row>
        <TextField
          label="Save current as…"
          value={name}
          onChange={({ target }) => setName(target.value)}
          sx={{ flex: 1 }}
        />
        <Button variant="contained" disabled={!name} onClick={save}>
          Save
        </Button>
      </Row>
      <SelectField
        label="Saved presets"
        value=""
        options={[
          { value: '', label: 'Load preset…', disabled: true },
          ...presets.map(({ id, name }) => ({ value: id, label: name })),
        ]}
        onChange={(chosen: string) => take(presets.find(({ id }) => id === chosen)?.data)}
      />
    </Group>
  )
}

export const FrameGroup = ({ frame, onChange }: Props<PageFrame>) => (
  <Group title="Page layout" caption="Applies to the page frame and is inherited by sections unless overridden.">
    <SegmentedControl
      label="Page layout"
      options={layoutChoices}
      value={frame.layout}
      onChange={(layout) => onChange({ layout })}
    />
    <SliderField
      label="Section spacing"
      max={16}
      step={1}
      aside={String(frame.sectionSpacing)}
      value={frame.sectionSpacing}
      onChange={(sectionSpacing) => onChange({ sectionSpacing })}
    />
    <SliderField
      label="Default gutter (px)"
      max={48}
      step={2}
      aside={String(frame.defaultGutterX)}
      value={frame.defaultGutterX}
      onChange={(defaultGutterX) => onChange({ defaultGutterX })}
    />
  </Group>
)
