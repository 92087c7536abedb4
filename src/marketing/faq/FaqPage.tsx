/*
 * Lays out the FAQ page from faqTopics: a tinted heading, one section for each topic, and a
 * closing part with an email button and a support button. The same list also feeds the structured
 * data, so a question is edited in one place for both. Topic joins an entry of the list to its
 * icon by key and hands the questions to FaqList.
 */
import Campaign from '@mui/icons-material/Campaign'
import HelpOutlined from '@mui/icons-material/HelpOutlined'
import IntegrationInstructions from '@mui/icons-material/IntegrationInstructions'
import Palette from '@mui/icons-material/PaletteOutlined'
import Payments from '@mui/icons-material/Payments'
import Public from '@mui/icons-material/Public'
import RequestQuote from '@mui/icons-material/RequestQuote'
import SupportAgent from '@mui/icons-material/SupportAgent'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { ButtonRow } from '../shared/blocks/ButtonRow'
import { CtaButton } from '../shared/blocks/CtaButton'
import { EnglishOnly } from '../shared/blocks/EnglishOnly'
import { FaqList } from '../shared/blocks/FaqList'
import { IconTile } from '../shared/blocks/IconTile'
import { cardTitleLook, hairline } from '../shared/blocks/looks'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { PageMeta } from '../shared/blocks/PageMeta'
import { BodyText, SectionHeader } from '../shared/blocks/SectionHeader'
import { faqSchema } from '../shared/blocks/structuredData'
import { Tag } from '../shared/blocks/Tag'
import { administrationMailLink, contactEmailAddress } from '../shared/companyDetails'
import { type FaqTopic, faqTopics } from './faqTopics'

/**
 * The topics are flattened into one list in page order, because the schema is made from questions
 * and answers without their grouping. This runs once, when the module loads.
 */
const faqPageMeta = {
  title: 'Korvanta FAQ',
  description:
    'Answers about the Korvanta website builder, domains, marketing automation, Stripe tax automation and payroll coverage.',
  path: '/faq',
  schema: faqSchema(faqTopics.flatMap(({ items }) => items)),
}

/**
 * The Record type demands an icon for each key of FaqTopic, so a new key without one fails to
 * compile rather than showing an empty tile.
 */
const topicIcons: Record<FaqTopic['key'], ReactNode> = {
  website: <Palette />,
  marketing: <Campaign />,
  domains: <Public />,
  tax: <RequestQuote />,
  integrations: <IntegrationInstructions />,
  payroll: <Payments />,
}

export const FaqPage = () => (
  <EnglishOnly>
    <PageMeta {...faqPageMeta} />
    <MarketingSection tone="tinted" sx={{ borderBottom: hairline }}>
      <SectionHeader
        level="h1"
        eyebrow={<Tag icon={<HelpOutlined />}>Frequently Asked Questions</Tag>}
        title="Answers for every Korvanta rollout"
        subtitle="Websites, campaigns, domains, checkout and tax, integrations and payroll, in plain words."
      />
    </MarketingSection>
    <MarketingSection narrow>
      {faqTopics.map((topic) => (
        <Topic key={topic.key} topic={topic} />
      ))}
      <Divider />
      <SectionHeader
        title="Still need help?"
        subtitle="Our specialists can walk you through a DNS change, a campaign, your tax setup or an unusual payroll."
        small
      />
      <ButtonRow centered>
        <CtaButton
          cta={{ label: `Email ${contactEmailAddress}`, href: administrationMailLink }}
          startIcon={<SupportAgent />}
        />
        <CtaButton
          cta={{ label: 'Visit the Help Center' }}
          href="/client/support"
          variant="outlined"
          startIcon={<Public />}
        />
      </ButtonRow>
    </MarketingSection>
  </EnglishOnly>
)

/**
 * The answers separate their paragraphs with line breaks, which HTML would fold into single
 * spaces. The pre-line setting keeps them, and as white-space is inherited, setting it on the
 * section is enough to reach the text inside FaqList. The button needs its own alignSelf because a
 * Stack stretches its children to the full width by default.
 */
const Topic = ({ topic }: { topic: FaqTopic }) => (
  <Stack component="section" sx={{ gap: 2.5, whiteSpace: 'pre-line' }}>
    <Stack direction="row" sx={{ alignItems: 'center', gap: 2 }}>
      <IconTile round>{topicIcons[topic.key]}</IconTile>
      <div>
        <Typography component="h2" sx={{ ...cardTitleLook, fontSize: '1.5rem' }}>
          {topic.title}
        </Typography>
        <BodyText small>{topic.description}</BodyText>
      </div>
    </Stack>
    <FaqList entries={topic.items} collapsible />
    <CtaButton cta={topic.cta} variant="text" arrow sx={{ alignSelf: 'start' }} />
  </Stack>
)
