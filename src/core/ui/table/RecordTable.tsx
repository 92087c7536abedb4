import Box from '@mui/material/Box'
import TablePagination from '@mui/material/TablePagination'
import { type CSSProperties, type Key, memo, type ReactNode, useEffect, useRef, useState } from 'react'

export interface Column<Row> {
  label: string
  cell: (row: Row) => ReactNode
  /** Its share of a long table, such as "20%": without it the columns would move while the rows change. */
  width?: string
  /** Holds buttons, which say themselves what they are for. */
  isAction?: boolean
}

export interface RecordTableProps<Row> {
  /** What is listed, for those who cannot see it. */
  label: string
  columns: Column<Row>[]
  rows: Row[]
  rowKey: (row: Row) => Key
  emptyText: string
  /** Shows so many rows at a time; without it all of them, drawn as they come near the window. */
  pageSize?: number
}

const BLOCK = 20
/** From here on a row has room for its columns; below it becomes a card. */
const WIDE = '@container (min-width: 640px)'

/** Records as a table, or as cards where the room is narrow. */
export function RecordTable<Row>({ label, columns, rows, rowKey, emptyText, pageSize }: RecordTableProps<Row>) {
  const [size, setSize] = useState(pageSize)
  const [page, setPage] = useState(0)
  const lastPage = size ? Math.max(0, Math.ceil(rows.length / size) - 1) : 0
  const shownPage = Math.min(page, lastPage)
  const first = shownPage * (size ?? 0)
  const shown = size ? rows.slice(first, first + size) : rows
  const blocks = Array.from({ length: Math.ceil(shown.length / BLOCK) }, (_, index) => index * BLOCK)
  const part = { columns, rowKey }

  return (
    <Box sx={tableSx} style={{ '--lines': columns.length } as CSSProperties}>
      <table aria-label={label} style={{ tableLayout: columns.some(({ width }) => width) ? 'fixed' : undefined }}>
        <thead>
          <tr>
            {columns.map((column) => (
              <th key={column.label} scope="col" style={{ width: column.width }}>
                {column.label}
              </th>
            ))}
          </tr>
        </thead>
        {blocks.map((start) => (
          <Block key={start} {...part} rows={shown.slice(start, start + BLOCK)} isFirst={start === 0} />
        ))}
        {rows.length === 0 && (
          <tbody>
            <tr>
              <td colSpan={columns.length}>{emptyText}</td>
            </tr>
          </tbody>
        )}
      </table>
      {size && rows.length > (pageSize ?? 0) && (
        <TablePagination
          component="div"
          count={rows.length}
          page={shownPage}
          rowsPerPage={size}
          rowsPerPageOptions={[pageSize ?? size, 25, 100]}
          onPageChange={(_event, next) => setPage(next)}
          onRowsPerPageChange={({ target }) => {
            setSize(Number(target.value))
            setPage(0)
          }}
          showFirstButton
          showLastButton
          sx={{ '& .MuiToolbar-root': { flexWrap: 'wrap', justifyContent: 'end', px: 1 } }}
        />
      )}
    </Box>
  )
}

interface BlockProps<Row> extends Pick<RecordTableProps<Row>, 'columns' | 'rows' | 'rowKey'> {
  isFirst: boolean
}

/** A few rows of a long list, drawn only while they are near the window; else they merely take up their room. */
function Block<Row>({ columns, rows, rowKey, isFirst }: BlockProps<Row>) {
  const [isNear, setIsNear] = useState(isFirst)
  const [height, setHeight] = useState('')
  const place = useRef<HTMLTableSectionElement>(null)
  useEffect(() => {
    const block = place.current
    if (!block) return
    const observer = new IntersectionObserver(
      (seen) => {
        const isSeen = seen.at(-1)?.isIntersecting ?? false
        // A table out of sight keeps its rows, and so does whoever works in them by keyboard.
        if (!isSeen && (!block.offsetHeight || block.contains(document.activeElement))) return
        if (!isSeen && block.rows.length > 1) setHeight(`${block.offsetHeight}px`)
        setIsNear(isSeen)
      },
      { rootMargin: '1500px 0px' },
    )
    observer.observe(block)
    return () => observer.disconnect()
  }, [])

  return (
    <tbody ref={place}>
      {isNear ? (
        rows.map((row) => <RecordRow key={rowKey(row)} row={row} columns={columns} />)
      ) : (
        <tr>
          <td
            colSpan={columns.length}
            style={{ height: height || `calc(${rows.length} * var(--row-height))`, padding: 0 }}
          />
        </tr>
      )}
    </tbody>
  )
}

interface RowProps<Row> {
  row: Row
  columns: Column<Row>[]
}

/** Drawn anew only when its own record changes, as long as the columns are the same. */
const RecordRow = memo(Cells) as typeof Cells

function Cells<Row>({ row, columns }: RowProps<Row>) {
  return (
    <tr>
      {columns.map(({ label, cell, isAction }) => (
        <td key={label} data-label={isAction ? undefined : label}>
          {cell(row)}
        </td>
      ))}
    </tr>
  )
}

const tableSx = {
  containerType: 'inline-size',
  // What a row that is not drawn yet will need.
  '& tbody': { '--row-height': 'calc(50px + 26px * var(--lines))' },
  '& table': { width: '100%', borderCollapse: 'collapse' },
  '& thead': { display: 'none' },
  '& tr': {
    display: 'grid',
    gridTemplateColumns: 'minmax(0, 2fr) minmax(0, 3fr)',
    gap: 1.5,
    py: 2,
    px: { xs: 1, sm: 2 },
    borderBottom: 1,
    borderColor: 'divider',
  },
  '& td': { p: 0, overflowWrap: 'anywhere' },
  // Buttons that would begin a line of their own take all of it.
  '& td:not([data-label]):nth-of-type(odd)': { gridColumn: '1 / -1' },
  '& td:not([data-label]):nth-of-type(even)': { alignSelf: 'end', textAlign: 'end' },
  '& td[data-label]::before': {
    content: 'attr(data-label)',
    display: 'block',
    mb: 0.25,
    color: 'text.secondary',
    fontSize: '0.8125rem',
  },
  [WIDE]: {
    '& tbody': { '--row-height': '57px' },
    '& thead': { display: 'table-header-group' },
    '& tr': { display: 'table-row' },
    '& th, & td': { px: 2, py: 1.25, height: 57, textAlign: 'start' },
    '& th': { color: 'text.secondary', fontSize: '0.875rem', fontWeight: 600 },
    '& td[data-label]::before': { content: 'none' },
  },
} as const
