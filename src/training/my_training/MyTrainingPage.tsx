/*
 * Shows the employee's figures, assigned sets and shared resources, and holds the one item that is
 * open in a dialog. useMyTraining supplies both lists and turns their pages separately. A row
 * reports what was opened through onOpen, and the page then shows the quiz dialog if an attempt
 * came with it and the video player if not. The dialogs stand beside the loaded content and not in
 * it, so they do not depend on what Loaded currently draws.
 */
import DescriptionOutlined from '@mui/icons-material/DescriptionOutlined'
import OndemandVideo from '@mui/icons-material/OndemandVideo'
import QuizOutlined from '@mui/icons-material/QuizOutlined'
import SchoolOutlined from '@mui/icons-material/SchoolOutlined'
import VideocamOutlined from '@mui/icons-material/VideocamOutlined'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { EmptyState } from '@/core/ui/EmptyState'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { StatusChip } from '@/core/ui/StatusChip'
import { PagedListFooter } from '@/core/ui/table/PagedListFooter'
import { EmployeePage } from '@/employee/shared/EmployeePage'
import { CapabilityCard } from '../content/CapabilityCard'
import { Note } from '../content/Note'
import { AssignmentCard } from './AssignmentCard'
import { LearningResources } from './LearningResources'
import { PlayerDialog } from './PlayerDialog'
import { QuizDialog } from './QuizDialog'
import type { OpenItem } from './useItemActions'
import { useMyTraining } from './useMyTraining'

/**
 * The first entry of each row is a key of the training summary, and "as const" keeps it a literal
 * so that the lookup is type-checked. A figure that the summary lacks is shown as 0.
 */
const FIGURES = [
  ['assigned', 'Assigned', 'Training programs assigned to you', 'primary'],
  ['completed', 'Completed', 'Finished training programs', 'success'],
  ['in_progress', 'In progress', 'Started but not complete', 'default'],
  ['not_started', 'Not started', 'Waiting for your first step', 'info'],
] as const

/**
 * The icons are held as components and not as elements; Capabilities creates the element when it
 * draws the card.
 */
const CAPABILITIES = [
  [
    OndemandVideo,
    'Video learning',
    'External video links are the supported first version, keeping bandwidth and storage predictable.',
  ],
  [DescriptionOutlined, 'Documents', 'Open assigned training documents, then confirm once you have reviewed them.'],
  [QuizOutlined, 'Quizzes', 'Start a quiz, submit answers, and retry if you do not reach the passing score.'],
] as const

/** The training that was assigned to the signed-in employee, and the resources shared with them. */
export function MyTrainingPage() {
  // Each list has its own page number, which is why turnPage is told which one to turn.
  const { lists, turnPage } = useMyTraining()
  // One state serves both dialogs, so they can never be open together. Each dialog's key ties its
  // state to what is open: item 7 with attempt 12 gives "7 12", and attempt 13 would mount a new
  // quiz dialog with its answers and result read anew. The player is keyed by the item alone, as
  // it has no attempt.
  const [open, setOpen] = useState<OpenItem | null>(null)
  // Clearing the state unmounts the dialog, which is what makes a quiz run its cleanup and drop
  // its stored draft.
  const close = () => setOpen(null)

  return (
    <EmployeePage
      tab="my-training"
      title="My Training"
      subtitle="Assigned onboarding and learning tasks will appear here."
    >
      <Stack useFlexGap spacing={2} sx={{ maxWidth: 1480, mx: 'auto' }}>
        <Loaded query={lists} what="your training..." failureText="Unable to load training.">
          {({ training, resources }) => (
            <>
              <StatGrid>
                {FIGURES.map(([key, label, hint, tone]) => (
                  <StatCard key={key} label={label} hint={hint} tone={tone} value={training.summary?.[key] ?? 0} />
                ))}
              </StatGrid>
              {training.items.length === 0 && <NothingAssigned />}
              {training.items.map((assignment) => (
                <AssignmentCard key={assignment.assignment_id} assignment={assignment} onOpen={setOpen} />
              ))}
              <PagedListFooter
                label="assignments"
                pagination={training.pagination}
                onChange={(page) => turnPage('training', page)}
              />
              <LearningResources list={resources} onPageChange={(page) => turnPage('resources', page)} />
              <Capabilities hostedVideoMessage={training.capabilities?.hosted_video_message} />
            </>
          )}
        </Loaded>
      </Stack>
      {open?.attempt && (
        <QuizDialog
          key={`${open.item.id} ${open.attempt.attempt_id}`}
          target={open}
          attempt={open.attempt}
          onClose={close}
        />
      )}
      {open && !open.attempt && <PlayerDialog key={open.item.id} target={open} onClose={close} />}
    </EmployeePage>
  )
}

/**
 * Replaces only the assignment cards. The figures, the resources and the capability cards are
 * still drawn around it.
 */
const NothingAssigned = () => (
  <EmptyState
    icon={<SchoolOutlined />}
    title="No training assigned yet"
    action={
      <Note>
        Your manager can assign videos, documents, acknowledgements, and quizzes. Assigned items become actionable here.
      </Note>
    }
  >
    When your manager assigns onboarding or training, it will appear here with videos, documents, quizzes, and
    confirmations.
  </EmptyState>
)

/**
 * The first cards are fixed texts, whereas the text on hosted video can come from the server with
 * the training list. A missing or empty message falls back to the built-in sentence.
 */
const Capabilities = ({ hostedVideoMessage }: { hostedVideoMessage?: string }) => (
  <>
    <AutoGrid min={280}>
      {CAPABILITIES.map(([Icon, title, text]) => (
        <CapabilityCard key={title} icon={<Icon />} title={title} text={text} />
      ))}
    </AutoGrid>
    <CapabilityCard
      icon={<VideocamOutlined />}
      title="Hosted video upload"
      status={<StatusChip color="warning" label="Future" />}
      text={hostedVideoMessage || 'Hosted video upload is prepared but disabled for this release.'}
    />
  </>
)
