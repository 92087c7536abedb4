/*
 * Lists the quizzes page by page beside the details of the selected one. Selecting and editing are
 * separate paths: a click on a card changes the shared selection and so the panel, while its edit
 * button just opens the quiz dialog. After a save the answer goes to selection.selectSaved.
 */
import { useState } from 'react'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { StatusChip } from '@/core/ui/StatusChip'
import { ListWithDetails } from '../admin/ListWithDetails'
import { AddButton } from '../admin/listControls'
import { PagedRecords } from '../admin/PagedRecords'
import { ActiveChip } from '../admin/recordParts'
import { SelectableCard } from '../admin/SelectableCard'
import type { TabProps } from '../admin/useTrainingAdmin'
import { QuizEditor } from './QuizEditor'
import { QuizPanel } from './QuizPanel'
import { questionCountLabel, type TrainingQuiz, versionLabel } from './quiz'

export function QuizzesTab({ admin }: TabProps) {
  // The selection lives in admin rather than in this tab, and the list, the panel and the editor
  // all work on this one object.
  const selection = admin.selected.quizzes
  const { record } = selection
  // Null keeps the dialog closed, an empty object starts a new quiz, and a listed quiz is opened
  // for editing without being selected.
  const [edited, setEdited] = useState<Partial<TrainingQuiz> | null>(null)

  // The key on the panel makes React mount a new one for another quiz. Without it, a question
  // opened for editing in one quiz would stay open and be saved under the id of the next.
  return (
    <ListWithDetails
      selectedId={record?.id}
      details={record && <QuizPanel key={record.id} quiz={record} selection={selection} />}
      prompt="Select a quiz to edit questions and options."
    >
      <FilterBar>
        <AddButton hint="Create a reusable quiz that can be attached to training sets." onClick={() => setEdited({})}>
          New quiz
        </AddButton>
      </FilterBar>
      <PagedRecords<'quizzes'>
        list={admin.lists.quizzes}
        what="quizzes"
        emptyText="No quizzes yet. Create a reusable quiz to start."
      >
        {(quizzes) =>
          quizzes.map((quiz) => (
            <SelectableCard
              key={quiz.id}
              title={quiz.title ?? ''}
              description={quiz.description}
              selected={quiz.id === record?.id}
              onSelect={() => selection.select(quiz)}
              onEdit={() => setEdited(quiz)}
            >
              <StatusChip color="primary" label={versionLabel(quiz)} />
              {quiz.category && <StatusChip label={quiz.category} />}
              <StatusChip label={`${quiz.passing_score_percent ?? 0}% pass`} />
              <StatusChip label={questionCountLabel(quiz)} />
              <ActiveChip isActive={quiz.is_active} />
            </SelectableCard>
          ))
        }
      </PagedRecords>
      {edited && (
        <QuizEditor
          quiz={edited}
          categories={admin.categories}
          onSaved={selection.selectSaved}
          onClose={() => setEdited(null)}
        />
      )}
    </ListWithDetails>
  )
}
