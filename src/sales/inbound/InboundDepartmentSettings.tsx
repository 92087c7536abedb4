/*
 * Edits how each inbound department greets, rings and falls back, with one folding form per
 * department. The outer component works out what an editor needs to know about its surroundings:
 * the reps who take the department's calls and the keys of the other departments. Each editor then
 * holds its own form and saves on its own, so an error or a pending save in one leaves the rest
 * usable. A successful save invalidates the inbound data and hands the submitted values back to
 * the form.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { memo } from 'react'
import { useWatch } from 'react-hook-form'
import { errorMessage, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FormCode, FormNumber, FormSelect, FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { optionsOf } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { showBanner } from '../common/banner'
import { asOptions, orNone } from '../common/options'
import { useCrmReps } from '../crm/crmQueries'
import { dotted } from '../crm/records/leadDisplay'
import { inboundApi, inboundData } from './inboundApi'
import type { DepartmentForm, InboundDepartment, InboundMapping } from './inboundRouting'
import { departmentForm, mappingsOf, RING_STRATEGIES } from './inboundRouting'
import { useFollowingForm } from './useFollowingForm'

interface Props {
  departments: readonly InboundDepartment[]
  mappings: readonly InboundMapping[]
}

/**
 * The memo skips a render while both arrays are the same objects as before, so a parent that
 * builds new ones each time defeats it.
 */
export const InboundDepartmentSettings = memo(function InboundDepartmentSettings({ departments, mappings }: Props) {
  const keys = departments.map(({ department_key }) => department_key)
  // Inactive mappings vanish because flatMap flattens their empty array away: rep 17 active and
  // rep 9 inactive gives ["17"]. The ids become strings to match the value of the rep select.
  // Keying by department id keeps each form's state with its department if the order changes.
  return (
    <SectionCard
      title="Department Settings"
      description="Edit IVR labels, prompt text, routing strategy, and fallback behavior for the seeded inbound departments."
    >
      {departments.map((department) => (
        <DepartmentEditor
          key={department.id}
          department={department}
          ownReps={mappingsOf(department.department_key, mappings).flatMap((mapping) =>
            mapping.is_active ? String(mapping.sales_rep_id) : [],
          )}
          otherKeys={keys.filter((key) => key !== department.department_key)}
        />
      ))}
    </SectionCard>
  )
})

/**
 * The constant assertion keeps the names as literals, which lets the compiler check them against
 * the fields of the form.
 */
const SWITCHES = [
  ['is_active', 'Active'],
  ['queue_enabled', 'Queue enabled'],
  ['fallback_to_voicemail', 'Fallback to voicemail'],
  ['voicemail_enabled', 'Voicemail enabled'],
] as const

const PROMPTS = [
  ['greeting_text', 'Greeting text'],
  ['voicemail_text', 'Voicemail text'],
  ['after_hours_text', 'After-hours text'],
] as const

interface EditorProps {
  /**
   * Strings, since they are compared strictly with the form's fixed_rep_id; numbers would never
   * match.
   */
  department: InboundDepartment
  /** The ids of the reps who take its calls. */
  ownReps: string[]
  /**
   * Leaves out the department's own key, so it cannot be chosen as its own fallback.
   */
  otherKeys: string[]
}

function DepartmentEditor({ department, ownReps, otherKeys }: EditorProps) {
  const reps = useCrmReps()
  const { control, handleSubmit, takeSaved } = useFollowingForm(departmentForm(department))
  // Only these four fields are watched, because the heading, the rep select and the warning follow
  // them while the user types.
  const [label, digit, strategy, fixedRep] = useWatch({
    control,
    name: ['label', 'ivr_digit', 'ring_strategy', 'fixed_rep_id'],
  })
  const save = useAction({
    // The stored department goes along with the form, as the form alone is not what the save call
    // works from.
    mutationFn: (form: DepartmentForm) => inboundApi.saveDepartment(department, form),
    invalidates: [inboundData],
    onSuccess(_, form) {
      // These are the values that were submitted. The fields stay open during the request, so by
      // now they may hold something newer.
      takeSaved(form, form)
      showBanner('success', 'Inbound department settings updated.')
    },
  })

  // The heading follows the typed label and digit, and falls back to the stored ones while a field
  // is empty. The warning appears only when a fixed rep is chosen who is not among the
  // department's own: "9" against ["17"] shows it, "17" does not. It informs without blocking, so
  // the form can still be saved. The browser's own validation is turned off, and a failed save is
  // shown as a warning for a UserError and as an error for anything else.
  return (
    <FoldedSection
      defaultOpen
      title={`${department.department_key} · ${label || department.label}`}
      description={dotted(`Digit ${digit || department.ivr_digit}`, strategy)}
    >
      <Stack component="form" noValidate useFlexGap spacing={2} onSubmit={handleSubmit((form) => save.run(form))}>
        <AutoGrid>
          <FormText control={control} name="label" label="Label" />
          <FormCode control={control} name="ivr_digit" label="IVR digit" />
          <FormNumber control={control} name="sort_order" label="Sort order" />
        </AutoGrid>
        <AutoGrid min={200}>
          <FormSelect
            control={control}
            name="ring_strategy"
            label="Ring strategy"
            options={optionsOf(RING_STRATEGIES)}
          />
          <FormSelect
            control={control}
            name="fixed_rep_id"
            label="Fixed rep"
            options={orNone('None', reps.options)}
            disabled={strategy !== 'fixed_rep'}
          />
          <FormSelect
            control={control}
            name="fallback_department_key"
            label="Fallback department"
            options={orNone('None', asOptions(otherKeys))}
          />
          <FormNumber control={control} name="queue_timeout_seconds" label="Queue timeout (s)" />
        </AutoGrid>
        {strategy === 'fixed_rep' && fixedRep && !ownReps.includes(fixedRep) && (
          <Alert severity="warning">
            The fixed rep takes no calls of this department, so nobody would answer. Add them under “Rep Assignments”
            below.
          </Alert>
        )}
        <Row>
          {SWITCHES.map(([name, text]) => (
            <FormSwitch key={name} checkbox control={control} name={name} label={text} />
          ))}
        </Row>
        <AutoGrid>
          {PROMPTS.map(([name, text]) => (
            <FormText key={name} control={control} name={name} label={text} multiline rows={3} />
          ))}
        </AutoGrid>
        <FormText
          control={control}
          name="business_hours_json"
          label="Business hours JSON"
          placeholder="{}"
          multiline
          rows={4}
          slotProps={{ inputLabel: { shrink: true }, input: { sx: { fontFamily: 'ui-monospace, monospace' } } }}
        />
        {save.error && (
          <Alert severity={save.error instanceof UserError ? 'warning' : 'error'}>
            {errorMessage(save.error, 'Failed to update inbound department.')}
          </Alert>
        )}
        <Row>
          <Button type="submit" variant="contained" disabled={save.isPending}>
            {save.isPending ? 'Saving…' : 'Save department'}
          </Button>
        </Row>
      </Stack>
    </FoldedSection>
  )
}
