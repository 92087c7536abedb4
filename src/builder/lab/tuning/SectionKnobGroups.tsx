/*
 * Renders the form fields for section settings and keeps no state of its own. Each edit reports an
 * object with only the changed field, so the caller has to merge it into the knobs it holds. An
 * empty width choice is reported as undefined, while a number field that reports no value yields
 * 0.
 */
import Stack from '@mui/material/Stack'
import { NumberField } from '@/core/ui/form/NumberField'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Row } from '@/core/ui/layout/Row'
import { Group } from './Group'
import type { SectionKnobs } from './knobs'

/**
 * The first option's empty string means that no width is chosen; the handlers turn it into
 * undefined, so it is never reported as a width.
 */
const widths = (inherit: string, names: string[]) => [
  { value: '', label: <em>{inherit}</em> },
  ...names.map((name) => ({ value: name, label: name })),
]
const SECTION_WIDTHS = widths('Inherit page', ['xs', 'sm', 'md', 'lg', 'xl', 'full'])
/**
 * 'false' is text here because the options hold strings. The contentMaxWidth field converts both
 * ways: a stored false is shown as 'false', and choosing 'false' reports the boolean false. It
 * needs its own test there, since `width || undefined` alone would report the text.
 */
const CONTENT_WIDTHS = widths('Inherit', ['sm', 'md', 'lg', 'xl', 'full', 'false'])

export const SectionKnobGroups = ({
  knobs,
  onChange,
}: {
  knobs: SectionKnobs
  onChange: (changes: SectionKnobs) => void
}) => (
  <Stack useFlexGap spacing={2}>
    <Group title="Common section settings" caption="These apply to any section (not just Hero).">
      <SelectField
        label="maxWidth"
        options={SECTION_WIDTHS}
        value={knobs.maxWidth ?? ''}
        onChange={(width) => onChange({ maxWidth: width || undefined })}
      />
      <NumberField label="gutterX (px)" value={knobs.gutterX} onChange={(typed) => onChange({ gutterX: typed ?? 0 })} />
      <Row>
        <SwitchField label="Bleed left" value={knobs.bleedLeft} onChange={(bleedLeft) => onChange({ bleedLeft })} />
        <SwitchField label="Bleed right" value={knobs.bleedRight} onChange={(bleedRight) => onChange({ bleedRight })} />
      </Row>
    </Group>
    <Group title="Hero extras">
      <NumberField
        label="heroHeight (vh)"
        value={knobs.heroHeight}
        onChange={(typed) => onChange({ heroHeight: typed ?? 0 })}
      />
      <SwitchField label="Safe top" value={knobs.safeTop} onChange={(safeTop) => onChange({ safeTop })} />
      <SelectField
        label="contentMaxWidth"
        options={CONTENT_WIDTHS}
        value={String(knobs.contentMaxWidth ?? '')}
        onChange={(width) => onChange({ contentMaxWidth: width === 'false' ? false : width || undefined })}
      />
    </Group>
  </Stack>
)
