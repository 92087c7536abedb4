/*
 * Renders the front page of the blog, from the hero through an introduction and the topic cards to
 * a card for each post. The texts come from `blogIndexTexts` and the posts from `blogPosts`, so a
 * new post shows up here without a change to this component. The order of the cards is worked out
 * once, when the module loads, and not on each render.
 */
import Divider from '@mui/material/Divider'
import { ButtonRow } from '@/marketing/shared/blocks/ButtonRow'
import { CardGrid } from '@/marketing/shared/blocks/CardGrid'
import { CtaButton } from '@/marketing/shared/blocks/CtaButton'
import { EnglishOnly } from '@/marketing/shared/blocks/EnglishOnly'
import { GradientCardSection } from '@/marketing/shared/blocks/GradientCardSection'
import { MarketingSection } from '@/marketing/shared/blocks/MarketingSection'
import { PageMeta } from '@/marketing/shared/blocks/PageMeta'
import { SectionHeader } from '@/marketing/shared/blocks/SectionHeader'
import { closingBlobs } from '@/marketing/shared/contentLooks'
import { Paragraphs } from '@/marketing/shared/TitledSection'
import { BlogBadge } from './BlogBadge'
import { BlogHero } from './BlogHero'
import { BlogInvitation } from './BlogInvitation'
import { withIcons } from './blogIcons'
import { blogIntroParagraphs, blogTopicCards } from './blogIndexTexts'
import { blogPosts } from './blogPosts'
import { BLOG_IMAGE, blogSchema } from './blogSchema'
import { PostCard } from './PostCard'

/**
 * The spread makes a copy, because `sort` works in place and `blogPosts` is shared with the post
 * page. `Date.parse` reads a bare date as midnight UTC, so both date forms compare: '2025-12-12'
 * falls before '2025-12-14T12:00:00Z'. The array may stay out of order: 'client-journey' (4
 * November) stands fifth there but comes sixth here, after the post of 10 December. Equal dates
 * keep their array order, and a date that cannot be parsed gives NaN, which makes the order
 * unreliable.
 */
const newestFirst = [...blogPosts].sort((one, other) => Date.parse(other.datePublished) - Date.parse(one.datePublished))

/**
 * The button addresses are written by hand. The last segment of the two category links has to
 * match a key in `blogCategoryConfigs`; otherwise the category page falls back to automation
 * without an error.
 */
export const BlogIndexPage = () => (
  <EnglishOnly>
    <PageMeta
      title="The Future of Business Automation | Korvanta Blog"
      description="How to run booking, payroll, websites and analytics from one platform that connects to Zapier, QuickBooks and Xero."
      path="/blog"
      image={BLOG_IMAGE}
      og={{
        title: 'The Future of Business Automation',
        description: 'Articles on scheduling, payroll and automation for service businesses.',
      }}
      schema={blogSchema()}
    />
    <BlogHero
      titleBadge={<BlogBadge overline="Blog insight" subtitle="Running the whole business from one place" />}
      title={['The future of', 'business automation']}
      subtitle="Practical writing on booking, scheduling and payroll, for people who run a service business."
      mediaAlt="Korvanta product hero"
    />
    <MarketingSection narrow>
      <ButtonRow centered>
        <CtaButton cta={{ label: 'Automation insights', to: '/blog/category/automation' }} color="secondary" />
        <CtaButton cta={{ label: 'Payroll operations', to: '/blog/category/payroll' }} variant="outlined" />
        <CtaButton cta={{ label: 'Client journey guide', to: '/blog/client-journey' }} variant="text" />
      </ButtonRow>
      <Paragraphs texts={blogIntroParagraphs} />
      <Divider />
      <BlogInvitation />
    </MarketingSection>
    <GradientCardSection
      eyebrow="What's inside"
      title="One platform, seven jobs"
      subtitle="The parts of Korvanta that these articles draw on."
      cards={withIcons(blogTopicCards)}
    />
    <MarketingSection blobs={closingBlobs()}>
      <SectionHeader title="Latest articles" />
      <CardGrid columns={{ md: 2 }}>
        {newestFirst.map((post) => (
          <PostCard key={post.slug} post={post} />
        ))}
      </CardGrid>
    </MarketingSection>
  </EnglishOnly>
)
