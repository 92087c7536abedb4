/*
 * Adds a department, or edits the one it is given, with the same two fields. On submit, an
 * addition is sent as typed, while an edit is first joined with the latest stored fields. Success
 * refreshes the department list and then closes or empties the form; a failure leaves the typed
 * text in place with an alert below it.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { companyProfilePageTexts } from '@/core/i18n/resources/en/settings.companyProfile'
import { useTexts } from '@/core/i18n/useTexts'
import { joinEdits } from '@/core/merge/joinEdits'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormText } from '@/core/ui/form/FormFields'
import { Row } from '@/core/ui/layout/Row'
import { type Department, departmentsQuery } from '@/manager/shared/departmentsQuery'
import { type DepartmentFields, departmentsApi } from './departmentsApi'

/**
 * Missing values become empty strings, so the inputs are controlled from the start and the three
 * sides of a merge have the same shape.
 */
const fieldsOf = (department?: Department): DepartmentFields => ({
  name: department?.name ?? '',
  description: department?.description ?? '',
})

interface Props {
  /** Without one, the form adds. */
  department?: Department
  /** Ends the edit. */
  onClose?: () => void
}

export function DepartmentForm({ department, onClose }: Props) {
  const texts = useTexts(companyProfilePageTexts).departments
  const { cancel } = useReadyTexts(kitTexts)
  const step = department ? texts.editing : texts.adding
  const queryClient = useQueryClient()
  // Kept from the first render on, even if the list is loaded again during the edit. The merge
  // needs the values the user started from to tell their edits from other changes.
  const [shown] = useState(() => fieldsOf(department))
  const { control, handleSubmit, reset } = useForm({ defaultValues: shown })
  const saving = useAction({
    async mutationFn(fields: DepartmentFields) {
      // A new department has no stored version to merge with.
      if (!department) return departmentsApi.create(fields)
      const latest = async () => {
        // fetchQuery goes through the shared cache, so the answer is as fresh as the query's stale
        // time allows.
        const all = await queryClient.fetchQuery(departmentsQuery)
        // If the department is no longer in the list, the one passed in stands for the latest
        // version.
        return fieldsOf(all.find(({ id }) => id === department.id) ?? department)
      }
      // The update waits for the join, so a failed reload counts as a failed save and sends
      // nothing.
      return departmentsApi.update(department.id, await joinEdits(shown, fields, latest()))
    },
    invalidates: [departmentsQuery],
    successText: step.saved,
  })
  // Runs only after a success. The adding form has no onClose and goes back to its empty defaults,
  // ready for the next name.
  const onSuccess = () => (onClose ? onClose() : reset())

  // noValidate turns the browser's own messages off, so a missing name is reported by the form's
  // text. Invalid fields never reach saving.run.
  return (
    <Stack
      component="form"
      noValidate
      spacing={1}
      onSubmit={handleSubmit((fields) => saving.run(fields, { onSuccess }))}
    >
      <Row sx={{ alignItems: 'flex-start', gap: 1.5, '& > .MuiFormControl-root': { flex: '1 1 200px' } }}>
        <FormText
          control={control}
          name="name"
          label={texts.name}
          required={texts.nameMissing}
          autoFocus={Boolean(department)}
        />
        <FormText control={control} name="description" label={texts.description} />
        <Box sx={{ display: 'flex', alignItems: 'center', gap: 1, minHeight: 38 }}>
          {onClose && <Button onClick={onClose}>{cancel}</Button>}
          <Button type="submit" variant="contained" loading={saving.isPending}>
            {step.button}
          </Button>
        </Box>
      </Row>
      <FailureAlert of={saving} fallback={step.failed} words="fixed" />
    </Stack>
  )
}
