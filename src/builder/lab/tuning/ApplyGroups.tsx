/*
 * Puts the panel's knobs on the page, for a chosen scope or for all sections of one block type,
 * and keeps defaults per type in the browser. Frame and knobs belong to the parent; the scope, the
 * type and the stored defaults are held here. Both ways of applying build a new page with
 * `applyKnobs` and pass it to `onChange`, which leaves saving to others.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Tooltip from '@mui/material/Tooltip'
import { useState } from 'react'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { SelectField } from '@/core/ui/form/SelectField'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { labPageSections } from '@/public_site/shared/sitePages'
import { type LabScope, layoutLabScopes, layoutLabStorageKeys } from '../labSettings'
import type { LabPage } from '../screen/labPages'
import { Group } from './Group'
import { applyKnobs, frameOf, type PageFrame, type SectionKnobs, storeFrame, useStoredJson } from './knobs'

const SCOPES = layoutLabScopes.map(({ key, label }) => ({ value: key, label }))

/**
 * Keyed by block type. An entry mixes section knobs with fields of the page's frame.
 */
type LabTypeDefaults = Record<string, SectionKnobs & Partial<PageFrame>>

interface Props {
  page: LabPage
  frame: Partial<PageFrame>
  knobs: SectionKnobs
  /**
   * Counts from 0, with a negative value for no selection. The chip counts from 1, so index 0
   * reads "#1".
   */
  selectedIndex: number
  onChange: (page: LabPage) => void
}

export function ApplyGroups({ page, frame, knobs, selectedIndex, onChange }: Props) {
  const [scope, setScope] = useState<LabScope>('page')
  // Shared by both selects, so a type picked in one group is also the type of the other.
  const [type, setType] = useState('hero')
  // Taken once, at the first render, and not renewed when the page changes. Saved defaults start
  // from it, and the knobs override fields of the same name.
  const [firstFrame] = useState(() => frameOf(page))
  const [defaults, storeDefaults] = useStoredJson<LabTypeDefaults>(layoutLabStorageKeys.typeDefaults, {})

  // Each type once, in order of first appearance: hero, richText, hero gives hero, richText.
  const types = [...new Set(labPageSections(page).map((section) => section.type))]
  const typeSelect = (
    <SelectField
      label="Block type"
      options={types.map((value) => ({ value, label: value }))}
      value={type}
      onChange={setType}
    />
  )
  // Values and scope are arguments because the two buttons differ in both: one applies the current
  // knobs to the chosen scope, the other the stored defaults to the type, whatever scope is
  // chosen. The frame goes along in either case, even if a type has no defaults and the values are
  // empty.
  const apply = (values: SectionKnobs, to: LabScope) =>
    onChange(applyKnobs(page, frame, values, { scope: to, selectedIndex, type }))

  return (
    <Stack useFlexGap spacing={2}>
      <Group title="Apply to">
        <SegmentedControl label="Apply to" options={SCOPES} value={scope} onChange={setScope} />
        {scope === 'type' && typeSelect}
        <Row>
          {scope === 'selected' && <StatusChip label={selectedIndex < 0 ? 'None selected' : `#${selectedIndex + 1}`} />}
          <Button variant="contained" onClick={() => apply(knobs, scope)}>
            Apply
          </Button>
          <Tooltip
            describeChild
            title="Saves the knobs in this browser’s storage, where the builder’s import picks them up."
          >
            <Button onClick={() => storeFrame(frame)}>Save to Lab</Button>
          </Tooltip>
        </Row>
      </Group>
      <Group title="Block-type defaults" caption='Example: set `maxWidth="lg"`, `gutterX=24` for all galleries.'>
        {typeSelect}
        <Row>
          <Button
            variant="outlined"
            onClick={() => storeDefaults({ ...defaults, [type]: { ...firstFrame, ...knobs } })}
          >
            Save defaults
          </Button>
          <Button onClick={() => apply(defaults[type] ?? {}, 'type')}>Apply to all of type</Button>
        </Row>
      </Group>
    </Stack>
  )
}
