import Box from '@mui/material/Box'
import useEventCallback from '@mui/utils/useEventCallback'
import { type CSSProperties, type ReactNode, startTransition, useEffect, useMemo, useState } from 'react'
import type { FailureWords } from '../../http/errorMessage'
import { useReadyTexts } from '../../i18n/readyTexts'
import { kitTexts } from '../../i18n/resources/en/kit'
import { listTexts } from '../../i18n/resources/en/kit.lists'
import { fill } from '../../i18n/section'
import { EmptyState } from '../EmptyState'
import { FailureAlert } from '../FailureAlert'
import type { Load } from '../Loaded'
import { LoadingRows } from '../LoadingRows'
import { replaceGoneFocus } from '../lostFocus'
import { type Column, classOf, headlineOf, type Sorting, sortRows } from './columns'
import { Pager, type Paging, usePaging } from './Pager'
import { TableHead } from './TableHead'
import { TableRow, VirtualRows } from './TableRows'
import { tableSx } from './tableSx'

export type { Column }

interface Selection<Row, Id> {
  selected: ReadonlySet<Id>
  onChange: (selected: Set<Id>) => void
  /** Decides what "Select all" does, where it is not to add these rows to the selection or take them out of it. */
  onSelectAll?: (keys: Id[], isOn: boolean) => void
  /** The name of a row's checkbox. */
  label: (row: Row) => string
  canSelect?: (row: Row) => boolean
}

export interface DataTableProps<Row, Id extends string | number = string | number> {
  /** What is listed, for those who cannot see it. */
  label: string
  /** Keep them the same between renders (a constant, or `useMemo`) and only changed rows are drawn anew. */
  columns: readonly Column<Row>[]
  /** Undefined until they have loaded. */
  rows: readonly Row[] | undefined
  /** The row's `id` by default, else its place. */
  rowKey?: (row: Row) => Id
  emptyText: ReactNode
  /** The rows' query: the table then says that it is loading, or why it failed. */
  query?: Omit<Load, 'data'>
  failureText?: string
  /** "fixed" says that text whatever the back end says. */
  failureWords?: FailureWords
  /** Shows so many rows at a time; without it all of them, drawn as they come near the window. */
  pageSize?: number
  /** With `pageSize`: what narrows `rows`. When it changes, the first page is shown. */
  filters?: unknown
  /** With `pageSize`: other sizes and words for the pager, and who is told of a chosen size. */
  pager?: Pick<Paging, 'pageSizes' | 'pageSizeLabel' | 'onPageSizeChange'>
  /** For rows that the back end pages. They can be sorted only while all of them are on one page. */
  paging?: Paging
  /** "Select all" takes every row of `rows`, on every page. */
  selection?: Selection<Row, Id>
  /** A shortcut for the mouse: a cell still needs a button that does the same. */
  onRowClick?: (row: Row) => void
  /** A faint background for rows in a special state. */
  rowColor?: (row: Row) => string | undefined
  /** Scrolls by itself, under a head that stays. */
  maxHeight?: number | string
  /** Stays a table on a phone, where rows otherwise become cards: for few, short columns and for grids. */
  noCards?: boolean
}

const BLOCK = 25
const NO_ROWS: never[] = []

/** "Time entries" begins small there; a code such as "T4" or "W-2" does not. */
const withinSentence = (label: string) =>
  /^\p{Lu}[\p{Lu}\d-]/u.test(label) ? label : label.charAt(0).toLowerCase() + label.slice(1)

/** Records as a table, or as cards where the room is narrow. */
export function DataTable<Row, Id extends string | number = string | number>(props: DataTableProps<Row, Id>) {
  const { label, columns, rows, rowKey, query, pageSize, selection, onRowClick, maxHeight } = props
  const { loadingOf, notLoaded } = useReadyTexts(kitTexts)
  const what = withinSentence(label)
  const [wantedSorting, setSorting] = useState<Sorting>()
  // One page in another order says nothing of the whole list.
  const isPart = (props.paging?.total ?? 0) > (rows?.length ?? 0)
  const sorting = isPart ? undefined : wantedSorting
  const sortBy = columns.find((column) => column.label === sorting?.by)?.sortBy
  const sorted = useMemo(() => sortRows(rows ?? NO_ROWS, sortBy, sorting?.descending), [rows, sortBy, sorting])
  const pages = usePaging(sorted, pageSize ?? 1, props.filters)
  const shown = pageSize ? pages.shown : sorted
  const paging = props.paging ?? (pageSize ? { ...pages.paging, ...props.pager, onPageSizeChange: resize } : undefined)

  function resize(size: number) {
    pages.paging.onPageSizeChange?.(size)
    props.pager?.onPageSizeChange?.(size)
  }

  const keyOf = (row: Row) => rowKey?.(row) ?? (row as { id: Id }).id
  const canSelect = (row: Row) => selection?.canSelect?.(row) ?? true
  function sort(next: Sorting) {
    startTransition(() => {
      setSorting(next)
      pages.paging.onPageChange(1)
    })
  }

  function select(keys: Id[], isOn: boolean) {
    const next = new Set(selection?.selected)
    for (const key of keys) next[isOn ? 'add' : 'delete'](key)
    selection?.onChange(next)
  }
  const tick = useEventCallback((row: Row) => select([keyOf(row)], !selection?.selected.has(keyOf(row))))
  const click = useEventCallback((row: Row) => onRowClick?.(row))
  const headline = headlineOf(columns)
  useEffect(replaceGoneFocus)

  const drawRows = (start: number, end?: number) =>
    shown
      .slice(start, end)
      .map((row, index) => (
        <TableRow
          key={keyOf(row) ?? start + index}
          row={row}
          columns={columns}
          headline={headline}
          isSelected={selection?.selected.has(keyOf(row))}
          color={props.rowColor?.(row)}
          tickLabel={selection?.label(row)}
          canTick={canSelect(row)}
          onTick={tick}
          onClick={onRowClick && click}
        />
      ))

  return (
    <Box tabIndex={-1} sx={{ minWidth: 0, '& > .MuiAlert-root:not(:last-child)': { mb: 2 } }}>
      <FailureAlert
        error={query?.error}
        fallback={props.failureText ?? fill(notLoaded, { what })}
        words={props.failureWords}
        onRetry={query?.refetch}
      />
      {query?.isLoading && !rows?.length && <LoadingRows label={fill(loadingOf, { what })} />}
      {rows?.length === 0 && !query?.isLoading && !query?.error && <EmptyState>{props.emptyText}</EmptyState>}
      {shown.length > 0 && (
        // Focusable, so that a table that is wider or higher than its room can be scrolled by keyboard.
        <Box
          tabIndex={0}
          sx={tableSx(props.noCards ? 0 : columns.length)}
          style={{ maxHeight, '--columns': columns.length } as CSSProperties}
        >
          <table aria-label={label} style={{ tableLayout: columns.every(({ width }) => width) ? 'fixed' : undefined }}>
            <TableHead
              columns={columns}
              sorting={sorting}
              onSort={isPart ? undefined : sort}
              tick={
                selection && (
                  <SelectAll
                    keys={sorted.filter(canSelect).map(keyOf)}
                    selected={selection.selected}
                    onChange={selection.onSelectAll ?? select}
                  />
                )
              }
            />
            {shown.length <= 2 * BLOCK ? (
              <tbody>{drawRows(0)}</tbody>
            ) : (
              Array.from({ length: Math.ceil(shown.length / BLOCK) }, (_, block) => (
                <VirtualRows
                  key={block}
                  isFirst={block === 0}
                  rowCount={Math.min(BLOCK, shown.length - block * BLOCK)}
                  columnCount={columns.length + (selection ? 1 : 0)}
                  draw={() => drawRows(block * BLOCK, (block + 1) * BLOCK)}
                />
              ))
            )}
            <Totals columns={columns} hasTicks={Boolean(selection)} />
          </table>
        </Box>
      )}
      {rows && paging && <Pager {...paging} />}
    </Box>
  )
}

interface SelectAllProps<Id> {
  keys: Id[]
  selected: ReadonlySet<Id>
  onChange: (keys: Id[], isOn: boolean) => void
}

function SelectAll<Id>({ keys, selected, onChange }: SelectAllProps<Id>) {
  const { selectAll } = useReadyTexts(listTexts)
  const count = keys.filter((key) => selected.has(key)).length
  const isAll = count > 0 && count === keys.length
  return (
    <input
      type="checkbox"
      aria-label={selectAll}
      checked={isAll}
      disabled={!keys.length}
      ref={(input) => {
        if (input) input.indeterminate = count > 0 && !isAll
      }}
      onChange={() => onChange(keys, !isAll)}
    />
  )
}

function Totals<Row>({ columns, hasTicks }: { columns: readonly Column<Row>[]; hasTicks: boolean }) {
  if (columns.every(({ total }) => total === undefined)) return null
  return (
    <tfoot>
      <tr>
        {hasTicks && <td />}
        {columns.map((column, index) => (
          <td key={index} className={classOf(column)} data-label={column.numeric ? column.label : undefined}>
            {column.total}
          </td>
        ))}
      </tr>
    </tfoot>
  )
}
