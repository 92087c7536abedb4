/*
 * Supplies the Russian sample copy for two page previews, one for a search result and one for a
 * shared link card.
 */
import type { Translation } from '../../section'
import type { pagePreviewTexts } from '../en/management.website.previews'

/**
 * The satisfies check compares this object with a type derived from the English texts at compile
 * time, and the type-only imports leave nothing behind at runtime.
 */
export default {
  search: {
    label: 'Как страница выглядит в поиске',
    title: 'Заголовок страницы',
    description: 'Здесь в результатах поиска будет короткое описание.',
  },
  social: {
    label: 'Карточка ссылки',
    title: 'Заголовок для соцсетей',
    description: 'Здесь в карточке ссылки будет короткий текст.',
  },
} satisfies Translation<typeof pagePreviewTexts>
