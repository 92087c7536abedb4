/*
 * Builds structured-data records for the blog index and for single posts. Both builders draw the
 * shared fields from one helper and pass the result to schemaRecord with the outer type name.
 */
import { publicWebUrl } from '@/core/hosts/origins'
import { schemaRecord } from '@/marketing/shared/blocks/structuredData'
import { type BlogPost, blogPostPath, blogPosts } from './blogPosts'

export const BLOG_IMAGE = '/og/blog.jpg'

const author = { '@type': 'Organization', name: 'Korvanta' }
/**
 * Spreading author keeps the publisher's type and name equal to the author's; only the logo is
 * added.
 */
const publisher = { ...author, logo: { '@type': 'ImageObject', url: publicWebUrl('/og/logo.png') } }

const posting = (post: BlogPost) => ({
  headline: post.title,
  description: post.description,
  url: publicWebUrl(blogPostPath(post)),
  datePublished: post.datePublished,
  dateModified: post.datePublished,
  author,
})

export const blogSchema = () =>
  schemaRecord('Blog', {
    name: 'Korvanta Blog',
    description: 'Automation, payroll and operations playbooks for service businesses.',
    url: publicWebUrl('/blog'),
    publisher,
    blogPost: blogPosts.map((post) => ({ '@type': 'BlogPosting', ...posting(post), image: publicWebUrl(BLOG_IMAGE) })),
  })

/**
 * Tags become one string, so ['a', 'b'] gives 'a, b'. A post without tags gets undefined for
 * keywords, and an empty list gives an empty string.
 */
export const blogPostSchema = (post: BlogPost) =>
  schemaRecord('BlogPosting', {
    ...posting(post),
    publisher,
    articleSection: [post.category],
    keywords: post.tags?.join(', '),
  })
