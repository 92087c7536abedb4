import Button from '@mui/material/Button'
import { useForm } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormText } from '@/core/ui/form/FormFields'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Muted } from '@/core/ui/Muted'
import { tell } from '../../common/tell'
import { type Boxes, formLists } from '../yearEndForms'
import { t4Api } from './t4Api'
import { T4_BOXES, type T4Slip } from './t4Slip'

interface Props {
  slip: T4Slip
  isManager: boolean
  onSaved: () => void
  onClose: () => void
}

export function T4BoxesDialog({ slip, isManager, onSaved, onClose }: Props) {
  const readOnly = !isManager || slip.status === 'issued'
  const { control, handleSubmit } = useForm<Boxes>({ defaultValues: slip.json_boxes ?? {} })
  const saving = useAction({
    mutationFn: (boxes: Boxes) => t4Api.saveBoxes(slip.id, boxes),
    invalidates: [formLists('t4')],
    onSuccess() {
      tell('Boxes saved.', 'success')
      onSaved()
    },
    once: true,
  })
  const dialog = { title: 'View / Edit T4 Boxes', subtitle: slip.employee_name, onClose }
  const fields = (
    <>
      <Muted>Edit CRA box values. Box 40 = taxable benefits, Box 44 = union dues.</Muted>
      <AutoGrid>
        {T4_BOXES.map(({ key, label }) => (
          <FormText
            key={key}
            control={control}
            name={key}
            label={`${key.toUpperCase()} – ${label}`}
            slotProps={{ htmlInput: { readOnly, inputMode: 'decimal' } }}
          />
        ))}
      </AutoGrid>
    </>
  )

  return readOnly ? (
    <DetailDialog {...dialog} actions={<Button onClick={onClose}>Close</Button>}>
      {fields}
    </DetailDialog>
  ) : (
    <FormDialog
      {...dialog}
      action={saving}
      failureText="Save failed."
      cancelLabel="Close"
      onSubmit={handleSubmit((boxes) => saving.run(boxes, { onSuccess: onClose }))}
    >
      {fields}
    </FormDialog>
  )
}
