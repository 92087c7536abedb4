import { styled } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { hairline } from '@/marketing/shared/blocks/looks'
import { CardSurface } from '@/marketing/shared/blocks/MarketingCard'

const Table = styled('table')(({ theme }) => ({
  ...theme.typography.body2,
  width: '100%',
  borderCollapse: 'collapse',
  fontVariantNumeric: 'tabular-nums',
  '& th, & td': { padding: theme.spacing(1.5, 2), textAlign: 'start' },
  '& thead': { color: theme.palette.text.secondary },
  '& tbody tr': { borderTop: hairline(theme) },
}))

interface Props {
  label: string
  headers: readonly string[]
  /** The first cell of a row heads it. */
  rows: readonly (readonly ReactNode[])[]
  /** Below this width the table scrolls sideways. */
  minWidth?: number
}

/** A small table of constants; the kit's `DataTable` would bring paging and selection that a reader has no use for. */
export const PlainTable = ({ label, headers, rows, minWidth }: Props) => (
  <CardSurface
    role="group"
    aria-label={label}
    tabIndex={minWidth ? 0 : undefined}
    style={{ padding: 8, overflowX: 'auto' }}
  >
    <Table style={{ minWidth }}>
      <thead>
        <tr>
          {headers.map((header) => (
            <th key={header} scope="col">
              {header}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {rows.map(([head, ...cells], row) => (
          <tr key={row}>
            <th scope="row">{head}</th>
            {cells.map((cell, column) => (
              <td key={column}>{cell}</td>
            ))}
          </tr>
        ))}
      </tbody>
    </Table>
  </CardSurface>
)
