import type { Theme } from '@mui/material/styles'

const asCards = {
  '& tbody': { '--row-height': 'calc(40px + 26px * var(--columns))' },
  '& thead th:not(.tick)': { display: 'none' },
  '& thead th.tick::after': { content: 'attr(data-label)', marginInlineStart: 1, fontWeight: 400 },
  '& thead th.tick': { display: 'flex', alignItems: 'center', pb: 1 },
  '& tbody tr, & tfoot tr': {
    display: 'grid',
    gridTemplateColumns: 'repeat(auto-fill, minmax(min(140px, 45%), 1fr))',
    gap: 1.25,
    p: 1.5,
    position: 'relative',
  },
  '& td': { overflowWrap: 'anywhere' },
  '& .MuiChip-root': { height: 'auto', py: 0.25 },
  '& .MuiChip-label': { whiteSpace: 'normal' },
  '& td:empty, & td.none': { display: 'none' },
  '& td.action, & td[colspan], & td:has(> [data-wide])': { gridColumn: '1 / -1' },
  // A checkbox and a few icons need no line of their own.
  '& td.tick': { position: 'absolute', top: 6, insetInlineEnd: 4 },
  '& td.tick ~ td.headline': { paddingInlineEnd: 4 },
  '& td.action:not(:has(.MuiButton-root))': { gridColumn: '-2 / -1', placeSelf: 'end' },
  '& td[data-label]::before': {
    content: 'attr(data-label)',
    display: 'block',
    color: 'text.secondary',
    fontSize: '0.75rem',
  },
  '& td.headline': { gridColumn: '1 / -1', order: -1, fontSize: '1rem', fontWeight: 700 },
  '& td.headline::before': { display: 'none' },
}

const asTable = {
  '& tbody': { '--row-height': '49px' },
  '& th, & td': { px: 1.5, py: 1, textAlign: 'start' },
  '& td': { height: 48, overflowWrap: 'break-word' },
  '& th': {
    position: 'sticky',
    top: 0,
    zIndex: 1,
    bgcolor: 'background.paper',
    color: 'text.secondary',
    fontSize: '0.8125rem',
    fontWeight: 600,
    boxShadow: ({ palette }: Theme) => `inset 0 -1px ${palette.divider}`,
  },
  '& .numeric, & .action': { textAlign: 'end' },
  '& td.numeric, & td.nowrap, & td.action': { whiteSpace: 'nowrap' },
  '& td.action > *': { justifyContent: 'end', flexWrap: 'nowrap' },
  '& .tick': { width: 44, paddingInlineEnd: 0 },
  '& tbody tr:hover > td:not([colspan])': { bgcolor: 'action.hover' },
  // Where a table is wider than its room, its buttons stay within reach, over the rest of their row and in its colors.
  '& tbody tr > td.action:not([colspan])': {
    position: 'sticky',
    insetInlineEnd: 0,
    bgcolor: 'background.paper',
    backgroundImage: ['--pointed', '--chosen', '--tint']
      .map((color) => `linear-gradient(var(${color}, #0000) 0 0)`)
      .join(),
  },
  '& tbody tr:hover': { '--pointed': ({ palette }: Theme) => palette.action.hover },
  '& tbody tr.selected': { '--chosen': ({ palette }: Theme) => palette.action.selected },
}

const common = {
  containerType: 'inline-size',
  position: 'relative',
  overflow: 'auto',
  fontSize: '0.875rem',
  lineHeight: 1.45,
  // For the browser's own checkboxes and scrollbars.
  colorScheme: ({ palette }: Theme) => palette.mode,
  '& table': { width: '100%', borderCollapse: 'collapse' },
  '& tbody tr': { borderBottom: 1, borderColor: 'divider' },
  '& tr.selected': { bgcolor: 'action.selected' },
  '& tr.clickable': { cursor: 'pointer' },
  '& tfoot': { fontWeight: 700 },
  '& .numeric': { fontVariantNumeric: 'tabular-nums' },
  '& .tick input': {
    width: 18,
    height: 18,
    m: '3px',
    verticalAlign: 'middle',
    cursor: 'pointer',
    accentColor: ({ palette }: Theme) => palette.primary.text,
  },
}

/** One set of rules for the whole table: styling each cell through the theme would cost more than drawing it. */
const upTo = (room: number) => ({
  ...common,
  [`@container (max-width: ${room - 0.1}px)`]: asCards,
  [`@container (min-width: ${room}px)`]: asTable,
})
const ofFewColumns = upTo(600)
const ofManyColumns = upTo(800)
const alwaysTable = { ...common, '@media all': asTable }

/** Where a row has no room for its columns it becomes a card; none stay a table everywhere. */
export const tableSx = (columns: number) => (columns === 0 ? alwaysTable : columns > 6 ? ofManyColumns : ofFewColumns)
