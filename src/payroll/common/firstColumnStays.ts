/** For the box around a `DataTable` that is much wider than its room: the names stay while the rest scrolls sideways. */
export const firstColumnStays = {
  '&& th:first-of-type, && td:first-of-type:not([colspan])': {
    position: 'sticky',
    insetInlineStart: 0,
    bgcolor: 'background.paper',
  },
  '&& th:first-of-type': { zIndex: 2 },
  '&& tbody tr:hover > td:first-of-type:not([colspan])': { bgcolor: 'background.paper' },
}
