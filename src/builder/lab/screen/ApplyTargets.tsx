/*
 * Writes the lab's current knobs into the working page, at a target that the manager picks. One
 * function computes the tuned page, puts it into the lab's state and returns it, so that the
 * combined buttons can pass the same page on for saving. Nothing here talks to the server; saving
 * is left to `onSave`.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { useState } from 'react'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import type { LabScope } from '../labSettings'
import { applyToPageMeta, type LabPage, sectionKnobPatch, sectionsIn, withSectionProps } from './labPages'
import type { Lab } from './useLab'

const TARGETS = optionsOf({ page: 'Page meta', selected: 'Selected section', all: 'All sections', type: 'All of type' })
const TYPES = ['hero', 'galleryCarousel', 'gallery', 'serviceGrid', 'richText', 'text'].map((type) => ({
  value: type,
  label: type,
}))

export function ApplyTargets({ lab, onSave }: { lab: Lab; onSave: (page: LabPage) => void }) {
  const { workingPage, record, selectedIndex } = lab
  // Only decides which extra control or hint is shown below. The apply buttons each carry their
  // own target and do not read it.
  const [shownTarget, setShownTarget] = useState<LabScope>('page')
  // Used by the button for all of a type, also while the select is hidden; until another type is
  // picked that means heroes.
  const [type, setType] = useState('hero')

  // The tuned page is returned because a state update is not visible within the same click:
  // reading the lab's page right after setting it would give the old one. The callback gets the
  // type of each section, not the type picked in the select, so that knobs for heroes stay with
  // heroes.
  function apply(target: LabScope) {
    const page = lab.shownPage
    const tuned =
      target === 'page'
        ? applyToPageMeta(page, record)
        : withSectionProps(page, sectionsIn(target, selectedIndex, type), (own) => sectionKnobPatch(record, own))
    lab.setWorkingPage(tuned)
    return tuned
  }

  return (
    <SectionCard title="Apply to" description="Choose a target and push the current knobs into your live page object.">
      <Row>
        {TARGETS.map(({ value, label }) => (
          <Button
            key={value}
            variant="outlined"
            disabled={!workingPage || (value === 'selected' && selectedIndex < 0)}
            onClick={() => apply(value)}
          >
            Apply → {label}
          </Button>
        ))}
        <Divider orientation="vertical" flexItem />
        <Button variant="contained" disabled={!workingPage} onClick={() => onSave(apply('page'))}>
          Apply Page Meta + Save
        </Button>
        <Button variant="contained" disabled={!workingPage} onClick={() => onSave(apply('all'))}>
          Apply All Sections + Save
        </Button>
      </Row>
      <Row sx={{ gap: 2 }}>
        <SegmentedControl label="Target" options={TARGETS} value={shownTarget} onChange={setShownTarget} />
        {shownTarget === 'type' && (
          <SelectField label="Section type" options={TYPES} value={type} onChange={setType} sx={{ minWidth: 180 }} />
        )}
        {shownTarget === 'selected' && selectedIndex < 0 && (
          <Muted variant="caption">Pick a section below (click a chip in preview).</Muted>
        )}
      </Row>
    </SectionCard>
  )
}
