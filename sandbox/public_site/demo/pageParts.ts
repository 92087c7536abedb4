import type { SitePage, SiteSection } from '@/public_site/shared/siteRecords'

export type DemoPage = SitePage & { published?: boolean }

type Props = Record<string, unknown>

export const section = (type: string, props: Props = {}, sx?: Props): SiteSection => ({
  type,
  props,
  ...(sx && { sx }),
})

/** A page whose sections are named after their type, so that links can lead to them. */
export function page(slug: string, title: string, sections: SiteSection[], extra: Partial<DemoPage> = {}): DemoPage {
  const seen = new Map<string, number>()
  const named = sections.map((entry) => {
    const count = (seen.get(entry.type) ?? 0) + 1
    seen.set(entry.type, count)
    return { ...entry, id: count > 1 ? `${entry.type}-${count}` : entry.type }
  })
  const flags = { show_in_menu: true, published: true, is_homepage: false }
  return { slug, title, menu_title: title, ...flags, ...extra, content: { sections: named, meta: {} } }
}

export const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('')

/** Address of a drawn picture; its name says what it shows (see core/pictures.ts). */
export type Picture = (name: string) => string
