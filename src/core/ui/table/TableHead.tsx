/*
 * Draws the head row of a table: a cell for the select-all checkbox if there is one, then a cell
 * for each column. The sort order is held by the caller. It comes in as `sorting`, goes on to a
 * cell whose column label it names, and a click on a sortable label reports the next order through
 * `onSort`.
 */
import TableSortLabel from '@mui/material/TableSortLabel'
import visuallyHidden from '@mui/utils/visuallyHidden'
import type { ReactNode } from 'react'
import { useReadyTexts } from '../../i18n/readyTexts'
import { listTexts } from '../../i18n/resources/en/kit.lists'
import { HelpTip } from '../HelpLabel'
import { type Column, classOf, type Sorting } from './columns'

interface Props<Row> {
  columns: readonly Column<Row>[]
  sorting?: Sorting
  /** Without it nothing can be sorted. */
  onSort?: (sorting: Sorting) => void
  /** The checkbox that selects all. */
  tick?: ReactNode
}

export function TableHead<Row>({ columns, sorting, onSort, tick }: Props<Row>) {
  const { selectAll } = useReadyTexts(listTexts)
  return (
    <thead>
      <tr>
        {tick && (
          <th scope="col" className="tick" data-label={selectAll}>
            {tick}
          </th>
        )}
        {columns.map((column, index) => (
          <HeadCell
            key={index}
            column={column}
            sorting={sorting?.by === column.label ? sorting : undefined}
            onSort={onSort}
          />
        ))}
      </tr>
    </thead>
  )
}

interface CellProps<Row> extends Pick<Props<Row>, 'sorting' | 'onSort'> {
  column: Column<Row>
}

/** With `sorting` where the rows are sorted by this column. */
function HeadCell<Row>({ column, sorting, onSort }: CellProps<Row>) {
  // Names a column without a label for screen readers only, so that its head cell is not empty to
  // them.
  const { actions } = useReadyTexts(listTexts)
  const { label, help, width, sortBy, numeric } = column
  // The next order on a click: an unsorted column has no `descending`, so it starts ascending;
  // false turns into true, and true back into false.
  return (
    <th
      scope="col"
      className={classOf(column)}
      style={{ width }}
      aria-sort={sorting && (sorting.descending ? 'descending' : 'ascending')}
    >
      {sortBy && onSort ? (
        <TableSortLabel
          active={Boolean(sorting)}
          direction={sorting?.descending ? 'desc' : 'asc'}
          sx={numeric ? { flexDirection: 'row-reverse' } : undefined}
          onClick={() => onSort({ by: label, descending: sorting?.descending === false })}
        >
          {label}
        </TableSortLabel>
      ) : (
        label || <span style={visuallyHidden}>{actions}</span>
      )}
      {help && <HelpTip about={label}>{help}</HelpTip>}
    </th>
  )
}
