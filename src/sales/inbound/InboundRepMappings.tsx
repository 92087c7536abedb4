/*
 * Shows the reps assigned to each inbound department and lets an admin change, disable or add
 * assignments. Every existing mapping and every "add" line is a form of its own, so saving one
 * sends nothing typed in another. All the actions invalidate the shared inbound query key, and the
 * reloaded mappings then come back in as props. Rows for stored mappings follow such a reload
 * without dropping fields that are still being edited.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { memo } from 'react'
import type { Control, FieldPath } from 'react-hook-form'
import { useForm, useWatch } from 'react-hook-form'
import { countOf } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { FormNumber, FormSelect, FormSwitch } from '@/core/ui/form/FormFields'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { Lines } from '@/platform_admin/shared/Lines'
import { banner } from '../common/banner'
import { orNone } from '../common/options'
import { useCrmReps } from '../crm/crmQueries'
import { inboundApi, inboundData } from './inboundApi'
import type { InboundDepartment, InboundMapping, MappingForm } from './inboundRouting'
import { mappingBody, mappingForm, mappingsOf } from './inboundRouting'
import { useFollowingForm } from './useFollowingForm'

interface Props {
  departments: readonly InboundDepartment[]
  mappings: readonly InboundMapping[]
}

/**
 * `memo` skips this whole list of forms when the parent renders again with the same two arrays,
 * for example when a call filter changes or a call is opened.
 */
export const InboundRepMappings = memo(function InboundRepMappings({ departments, mappings }: Props) {
  return (
    <SectionCard
      title="Rep Assignments"
      description="Assign reps to inbound departments, control routing order, and mark primary coverage directly from the admin UI."
    >
      {departments.map(({ id, label, department_key }) => {
        // Already in order of priority, so a row can move to another place once a changed priority
        // is saved and reloaded. The mapping id as key lets its form state move along with it.
        const own = mappingsOf(department_key, mappings)
        return (
          <SectionCard
            key={id}
            title={label || department_key}
            actions={<StatusChip label={countOf(own.length, 'mapping')} />}
          >
            {own.map((mapping) => (
              <MappingRow key={mapping.id} mapping={mapping} />
            ))}
            {!own.length && <Alert severity="info">No reps are currently assigned to this inbound department.</Alert>}
            <Divider />
            <NewMappingRow departmentKey={department_key} />
          </SectionCard>
        )
      })}
    </SectionCard>
  )
})

const repSx = { flex: '1 1 200px', maxWidth: { sm: 320 } }

/**
 * Shared by the edit form and the creation form, whose values differ by `sales_rep_id`. The
 * component is therefore generic, and the field names need a cast because TypeScript cannot prove
 * that a literal is a path of the open type `Values`.
 */
const MappingFields = <Values extends MappingForm>({ control }: { control: Control<Values> }) => (
  <>
    <FormNumber
      control={control}
      name={'priority' as FieldPath<Values>}
      label="Priority"
      sx={{ width: 110, marginInlineEnd: 1 }}
    />
    <FormSwitch checkbox control={control} name={'is_primary' as FieldPath<Values>} label="Primary" />
    <FormSwitch checkbox control={control} name={'is_active' as FieldPath<Values>} label="Active" />
  </>
)

/**
 * One stored mapping as a form with two separate requests: Save sends the typed settings, Disable
 * ignores them and only needs the id.
 */
function MappingRow({ mapping }: { mapping: InboundMapping }) {
  // Computed again on each render, so a reloaded mapping reaches the form as new values. Fields
  // with unsaved changes keep what was typed.
  const stored = mappingForm(mapping)
  const { control, handleSubmit, takeSaved } = useFollowingForm(stored)
  // `mapping` goes along with the form because `saveMapping` needs the values that were on screen
  // to tell this user's changes from those a colleague has made since.
  const save = useAction({
    mutationFn: (form: MappingForm) => inboundApi.saveMapping(mapping, form),
    invalidates: [inboundData],
    successText: 'Inbound rep mapping updated.',
    failureText: 'Failed to update inbound rep mapping.',
    notice: banner,
  })
  const disabling = useAction({
    mutationFn: () => inboundApi.disableInboundMapping(mapping.id),
    invalidates: [inboundData],
    successText: 'Inbound rep mapping disabled.',
    failureText: 'Failed to disable inbound rep mapping.',
    notice: banner,
  })
  // Either request locks both buttons, so a save and a disable of the same mapping cannot be
  // started on top of each other from this row.
  const isBusy = save.isPending || disabling.isPending
  const number = `Rep #${mapping.sales_rep_id}`

  // The form is told what is stored only in `onSuccess`, so typed values still count as unsaved
  // after a failure. Save reports the submitted values. Disable reports the stored ones with
  // `is_active` off, because its request did not send anything else that was typed.
  return (
    <Row component="form" onSubmit={handleSubmit((form) => save.run(form, { onSuccess: () => takeSaved(form, form) }))}>
      <Box sx={repSx}>
        <Lines title={mapping.sales_rep_name || number} details={[number]} />
      </Box>
      <MappingFields control={control} />
      <Button type="submit" variant="outlined" disabled={isBusy}>
        {isBusy ? 'Saving…' : 'Save'}
      </Button>
      <Button
        color="warning"
        disabled={isBusy}
        onClick={() => disabling.run(undefined, { onSuccess: () => takeSaved({ ...stored, is_active: false }) })}
      >
        Disable
      </Button>
    </Row>
  )
}

/**
 * The rep id is a string here because it is the value of a select. The empty string means that no
 * rep is chosen yet, and a new mapping starts active, not primary and with priority 0.
 */
const NEW_MAPPING: MappingForm & { sales_rep_id: string } = {
  sales_rep_id: '',
  priority: 0,
  is_primary: false,
  is_active: true,
}

/**
 * Adds a rep to the given department. The department is fixed by the prop and is no field of the
 * form. After a success the form returns to `NEW_MAPPING`, ready for the next rep, while a failure
 * leaves the choices in place.
 */
function NewMappingRow({ departmentKey }: { departmentKey: string }) {
  const reps = useCrmReps()
  const { control, handleSubmit, reset } = useForm({ defaultValues: NEW_MAPPING })
  // Subscribes this row to the select, so it renders again when a rep is picked and the submit
  // button can become enabled.
  const repId = useWatch({ control, name: 'sales_rep_id' })
  const creation = useAction({
    // `mappingBody` picks the three settings by name. Spreading `form` itself here would put the
    // string id back over the number: with '12' chosen, the body must carry 12.
    mutationFn: (form: typeof NEW_MAPPING) =>
      inboundApi.createInboundMapping({
        sales_rep_id: Number(form.sales_rep_id),
        department_key: departmentKey,
        ...mappingBody(form),
      }),
    invalidates: [inboundData],
    successText: 'Inbound rep mapping created.',
    failureText: 'Failed to create inbound rep mapping.',
    notice: banner,
  })

  return (
    <Row component="form" onSubmit={handleSubmit((form) => creation.run(form, { onSuccess: () => reset() }))}>
      <FormSelect
        control={control}
        name="sales_rep_id"
        label="Rep"
        options={orNone('Select rep', reps.options)}
        sx={repSx}
      />
      <MappingFields control={control} />
      <Button type="submit" variant="contained" disabled={!repId || creation.isPending}>
        {creation.isPending ? 'Adding…' : 'Add mapping'}
      </Button>
    </Row>
  )
}
