import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { type KeyboardEvent, useState } from 'react'
import { countOf } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { ConfirmDialog } from '@/core/ui/ConfirmDialog'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { notify } from '@/core/ui/notify'
import { StatusChip } from '@/core/ui/StatusChip'
import { type CategoryEntry, type CategoryRow, categoryRows, nearDuplicates } from './categories'
import type { CategoriesApi } from './categoriesApi'

interface Props {
  title: string
  categories: readonly CategoryEntry[]
  /** What carries the categories, in the singular. */
  item: string
  loading: boolean
  api: CategoriesApi
  /** The items of the one category are now in the other, or in none. */
  onMoved: (from: string, to: string) => void
  onClose: () => void
}

/** A removal has no new name. */
interface Change {
  row: CategoryRow
  newName?: string
}

/** Renames a category, or clears it, on every item. */
export function ManageCategoriesDialog({ title, categories, item, loading, api, onMoved, onClose }: Props) {
  const [renamed, setRenamed] = useState<string>()
  const [change, setChange] = useState<Change>()
  const rows = categoryRows(categories)
  const counted = ({ count }: CategoryRow) => countOf(count, item)

  function finish() {
    setChange(undefined)
    setRenamed(undefined)
  }

  async function apply({ row: { name }, newName = '' }: Change) {
    const answer = await (newName ? api.rename(name, newName) : api.remove(name))
    const to = newName && (answer?.new_name || newName)
    onMoved(name, to)
    notify(`${countOf(answer?.affected_count ?? 0, item)} moved to ${to || 'Uncategorized'}.`, { variant: 'success' })
  }

  return (
    <DetailDialog
      title={title}
      subtitle="Rename a category or remove it from affected items. Removing a category keeps the items and marks them as Uncategorized."
      actions={<Button onClick={onClose}>Close</Button>}
      onClose={onClose}
    >
      <DuplicateHints rows={rows} />
      {loading && <LoadingRows label="Loading categories..." />}
      {!loading && !rows.length && (
        <EmptyState title="No categories yet">Add a category while creating or editing an item.</EmptyState>
      )}
      {!loading && rows.length > 0 && (
        <Stack component="ul" spacing={1} sx={{ m: 0, p: 0 }}>
          {rows.map((row) => (
            <Card key={row.name} component="li" variant="outlined" sx={rowSx(row.name === renamed)}>
              <Row>
                <Typography sx={{ fontWeight: 600, overflowWrap: 'anywhere' }}>{row.name}</Typography>
                <StatusChip label={counted(row)} />
                <Row sx={{ marginInlineStart: 'auto' }}>
                  <Button size="small" aria-label={`Rename ${row.name}`} onClick={() => setRenamed(row.name)}>
                    Rename
                  </Button>
                  <Button
                    size="small"
                    color="error"
                    aria-label={`Remove ${row.name}`}
                    onClick={() => setChange({ row })}
                  >
                    Remove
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
      <Muted variant="caption">
        Categories are stored on each item. This does not create a separate category library.
      </Muted>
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

function DuplicateHints({ rows }: { rows: CategoryRow[] }) {
  const groups = nearDuplicates(rows)
  if (!groups.length) return null
  return (
    <Alert severity="warning">
      <AlertTitle>Possible duplicates found</AlertTitle>
      {groups.map(({ names, suggestion }) => (
        <div key={suggestion}>
          {names.join(' and ')} look like the same category. Use Rename to standardize them, for example{' '}
          <strong>{suggestion}</strong>.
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
  const [typed, setTyped] = useState(name)
  const [problem, setProblem] = useState('')

  function review() {
    const newName = typed.trim()
    if (!newName) return setProblem('Category name is required.')
    if (newName === name) return setProblem('Enter a different category name.')
    setProblem('')
    onReview(newName)
  }

  function press(event: KeyboardEvent) {
    if (event.key !== 'Enter' && event.key !== 'Escape') return
    // Escape would close the whole dialog too.
    event.stopPropagation()
    event.preventDefault()
    if (event.key === 'Enter') review()
    else onCancel()
  }

  return (
    <Row sx={{ alignItems: 'flex-start', pb: 0.5 }}>
      <TextField
        autoFocus
        label="New category name"
        value={typed}
        error={Boolean(problem)}
        helperText={problem}
        onChange={({ target }) => setTyped(target.value)}
        onKeyDown={press}
        sx={{ flex: '1 1 200px' }}
      />
      <Button variant="contained" onClick={review}>
        Review
      </Button>
      <Button onClick={onCancel}>Cancel</Button>
    </Row>
  )
}

interface ConfirmationProps extends Change {
  /** How many carry the category, in words. */
  items: string
  apply: () => Promise<unknown>
  onDone: () => void
  onCancel: () => void
}

function ChangeConfirmation({ row, newName, items, apply, onDone, onCancel }: ConfirmationProps) {
  const step = useAction({ mutationFn: apply, once: true })
  return (
    <ConfirmDialog
      open
      title={newName ? 'Confirm category rename' : 'Confirm category removal'}
      confirmLabel={newName ? 'Confirm rename' : 'Remove category'}
      isDangerous={!newName}
      isBusy={step.isPending}
      onConfirm={() => step.run(undefined, { onSuccess: onDone })}
      onClose={onCancel}
    >
      <Stack spacing={2}>
        {newName ? (
          <>
            <Typography>
              {items} will move from <strong>{row.name}</strong> to <strong>{newName}</strong>.
            </Typography>
            <Alert severity="info">Items stay active. Only their category name changes.</Alert>
          </>
        ) : (
          <>
            <Typography>
              {items} will become <strong>Uncategorized</strong>.
            </Typography>
            <Alert severity="warning">
              No items will be deleted. This only clears the category from affected items.
            </Alert>
          </>
        )}
        <FailureAlert of={step} fallback="Category update failed." />
      </Stack>
    </ConfirmDialog>
  )
}
