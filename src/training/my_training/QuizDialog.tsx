/*
 * Lets the employee answer a quiz attempt and submit it once every question has an answer. The
 * answers live in state and are copied to a draft for the tab after each change, so a page that
 * the phone reloads can pick them up. Submitting passes the result to the page's lists: a pass
 * closes the dialog, and a failed attempt keeps it open with the score. Leaving halfway has to be
 * confirmed first, and closing deletes the drafts.
 */
import Box from '@mui/material/Box'
import LinearProgress from '@mui/material/LinearProgress'
import Stack from '@mui/material/Stack'
import type { Theme } from '@mui/material/styles'
import { memo, useCallback, useEffect, useRef, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { tabMap } from '@/core/tabMap'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import { Note } from '../content/Note'
import { isCompleted, percentOf } from '../content/progress'
import { ACTION_FAILURE, type AssignedItem, type ItemAnswer, myTrainingApi, type QuizAttempt } from './myTrainingApi'
import { useApplyAnswer, useLatestItem } from './useMyTraining'

interface Props {
  target: AssignedItem
  attempt: QuizAttempt
  onClose: () => void
}

/**
 * Question id to option id. A question has one entry at most, so the number of keys is the number
 * of questions answered.
 */
type Answers = Record<number, number>

/** A phone drops a page while another application is open. By assignment and questions: changed ones are answered anew. */
const drafts = tabMap<string, Answers>('quiz_answers')

const LEAVE_HALFWAY = {
  title: 'Leave this quiz?',
  text: 'Answers that you have not submitted are not kept. You can start the quiz again at any time.',
  confirmLabel: 'Leave quiz',
  cancelLabel: 'Keep answering',
  isDangerous: true,
}

export function QuizDialog({ target, attempt, onClose }: Props) {
  const apply = useApplyAnswer()
  // Reads the item's present state, which target cannot give: it dates from the opening of the
  // dialog.
  const readLatest = useLatestItem()
  const questions = attempt.questions ?? []
  // Worked out once, on mount, so the draft stays under one key for the life of the dialog. The
  // attempt id is left out on purpose: after a reload the quiz is started as a new attempt, and
  // its draft must still be found.
  const [draftKey] = useState(() => JSON.stringify([target.assignmentId, questions]))
  const [answers, setAnswers] = useState<Answers>(() => drafts.get(draftKey) ?? {})
  const [failedResult, setFailedResult] = useState<ItemAnswer>()
  // Builds on the previous answers and so needs no dependencies: {1: 4} and a choice of option 9
  // in question 2 give {1: 4, 2: 9}. Its identity never changes, which lets memo redraw just the
  // question whose choice has changed.
  const choose = useCallback(
    (questionId: number, optionId: number) => setAnswers((chosen) => ({ ...chosen, [questionId]: optionId })),
    [],
  )
  // Runs after mounting as well, so a restored draft is stored again at once.
  useEffect(() => drafts.set(draftKey, answers), [draftKey, answers])
  // Closing the quiz runs this; a page that is dropped runs nothing.
  useEffect(() => drafts.clear, [])
  // With 2 of 3 questions answered the bar stands at two thirds and Submit stays disabled; the
  // third answer enables it.
  const answered = Object.keys(answers).length
  const submit = useAction({
    mutationFn: () => myTrainingApi.submitQuiz(target, attempt.attempt_id, answers),
    onSuccess(result) {
      // Once the server has judged the answers, the draft has served its purpose, whether passed
      // or not. The state still holds the choices, so they stay visible beside a failed result.
      drafts.clear()
      // A failed attempt says so in the dialog, and not as a success beside it.
      apply(result.passed ? result : { assignment: result.assignment })
      // Only a failed result is kept, as a pass leaves no dialog to show it in.
      if (result.passed) onClose()
      else setFailedResult(result)
    },
    // An attempt counts once, however often it is sent.
    isRepeatable: true,
    // Tells whether a submission without an answer went through after all. The item must be
    // completed now and must not have been when the quiz was opened. On a retake of a completed
    // quiz this proves nothing, so the result is false.
    async findDone() {
      const item = await readLatest(target)
      return item && isCompleted(item) && !isCompleted(target.item) && { passed: true, message: 'Quiz passed.' }
    },
  })
  // After a failed attempt the answers have been submitted, so closing needs no question.
  const isHalfway = answered > 0 && !failedResult
  const mayLeave = useUnsavedGuard(() => isHalfway, LEAVE_HALFWAY)

  return (
    <FormDialog
      maxWidth="md"
      title={attempt.quiz_title || 'Training quiz'}
      subtitle={
        <LinearProgress
          variant="determinate"
          aria-label="Questions answered"
          value={percentOf(answered, questions.length)}
          sx={{ mt: 1, height: 6, borderRadius: 3 }}
        />
      }
      submitLabel="Submit quiz"
      cancelLabel="Close"
      submitDisabled={!attempt.attempt_id || answered < questions.length}
      action={submit}
      failureText={ACTION_FAILURE}
      onSubmit={() => submit.run()}
      onClose={async () => (await mayLeave()) && onClose()}
    >
      {failedResult ? (
        <FailedResult result={failedResult} />
      ) : (
        <Note>{`Attempt ${attempt.attempt_number}. Passing score: ${attempt.passing_score_percent}%.`}</Note>
      )}
      <Box sx={questionsSx}>
        {questions.map((question, index) => (
          <Question
            key={question.id}
            question={question}
            position={index + 1}
            chosen={answers[question.id]}
            onChoose={choose}
          />
        ))}
      </Box>
    </FormDialog>
  )
}

/**
 * Takes the place of the note on attempt and passing score, at the top of the dialog.
 */
function FailedResult({ result }: { result: ItemAnswer }) {
  const box = useRef<HTMLDivElement>(null)
  // The last question was just answered, far below.
  useEffect(() => {
    // Without this, someone at the end of a long quiz would see nothing happen after submitting.
    if (result) box.current?.scrollIntoView({ block: 'center' })
  }, [result])
  return (
    <Stack ref={box} spacing={1}>
      <Note role="alert" severity="warning">{`Not passed · Score ${result.score_percent}%`}</Note>
      <Note>You can close this quiz and start a new attempt when ready.</Note>
    </Stack>
  )
}

interface QuestionProps {
  question: NonNullable<QuizAttempt['questions']>[number]
  position: number
  /**
   * Undefined until answered. Each radio button then compares its id with it and gets false, so it
   * is controlled from the start.
   */
  chosen: number | undefined
  onChoose: (questionId: number, optionId: number) => void
}

/** The browser's own radio buttons: a long quiz has hundreds. */
const Question = memo(({ question, position, chosen, onChoose }: QuestionProps) => (
  <fieldset>
    <legend>{`${position}. ${question.question_text}`}</legend>
    {question.options?.map(({ id, option_text }) => (
      <label key={id}>
        <input
          type="radio"
          name={`question-${question.id}`}
          checked={id === chosen}
          onChange={() => onChoose(question.id, id)}
        />
        {option_text}
      </label>
    ))}
  </fieldset>
))

/**
 * The rules for all questions sit on their container, so the many fieldsets and labels need no
 * styled component each. A legend normally sits in the fieldset's border; floating it moves it
 * inside, and the labels clear the float to start below it.
 */
const questionsSx = {
  display: 'grid',
  gap: 1.5,
  overflowWrap: 'anywhere',
  // Has the browser draw its own radio buttons light or dark to match the theme.
  colorScheme: ({ palette }: Theme) => palette.mode,
  '& fieldset': { minWidth: 0, m: 0, p: 1.5, border: 1, borderColor: 'divider', borderRadius: 1 },
  '& legend': { float: 'left', width: '100%', mb: 0.5, px: 1, fontWeight: 600 },
  '& label': {
    display: 'flex',
    clear: 'both',
    alignItems: 'center',
    gap: 1.5,
    p: 1,
    borderRadius: 1,
    cursor: 'pointer',
  },
  '& label:hover, & label:has(:checked)': { bgcolor: 'action.hover' },
  '& input': { flex: 'none', width: 18, height: 18, m: 0, color: 'primary.text', accentColor: 'currentcolor' },
}
