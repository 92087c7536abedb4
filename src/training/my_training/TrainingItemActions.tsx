/*
 * Chooses the buttons and hints that fit an item's type. Each variant gets the same item and the
 * same actions: the item's progress sets the labels and what is disabled, and a click goes to
 * actions.run or actions.openDocument. While any action on the item is busy, the buttons are
 * disabled, so a second one cannot be started beside it.
 */
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import type { ComponentType, ReactNode } from 'react'
import { isSafeLink } from '@/core/safety/links'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Row } from '@/core/ui/layout/Row'
import { isDocumentDownloadReady, isTracked } from '../content/asset'
import type { TrainingItem, TrainingItemType } from '../content/item'
import { isCompleted } from '../content/progress'
import { isFileBlocked } from '../files/scannedFile'
import { OpenFileButton } from './OpenFileButton'
import type { ItemActions } from './useItemActions'

interface Props {
  item: TrainingItem
  actions: ItemActions
}

/**
 * The reason or limit that stands under a button, in the error colour when the item is stuck.
 */
const Hint = ({ children, isError }: { children: ReactNode; isError?: boolean }) => (
  <Typography variant="caption" sx={{ color: isError ? 'error.text' : 'text.secondary' }}>
    {children}
  </Typography>
)

function VideoActions({ item, actions: { run, isBusy } }: Props) {
  // Both kinds of video record a start on click; they differ in where the video then plays.
  const button = { size: 'small', disabled: isBusy, onClick: () => run('start') } as const
  const link = item.asset?.external_url
  // A progress of 40 on an unfinished item reads "Resume video". With 0, no progress or a
  // completed item it reads "Watch video".
  if (isTracked(item.asset))
    return (
      <Button {...button} variant="contained">
        {item.progress?.progress_percent && !isCompleted(item) ? 'Resume video' : 'Watch video'}
      </Button>
    )
  // A link that passes isSafeLink makes the button open it in a new tab, while the click still
  // records the start. Otherwise the spread of false adds nothing, and no address is opened.
  return (
    <>
      <Button {...button} {...(isSafeLink(link) && inNewTab(link))} variant="outlined">
        View externally
      </Button>
      <Hint>Watch completion is not verified for this link.</Hint>
    </>
  )
}

/**
 * Shared by documents and acknowledgements. Confirming is final here: a completed item shows
 * doneLabel and stays disabled.
 */
const ConfirmButton = ({ item, actions, label, doneLabel }: Props & { label: string; doneLabel: string }) => (
  <Button
    size="small"
    variant={isCompleted(item) ? 'outlined' : 'contained'}
    disabled={isCompleted(item) || actions.isBusy}
    onClick={() => actions.run('confirm')}
  >
    {isCompleted(item) ? doneLabel : label}
  </Button>
)

/**
 * The hint appears only for a file that exists but cannot be opened yet. It tells a blocked file,
 * for which waiting is no use, from one still being checked.
 */
function DocumentActions({ item, actions }: Props) {
  const { asset } = item
  return (
    <>
      <Row sx={{ justifyContent: { md: 'end' } }}>
        <OpenFileButton asset={asset} disabled={actions.isBusy} onClick={() => actions.openDocument()}>
          Open document
        </OpenFileButton>
        <ConfirmButton item={item} actions={actions} label="I reviewed this document" doneLabel="Reviewed" />
      </Row>
      {asset?.has_file &&
        !isDocumentDownloadReady(asset) &&
        (isFileBlocked(asset) ? (
          <Hint isError>This file was blocked by security scanning.</Hint>
        ) : (
          <Hint>Uploaded. Security check in progress.</Hint>
        ))}
    </>
  )
}

const AcknowledgementActions = ({ item, actions }: Props) => (
  <>
    {item.acknowledgement_text && <Typography variant="body2">{item.acknowledgement_text}</Typography>}
    <ConfirmButton item={item} actions={actions} label="Confirm acknowledgement" doneLabel="Confirmed" />
  </>
)

/**
 * Any other status, and an item without progress, falls through to "Start quiz".
 */
const QUIZ_LABELS: Record<string, string> = { in_progress: 'Retry quiz', completed: 'Retake quiz' }

/**
 * Unlike a confirmation, a completed quiz stays enabled, as it may be taken again.
 */
const QuizActions = ({ item, actions }: Props) => (
  <>
    <Button
      size="small"
      variant={isCompleted(item) ? 'outlined' : 'contained'}
      disabled={actions.isBusy}
      onClick={() => actions.run('startQuiz')}
    >
      {QUIZ_LABELS[item.progress?.status ?? ''] ?? 'Start quiz'}
    </Button>
    <Hint>Quiz items complete only after a passing score.</Hint>
  </>
)

/**
 * For an item type that BY_KIND does not list: it can be started, and is disabled once completed.
 */
const OtherActions = ({ item, actions }: Props) => (
  <Button
    size="small"
    variant="outlined"
    disabled={isCompleted(item) || actions.isBusy}
    onClick={() => actions.run('start')}
  >
    {isCompleted(item) ? 'Completed' : 'Start'}
  </Button>
)

/**
 * The Record type makes the compiler demand an entry for each known item type, so a new one cannot
 * be forgotten here.
 */
const BY_KIND: Record<TrainingItemType, ComponentType<Props>> = {
  video: VideoActions,
  document: DocumentActions,
  acknowledgement: AcknowledgementActions,
  quiz: QuizActions,
  live_session: () => <Hint>Live sessions are informational in this release. Attendance tracking is not active.</Hint>,
}

export function TrainingItemActions(props: Props) {
  // The types promise a match, but the item is data that arrives at run time, so an unknown type
  // gets the plain start button instead of breaking the row.
  const Actions = BY_KIND[props.item.item_type] ?? OtherActions
  return <Actions {...props} />
}
