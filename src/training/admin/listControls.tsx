/*
 * Provides the controls over the training lists: add, search, refresh and narrow by category.
 * Search and refresh both tell typed text from text already sent, and so either apply the filter
 * or just load the list again.
 */
import Add from '@mui/icons-material/Add'
import Button, { type ButtonProps } from '@mui/material/Button'
import Tooltip from '@mui/material/Tooltip'
import { startTransition, useState, useTransition } from 'react'
import { SearchField } from '@/core/ui/form/SearchField'
import { SelectField } from '@/core/ui/form/SelectField'
import { pressedKey } from '@/core/ui/pressedKey'
import type { SearchFilter } from './useListFilters'
import type { TabProps } from './useTrainingAdmin'
import type { PagedTrainingList } from './useTrainingList'

export const AddButton = ({ hint, ...button }: ButtonProps & { hint?: string }) => (
  <Tooltip title={hint} describeChild disableInteractive>
    <Button variant="contained" startIcon={<Add />} {...button} />
  </Tooltip>
)

interface ListProps {
  list: Pick<PagedTrainingList, 'paging'> & { query: { refetch: () => Promise<unknown> } }
}

/** Enter asks the back end, from the first page. */
export function ListSearch({ list: { paging, query }, filter }: ListProps & { filter: SearchFilter }) {
  // The field shows a key at once; the page, which holds the filters, follows after the paint.
  const [text, setText] = useState(filter.typed)
  function type(typed: string) {
    setText(typed)
    startTransition(() => filter.type(typed))
  }
  function search() {
    // Compares the field's own text, as filter.typed may still lag behind in its transition. New
    // text goes out as a filter; unchanged text leads from page 3 back to page 1, and on page 1 it
    // loads the list again.
    if (text !== filter.sent.search) filter.apply({ search: text })
    else if (paging.page > 1) paging.onPageChange(1)
    else void query.refetch()
  }
  return <SearchField value={text} onChange={type} onKeyDown={(event) => pressedKey(event) === 'Enter' && search()} />
}

export function RefreshListButton({
  list,
  filter,
  label = 'Refresh',
}: ListProps & { filter?: SearchFilter; label?: string }) {
  // The async action keeps isRunning true until the reload has ended, which drives the button's
  // loading state.
  const [isRunning, start] = useTransition()
  function refresh() {
    // Text typed but not yet sent is applied first, so the list does not come back for an older
    // search than the field shows. A list without a filter goes straight to the reload.
    if (filter && filter.typed !== filter.sent.search) filter.apply()
    else start(async () => void (await list.query.refetch()))
  }
  return (
    <Button variant="outlined" loading={isRunning} onClick={refresh}>
      {label}
    </Button>
  )
}

/**
 * A choice is applied at once, without waiting for Enter, and the field shows the category last
 * sent.
 */
export const CategoryFilter = ({ admin: { libraryFilters, categories } }: TabProps) => (
  <SelectField
    label="Category"
    value={libraryFilters.sent.category}
    onChange={(category) => libraryFilters.apply({ category })}
    options={[{ value: '', label: 'All categories' }, ...categories.map((value) => ({ value, label: value }))]}
  />
)
