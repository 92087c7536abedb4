/*
 * Draws an input for each entry of `identityFields` and, unless the record's upload mode is
 * `hidden`, the document chooser below them. Values are read from `form.identity` and go back
 * through `form.setIdentityField`, so no state is kept here. Errors come from
 * `fieldErrors.byIdentity`, where `readFieldErrors` puts the messages it can pin to an identity
 * field.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { CodeField } from '@/core/ui/form/CodeField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { scanOutcome } from '../forms/formSubmission'
import { blockedFileText } from '../forms/QuestionnaireUploadCard'
import { column, SoftText } from '../portal/pageParts'
import { ResumeChooser } from '../portal/ResumeChooser'
import { isStoredDocument, submitObstacles } from './intakeChecks'
import { identityFields } from './intakeIdentity'
import type { Intake } from './useIntake'

export function IdentityFields({ intake }: { intake: Intake }) {
  const { form, fieldErrors, isReadOnly, isBooking, bookedSlot, record } = intake
  return (
    <Box sx={column(2.5)}>
      <AutoGrid min={280}>
        {identityFields.map(({ name, label, isRequired, input }) => {
          // The error does more than colour the input. With a slot booked and an error on
          // `candidateEmail` alone, the email input is open again while the other four stay
          // locked.
          const error = fieldErrors?.byIdentity[name]
          const change = (value: string) => form.setIdentityField(name, value)
          const shared = {
            ...input,
            label,
            required: isRequired,
            value: form.identity[name],
            // A booking fixes who is coming, but what the back end refuses has to be mendable.
            disabled: isReadOnly || isBooking || (Boolean(bookedSlot) && !error),
            error: Boolean(error),
            helperText: error,
            'data-wide': name === 'linkedin' || undefined,
          }
          // `CodeField` calls back with the value, `TextField` with a change event, so each needs
          // its own way to reach `change`.
          if (name === 'candidatePhone') return <CodeField key={name} {...shared} onChange={change} />
          return <TextField key={name} {...shared} onChange={({ target }) => change(target.value)} />
        })}
      </AutoGrid>
      {record.document_upload_mode !== 'hidden' && <DocumentInput intake={intake} />}
    </Box>
  )
}

function DocumentInput({ intake: { record, documents, isReadOnly, isBooking } }: { intake: Intake }) {
  const { files, resume, isResumeOnFile, isResumeMissing } = documents
  // Once a new file is chosen, the scan of the stored one no longer matters; `submitObstacle`
  // leaves it out in the same way. Questionnaire files are not considered, and a blocked document
  // also hides the note that one is on file.
  const isBlocked = !resume && files.some((file) => isStoredDocument(file) && scanOutcome(file) === 'blocked')
  return (
    <ResumeChooser
      label={record.document_upload_mode === 'required' ? 'Resume / document *' : 'Resume / document (optional)'}
      accept=".pdf,.doc,.docx,.txt"
      file={resume}
      onChange={documents.chooseResume}
      disabled={isReadOnly || isBooking}
    >
      {isResumeMissing && !isReadOnly && (
        <Typography variant="body2" sx={{ color: 'error.text' }}>
          {submitObstacles.document}
        </Typography>
      )}
      {isBlocked && <Alert severity="error">{blockedFileText}</Alert>}
      {isResumeOnFile && !resume && !isBlocked && (
        <SoftText>A document is already on file for this invitation.</SoftText>
      )}
    </ResumeChooser>
  )
}
