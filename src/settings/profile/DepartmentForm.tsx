import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormText } from '@/core/ui/form/FormFields'
import { Row } from '@/core/ui/layout/Row'
import { type Department, departmentsQuery } from '@/manager/shared/departmentsQuery'
import { type DepartmentFields, departmentsApi } from './departmentsApi'

const ADDING = { button: 'Add', saved: 'Department created.', failed: 'Could not create department.' }
const EDITING = { button: 'Save', saved: 'Department updated.', failed: 'Failed to update department.' }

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
  const texts = department ? EDITING : ADDING
  const queryClient = useQueryClient()
  const [shown] = useState(() => fieldsOf(department))
  const { control, handleSubmit, reset } = useForm({ defaultValues: shown })
  const saving = useAction({
    async mutationFn(fields: DepartmentFields) {
      if (!department) return departmentsApi.create(fields)
      const latest = async () => {
        const all = await queryClient.fetchQuery(departmentsQuery)
        return fieldsOf(all.find(({ id }) => id === department.id) ?? department)
      }
      return departmentsApi.update(department.id, await joinEdits(shown, fields, latest()))
    },
    invalidates: [departmentsQuery],
    successText: texts.saved,
  })
  const onSuccess = () => (onClose ? onClose() : reset())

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
          label="Department Name"
          required="Department name is required."
          autoFocus={Boolean(department)}
        />
        <FormText control={control} name="description" label="Description" />
        <Box sx={{ display: 'flex', alignItems: 'center', gap: 1, minHeight: 38 }}>
          {onClose && <Button onClick={onClose}>Cancel</Button>}
          <Button type="submit" variant="contained" loading={saving.isPending}>
            {texts.button}
          </Button>
        </Box>
      </Row>
      <FailureAlert of={saving} fallback={texts.failed} words="fixed" />
    </Stack>
  )
}
