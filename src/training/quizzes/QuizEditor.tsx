/*
 * Shows the dialog that creates a quiz or edits its own fields; questions are not part of this
 * form. Values live in react-hook-form, seeded by quizFormOf. On saving, an existing quiz is
 * loaded again and joined with the typed values, while a new one is sent as typed. The answer goes
 * to onSaved, and a successful run closes the dialog.
 */
import { useForm } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormNumber, FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { CategoryField, DescriptionField } from '../admin/editorFields'
import { everyPageOf, overviewQuery } from '../admin/trainingApi'
import { loadRecord } from '../admin/useSelectedRecord'
import { Note } from '../content/Note'
import { type QuizForm, quizFormOf, type TrainingQuiz } from './quiz'
import { type QuizAnswer, quizzesApi } from './quizzesApi'

interface Props {
  /**
   * A quiz without an id is a new one; the id decides the title, the defaults and whether there is
   * a stored record to read.
   */
  quiz: Partial<TrainingQuiz>
  categories: readonly string[]
  onSaved: (answer: QuizAnswer) => void
  onClose: () => void
}

export function QuizEditor({ quiz, categories, onSaved, onClose }: Props) {
  const { control, handleSubmit } = useForm<QuizForm>({ defaultValues: quizFormOf(quiz) })
  const save = useAction({
    // If no record comes back, the quiz as opened is used as the latest state.
    read: async () => quiz.id && quizFormOf((await loadRecord('quizzes', quiz.id)) ?? quiz),
    // The quiz prop is the common starting point of both sets of edits, so it must still be the
    // one that seeded the form.
    mutationFn: async (form: QuizForm, latest) =>
      quizzesApi.save(quiz.id, latest ? await joinEdits(quizFormOf(quiz), form, latest) : form),
    invalidates: [overviewQuery, everyPageOf('quizzes')],
    successText: 'Training quiz saved.',
    onSuccess: onSaved,
    once: true,
  })

  return (
    <FormDialog
      title={quiz.id ? 'Edit quiz' : 'Create quiz'}
      submitLabel="Save quiz"
      action={save}
      failureText="Unable to save training quiz."
      onSubmit={handleSubmit((form) => save.run(form, { onSuccess: onClose }))}
      onClose={onClose}
    >
      <FormText control={control} name="title" label="Quiz title" />
      <DescriptionField control={control} name="description" />
      <CategoryField control={control} name="category" categories={categories} />
      <FormNumber control={control} name="passing_score_percent" label="Passing score %" />
      <FormSwitch control={control} name="is_active" label="Active" />
      <Note>
        Editing a quiz increments its version. Future employee attempts will store quiz version and answer snapshots.
      </Note>
    </FormDialog>
  )
}
