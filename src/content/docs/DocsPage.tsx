/*
 * Lays out the documentation page: metadata, a hero, an introduction, cards that jump to the
 * sections, the sections themselves and a row of help links. Most wording comes from one text
 * resource, fetched once at the top and handed down to the parts. The cards and their targets meet
 * only through anchors: each card links to a fragment that has to exist as an id further down the
 * page. The introduction alone is written in place, and is wrapped as English only.
 */
import Api from '@mui/icons-material/Api'
import IntegrationInstructions from '@mui/icons-material/IntegrationInstructions'
import MenuBook from '@mui/icons-material/MenuBook'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { docsPageTexts } from '@/core/i18n/resources/en/landing.docsPage'
import { TaggedText } from '@/core/i18n/TaggedText'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { ButtonRow } from '@/marketing/shared/blocks/ButtonRow'
import { CtaButton } from '@/marketing/shared/blocks/CtaButton'
import { EnglishOnly } from '@/marketing/shared/blocks/EnglishOnly'
import { GradientCardSection } from '@/marketing/shared/blocks/GradientCardSection'
import { MarketingHero } from '@/marketing/shared/blocks/MarketingHero'
import { MarketingSection } from '@/marketing/shared/blocks/MarketingSection'
import { PageMeta } from '@/marketing/shared/blocks/PageMeta'
import { productPicture } from '@/marketing/shared/blocks/productPictures'
import { BodyText, SectionHeader } from '@/marketing/shared/blocks/SectionHeader'
import { faqSchema } from '@/marketing/shared/blocks/structuredData'
import { TitleBadge } from '@/marketing/shared/blocks/TitleBadge'
import { administrationMailLink, contactEmailAddress } from '@/marketing/shared/companyDetails'
import { closingBlobs, heroBlobs } from '@/marketing/shared/contentLooks'
import { TextLink } from '@/marketing/shared/TextLink'
import { DocsSections } from './DocsSections'
import { type DocsTexts, docsQuickLinks } from './docsTables'

/**
 * Looked up by the key of a quick link. A key that is not listed falls back to the book icon, so a
 * new section needs no entry here.
 */
const docsSectionIcons: Record<string, ReactNode> = { apiReference: <Api />, integrations: <IntegrationInstructions /> }

/**
 * The keys are the tag names that the help text may use, so a tag renamed in the texts must be
 * renamed here. The elements hold no state and can be shared by all renders.
 */
const helpLinks = {
  supportLink: <TextLink to="/client/support" />,
  supportEmail: <TextLink href={administrationMailLink} />,
}

/**
 * The hero buttons point at `#search` and `#api-reference`, which are fixed here and not taken
 * from the quick links, so renaming either anchor has to be followed by hand.
 */
export function DocsPage() {
  const texts = useTexts(docsPageTexts)
  const { meta, hero, quickLinks, faq, footer } = texts
  // `docsQuickLinks` works from the same texts that `DocsSections` receives. The button label is
  // the same on each card, which is why the page test can find them all by "Open section".
  const cards = docsQuickLinks(texts).all.map(({ key, anchor, label, description }) => ({
    icon: docsSectionIcons[key] ?? <MenuBook />,
    title: label,
    description,
    cta: { label: quickLinks.ctaLabel, href: `#${anchor}` },
  }))
  return (
    <>
      <PageMeta {...meta} path="/docs" image="/og/docs.jpg" schema={faqSchema(faq.schema)} />
      <MarketingHero
        titleBadge={<TitleBadge round icon={<MenuBook />} title={hero.badge.overline} subtitle={hero.badge.title} />}
        eyebrow={hero.eyebrow}
        title={hero.title}
        subtitle={hero.subtitle}
        primaryCTA={{ ...hero.primaryCta, to: '#search' }}
        secondaryCTA={{ ...hero.secondaryCta, to: '#api-reference' }}
        media={productPicture('automation-journey', hero.mediaAlt)}
        blobs={heroBlobs()}
      />
      <Introduction />
      <GradientCardSection
        eyebrow={quickLinks.eyebrow}
        title={quickLinks.title}
        subtitle={quickLinks.subtitle}
        cards={cards}
      />
      <MarketingSection blobs={closingBlobs()}>
        <DocsSections texts={texts} />
        <Divider />
        <HelpRow {...footer} />
      </MarketingSection>
    </>
  )
}

/**
 * Both buttons lead to other pages, so they use `to` with a full path rather than a fragment.
 */
const Introduction = () => (
  <EnglishOnly>
    <MarketingSection narrow>
      <SectionHeader subtitle="These guides cover setting up your website, taking payments, exporting payroll, automating with Zapier and connecting QuickBooks or Xero. The public API and single sign-on will join them when they are ready." />
      <ButtonRow centered>
        <CtaButton cta={{ label: 'Explore features', to: '/features' }} />
        <CtaButton cta={{ label: 'View analytics suite', to: '/marketing/analytics-dashboard' }} variant="outlined" />
      </ButtonRow>
    </MarketingSection>
  </EnglishOnly>
)

/**
 * The address is filled into the text first, and the tags are then replaced by the links in
 * `helpLinks`. In `links`, each key serves as both React key and path, so an entry named `terms`
 * would lead to `/terms`. Adding a link therefore takes only a text entry whose key matches a real
 * top-level route.
 */
const HelpRow = ({ helpText, links }: DocsTexts['footer']) => (
  <Stack direction={{ xs: 'column', md: 'row' }} sx={{ justifyContent: 'space-between', gap: 2 }}>
    <BodyText small>
      <TaggedText text={fill(helpText, { email: contactEmailAddress })} tags={helpLinks} />
    </BodyText>
    <Stack direction="row" sx={{ flexWrap: 'wrap', columnGap: 3, rowGap: 1 }}>
      {Object.entries(links).map(([page, label]) => (
        <TextLink key={page} href={`/${page}`} variant="body2" underline="hover">
          {label}
        </TextLink>
      ))}
    </Stack>
  </Stack>
)
