import { parseRecords } from '../kit/lists'
import { labPageSections } from '../shared/sitePages'
import type { SitePage } from '../shared/siteRecords'
import { withTexts } from '../shared/storedTexts'

/** A post as the site's owner stored it. Several names are in use for some of its fields. */
export interface BlogPost {
  slug?: string
  title?: string
  date?: string
  coverImage?: string
  image?: string
  body?: string
  excerpt?: string
  seo_title?: string
  seoTitle?: string
  seo_description?: string
  seoDescription?: string
  og_title?: string
  ogTitle?: string
  og_description?: string
  ogDescription?: string
  og_image_url?: string
  ogImageUrl?: string
  canonical_path?: string
  canonicalPath?: string
}

export const blogListPosts = (page: SitePage): BlogPost[] =>
  parseRecords(labPageSections(page).find(({ type }) => type === 'blogList')?.props?.posts).map((post) =>
    withTexts(post, () => true),
  )

export const blogPostSlug = ({ slug, title }: BlogPost): string =>
  slug ||
  String(title ?? '')
    .toLowerCase()
    .trim()
    .replace(/[^a-z0-9\s-]/g, '')
    .replace(/\s+/g, '-')
    .replace(/-+/g, '-')

/** The post that the address names: on the page that is asked for, else on any other, for a site may have no blog page. */
export function findBlogPost(page: SitePage, pages: SitePage[], name: string): BlogPost | null {
  if (!name) return null
  const posts = [page, ...pages].flatMap(blogListPosts)
  return posts.find((post) => blogPostSlug(post).toLowerCase() === name.toLowerCase()) ?? null
}
