/*
 * Turns a resource object into a complete marketing page: metadata and structured data, hero,
 * introduction, page-specific children, prose cards, FAQ and closing band, in that order. The
 * caller supplies the data and the children, and the frame fixes the rest, so resource pages share
 * one layout. The FAQ entries feed both the visible list and the structured data, which keeps the
 * two in agreement.
 */
import Divider from '@mui/material/Divider'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { publicWebUrl } from '@/core/hosts/origins'
import { BulletList } from '@/marketing/shared/BulletList'
import { ButtonRow } from '@/marketing/shared/blocks/ButtonRow'
import { ClosingCtaBand } from '@/marketing/shared/blocks/ClosingCtaBand'
import { CtaButton } from '@/marketing/shared/blocks/CtaButton'
import { EnglishOnly } from '@/marketing/shared/blocks/EnglishOnly'
import { FaqList } from '@/marketing/shared/blocks/FaqList'
import { CardSurface } from '@/marketing/shared/blocks/MarketingCard'
import { MarketingHero } from '@/marketing/shared/blocks/MarketingHero'
import { MarketingSection } from '@/marketing/shared/blocks/MarketingSection'
import { PageMeta } from '@/marketing/shared/blocks/PageMeta'
import { faqSchema, schemaRecord } from '@/marketing/shared/blocks/structuredData'
import { Paragraphs, TitledSection } from '@/marketing/shared/TitledSection'
import { bookDemo, type Resource, type ResourceCard, seePricing } from './resource'

/** The frame of a resource page; its children stand between the introduction and the cards. */
export function ResourcePage({ resource, children }: { resource: Resource; children: ReactNode }) {
  // Every field taken here is required by Resource, so none is checked before use; an empty cards
  // array simply renders no cards.
  const { meta, webPage, hero, introduction, cards, faq, closing } = resource
  // The url comes after the spread, so it would override one in webPage. Deriving it from
  // meta.path means the path is written once per resource and the structured data cannot point to
  // a different page than the metadata.
  const schema = [schemaRecord('WebPage', { ...webPage, url: publicWebUrl(meta.path) }), faqSchema(faq.entries)]
  // Card titles serve as React keys, so two cards of one resource must not share a title. The
  // closing band always offers pricing first and the demo second, whatever order the hero of the
  // resource uses; changing it here changes every resource page. ProseCard is a const declared
  // further down, which works because it is read only when the page renders, after the module has
  // finished loading.
  return (
    <EnglishOnly>
      <PageMeta {...meta} schema={schema} />
      <MarketingHero {...hero} />
      <MarketingSection width={1100} sx={{ pb: { xs: 0, md: 0 } }}>
        <TitledSection title={introduction.title}>
          <Paragraphs texts={introduction.paragraphs} />
        </TitledSection>
        {children}
        {cards.map((card) => (
          <ProseCard key={card.title} {...card} />
        ))}
        <CardSurface>
          <TitledSection title={faq.title}>
            <FaqList entries={faq.entries} />
          </TitledSection>
        </CardSurface>
      </MarketingSection>
      <ClosingCtaBand {...closing} primaryCTA={seePricing} secondaryCTA={bookDemo} />
    </EnglishOnly>
  )
}

/**
 * The first button is filled and later ones outlined, because index 0 is falsy: [watchDemo,
 * seePricing] gives a filled "Watch the demo" and an outlined "See pricing". The target serves as
 * the React key, so one card cannot hold both bookDemo and watchDemo, which share '/demo'. The
 * target goes to href, and cta carries just the label. Checklist and buttons are each left out,
 * divider included, when the card does not define them.
 */
const ProseCard = ({ title, paragraphs, checklist, buttons }: ResourceCard) => (
  <CardSurface>
    <TitledSection title={title} sx={{ pb: { md: 0 } }}>
      <Paragraphs texts={paragraphs} />
      {checklist && (
        <>
          <Divider />
          <Typography component="h3" sx={{ fontWeight: 700 }}>
            {checklist.title}
          </Typography>
          <BulletList items={checklist.items} />
        </>
      )}
      {buttons && (
        <ButtonRow>
          {buttons.map(({ label, to }, index) => (
            <CtaButton key={to} cta={{ label }} href={to} variant={index ? 'outlined' : 'contained'} />
          ))}
        </ButtonRow>
      )}
    </TitledSection>
  </CardSurface>
)
