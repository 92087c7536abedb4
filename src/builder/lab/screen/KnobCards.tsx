/*
 * Shows the editable knobs of a lab record as a grid of cards. The component keeps no state: it
 * reads values from the record and reports each change as a partial record, which the owner has to
 * merge. Most controls are bound through one helper; the content width needs its own conversion.
 */
import { SliderField } from '@/builder_inspector/shared/fields'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { type LayoutLabPreset, layoutChoices } from '../labSettings'

/**
 * These keys have to match the densities in the lab's settings. Picking one reports the density
 * alone: the spacing and gutter sliders keep their values.
 */
const DENSITIES = optionsOf({ compact: 'Compact', standard: 'Standard', comfortable: 'Comfortable' })
/**
 * The record stores the full width as false, but an option needs a string, so 'full' stands in for
 * it. A stored false is shown as 'full'; picking 'full' reports false again, and picking 'md'
 * reports 'md'.
 */
const WIDTHS = optionsOf({ sm: 'sm', md: 'md', lg: 'lg', xl: 'xl', full: 'Full' })

interface Props {
  record: LayoutLabPreset
  /**
   * Receives only the changed field, such as `{ gutterX: 24 }`, never a whole record.
   */
  onChange: (changes: Partial<LayoutLabPreset>) => void
}

export function KnobCards({ record, onChange }: Props) {
  // Builds the value and the change handler for one field, to be spread into a control. The
  // generic name ties both to that field's type, so a switch cannot be bound to a number. For
  // 'heroHeight', moving the slider to 60 reports `{ heroHeight: 60 }`.
  const knob = <Name extends keyof LayoutLabPreset>(name: Name) => ({
    value: record[name],
    onChange: (value: LayoutLabPreset[Name]) => onChange({ [name]: value }),
  })
  // Zero has a special meaning on two sliders. A hero height of 0 reads 'auto', as the content
  // then decides. A gutter of 0 reads '0px', but when applied to sections it gives way to the
  // density's own gutter, which is 12 for compact.
  return (
    <AutoGrid min={440}>
      <SectionCard title="Page layout" description="Global width baseline for this page">
        <SegmentedControl label="Page layout" options={layoutChoices} {...knob('layout')} />
        <Muted variant="caption">
          “Full-bleed” makes the whole page edge-to-edge; individual sections can still be boxed.
        </Muted>
      </SectionCard>
      <SectionCard title="Density preset" description="Bundles spacing + default gutters">
        <SegmentedControl label="Density preset" options={DENSITIES} {...knob('density')} />
      </SectionCard>
      <SectionCard title="Section spacing" description="Vertical rhythm between blocks">
        <SliderField
          label="Section spacing"
          caption=""
          min={2}
          max={12}
          step={1}
          aside={String(record.sectionSpacing)}
          {...knob('sectionSpacing')}
        />
      </SectionCard>
      <SectionCard title="Per-section gutters" description="Inner horizontal padding (px)">
        <SliderField
          label="Per-section gutters"
          caption=""
          max={64}
          step={2}
          aside={`${record.gutterX}px`}
          {...knob('gutterX')}
        />
        <Row>
          <SwitchField label="Bleed left" {...knob('bleedLeft')} />
          <SwitchField label="Bleed right" {...knob('bleedRight')} />
        </Row>
      </SectionCard>
      <SectionCard title="Hero controls" description="Viewport height + safe areas">
        <SliderField
          label="Height (vh, 0 = auto)"
          max={100}
          step={5}
          aside={record.heroHeight ? `${record.heroHeight}vh` : 'auto'}
          {...knob('heroHeight')}
        />
        <SwitchField label="Respect safe-area (top notch)" {...knob('safeTop')} />
        <SelectField
          label="Inner content maxWidth"
          options={WIDTHS}
          value={record.contentMaxWidth || 'full'}
          onChange={(width) => onChange({ contentMaxWidth: width !== 'full' && width })}
        />
      </SectionCard>
      <SectionCard title="Breakpoint width map (demo)" description="Boxed on small, full on XL">
        <SwitchField label="Enable responsive width map" {...knob('maxWidthMapEnabled')} />
        <Muted variant="caption">
          When on, the carousel section uses <code>{'{ xs:"md", md:"lg", xl:false }'}</code>.
        </Muted>
      </SectionCard>
    </AutoGrid>
  )
}
