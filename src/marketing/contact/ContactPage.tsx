/*
 * Lays out the contact page around the form: a hero with mail and phone links, highlight cards,
 * direct contact details and answers to common questions. The translated texts contain
 * placeholders for company details, which are filled here before they reach the blocks. That keeps
 * addresses and phone numbers in companyDetails, out of the translations.
 */
import Handshake from '@mui/icons-material/Handshake'
import Storefront from '@mui/icons-material/Storefront'
import SupportAgent from '@mui/icons-material/SupportAgent'
import type { ReactNode } from 'react'
import { contactPageTexts } from '@/core/i18n/resources/en/landing.contactPage'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { GradientCardSection } from '../shared/blocks/GradientCardSection'
import { MarketingCard } from '../shared/blocks/MarketingCard'
import { MarketingHero } from '../shared/blocks/MarketingHero'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { PageMeta } from '../shared/blocks/PageMeta'
import { productPicture } from '../shared/blocks/productPictures'
import { BodyText, SectionHeader } from '../shared/blocks/SectionHeader'
import { faqSchema } from '../shared/blocks/structuredData'
import { TitleBadge } from '../shared/blocks/TitleBadge'
import { companyName, contactEmailAddress, contactPhone, mailbox, salesPhone } from '../shared/companyDetails'
import { closingBlobs, heroBlobs } from '../shared/contentLooks'
import { QuestionCards } from '../shared/QuestionCards'
import { ContactForm } from './ContactForm'
import { HeadquartersCard } from './HeadquartersCard'
import { localBusinessSchema } from './localBusinessSchema'

/**
 * The keys must match those of highlights.items in the texts. The loose string type means that the
 * compiler does not notice a mismatch; such a card would simply have no icon.
 */
const contactHighlightIcons: Record<string, ReactNode> = {
  sales: <Storefront />,
  partnerships: <Handshake />,
  support: <SupportAgent />,
}

/**
 * The phone placeholder stands for salesPhone here, whereas the hero's second button fills the
 * same placeholder from contactPhone. A text moved between the two places would show a different
 * constant.
 */
const withDetails = (text: string) =>
  fill(text, { company: companyName, email: contactEmailAddress, phone: salesPhone })

/**
 * The filled description is passed after the spread of meta, because the later prop wins; the
 * other way round, the raw placeholders would reach the metadata. The phone link drops hyphens
 * from the number, so 555-0100 would become 5550100, while its label keeps them for reading.
 */
export function ContactPage() {
  const { meta, hero, highlights, direct, faq } = useTexts(contactPageTexts)
  // Cards appear in the order in which the texts list them, as Object.entries keeps the order of
  // such keys.
  const cards = Object.entries(highlights.items).map(([key, item]) => ({
    ...item,
    icon: contactHighlightIcons[key],
  }))
  // Filled once and used twice, so the structured data and the visible cards give the same
  // answers.
  const questions = faq.items.map(({ question, answer }) => ({ question, answer: withDetails(answer) }))
  return (
    <>
      <PageMeta
        {...meta}
        description={withDetails(meta.description)}
        path="/contact"
        image="/og/contact.jpg"
        schema={[localBusinessSchema, faqSchema(questions)]}
      />
      <MarketingHero
        titleBadge={<TitleBadge icon={<SupportAgent />} title={hero.badge.overline} subtitle={hero.badge.title} />}
        eyebrow={hero.eyebrow}
        title={hero.title}
        subtitle={hero.subtitle}
        primaryCTA={{ ...hero.primaryCta, href: `mailto:${mailbox('sales')}` }}
        secondaryCTA={{
          label: fill(hero.secondaryCta.label, { phone: contactPhone }),
          href: `tel:${contactPhone.replaceAll('-', '')}`,
        }}
        media={productPicture('automation-journey', hero.mediaAlt)}
        blobs={heroBlobs()}
      />
      <GradientCardSection
        eyebrow={highlights.eyebrow}
        title={highlights.title}
        subtitle={highlights.subtitle}
        cards={cards}
        onPaper
      />
      <MarketingSection narrow>
        <ContactForm />
        <MarketingCard title={direct.title} level="h2" centered>
          {direct.lines.map((line) => (
            <BodyText key={line}>{withDetails(line)}</BodyText>
          ))}
        </MarketingCard>
        <HeadquartersCard />
      </MarketingSection>
      <MarketingSection tone="tinted" blobs={closingBlobs()}>
        <SectionHeader eyebrow={faq.title} title="Need quick answers?" />
        <QuestionCards entries={questions} perRow={3} />
      </MarketingSection>
    </>
  )
}
