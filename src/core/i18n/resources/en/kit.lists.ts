import { section } from '../../section'

/** What stands around the kit's tables, paged lists and tabs. */
export const listTexts = section('kit.lists', {
  actions: 'Actions',
  selectAll: 'Select all',
  rowsPerPage: 'Rows per page:',
  range: '{{from}}–{{to}} of {{count}}',
  pages: {
    first: 'Go to first page',
    previous: 'Go to previous page',
    next: 'Go to next page',
    last: 'Go to last page',
    page: 'Go to page {{page}}',
  },
  pageOf: 'Showing page {{page}} of {{pages}} · {{total}} total',
  pagesOf: 'Pages of {{list}}',
  rows: 'Rows',
  someRows: '{{count}} rows',
  tabs: 'Sections',
  tab: 'Tab {{number}}',
  empty: 'No content.',
  noData: 'No data.',
  noDataInRange: 'No data in this range.',
})
