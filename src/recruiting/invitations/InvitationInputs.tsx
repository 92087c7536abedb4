/*
 * Draws one text field for each entry of a group of inputs, with values and edits going through
 * the composer, and marks a blank required field as an error only while the composer's
 * marksMissing is set.
 */
import TextField from '@mui/material/TextField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { type InputGroup, type InvitationFieldName, invitationRequiredFields, multilineRows } from './invitationFields'
import type { Composer } from './useInvitationComposer'

export function InvitationInputs({ composer, inputs }: { composer: Composer; inputs: InputGroup['inputs'] }) {
  const { fields, editFields, profession, marksMissing } = composer
  // The candidate's email is required here for each profession, whether or not the profession's
  // own list names it.
  const required = [...invitationRequiredFields(profession), 'candidateEmail']
  // Typing the candidate's name overwrites clientName with the same text, but not the other way
  // round. For other fields the condition is false, and spreading false adds nothing.
  const edit = (name: InvitationFieldName, text: string) =>
    editFields({ [name]: text, ...(name === 'candidateName' && { clientName: text }) })
  return (
    <AutoGrid min={260} keepEmpty>
      {(Object.keys(inputs) as InvitationFieldName[]).map((name) => (
        <TextField
          key={name}
          label={inputs[name]}
          type={name.endsWith('Email') ? 'email' : undefined}
          autoComplete="off"
          multiline={name in multilineRows}
          minRows={multilineRows[name]}
          data-wide={name in multilineRows || undefined}
          required={required.includes(name)}
          error={marksMissing && required.includes(name) && !fields[name].trim()}
          value={fields[name]}
          onChange={({ target }) => edit(name, target.value)}
        />
      ))}
    </AutoGrid>
  )
}
