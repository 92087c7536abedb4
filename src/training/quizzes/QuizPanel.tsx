/*
 * Shows the selected quiz with its questions and lets an editor add, change or delete them. The
 * panel keeps just the question being edited; the quiz itself belongs to the selection passed in.
 * Saving and removing both answer with the quiz, which is handed to selection.update so that the
 * panel shows the new state. The list draws its cards in two passes, and the cards are memoized,
 * so the handlers passed down to them should keep their identity.
 */
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import EditOutlined from '@mui/icons-material/EditOutlined'
import Card from '@mui/material/Card'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import useEventCallback from '@mui/utils/useEventCallback'
import { memo, useDeferredValue, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { ask } from '@/core/ui/ask'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { HelpTip } from '@/core/ui/HelpLabel'
import { IconAction } from '@/core/ui/IconAction'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { AddButton } from '../admin/listControls'
import { everyPageOf } from '../admin/trainingApi'
import type { SelectedRecord } from '../admin/useSelectedRecord'
import { QuestionEditor } from './QuestionEditor'
import { type QuizQuestion, type TrainingQuiz, versionLabel } from './quiz'
import { type QuizAnswer, quizzesApi } from './quizzesApi'

export function QuizPanel({ quiz, selection }: { quiz: TrainingQuiz; selection: SelectedRecord<'quizzes'> }) {
  // Null means that no dialog is open, an empty object opens it for a new question, and a stored
  // question opens it for editing. Holding the question here also keeps the editor's starting
  // point fixed when the quiz is refreshed behind the dialog.
  const [edited, setEdited] = useState<Partial<QuizQuestion> | null>(null)
  // When update returns null or undefined, the selection is cleared instead. The event callback
  // has a stable identity and still uses the newest selection, so the memoized cards are not
  // redrawn on its account.
  const onRemoved = useEventCallback((answer: QuizAnswer) => selection.update(answer) ?? selection.select(null))

  return (
    <SectionCard
      title={quiz.title}
      actions={
        <>
          <StatusChip color="primary" label={versionLabel(quiz)} />
          <HelpTip about="quiz versions">
            Question, option, and correctness edits increment the quiz version for future audit-safe attempts.
          </HelpTip>
          <AddButton variant="outlined" onClick={() => setEdited({})}>
            Add question
          </AddButton>
        </>
      }
    >
      <Loaded query={selection.details} what="questions" failureText="Unable to load quiz details.">
        {() =>
          quiz.questions?.length ? (
            <QuestionList questions={quiz.questions} onEdit={setEdited} onRemoved={onRemoved} />
          ) : (
            <EmptyState>This quiz has no questions yet.</EmptyState>
          )
        }
      </Loaded>
      {edited && (
        <QuestionEditor quizId={quiz.id} question={edited} onSaved={selection.update} onClose={() => setEdited(null)} />
      )}
    </SectionCard>
  )
}

/**
 * Both functions reach every card unchanged and get their subject as an argument, which spares a
 * separate closure per question.
 */
interface Handlers {
  onEdit: (question: QuizQuestion) => void
  onRemoved: (answer: QuizAnswer) => unknown
}

/**
 * How many cards the first pass draws.
 */
const FIRST_SCREENFUL = 8

/**
 * The rest object is new on each render, but it is spread into the cards, so their memo compares
 * the functions one by one.
 */
function QuestionList({ questions, ...handlers }: Handlers & { questions: QuizQuestion[] }) {
  // The questions below the fold are drawn after the click has been answered.
  const drawn = useDeferredValue(Number.POSITIVE_INFINITY, FIRST_SCREENFUL)
  // With 12 questions the first pass draws 8 cards; the deferred pass has Infinity as its limit,
  // and slice then returns all 12. Positions count from 1, so removing a question renumbers the
  // cards after it.
  return (
    <Stack spacing={1}>
      {questions.slice(0, drawn).map((question, index) => (
        <QuestionCard key={question.id} question={question} position={index + 1} {...handlers} />
      ))}
    </Stack>
  )
}

/** An answer may be a whole sentence. */
const optionsSx = {
  gap: 0.75,
  '& .MuiChip-root': { height: 'auto', minHeight: 24 },
  '& .MuiChip-label': { py: 0.25, whiteSpace: 'normal', overflowWrap: 'anywhere' },
}

/**
 * Each card has its own removal action, so a failure is reported on the card whose question could
 * not be removed.
 */
const QuestionCard = memo(function QuestionCard(props: Handlers & { question: QuizQuestion; position: number }) {
  const { question, position, onEdit, onRemoved } = props
  const removal = useAction({
    // One after the other: each answer carries the whole quiz, and a late one would bring a question back.
    scope: { id: 'quiz-question-removal' },
    // The question id is enough for the request; the answer brings the quiz that onRemoved passes
    // to the selection.
    mutationFn: () => quizzesApi.removeQuestion(question.id),
    invalidates: [everyPageOf('quizzes')],
    successText: 'Quiz question removed. Quiz version was updated.',
    onSuccess: onRemoved,
    once: true,
  })

  // Nothing is sent until the question has been confirmed. The request is not awaited here: its
  // progress disables the delete button and its failure appears in the alert below the options.
  async function remove() {
    const isWanted = await ask({
      title: `Delete question ${position}?`,
      text: `“${question.question_text}” and its answers leave the quiz for good.`,
      isDangerous: true,
    })
    if (isWanted) removal.run()
  }

  // Options are keyed by index because their id is optional. The correct one is told by its text
  // as well as its color, so the mark does not depend on seeing colors.
  return (
    <Card variant="outlined" sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 1, p: 1.5 }}>
      <Row sx={{ flexWrap: 'nowrap', gap: 0 }}>
        <Typography
          sx={{ flex: 1, fontWeight: 600, overflowWrap: 'anywhere' }}
        >{`${position}. ${question.question_text}`}</Typography>
        <IconAction label={`Edit question ${position}`} onClick={() => onEdit(question)}>
          <EditOutlined fontSize="small" />
        </IconAction>
        <IconAction label={`Delete question ${position}`} color="error" disabled={removal.isPending} onClick={remove}>
          <DeleteOutlined fontSize="small" />
        </IconAction>
      </Row>
      <Row sx={optionsSx}>
        {question.options?.map(({ option_text = '', is_correct }, index) => (
          <StatusChip
            key={index}
            color={is_correct ? 'success' : 'default'}
            label={is_correct ? `Correct: ${option_text}` : option_text}
          />
        ))}
      </Row>
      <FailureAlert of={removal} fallback="Unable to remove quiz question." />
    </Card>
  )
})
