/*
 * Shows the dialog that creates or edits the program itself, meaning its name, description, active
 * state and, for a collection, its category; items are not touched here. The formOf helper turns a
 * program into form values for the defaults, for the base of the join and for the latest stored
 * state. Saving an existing program reads it again first, while a new one is sent directly. The
 * invalidation covers the overview as well as the program lists.
 */
import { useForm } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { CategoryField, DescriptionField } from '../admin/editorFields'
import { everyPageOf, overviewQuery, saveRecord } from '../admin/trainingApi'
import { loadRecord } from '../admin/useSelectedRecord'
import { Note } from '../content/Note'
import type { ProgramKind, TrainingProgram } from './program'
import type { ProgramAnswer } from './programsApi'
import { programTexts } from './programTexts'

type ProgramForm = Pick<TrainingProgram, 'name' | 'description' | 'category' | 'is_active'>

/**
 * Only a collection gets a category key, so a set never sends one. A new collection starts with
 * "Onboarding", but an existing one without a category shows an empty field instead of silently
 * gaining that value. In the same way a new program starts active, while an existing one with
 * is_active missing counts as inactive.
 */
const formOf = (kind: ProgramKind, program: Partial<TrainingProgram>): ProgramForm => ({
  name: program.name ?? '',
  description: program.description ?? '',
  ...(kind === 'collections' && { category: program.category ?? (program.id ? '' : 'Onboarding') }),
  is_active: program.id ? Boolean(program.is_active) : true,
})

interface Props {
  kind: ProgramKind
  program: Partial<TrainingProgram>
  categories: readonly string[]
  onSaved: (answer: ProgramAnswer) => void
  onClose: () => void
}

export function ProgramEditor({ kind, program, categories, onSaved, onClose }: Props) {
  const texts = programTexts[kind].editor
  const isCollection = kind === 'collections'
  const { control, handleSubmit } = useForm({ defaultValues: formOf(kind, program) })
  const save = useAction({
    // Without an id this gives undefined and the save skips the join. When the record cannot be
    // found, the program from the props serves as the latest state.
    read: async () => program.id && formOf(kind, (await loadRecord(kind, program.id)) ?? program),
    async mutationFn(form: ProgramForm, latest) {
      // The base must be built with the same kind as the form, or the category key would be on one
      // side of the comparison only.
      const edited = latest ? await joinEdits(formOf(kind, program), form, latest) : form
      return saveRecord<ProgramAnswer>(kind, program.id, edited)
    },
    invalidates: [overviewQuery, everyPageOf(kind)],
    successText: texts.saved,
    onSuccess: onSaved,
    once: true,
  })

  return (
    <FormDialog
      title={program.id ? texts.editTitle : texts.createTitle}
      submitLabel={texts.submit}
      action={save}
      failureText={texts.failure}
      onSubmit={handleSubmit((form) => save.run(form, { onSuccess: onClose }))}
      onClose={onClose}
    >
      <FormText control={control} name="name" label={texts.name} />
      <DescriptionField control={control} name="description" />
      {isCollection && <CategoryField control={control} name="category" categories={categories} />}
      <FormSwitch control={control} name="is_active" label="Active" />
      {isCollection && (
        <Note>
          Collections are reusable templates. They are copied into training sets and are not assigned directly.
        </Note>
      )}
    </FormDialog>
  )
}
