/*
 * Lists categories and renames or clears one at a time, after a confirmation. The main dialog
 * holds two states: the name of the row whose field is open, and the change that awaits
 * confirmation. The rename field checks what was typed and hands it up as a change; the remove
 * button makes a change without a new name. The confirmation runs the request, after which the
 * owner is told and a notice appears, and success clears both states. Cancelling the confirmation
 * clears the change alone, so the rename field stays open with its text.
 */
import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { type KeyboardEvent, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { catalogTexts } from '@/core/i18n/resources/en/manager.catalog'
import { TaggedText } from '@/core/i18n/TaggedText'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { ConfirmDialog } from '@/core/ui/ConfirmDialog'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { notify } from '@/core/ui/notify'
import { pressedKey } from '@/core/ui/pressedKey'
import { StatusChip } from '@/core/ui/StatusChip'
import { type CategoryEntry, type CategoryRow, categoryRows, nearDuplicates } from './categories'
import type { CategoriesApi } from './categoriesApi'

/**
 * Read off the English texts, so `item` can only be a kind for which count texts exist.
 */
type Texts = typeof catalogTexts.english.categories

interface Props {
  categories: readonly CategoryEntry[]
  /** What carries the categories. */
  item: keyof Texts['items']
  loading: boolean
  api: CategoriesApi
  /** The items of the one category are now in the other, or in none. */
  onMoved: (from: string, to: string) => void
  onClose: () => void
}

/** A removal has no new name. */
interface Change {
  row: CategoryRow
  /**
   * An empty string would count as a removal too, since this is tested for truth. RenameField
   * never hands one up.
   */
  newName?: string
}

/**
 * Just a count of 1 takes `one`; 0 and 5 take `many`.
 */
const itemsText = (count: number, { one, many }: Texts['items']['service']) => fill(count === 1 ? one : many, { count })

/** Renames a category, or clears it, on every item. */
export function ManageCategoriesDialog({ categories, item, loading, api, onMoved, onClose }: Props) {
  const { categories: texts } = useTexts(catalogTexts)
  const { close } = useReadyTexts(kitTexts)
  // Holds a name and not a flag per row, so opening a second row closes the first and drops what
  // was typed there.
  const [renamed, setRenamed] = useState<string>()
  const [change, setChange] = useState<Change>()
  // Worked out on each render, so the list follows as soon as the owner passes other categories.
  const rows = categoryRows(categories)
  const counted = ({ count }: CategoryRow) => itemsText(count, texts.items[item])

  // Serves a change that succeeded and the cancel of the rename field. A cancelled confirmation
  // must not come here, or the typed name would be lost.
  function finish() {
    setChange(undefined)
    setRenamed(undefined)
  }

  async function apply({ row: { name }, newName = '' }: Change) {
    // A rejection leaves here before `onMoved` and the notice, and reaches the action in
    // ChangeConfirmation, which shows it and stays open.
    const answer = await (newName ? api.rename(name, newName) : api.remove(name))
    // The name in the answer wins over the typed one: if 'hair cut' is answered with 'Hair Cut',
    // the owner is told 'Hair Cut'. For a removal this is '' whatever the answer says, and the
    // notice then speaks of uncategorized items.
    const to = newName && (answer?.new_name || newName)
    onMoved(name, to)
    // An answer without a count reads as 0 items.
    const items = itemsText(answer?.affected_count ?? 0, texts.items[item])
    notify(fill(texts.moved, { items, category: to || texts.uncategorized }), { variant: 'success' })
  }

  // Loading rows, empty state and list exclude one another. The category name is the key of a row
  // and also decides which one is being renamed, so names must be unique within `rows`. The
  // confirmation is mounted only while there is a change, so a failure of an earlier one does not
  // carry over.
  return (
    <DetailDialog
      title={texts.titles[item]}
      subtitle={texts.subtitle}
      actions={<Button onClick={onClose}>{close}</Button>}
      onClose={onClose}
    >
      <DuplicateHints rows={rows} />
      {loading && <LoadingRows label={texts.loading} />}
      {!loading && !rows.length && <EmptyState title={texts.emptyTitle}>{texts.empty}</EmptyState>}
      {!loading && rows.length > 0 && (
        <Stack component="ul" spacing={1} sx={{ m: 0, p: 0 }}>
          {rows.map((row) => (
            <Card key={row.name} component="li" variant="outlined" sx={rowSx(row.name === renamed)}>
              <Row>
                <Typography sx={{ fontWeight: 600, overflowWrap: 'anywhere' }}>{row.name}</Typography>
                <StatusChip label={counted(row)} />
                <Row sx={{ marginInlineStart: 'auto' }}>
                  <Button
                    size="small"
                    aria-label={fill(texts.renameOf, { name: row.name })}
                    onClick={() => setRenamed(row.name)}
                  >
                    {texts.rename}
                  </Button>
                  <Button
                    size="small"
                    color="error"
                    aria-label={fill(texts.removeOf, { name: row.name })}
                    onClick={() => setChange({ row })}
                  >
                    {texts.remove}
                  </Button>
                </Row>
              </Row>
              {row.name === renamed && (
                <RenameField name={row.name} onReview={(newName) => setChange({ row, newName })} onCancel={finish} />
              )}
            </Card>
          ))}
        </Stack>
      )}
      <Divider />
      <Muted variant="caption">{texts.note}</Muted>
      {change && (
        <ChangeConfirmation
          {...change}
          items={counted(change.row)}
          apply={() => apply(change)}
          onDone={finish}
          onCancel={() => setChange(undefined)}
        />
      )}
    </DetailDialog>
  )
}

const rowSx = (isRenamed: boolean) => ({
  display: 'grid',
  gap: 1.5,
  px: 1.5,
  py: 1,
  ...(isRenamed && { borderColor: 'primary.text', bgcolor: 'action.hover' }),
})

/**
 * Gives advice only; following a suggestion is left to the rename field of a row.
 */
function DuplicateHints({ rows }: { rows: CategoryRow[] }) {
  const { categories: texts } = useTexts(catalogTexts)
  const groups = nearDuplicates(rows)
  if (!groups.length) return null
  return (
    <Alert severity="warning">
      <AlertTitle>{texts.duplicates}</AlertTitle>
      {groups.map(({ names, suggestion }) => (
        <div key={suggestion}>
          <TaggedText text={fill(texts.duplicate, { names: names.join(texts.and), suggestion })} />
        </div>
      ))}
    </Alert>
  )
}

interface RenameProps {
  name: string
  onReview: (newName: string) => void
  onCancel: () => void
}

function RenameField({ name, onReview, onCancel }: RenameProps) {
  const { categories: texts } = useTexts(catalogTexts)
  const { cancel } = useReadyTexts(kitTexts)
  // The name is just the starting value. A row under another name has another key, and so gets a
  // new field.
  const [typed, setTyped] = useState(name)
  // Empty for no problem. A message stays during further typing, until the next review replaces or
  // clears it.
  const [problem, setProblem] = useState('')

  function review() {
    // Trimmed before both checks: blanks alone count as no name, and ' Hair ' is the same name as
    // 'Hair'. Case does matter, so 'hair' for 'Hair' passes as a change.
    const newName = typed.trim()
    if (!newName) return setProblem(texts.noName)
    if (newName === name) return setProblem(texts.sameName)
    setProblem('')
    onReview(newName)
  }

  function press(event: KeyboardEvent) {
    const key = pressedKey(event)
    // Other keys must leave before the default is prevented, or nothing could be typed.
    if (key !== 'Enter' && key !== 'Escape') return
    // Escape would close the whole dialog too.
    event.stopPropagation()
    event.preventDefault()
    if (key === 'Enter') review()
    else onCancel()
  }

  return (
    <Row sx={{ alignItems: 'flex-start', pb: 0.5 }}>
      <TextField
        autoFocus
        label={texts.newName}
        value={typed}
        error={Boolean(problem)}
        helperText={problem}
        onChange={({ target }) => setTyped(target.value)}
        onKeyDown={press}
        sx={{ flex: '1 1 200px' }}
      />
      <Button variant="contained" onClick={review}>
        {texts.review}
      </Button>
      <Button onClick={onCancel}>{cancel}</Button>
    </Row>
  )
}

interface ConfirmationProps extends Change {
  /** How many carry the category, in words. */
  items: string
  /**
   * Has to reject on failure, since resolving counts as success and closes the confirmation.
   */
  apply: () => Promise<unknown>
  onDone: () => void
  onCancel: () => void
}

/**
 * Success calls `onDone`, which clears the change and so unmounts this dialog. A failure keeps it
 * open with the alert. The presence of `newName` picks the texts, the severity and whether the
 * button looks dangerous.
 */
function ChangeConfirmation({ row, newName, items, apply, onDone, onCancel }: ConfirmationProps) {
  const { categories: texts } = useTexts(catalogTexts)
  const words = newName ? texts.renaming : texts.removal
  const step = useAction({ mutationFn: apply, once: true })
  return (
    <ConfirmDialog
      open
      title={words.title}
      confirmLabel={words.confirm}
      isDangerous={!newName}
      isBusy={step.isPending}
      onConfirm={() => step.run(undefined, { onSuccess: onDone })}
      onClose={onCancel}
    >
      <Stack spacing={2}>
        <Typography>
          <TaggedText text={fill(words.text, { items, from: row.name, to: newName })} />
        </Typography>
        <Alert severity={newName ? 'info' : 'warning'}>{words.note}</Alert>
        <FailureAlert of={step} fallback={texts.failed} />
      </Stack>
    </ConfirmDialog>
  )
}
