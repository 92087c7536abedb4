import TableSortLabel from '@mui/material/TableSortLabel'
import visuallyHidden from '@mui/utils/visuallyHidden'
import type { ReactNode } from 'react'
import { HelpTip } from '../HelpLabel'
import { type Column, classOf, type Sorting } from './columns'

interface Props<Row> {
  columns: readonly Column<Row>[]
  sorting?: Sorting
  onSort: (sorting: Sorting) => void
  /** The checkbox that selects all. */
  tick?: ReactNode
}

export function TableHead<Row>({ columns, sorting, onSort, tick }: Props<Row>) {
  return (
    <thead>
      <tr>
        {tick && (
          <th scope="col" className="tick">
            {tick}
          </th>
        )}
        {columns.map((column, index) => {
          const { label, help, width, sortBy, numeric } = column
          const isSorted = sorting?.by === label
          const descending = isSorted && sorting.descending
          return (
            <th
              key={index}
              scope="col"
              className={classOf(column)}
              style={{ width }}
              aria-sort={isSorted ? (descending ? 'descending' : 'ascending') : undefined}
            >
              {sortBy ? (
                <TableSortLabel
                  active={isSorted}
                  direction={descending ? 'desc' : 'asc'}
                  sx={numeric ? { flexDirection: 'row-reverse' } : undefined}
                  onClick={() => onSort({ by: label, descending: isSorted && !descending })}
                >
                  {label}
                </TableSortLabel>
              ) : (
                label || <span style={visuallyHidden}>Actions</span>
              )}
              {help && <HelpTip about={label}>{help}</HelpTip>}
            </th>
          )
        })}
      </tr>
    </thead>
  )
}
