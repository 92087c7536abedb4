/*
 * Draws a three-column comparison table that turns into stacked blocks on narrow screens. Each
 * value cell carries its product's name as an attribute, which the styles print in front of the
 * cell once the column headers are hidden.
 */
import { alpha, styled } from '@mui/material/styles'
import { brandColor, hairline } from '../shared/blocks/looks'
import { CardSurface } from '../shared/blocks/MarketingCard'
import { CHECK, type ComparisonCell, type ComparisonTableData, CROSS } from './vendorComparison'

/**
 * With a fixed layout the column widths come from the header row: from md up the first column
 * takes 248 pixels and the others share the rest.
 */
const Table = styled('table')(({ theme }) => ({
  ...theme.typography.body2,
  width: '100%',
  borderCollapse: 'collapse',
  tableLayout: 'fixed',
  '& th, & td': { padding: theme.spacing(1.75, 3), textAlign: 'start', verticalAlign: 'top' },
  '& thead th': {
    ...theme.typography.overline,
    lineHeight: 1.5,
    fontWeight: 700,
    letterSpacing: '0.08em',
    backgroundColor: alpha(brandColor(theme), 0.1),
  },
  '& tbody tr': { borderTop: hairline(theme) },
  '& tbody th': { color: theme.palette.text.secondary, fontWeight: 600 },
  [theme.breakpoints.up('md')]: { '& thead th:first-of-type': { width: 248 } },
  // Stacked, a cell has no column above it, so it names its product itself.
  [theme.breakpoints.down('md')]: {
    '& tr, & th, & td': { display: 'block' },
    '& thead th + th': { display: 'none' },
    '& tbody tr': { paddingBlock: theme.spacing(1.5) },
    '& tbody th, & td': { paddingBlock: theme.spacing(0.25) },
    '& td::before': { content: 'attr(data-product) ": "', fontWeight: 700 },
    // The product's name in front must not turn a Farsi sentence left to right.
    '& td': { unicodeBidi: 'isolate' },
  },
}))

/**
 * Spoken names for the two marks, which a screen reader might otherwise read out badly or skip.
 */
const markMeanings: Record<string, string> = { [CHECK]: 'Yes', [CROSS]: 'No' }

function CellContent({ cell }: { cell: ComparisonCell }) {
  // Lists are handled first, so that below the cell is a single string. Lines are their own keys
  // and must differ within a cell.
  if (Array.isArray(cell)) return cell.map((line) => <div key={line}>{line}</div>)
  // Only a cell that consists of exactly one mark is found here; a mark within a longer text stays
  // plain text.
  if (!markMeanings[cell]) return cell
  return (
    <span role="img" aria-label={markMeanings[cell]}>
      {cell}
    </span>
  )
}

/**
 * Headers must come in the order label, own product, competitor, because headers[1] and headers[2]
 * name the cells when stacked.
 */
export const ComparisonTable = ({ headers, rows }: ComparisonTableData) => (
  <CardSurface style={{ padding: 0, overflow: 'hidden' }}>
    <Table>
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
        {rows.map(({ label, korvanta, competitor }) => (
          <tr key={label}>
            <th scope="row">{label}</th>
            <td data-product={headers[1]}>
              <CellContent cell={korvanta} />
            </td>
            <td data-product={headers[2]}>
              <CellContent cell={competitor} />
            </td>
          </tr>
        ))}
      </tbody>
    </Table>
  </CardSurface>
)
