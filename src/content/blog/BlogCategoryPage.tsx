/*
 * Shows a landing page for one blog category, chosen by the `slug` in the address.
 * `blogCategoryOf` turns the slug into a block of texts, which then feeds the page metadata, the
 * hero, the topic cards and the paragraphs. The invitation and the next steps are the same for
 * each category.
 */
import Divider from '@mui/material/Divider'
import { useParams } from 'react-router'
import { CardGrid } from '@/marketing/shared/blocks/CardGrid'
import { EnglishOnly } from '@/marketing/shared/blocks/EnglishOnly'
import { GradientCardSection } from '@/marketing/shared/blocks/GradientCardSection'
import { MarketingCard } from '@/marketing/shared/blocks/MarketingCard'
import { MarketingSection } from '@/marketing/shared/blocks/MarketingSection'
import { PageMeta } from '@/marketing/shared/blocks/PageMeta'
import { closingBlobs } from '@/marketing/shared/contentLooks'
import { Paragraphs, TitledSection } from '@/marketing/shared/TitledSection'
import { BlogBadge } from './BlogBadge'
import { BlogHero } from './BlogHero'
import { BlogInvitation } from './BlogInvitation'
import { blogCategoryOf, blogNextSteps } from './blogCategories'
import { withIcons } from './blogIcons'
import { BLOG_IMAGE } from './blogSchema'

/**
 * There is no branch for an unknown category, because the lookup falls back to a real one. Adding
 * a category therefore takes an entry in `blogCategories` and no change here.
 */
export function BlogCategoryPage() {
  // `slug` may be undefined or unknown, and the destructuring still succeeds. With 'Payroll', for
  // example, the case differs from the key, so the automation texts appear and `meta.path` is
  // '/blog/category/automation', not the address visited.
  const { name, title, subtitle, meta, highlights, paragraphs } = blogCategoryOf(useParams().slug)
  return (
    <EnglishOnly>
      <PageMeta {...meta} image={BLOG_IMAGE} />
      <BlogHero
        titleBadge={<BlogBadge icon="analytics" overline="Category" subtitle={`${name} insights`} />}
        title={title}
        subtitle={subtitle}
        mediaAlt="Korvanta platform hero"
      />
      <GradientCardSection
        eyebrow="Featured topics"
        title="What you will learn"
        subtitle="Practices that help when you bring Korvanta to every department."
        cards={withIcons(highlights)}
      />
      <MarketingSection narrow blobs={closingBlobs()}>
        <Paragraphs texts={paragraphs} />
        <Divider />
        <BlogInvitation secondary={{ label: 'Compare plans', to: '/pricing' }} />
        <Divider />
        <TitledSection title="Next steps" subtitle="Continue with pricing, the documentation or the payroll tools.">
          <CardGrid columns={{ sm: 2 }}>
            {blogNextSteps.map(({ label, description, to }) => (
              <MarketingCard key={to} title={label} body={description} links={[{ label: 'Continue', to }]} />
            ))}
          </CardGrid>
        </TitledSection>
      </MarketingSection>
    </EnglishOnly>
  )
}
