/*
 * Resolves the `slug` in the address to a post, then loads that post's body and shows it as an
 * article. `BlogPostPage` does the lookup and the redirect, and `Post` suspends until the body has
 * arrived.
 */
import { use } from 'react'
import { Navigate, useParams } from 'react-router'
import { EnglishOnly } from '@/marketing/shared/blocks/EnglishOnly'
import { PageMeta } from '@/marketing/shared/blocks/PageMeta'
import { Tag } from '@/marketing/shared/blocks/Tag'
import { loadedOnDemand } from '@/marketing/shared/loadedOnDemand'
import { BlogArticle } from './BlogArticle'
import { BlogBadge } from './BlogBadge'
import { type BlogPost, type BlogSection, blogPostPath, blogPosts } from './blogPosts'
import { BLOG_IMAGE, blogPostSchema } from './blogSchema'
import { PostDate } from './PostDate'

/**
 * Without `eager`, each value is a function that imports its file on demand, so the bodies stay
 * out of this module.
 */
const bodies = import.meta.glob<BlogSection[]>('./posts/*.ts', { import: 'default' })
/**
 * A slug without a file, such as 'client-journey', gives an empty body instead of an error.
 */
const loadSections = loadedOnDemand(async (slug: string) => (await bodies[`./posts/${slug}.ts`]?.()) ?? [])

const invitation = {
  title: 'Run your operations from one workspace',
  text: 'Launch booking, scheduling, time tracking and payroll in one place, and connect Zapier and QuickBooks or Xero.',
}

/**
 * The match is exact, so '/blog/Fix-Scheduling-Chaos' leads to the index. `replace` keeps the
 * unknown address out of the history, where Back would only redirect again.
 */
export function BlogPostPage() {
  const { slug } = useParams()
  const post = blogPosts.find((candidate) => candidate.slug === slug)
  return post ? <Post post={post} /> : <Navigate replace to="/blog" />
}

function Post({ post }: { post: BlogPost }) {
  const { slug, title, description, datePublished, category, heroOverline } = post
  // `use` needs the same promise on each render, so the load goes through a loader made once for
  // the module.
  const sections = use(loadSections(slug))
  const metaRow = (
    <>
      <PostDate date={datePublished} />
      <Tag>{category}</Tag>
    </>
  )
  return (
    <EnglishOnly>
      <PageMeta
        title={`${title} | Korvanta`}
        description={description}
        path={blogPostPath(post)}
        image={BLOG_IMAGE}
        og={{ title }}
        schema={blogPostSchema(post)}
      />
      <BlogArticle
        badge={<BlogBadge overline={heroOverline ?? category} subtitle={title} metaRow={metaRow} />}
        title={title}
        lead={description}
        sections={sections}
        invitation={invitation}
      />
    </EnglishOnly>
  )
}
