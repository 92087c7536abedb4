/*
 * Gives the Chinese labels and fallback texts for the search result and sharing previews of a
 * page.
 */
import type { Translation } from '../../section'
import type { pagePreviewTexts } from '../en/management.website.previews'

export default {
  search: { label: '搜索结果预览', title: '您的页面标题', description: '这里会显示搜索结果中的简短描述。' },
  social: { label: '分享预览', title: '分享标题', description: '这里会显示分享链接时的简短介绍。' },
} satisfies Translation<typeof pagePreviewTexts>
