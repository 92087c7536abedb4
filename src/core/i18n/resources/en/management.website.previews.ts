import { section } from '../../section'

/** How a page looks as a search result and as a shared link, until its own words are written. */
export const pagePreviewTexts = section('management.website.previews', {
  search: {
    label: 'Search result preview',
    title: 'Your page title',
    description: 'A short description will appear here in search results.',
  },
  social: {
    label: 'Social preview',
    title: 'Social title',
    description: 'Your summary will appear in chat previews.',
  },
})
