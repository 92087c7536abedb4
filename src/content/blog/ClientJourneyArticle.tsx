/*
 * Presents one article whose body is imported directly instead of being loaded by slug. It shares
 * the layout and the badge with the other posts but writes its own metadata, schema and
 * invitation. Its card on the index comes from the 'client-journey' entry in `blogPosts`, which
 * this page does not read.
 */
import { EnglishOnly } from '@/marketing/shared/blocks/EnglishOnly'
import { PageMeta } from '@/marketing/shared/blocks/PageMeta'
import { BlogArticle } from './BlogArticle'
import { BlogBadge } from './BlogBadge'
import { BLOG_IMAGE, blogPostSchema } from './blogSchema'
import { clientJourneySections } from './clientJourneySections'

/**
 * Names the article in the schema and in the `og` data; the page title and the h1 are worded
 * differently.
 */
const HEADLINE = 'Designing a Client Journey with Korvanta'

/**
 * `blogPostSchema` takes a whole post, so one is written out here. Its slug and date repeat those
 * of the entry in `blogPosts`, and a change to either belongs in both places. `articleSection`
 * comes after the spread, so these two names win over a value from the helper.
 */
const clientJourneySchema = {
  ...blogPostSchema({
    slug: 'client-journey',
    title: HEADLINE,
    description:
      'Guide prospects from their first visit to loyal customers with the website builder, booking, automation and analytics.',
    datePublished: '2025-11-04',
    category: 'Client Journey',
  }),
  articleSection: ['Client Journey', 'Automation'],
}

const invitation = {
  title: 'Map your own client journey',
  text: 'Launch a site in your own style, make booking easy and send follow-up campaigns, all in one place.',
}

export const ClientJourneyArticle = () => (
  <EnglishOnly>
    <PageMeta
      title="Designing a Client Journey — From Search to Loyalty | Korvanta"
      description="Guide customers from a first impression to loyalty with one platform for your website, booking, marketing and payroll."
      path="/blog/client-journey"
      image={BLOG_IMAGE}
      og={{ title: HEADLINE, description: 'Six steps from the first look at your website to the next appointment.' }}
      schema={clientJourneySchema}
    />
    <BlogArticle
      badge={<BlogBadge overline="Blog: Growth Playbooks" subtitle="Designing a client journey with Korvanta" />}
      title="From first impression to loyal fan: client journeys that convert"
      lead="A visitor becomes a regular when every step, from finding you to booking again, leads easily to the next. Korvanta joins the website, booking, marketing, analytics and payroll behind those steps. This article takes them in order."
      sections={clientJourneySections}
      invitation={invitation}
    />
  </EnglishOnly>
)
