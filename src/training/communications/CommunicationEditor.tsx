/*
 * Edits an announcement or a shared file in one dialog, for new and existing records alike. The
 * editor hook holds the form, the upload and the save action, and each field writes back through
 * the same change function with just the part it alters. The kind decides the wording, the order
 * of the fields, and whether a category or a priority is asked for. Saving is held back while an
 * upload runs or a required file is lacking.
 */
import TextField from '@mui/material/TextField'
import type { ChangeEvent } from 'react'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Section } from '@/core/ui/layout/SectionCard'
import { AudiencePicker } from '../audience/AudiencePicker'
import { CommunicationFileField } from './CommunicationFileField'
import {
  type Communication,
  type CommunicationKind,
  type CommunicationsContext,
  knownCategories,
  priorityLabels,
} from './communication'
import { type CommunicationForm, editorTexts } from './communicationForm'
import { useCommunicationEditor } from './useCommunicationEditor'

interface Props {
  kind: CommunicationKind
  /** Absent for a new one. */
  row?: Communication
  /**
   * Supplies the departments, the employees and the known categories on offer.
   */
  context: CommunicationsContext
  onUploaded: () => void
  /**
   * Gets the form as it stood when it was submitted, not the server's answer.
   */
  onSaved: (form: CommunicationForm) => void
  onClose: () => void
}

const CATEGORIES_IN_TIP = 8

/** The editor of an announcement or of a shared file. */
export function CommunicationEditor({ kind, row, context, onUploaded, onSaved, onClose }: Props) {
  // Titles, failure text and audience help all come from this one entry, so a new kind needs its
  // own.
  const texts = editorTexts[kind]
  const isFile = kind === 'file'
  const editor = useCommunicationEditor(kind, row, onUploaded)
  const { form, change, save, upload } = editor
  // Props for a plain text field, to be spread into it. Limited to the three fields that hold
  // text; the selects report a value instead of an event and call change directly.
  const typed = (name: 'title' | 'text' | 'category') => ({
    value: form[name],
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => change({ [name]: target.value }),
  })
  // A new shared file needs its upload even as a draft. An existing one may be saved without a
  // file while unpublished, but not once it is set to published. Announcements never need one.
  const lacksFile = isFile && !form.fileId && (!row || form.is_published)
  // Built once and placed by kind: at the top for a shared file, where it is the main content, and
  // after the priority for an announcement.
  const fileField = <CommunicationFileField kind={kind} editor={editor} />

  // The audience picker takes the whole form as its value, because the form carries both id lists,
  // and it reports only the list that changed. Publishing and archive state are independent flags,
  // so a record can be published and archived at once.
  return (
    <FormDialog
      title={row ? texts.edit : texts.create}
      maxWidth="md"
      action={save}
      failureText={texts.failure}
      submitDisabled={upload.isPending || lacksFile}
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
          saved={row}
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

function CategoryTip({ categories }: { categories: string[] }) {
  // With no categories the field gets no help icon, rather than an empty tip.
  if (!categories.length) return null
  // The slice is a copy, so adding the dots below leaves the caller's array alone. Ten categories
  // give eight names and "..."; exactly eight give no dots.
  const named = categories.slice(0, CATEGORIES_IN_TIP)
  if (categories.length > CATEGORIES_IN_TIP) named.push('...')
  return <HelpTip about="the known categories">{`Known categories: ${named.join(', ')}`}</HelpTip>
}
