import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { type ChangeEvent, useState } from 'react'
import { FileDrop } from '@/core/files/FileDrop'
import { errorMessage, isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Section } from '@/core/ui/layout/SectionCard'
import { AudiencePicker } from '../audience/AudiencePicker'
import {
  type Communication,
  type CommunicationKind,
  type CommunicationsContext,
  fileDisplayName,
  knownCategories,
  priorityLabels,
} from './communication'
import { type CommunicationForm, editorTexts, formOf, formProblem, requestBody, savedText } from './communicationForm'
import { allCommunicationQueries, communicationsApi } from './communicationsApi'
import { UploadedFileSummary } from './UploadedFileSummary'
import { usePendingUpload } from './usePendingUpload'

interface Props {
  kind: CommunicationKind
  /** Absent for a new one. */
  row?: Communication
  context: CommunicationsContext
  onSaved: (form: CommunicationForm) => void
  onClose: () => void
}

const ACCEPTED = '.pdf,.doc,.docx,.xls,.xlsx,.txt,.jpg,.jpeg,.png,.webp'

/** The editor of an announcement or of a shared file. */
export function CommunicationEditor({ kind, row, context, onSaved, onClose }: Props) {
  const texts = editorTexts[kind]
  const isFile = kind === 'file'
  const [form, setForm] = useState(() => formOf(row))
  const change = (changes: Partial<CommunicationForm>) => setForm((current) => ({ ...current, ...changes }))
  const typed = (name: 'title' | 'text' | 'category') => ({
    value: form[name],
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => change({ [name]: target.value }),
  })

  const { upload, percent, discard, keep } = usePendingUpload((file) =>
    setForm((current) => ({
      ...current,
      file,
      fileId: file.id,
      title: current.title || (isFile ? fileDisplayName(file, '') : ''),
    })),
  )
  const save = useAction({
    async mutationFn() {
      const problem = formProblem(kind, form)
      if (problem) throw new UserError(problem)
      await communicationsApi.save(kind, requestBody(kind, form))
    },
    invalidates: [allCommunicationQueries],
    successText: savedText(kind, form),
    // A save without an answer may have kept the file too.
    onSettled: (_, error) => (!error || isOutcomeUnknown(error)) && keep(),
  })

  function removeFile() {
    discard()
    change({ file: null, fileId: null })
  }

  const fileField = (
    <>
      <FileDrop
        label={upload.isPending ? 'Uploading...' : form.fileId ? texts.replace : texts.upload}
        accept={ACCEPTED}
        disabled={save.isPending}
        progress={upload.isPending && percent}
        onFiles={([file]) => upload.run(file)}
      >
        <UploadedFileSummary file={form.file} />
        {form.file && (
          <Button color="error" size="small" disabled={save.isPending} onClick={removeFile}>
            Remove
          </Button>
        )}
      </FileDrop>
      {upload.error && (
        <Alert severity="error">{errorMessage(upload.error, 'Unable to upload file.', ['error', 'transport'])}</Alert>
      )}
      {form.file && form.fileId !== formOf(row).fileId && <Alert severity="info">{texts.pending}</Alert>}
    </>
  )

  return (
    <FormDialog
      title={row ? texts.edit : texts.create}
      maxWidth="md"
      action={save}
      failureText={texts.failure}
      submitDisabled={upload.isPending || (isFile && !form.fileId && (!row || form.is_published))}
      onSubmit={() => save.run(undefined, { onSuccess: () => onSaved(form) })}
      onClose={onClose}
    >
      {isFile && fileField}
      <TextField label="Title" {...typed('title')} />
      <TextField label={isFile ? 'Description' : 'Message'} multiline minRows={isFile ? 3 : 4} {...typed('text')} />
      {isFile ? (
        <TextField
          label="Category"
          {...typed('category')}
          slotProps={{ input: { endAdornment: <CategoryTip categories={knownCategories(context)} /> } }}
        />
      ) : (
        <SelectField<string>
          label="Priority"
          options={optionsOf(priorityLabels)}
          value={form.priority}
          onChange={(priority) => change({ priority })}
        />
      )}
      {!isFile && fileField}
      <Section title="Audience" actions={<HelpTip about="the audience">{texts.audience}</HelpTip>}>
        <AudiencePicker
          departments={context.departments}
          employees={context.employees}
          value={form}
          onChange={change}
        />
      </Section>
      <AutoGrid>
        <SelectField
          label="Publishing"
          options={optionsOf({ published: 'Published', draft: 'Draft' })}
          value={form.is_published ? 'published' : 'draft'}
          onChange={(choice) => change({ is_published: choice === 'published' })}
        />
        <SelectField
          label="Archive state"
          options={optionsOf({ active: 'Active', archived: 'Archived' })}
          value={form.is_archived ? 'archived' : 'active'}
          onChange={(choice) => change({ is_archived: choice === 'archived' })}
        />
      </AutoGrid>
    </FormDialog>
  )
}

const CategoryTip = ({ categories }: { categories: string[] }) =>
  categories.length > 0 && (
    <HelpTip about="the known categories">{`Known categories: ${categories.slice(0, 8).join(', ')}${categories.length > 8 ? ', ...' : ''}`}</HelpTip>
  )
