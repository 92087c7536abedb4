/*
 * Holds the dialog that creates or edits a W-2 form, and a wrapper that sets it up for editing.
 * The presence of a listed form decides between the two: it selects the texts, and it makes the
 * action read the stored form before saving. What is typed passes through w2Body and is then
 * either joined with the latest stored draft and updated, or sent as a new form. After success the
 * lists are invalidated and the dialog closes.
 */
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { Controller, type UseFormReturn, useForm } from 'react-hook-form'
import { createOrFind } from '@/core/http/createOrFind'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormCode, FormNumber } from '@/core/ui/form/FormFields'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { say } from '../../common/say'
import { changeOfIssued, formLists, listTaxForms } from '../yearEndForms'
import { W2StateLocalityRows } from './W2StateLocalityRows'
import { w2Api } from './w2Api'
import { BOX_13, BOX_NUMBERS, isTextBox, type W2Draft, type W2Form, w2Body, w2DraftOf } from './w2Form'

const CREATING = {
  successText: 'Form created successfully.',
  dialog: { title: 'Create W-2 Form', submitLabel: 'Create', failureText: 'Create failed.' },
}
const EDITING = {
  successText: 'Form updated successfully.',
  dialog: { title: 'Edit W-2 Form', submitLabel: 'Save Changes', failureText: 'Update failed.' },
}
/**
 * Year and employee are shown from the loaded draft and are not bound to the form, so they cannot
 * be changed here.
 */
const READ_ONLY = { htmlInput: { readOnly: true } }

interface Props {
  /** Held by the caller, who decides whether what was typed outlasts the dialog. */
  form: UseFormReturn<W2Draft>
  /**
   * The draft that the form was filled with. It must stay the same while the dialog is open, as
   * both w2Body and the merge take it as their starting point.
   */
  loaded: W2Draft
  /** Absent for a new form. */
  listed?: W2Form
  onClose: () => void
}

/**
 * The four Box 13 ticks or however many BOX_13 lists are stored as texts: 'Yes' when on and an
 * empty text when off, so a value other than 'Yes' shows as unticked.
 */
export function W2FormDialog({ form: { control, handleSubmit }, loaded, listed, onClose }: Props) {
  const { successText, dialog } = listed ? EDITING : CREATING
  const saving = useAction({
    // What this yields is the “latest” of the functions below. For a new form it is undefined,
    // which leads to the create branch and skips the question.
    read: async () => listed && w2Api.reload(listed),
    async mutationFn(body: W2Draft, latest) {
      // The latest draft is the third side of the merge, next to the loaded one and the typed one,
      // so the update is built on what is stored now and not on the listed form.
      if (latest) return w2Api.update(latest.id, await joinEdits(loaded, body, w2DraftOf(latest)))
      const { year, employee_id: employeeId } = body
      // The lookup is already narrowed to this year and employee, so the last function accepts
      // whatever form it lists.
      return createOrFind(
        () => w2Api.create(body),
        () => listTaxForms('w2', { year, employeeId }),
        () => true,
      )
    },
    // Only an existing form can raise a question, and it is put about the form as just read, not
    // as listed.
    questionBefore: (_, latest) => latest && changeOfIssued(latest),
    invalidates: [formLists('w2')],
    onSuccess: () => say(successText, 'success'),
    once: true,
  })

  return (
    <FormDialog
      {...dialog}
      action={saving}
      onSubmit={handleSubmit((draft) => saving.run(w2Body(draft, loaded), { onSuccess: onClose }))}
      onClose={onClose}
    >
      <AutoGrid min={140}>
        <TextField label="Year" value={loaded.year} slotProps={READ_ONLY} />
        <TextField label="Employee ID" value={loaded.employee_id} slotProps={READ_ONLY} />
        <FormCode control={control} name="json_boxes.control_number" label="Control Number" />
        {BOX_NUMBERS.map((number) => {
          // The constant type keeps the name a field path such as json_boxes.box1; as a plain
          // string it would not fit the typed control.
          const field = { control, name: `json_boxes.box${number}`, label: `Box ${number}` } as const
          return isTextBox(number) ? <FormCode key={number} {...field} /> : <FormNumber key={number} {...field} />
        })}
      </AutoGrid>
      <Row sx={{ gap: 0 }}>
        {BOX_13.map(({ key, label }) => (
          <Controller
            key={key}
            control={control}
            name={`json_boxes.${key}`}
            render={({ field }) => (
              <SwitchField
                checkbox
                label={label}
                value={field.value === 'Yes'}
                onChange={(isOn) => field.onChange(isOn ? 'Yes' : '')}
              />
            )}
          />
        ))}
      </Row>
      <W2StateLocalityRows control={control} />
    </FormDialog>
  )
}

/**
 * The draft is made once on mount and serves both as the form's defaults and as the base of the
 * merge. A new listed form passed in while this is mounted would not refill the fields.
 */
export function EditW2Dialog({ listed, onClose }: { listed: W2Form; onClose: () => void }) {
  const [loaded] = useState(() => w2DraftOf(listed))
  const form = useForm({ defaultValues: loaded })
  return <W2FormDialog form={form} loaded={loaded} listed={listed} onClose={onClose} />
}
