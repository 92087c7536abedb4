/*
 * Shows the boxes of one T4 slip, either as a read-only view or as a form that saves them. The
 * slip's boxes are turned into numbers once, fill the form, and stay on as the base that the edits
 * are measured from. On saving, the slip is fetched afresh, the edits are joined with the boxes it
 * has by then, and the result is stored; after success the dialog closes.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormNumber } from '@/core/ui/form/FormFields'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Muted } from '@/core/ui/Muted'
import { say } from '../../common/say'
import { type Boxes, formLists } from '../yearEndForms'
import { t4Api } from './t4Api'
import { boxesOf, T4_BOXES, type T4Slip } from './t4Slip'

interface Props {
  slip: T4Slip
  isManager: boolean
  onClose: () => void
}

export function T4BoxesDialog({ slip, isManager, onClose }: Props) {
  const isIssued = slip.status === 'issued'
  // Editing takes both a manager and a slip that is not issued: an approved slip gives a manager
  // the form and anyone else the view.
  const readOnly = !isManager || isIssued
  // Set on mount only. Were it worked out again when the slip prop changes, the base of the merge
  // would no longer be what the form was filled with.
  const [loaded] = useState(() => boxesOf(slip))
  const { control, handleSubmit } = useForm<Boxes>({ defaultValues: loaded })
  const saving = useAction({
    // joinEdits gets the boxes as first loaded, as typed and as stored now. If the fetch of the
    // stored slip fails, nothing is saved.
    mutationFn: async (boxes: Boxes) =>
      t4Api.saveBoxes(slip.id, await joinEdits(loaded, boxes, boxesOf(await t4Api.get(slip.id)))),
    invalidates: [formLists('t4')],
    onSuccess: () => say('Boxes saved.', 'success'),
    once: true,
  })
  const dialog = { title: 'View / Edit T4 Boxes', subtitle: slip.employee_name, onClose }
  const fields = (
    <>
      <Muted>
        {!readOnly && 'Edit CRA box values. '}
        Box 40 = taxable benefits, Box 44 = union dues.
        {readOnly && (isIssued ? ' An issued slip cannot be edited.' : ' Only a manager can edit them.')}
      </Muted>
      <AutoGrid>
        {T4_BOXES.map(({ key, label }) => (
          <FormNumber
            key={key}
            control={control}
            name={key}
            label={`${key.toUpperCase()} – ${label}`}
            min={0}
            slotProps={{ htmlInput: { readOnly } }}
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
