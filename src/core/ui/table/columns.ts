import type { ReactNode } from 'react'
import { compareNames } from '../../i18n/compareNames'

export interface Column<Row> {
  label: string
  cell: (row: Row) => ReactNode
  /** Folded into a question mark beside the label. */
  help?: ReactNode
  /** Its share of a long table, such as "20%": without it the columns would move while the rows change. */
  width?: string
  /** A figure: at the end of its cell, in tabular digits. */
  numeric?: boolean
  /** Never breaks: dates, times, codes. */
  noWrap?: boolean
  /** Holds buttons, which say themselves what they are for. */
  isAction?: boolean
  /** Names the record: large and without its label on a phone's card. Without one, the first column does. */
  isHeadline?: boolean
  /** Makes the column sortable, by this value; rows without one come last. */
  sortBy?: (row: Row) => string | number | null | undefined
  /** Its cell in a last row of totals. */
  total?: ReactNode
}

export interface Sorting {
  /** The column's label. */
  by: string
  descending: boolean
}

export function sortRows<Row>(rows: readonly Row[], sortBy: Column<Row>['sortBy'], descending = false): readonly Row[] {
  if (!sortBy) return rows
  const direction = descending ? -1 : 1
  return rows
    .map((row) => ({ row, value: sortBy(row) ?? '' }))
    .sort(({ value: a }, { value: b }) => {
      if (a === '' || b === '') return Number(a === '') - Number(b === '')
      return direction * (typeof a === 'number' && typeof b === 'number' ? a - b : compareNames(String(a), String(b)))
    })
    .map(({ row }) => row)
}

/** The column whose cell stands for the whole record. */
export const headlineOf = <Row>(columns: readonly Column<Row>[]) =>
  columns.find(({ isHeadline }) => isHeadline) ?? columns.find(({ label, isAction }) => label && !isAction)

/** The classes by which `tableSx` knows a column's kind. */
export const classOf = <Row>({ numeric, noWrap, isAction }: Column<Row>, kind?: 'headline' | 'none') =>
  [kind, numeric && 'numeric', noWrap && 'nowrap', isAction && 'action'].filter(Boolean).join(' ') || undefined
