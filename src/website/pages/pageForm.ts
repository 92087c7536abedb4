import type { WebsiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { fill } from '@/core/i18n/useTexts'
import { isRecord } from '@/core/isRecord'
import { type EditedPage, normalizePage } from '@/public_site/shared/sitePages'

/** What a save sends of a page. */
export type PageBody = Omit<EditedPage, 'id' | 'autosave'>

export interface PageFormValues extends Omit<PageBody, 'content' | 'sort_order'> {
  sort_order: number | null
  /** The content as typed, which need not be JSON yet. */
  contentText: string
}

/** The form for a page; without one, the form for a new page. */
export function pageFormValues(page?: unknown): PageFormValues {
  const { id: _id, autosave: _autosave, content, ...fields } = normalizePage(page)
  return { ...fields, contentText: JSON.stringify(content, null, 2) }
}

/** Why a text cannot be a page's content; nothing when it can. */
export function contentProblem(text: string, texts: WebsiteToolTexts['pages']): string | undefined {
  try {
    return isRecord(JSON.parse(text)) ? undefined : texts.noObject
  } catch (error) {
    return fill(texts.invalidJson, { reason: (error as SyntaxError).message })
  }
}

/** For values whose content has passed `contentProblem`. */
export function pageBody({ contentText, sort_order, ...fields }: PageFormValues): PageBody {
  return { ...fields, slug: fields.slug.trim(), sort_order: sort_order ?? 0, content: JSON.parse(contentText) }
}
