/*
 * Edits one form field, or composes a new one, in a dialog. All inputs work on a draft, made from
 * the field or from empty defaults, and the caller hears nothing until the draft passes
 * validation. On submit the draft is checked against the other keys and the reserved ones; errors
 * go back to the inputs, while a clean result is turned into a field and handed to onSave. Which
 * optional inputs appear depends on the type in the draft.
 */
import Alert from '@mui/material/Alert'
import TextField from '@mui/material/TextField'
import { type ChangeEvent, useState } from 'react'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { type Option, SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { type FormField, type FormFieldType, formFieldTypes } from '../forms/formTemplate'
import {
  emptyFieldDraft,
  type FieldDraftErrors,
  type FormFieldDraft,
  fieldDraftErrors,
  fieldDraftOf,
  fieldOfDraft,
  maxLengthFieldTypes,
  optionFieldTypes,
  placeholderFieldTypes,
  withLabel,
} from './fieldDraft'

interface Props {
  /** Absent while a field is being added. */
  field?: FormField
  /**
   * Must leave out the edited field's own key, or saving it unchanged would count as a duplicate.
   */
  otherKeys: string[]
  reservedKeys: string[]
  /**
   * Called only with a field whose draft had no errors. The dialog does not close itself
   * afterwards; that is up to the caller.
   */
  onSave: (field: FormField) => void
  onClose: () => void
}

/**
 * New fields cannot be of type file, though fields that already have it can still be opened.
 */
const offeredTypes: Option<FormFieldType>[] = formFieldTypes.filter(({ value }) => value !== 'file')
/**
 * Added to the choices only while the draft has this type, so that the select has an option for
 * its value. Once another type is picked it disappears.
 */
const legacyType = { value: 'file', label: 'File Upload (legacy)', disabled: true }
/**
 * The select deals in strings, so the boolean is_required is mapped to these values and back.
 */
const yesOrNo = [
  { value: 'yes', label: 'Yes' },
  { value: 'no', label: 'No' },
]
/**
 * FormDialog expects the state of a request. Saving here is a plain callback, so it is neither
 * pending nor failed.
 */
const nothingIsSent = { isPending: false, error: null }

export function FieldDialog({ field, otherKeys, reservedKeys, onSave, onClose }: Props) {
  // Runs once, when the dialog mounts; a different field passed later would not be picked up, so
  // the dialog must be unmounted between edits. A new field gets a numbered key: with 3 others it
  // starts as "field_4".
  const [draft, setDraft] = useState(() =>
    field ? fieldDraftOf(field) : { ...emptyFieldDraft, key: `field_${otherKeys.length + 1}` },
  )
  // Updated on submit only, so a message stays while the user corrects the input and goes at the
  // next attempt.
  const [errors, setErrors] = useState<FieldDraftErrors>({})
  // Merges into the draft of the current render. Two calls within one event would both start from
  // that draft and the second would undo the first, so related changes belong in one call, as with
  // key and keyEdited.
  const change = (changes: Partial<FormFieldDraft>) => setDraft({ ...draft, ...changes })
  // Props for the inputs that map straight to one text property of the draft. max_length is held
  // as typed text as well, and becomes part of a field only through fieldOfDraft.
  const text = (name: 'placeholder' | 'helper_text' | 'optionsInput' | 'max_length') => ({
    value: draft[name],
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => change({ [name]: target.value }),
  })

  function save() {
    const found = fieldDraftErrors(draft, otherKeys, reservedKeys)
    // Set even when nothing was found, which clears the messages of an earlier attempt.
    setErrors(found)
    // The original field goes along with the draft, and is undefined when adding.
    if (Object.keys(found).length === 0) onSave(fieldOfDraft(draft, field))
  }

  // The label goes through withLabel instead of change, and typing a key marks the draft as
  // keyEdited. Changing the type alters nothing else in the draft, so text in an input that
  // disappears is back when its type is chosen again.
  return (
    <FormDialog
      title={field ? 'Edit Field' : 'Add Field'}
      submitLabel={field ? 'Save Changes' : 'Add Field'}
      action={nothingIsSent}
      failureText=""
      onSubmit={save}
      onClose={onClose}
    >
      <AutoGrid>
        <TextField
          label="Field Label"
          required
          autoFocus
          value={draft.label}
          onChange={({ target }) => setDraft(withLabel(draft, target.value))}
          error={Boolean(errors.label)}
          helperText={errors.label}
        />
        <TextField
          label="Field Key"
          required
          value={draft.key}
          onChange={({ target }) => change({ key: target.value, keyEdited: true })}
          error={Boolean(errors.key)}
          helperText={errors.key ?? 'Lowercase letters, numbers, underscores'}
        />
        <SelectField
          label="Field Type"
          options={draft.type === 'file' ? [...offeredTypes, legacyType] : offeredTypes}
          value={draft.type}
          onChange={(type) => change({ type })}
        />
        <SelectField
          label="Required"
          options={yesOrNo}
          value={draft.is_required ? 'yes' : 'no'}
          onChange={(answer) => change({ is_required: answer === 'yes' })}
        />
      </AutoGrid>
      <Alert severity="info" role="note">
        Document upload is controlled from the invitation page for now.
      </Alert>
      {placeholderFieldTypes.includes(draft.type) && <TextField label="Placeholder" {...text('placeholder')} />}
      <TextField label="Helper Text" multiline minRows={2} {...text('helper_text')} />
      {optionFieldTypes.includes(draft.type) && (
        <TextField
          label="Options"
          multiline
          minRows={3}
          {...text('optionsInput')}
          error={Boolean(errors.optionsInput)}
          helperText={errors.optionsInput ?? 'One option per line. Use value|Label for custom labels.'}
        />
      )}
      {maxLengthFieldTypes.includes(draft.type) && (
        <TextField
          label="Max Length"
          slotProps={{ htmlInput: { inputMode: 'numeric' } }}
          {...text('max_length')}
          sx={{ maxWidth: 200 }}
        />
      )}
    </FormDialog>
  )
}
