/*
 * Persian filler texts for the search result and link previews, standing where the page's own
 * title and description would appear.
 */
import type { Translation } from '../../section'
import type { pagePreviewTexts } from '../en/management.website.previews'

export default {
  search: {
    label: 'پیش‌نمایش نتیجه جست‌وجو',
    title: 'عنوان صفحه شما',
    description: 'توضیح کوتاه شما در نتایج جست‌وجو اینجا می‌آید.',
  },
  social: {
    label: 'پیش‌نمایش لینک',
    title: 'عنوان لینک',
    description: 'متن کوتاه شما در پیش‌نمایش لینک اینجا می‌آید.',
  },
} satisfies Translation<typeof pagePreviewTexts>
