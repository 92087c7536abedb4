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

/** What a title leaves for an address. Letters of other alphabets stay, or all titles in Russian would make the same one. */
export const blogPostSlug = ({ slug, title }: BlogPost): string =>
  slug ||
  String(title ?? '')
    .toLowerCase()
    .trim()
    .replace(/(?![a-z0-9\s-])[\p{Script=Latin}\P{L}]/gu, '')
    .replace(/\s+/g, '-')
    .replace(/-+/g, '-')

/** The posts of a section, each with a slug of its own: a title may come again, as "Holiday hours" does every year. */
export function postsOf(stored: unknown): BlogPost[] {
  const counts = new Map<string, number>()
  return parseRecords(stored).map((record) => {
    const post: BlogPost = withTexts(record, () => true)
    const slug = blogPostSlug(post)
    const count = (counts.get(slug) ?? 0) + 1
    counts.set(slug, count)
    return { ...post, slug: slug && count > 1 ? `${slug}-${count}` : slug }
  })
}

const blogListPosts = (page: SitePage): BlogPost[] =>
  labPageSections(page).flatMap(({ type, props }) => (type === 'blogList' ? postsOf(props?.posts) : []))

const titleSlug = ({ title }: BlogPost) => blogPostSlug({ title })
const called = (posts: BlogPost[], name: string) =>
  posts.find(({ slug }) => slug?.toLowerCase() === name.toLowerCase()) ?? null

/**
 * The posts that an address may name: those of the page that is asked for, then of any other, for a site may have no blog
 * page. One whose slug another post has taken answers to its title.
 */
function addressedPosts(page: SitePage | null, pages: SitePage[]): BlogPost[] {
  const posts = [page ?? [], pages].flat().flatMap(blogListPosts)
  return [...posts, ...posts.map((post) => ({ ...post, slug: titleSlug(post) }))]
}

export const findBlogPost = (page: SitePage, pages: SitePage[], name: string): BlogPost | null =>
  name ? called(addressedPosts(page, pages), name) : null

/**
 * The posts of a section with slugs that lead to them from the blog page. Two blocks that began as the same sample, or as
 * copies, bring the same slug for different posts.
 */
export function linkedPosts(stored: unknown, blog: SitePage | null, pages: SitePage[]): BlogPost[] {
  const known = addressedPosts(blog, pages)
  return postsOf(stored).map((post) => {
    const found = called(known, post.slug ?? '')
    return found && found.title !== post.title ? { ...post, slug: titleSlug(post) } : post
  })
}
