/*
 * Shows the dialog that adds a question to a quiz or edits a stored one. The whole form is held in
 * one state object made by questionFormOf, and each edit replaces that object. After each change
 * checkQuestionForm lists what is still missing, which both disables the submit button and fills
 * the status note. On saving, the stored question is read again and joined with the typed edits
 * before quizzesApi sends the result; the answer goes to onSaved, and a successful run closes the
 * dialog.
 */
import Add from '@mui/icons-material/Add'
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import Button from '@mui/material/Button'
import Radio from '@mui/material/Radio'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { memo, useCallback, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { everyPageOf } from '../admin/trainingApi'
import { loadRecord } from '../admin/useSelectedRecord'
import { Note } from '../content/Note'
import {
  BLANK_OPTION,
  checkQuestionForm,
  FEWEST_OPTIONS,
  type QuestionForm,
  questionFormOf,
  withCorrect,
  withoutOption,
} from './questionForm'
import type { QuizQuestion } from './quiz'
import { type QuizAnswer, quizzesApi } from './quizzesApi'

interface Props {
  quizId: number
  /**
   * Without an id the question is new and the form starts with blank options; with an id it is the
   * stored question as it was when the dialog opened.
   */
  question: Partial<QuizQuestion>
  onSaved: (answer: QuizAnswer) => unknown
  onClose: () => void
}

/** The answers are saved together: whoever corrects a word must not bring back a wrong answer. */
const ANSWERS = {
  together: [['options']],
  words: {
    // Gives the options as one readable text, marking the right one: "Yes" (correct) and "No"
    // become "Yes (correct), No".
    options: (options: unknown) =>
      (options as Options)
        .map(({ option_text, is_correct }) => option_text + (is_correct ? ' (correct)' : ''))
        .join(', '),
  },
} as const

export function QuestionEditor({ quizId, question, onSaved, onClose }: Props) {
  // The question seeds the form on the first render alone, so a different question needs a freshly
  // mounted editor.
  const [form, setForm] = useState(() => questionFormOf(question))
  // The updater form takes the newest state, so the callback needs no dependencies and keeps its
  // identity. A new function per render would defeat the memo on OptionFields.
  const setOptions = useCallback((options: Options) => setForm((before) => ({ ...before, options })), [])
  // A new question starts with all three steps missing: its blank options are dropped before the
  // check, so the marked first one does not count as a correct answer yet.
  const missing = checkQuestionForm(form)
  const save = useAction({
    // A new question has nothing stored, so this gives undefined and the typed form is later sent
    // as it is.
    read: async () => {
      const stored = question.id && (await loadRecord('quizzes', quizId))?.questions
      // If the question is no longer among the stored ones, the version the dialog was opened with
      // stands in for it.
      return stored && questionFormOf(stored.find(({ id }) => id === question.id) ?? question)
    },
    async mutationFn(typed: QuestionForm, latest) {
      // The join needs three states: the question as opened, as typed and as stored now. The first
      // is rebuilt from the prop, which therefore has to stay unchanged while the dialog is open.
      const edited = latest ? await joinEdits(questionFormOf(question), typed, latest, ANSWERS) : typed
      return quizzesApi.saveQuestion(quizId, question.id, edited)
    },
    invalidates: [everyPageOf('quizzes')],
    successText: 'Quiz question saved. Quiz version was updated.',
    onSuccess: onSaved,
    once: true,
  })

  return (
    <FormDialog
      maxWidth="md"
      title={question.id ? 'Edit question' : 'Add question'}
      submitLabel="Save question"
      submitDisabled={missing.length > 0}
      action={save}
      failureText="Unable to save quiz question."
      onSubmit={() => save.run(form, { onSuccess: onClose })}
      onClose={onClose}
    >
      <TextField
        label="Question"
        placeholder="Example: What should you do if you cannot attend a shift?"
        multiline
        minRows={2}
        value={form.question_text}
        onChange={({ target }) => setForm({ ...form, question_text: target.value })}
      />
      <Note>
        Type the answer text into at least two option fields. “Option 1” and “Option 2” are labels only, not saved
        answers.
      </Note>
      <OptionFields options={form.options} onChange={setOptions} />
      <Note role="status" severity={missing.length ? 'warning' : 'success'}>
        {missing.length
          ? `Before saving: ${missing.map(({ step }) => `${step}; `).join('')}`
          : 'Ready to save: question text, two answer options, and one correct answer are set.'}
      </Note>
      <Note>Question edits increment the quiz version for audit-safe future attempts.</Note>
    </FormDialog>
  )
}

type Options = QuestionForm['options']

/** Memoized, so that typing the question leaves the answers as they are. */
const OptionFields = memo(({ options, onChange }: { options: Options; onChange: (options: Options) => void }) => {
  // Replaces one entry in a new array and leaves the other option objects as they are.
  const retype = (changed: number, option_text: string) =>
    onChange(options.map((option, index) => (index === changed ? { ...option, option_text } : option)))

  // Options in the form have no id, so the index serves as key. That works because text and mark
  // both come from props: after a removal each row simply shows the option that moved into its
  // place. The remove button disappears at FEWEST_OPTIONS, so the form cannot shrink below two
  // rows.
  return (
    <Stack spacing={1.25}>
      {options.map(({ option_text, is_correct }, index) => (
        <Row key={index} sx={{ flexWrap: 'nowrap', alignItems: 'flex-start' }}>
          <Radio
            name="correct-option"
            checked={is_correct}
            onChange={() => onChange(withCorrect(options, index))}
            slotProps={{ input: { 'aria-label': `Option ${index + 1} is correct` } }}
          />
          <TextField
            fullWidth
            label={`Answer option ${index + 1}`}
            placeholder={`Type answer option ${index + 1}`}
            helperText={is_correct ? 'Marked as the correct answer' : ' '}
            value={option_text}
            onChange={({ target }) => retype(index, target.value)}
          />
          {options.length > FEWEST_OPTIONS && (
            <IconAction
              label={`Remove option ${index + 1}`}
              color="error"
              size="medium"
              onClick={() => onChange(withoutOption(options, index))}
            >
              <DeleteOutlined fontSize="small" />
            </IconAction>
          )}
        </Row>
      ))}
      <Button startIcon={<Add />} sx={{ alignSelf: 'start' }} onClick={() => onChange([...options, BLANK_OPTION])}>
        Add option
      </Button>
    </Stack>
  )
})
