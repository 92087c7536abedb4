/*
 * Lists the items of a program in order and lets the user move, edit or remove them. Moves and
 * removals share one action, told apart by whether a direction is given, and its answer updates
 * the selected record. After a failure the details are fetched again, because part of the change
 * may already be stored. Editing is handed to the parent through onEdit and stays possible while a
 * change is pending.
 */
import ArrowDownward from '@mui/icons-material/ArrowDownward'
import ArrowUpward from '@mui/icons-material/ArrowUpward'
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import EditOutlined from '@mui/icons-material/EditOutlined'
import Card from '@mui/material/Card'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useAction } from '@/core/http/useAction'
import { ask } from '@/core/ui/ask'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { notify } from '@/core/ui/notify'
import { StatusChip } from '@/core/ui/StatusChip'
import { everyPageOf } from '../admin/trainingApi'
import type { SelectedRecord } from '../admin/useSelectedRecord'
import { isViewOnly } from '../content/asset'
import { ChipRow } from '../content/ChipRow'
import { itemKindLabel, type TrainingItem } from '../content/item'
import { isFileBlocked } from '../files/scannedFile'
import { clampedTo } from '../shorten'
import { inItemOrder, type ProgramKind, reorderSteps } from './program'
import { programsApi } from './programsApi'
import { programTexts } from './programTexts'

interface Props {
  kind: ProgramKind
  items: TrainingItem[]
  /**
   * Successful answers are written to it, and its details query is fetched again after a failure.
   */
  selection: SelectedRecord<ProgramKind>
  onEdit: (item: TrainingItem) => void
}

/** Without a direction the item is removed. */
interface Change {
  id: number
  /**
   * A move goes one place, -1 towards the start and 1 towards the end. Zero is not allowed, since
   * a falsy direction would be taken as a removal.
   */
  direction?: -1 | 1
}

/** The ordered items of a set or a collection. One change runs at a time: each builds on the order that the last left. */
export function ProgramItems({ kind, items, selection, onEdit }: Props) {
  const texts = programTexts[kind].items
  const change = useAction({
    // reorderSteps sorts just as the list below does, so a move starts from the place the user
    // sees. With item 5 at sort_order 0 and item 7 at 1, moving 7 up gives two requests: 7 gets 0
    // and 5 gets 1. If both have 0, item 5 comes first by its lower id, and swapping equal numbers
    // would change nothing; then the places are numbered anew and a single request gives item 5
    // the number 1.
    mutationFn: ({ id, direction }: Change) =>
      direction ? programsApi.reorder(kind, reorderSteps(items, id, direction)) : programsApi.removeItem(kind, id),
    invalidates: [everyPageOf(kind)],
    onSuccess(answer, { direction }) {
      selection.update(answer)
      // A move is visible in the list itself, so only a removal gets a message.
      if (!direction) notify(texts.removed, { variant: 'success' })
    },
    // The first requests of a move may have been carried out, and so may a removal whose answer was lost.
    onError: () => void selection.details.refetch(),
  })
  // The input of the latest run picks the card that shows a failure, and its direction picks the
  // wording for a move or a removal.
  const { isPending, variables: last } = change

  async function remove({ id, display_title }: TrainingItem) {
    const isWanted = await ask({
      title: `Remove ${display_title}?`,
      text: texts.removal,
      confirmLabel: 'Remove',
      isDangerous: true,
    })
    // Leaving out the direction is what makes this a removal. A declined question sends nothing.
    if (isWanted) change.run({ id })
  }

  return (
    <Stack component="ol" aria-label="Items" spacing={1} sx={{ m: 0, p: 0, listStyle: 'none' }}>
      {inItemOrder(items).map((item, index) => {
        // The title goes into the button labels, so that a screen reader can tell the same buttons
        // of different items apart.
        const { id, display_title: title } = item
        return (
          <Card key={id} component="li" variant="outlined" sx={{ display: 'grid', gap: 1, p: 1.5 }}>
            <Row justify="end">
              <ItemSummary kind={kind} item={item} position={index + 1} />
              <Row sx={{ gap: 0 }}>
                <IconAction
                  label={`Move up ${title}`}
                  hint="Move up"
                  disabled={isPending || index === 0}
                  onClick={firstClickOnly(() => change.run({ id, direction: -1 }))}
                >
                  <ArrowUpward fontSize="small" />
                </IconAction>
                <IconAction
                  label={`Move down ${title}`}
                  hint="Move down"
                  disabled={isPending || index === items.length - 1}
                  onClick={firstClickOnly(() => change.run({ id, direction: 1 }))}
                >
                  <ArrowDownward fontSize="small" />
                </IconAction>
                <IconAction label={`Edit ${title}`} hint="Edit" onClick={() => onEdit(item)}>
                  <EditOutlined fontSize="small" />
                </IconAction>
                <IconAction
                  label={`Remove ${title}`}
                  hint="Remove"
                  color="error"
                  disabled={isPending}
                  onClick={() => remove(item)}
                >
                  <DeleteOutlined fontSize="small" />
                </IconAction>
              </Row>
            </Row>
            {last?.id === id && (
              <FailureAlert of={change} fallback={last.direction ? texts.moveFailure : texts.removeFailure} />
            )}
          </Card>
        )
      })}
    </Stack>
  )
}

/**
 * Picks the grey line under an item's title by its type. An acknowledgement shows its own text,
 * with no fallback. A live session shows its meeting link, and an empty link falls through to the
 * placeholder text because of the || operator. The other types show their description, or a fixed
 * sentence if it is empty.
 */
function lineOf(kind: ProgramKind, item: TrainingItem) {
  if (item.item_type === 'acknowledgement') return item.acknowledgement_text
  if (item.item_type === 'live_session')
    return item.live_session_json?.meeting_link || programTexts[kind].items.liveSession
  return item.display_description || 'No description added.'
}

/**
 * The position is the place in the sorted list counted from 1, not the stored sort_order, which
 * may have gaps or repeats. Warnings about inactive or blocked content, or about watching, appear
 * for sets only; in a collection the same item shows just its position, type and whether it is
 * required.
 */
const ItemSummary = ({ kind, item, position }: { kind: ProgramKind; item: TrainingItem; position: number }) => (
  <Stack spacing={0.5} sx={{ flex: '1 1 240px', minWidth: 0 }}>
    <ChipRow>
      <StatusChip color="primary" label={String(position)} />
      <StatusChip label={itemKindLabel(item.item_type)} />
      {item.is_required ? <StatusChip color="success" label="Required" /> : <StatusChip label="Optional" />}
      {kind === 'sets' && item.asset && !item.asset.is_active && <StatusChip color="warning" label="Inactive asset" />}
      {kind === 'sets' && item.asset && isFileBlocked(item.asset) && <StatusChip color="error" label="Blocked file" />}
      {kind === 'sets' && item.is_required && isViewOnly(item.asset) && (
        <StatusChip color="warning" label="Watching cannot be checked" />
      )}
      {kind === 'sets' && item.quiz && !item.quiz.is_active && <StatusChip color="warning" label="Inactive quiz" />}
    </ChipRow>
    <Typography sx={{ fontWeight: 600, overflowWrap: 'anywhere' }}>{item.display_title}</Typography>
    <Muted sx={clampedTo(2)}>{lineOf(kind, item)}</Muted>
  </Stack>
)
