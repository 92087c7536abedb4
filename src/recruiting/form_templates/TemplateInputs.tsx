/*
 * Shows the inputs for a template draft and reports changes by handing a complete new draft to the
 * parent. It holds no state of its own: what is typed goes up through onChange and comes back as
 * the draft prop. The questions can be changed in the field editor or as JSON text, and both ways
 * go through helpers that keep the list and the text in step. The schema text is passed on as
 * typed and is not checked here.
 */
import Alert from '@mui/material/Alert'
import Autocomplete, { createFilterOptions } from '@mui/material/Autocomplete'
import Divider from '@mui/material/Divider'
import TextField from '@mui/material/TextField'
import type { ChangeEvent } from 'react'
import { SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { professionChoices, professionName } from './companyProfession'
import { FormFieldEditor } from './FormFieldEditor'
import { templateReservedFieldKeys } from './fieldDraft'
import { JsonPanel } from './JsonPanel'
import { RecommendedDefaultsButton } from './RecommendedDefaultsButton'
import {
  draftFieldsOf,
  INVALID_FIELDS_JSON,
  type TemplateDraft,
  templateStatusOptions,
  withFieldsText,
} from './templateDraft'

interface Props {
  draft: TemplateDraft
  /**
   * Takes the full next draft, not a set of changes, and the parent puts it in place of the old
   * one.
   */
  onChange: (draft: TemplateDraft) => void
  professionKeysInUse: string[]
}

/**
 * Matches what is typed against the key and the shown name together, so a profession is found by
 * either one.
 */
const byKeyOrName = createFilterOptions<string>({ stringify: (key) => `${key} ${professionName(key)}` })

/**
 * The profession input is bound to the key itself: the options show names, but picking one puts
 * its key in the box, and free text becomes the key as typed. Edits to the fields JSON go through
 * withFieldsText rather than a plain change, because the list has to be parsed again and the
 * invalid flag set or cleared.
 */
export function TemplateInputs({ draft, onChange, professionKeysInUse }: Props) {
  // Merges into the draft of the current render. Two calls in one event would both start from that
  // same draft and the second would undo the first, so changes that belong together must go in one
  // call.
  const change = (changes: Partial<TemplateDraft>) => onChange({ ...draft, ...changes })
  // Gives a text input its value and handler by draft property. The name is limited to plain
  // strings that need no further work; the field texts are left out because they must stay in step
  // with the list.
  const text = (name: 'name' | 'description' | 'locale' | 'emailSubject' | 'emailBody') => ({
    value: draft[name],
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => change({ [name]: target.value }),
  })
  return (
    <>
      <RecommendedDefaultsButton draft={draft} onChange={onChange} />
      <AutoGrid min={280}>
        <TextField label="Template Name" required {...text('name')} />
        <Autocomplete
          freeSolo
          options={professionChoices(professionKeysInUse)
            .map(({ value }) => value)
            .sort()}
          filterOptions={byKeyOrName}
          value={draft.professionKey}
          inputValue={draft.professionKey}
          onInputChange={(_event, professionKey) => change({ professionKey })}
          renderOption={({ key, ...item }, option) => (
            <li key={key} {...item}>
              {professionName(option)}
            </li>
          )}
          renderInput={(input) => (
            <TextField
              {...input}
              label="Profession"
              required
              helperText="Choose from suggestions or type a new profession key"
            />
          )}
        />
      </AutoGrid>
      <TextField label="Description" multiline minRows={2} {...text('description')} />
      <Row sx={{ gap: 2 }}>
        <TextField label="Locale" {...text('locale')} sx={{ width: 110 }} />
        <SelectField
          label="Status"
          options={templateStatusOptions}
          value={draft.status}
          onChange={(status) => change({ status })}
          sx={{ width: 170 }}
        />
      </Row>
      <Divider />
      <TextField label="Email Subject" {...text('emailSubject')} />
      <TextField label="Email Body" multiline minRows={4} {...text('emailBody')} />
      <Divider />
      <FormFieldEditor
        fields={draft.fields}
        reservedKeys={templateReservedFieldKeys}
        onChange={(fields) => change(draftFieldsOf(fields))}
      />
      {draft.isFieldsTextInvalid && <Alert severity="error">{INVALID_FIELDS_JSON}</Alert>}
      <JsonPanel
        name="Fields JSON"
        label="Fields (JSON array)"
        hint="Optional normalized field definitions to assist with reporting."
        value={draft.fieldsText}
        onChange={(fieldsText) => onChange(withFieldsText(draft, fieldsText))}
      />
      <JsonPanel
        name="Schema JSON"
        label="Schema JSON"
        hint="Define the template schema. Must be valid JSON."
        value={draft.schemaText}
        onChange={(schemaText) => change({ schemaText })}
      />
    </>
  )
}
