/*
 * Builds the public help page for connecting a domain, from the header through the steps, reasons,
 * troubleshooting and questions to an offer of help. Most longer lists come from
 * domainsHelpContent and are mapped onto cards here, while headings and short texts are written in
 * place. The page holds no state and makes no request of its own. Its sections are constants
 * declared below the page component, which works because they are first read when it renders.
 */
import AltRoute from '@mui/icons-material/AltRoute'
import BoltOutlined from '@mui/icons-material/BoltOutlined'
import Language from '@mui/icons-material/Language'
import LockOutlined from '@mui/icons-material/LockOutlined'
import Stack from '@mui/material/Stack'
import { CodeBlock } from '@/core/ui/CodeBlock'
import { BrandPanel } from '@/marketing/shared/blocks/BrandPanel'
import { ButtonRow } from '@/marketing/shared/blocks/ButtonRow'
import { CardGrid } from '@/marketing/shared/blocks/CardGrid'
import { CtaButton } from '@/marketing/shared/blocks/CtaButton'
import { EnglishOnly } from '@/marketing/shared/blocks/EnglishOnly'
import { IconTile } from '@/marketing/shared/blocks/IconTile'
import { hairline } from '@/marketing/shared/blocks/looks'
import { MarketingCard } from '@/marketing/shared/blocks/MarketingCard'
import { MarketingSection } from '@/marketing/shared/blocks/MarketingSection'
import { PageMeta } from '@/marketing/shared/blocks/PageMeta'
import { BodyText, SectionHeader } from '@/marketing/shared/blocks/SectionHeader'
import { Tag } from '@/marketing/shared/blocks/Tag'
import { QuestionCards } from '@/marketing/shared/QuestionCards'
import { DOMAIN_DOCS_PATH } from '../domainLinks'
import {
  domainConnectSteps,
  domainHelpFaq,
  domainsHelpIntro,
  domainsHelpMeta,
  domainsHowTo,
  domainTroubleshooting,
  forwardingChecklist,
  forwardingReasons,
  siteAddressOf,
} from './domainsHelpContent'

/**
 * Looked up by the `key` of a forwarding reason. The reasons are declared `as const`, so a reason
 * with a key that has no icon here is a type error.
 */
const reasonIcons = { slug: <AltRoute />, ssl: <LockOutlined />, downtime: <BoltOutlined /> }

/**
 * domainsHowTo goes into the metadata as a schema and isn't drawn, so a change to its steps
 * doesn't show in the visible cards. The troubleshooting entries are spread into the card, which
 * makes their field names its props.
 */
export const DomainsHelpPage = () => (
  <EnglishOnly>
    <PageMeta {...domainsHelpMeta} schema={domainsHowTo} />
    <MarketingSection tone="tinted" sx={{ borderBottom: hairline }}>
      <SectionHeader
        level="h1"
        eyebrow={<Tag icon={<Language />}>Domains</Tag>}
        title="Connect Your GoDaddy Domain to Korvanta"
        subtitle={domainsHelpIntro}
      />
      <ButtonRow centered>
        <CtaButton cta={{ label: 'Open Website Settings', to: '/manager/website' }} size="large" />
      </ButtonRow>
    </MarketingSection>
    <ForwardingSteps />
    <AutomaticSetup />
    <WhyForwarding />
    <MarketingSection tone="paper">
      <SectionHeader title="Troubleshooting" small />
      <CardGrid columns={{ md: 3 }}>
        {domainTroubleshooting.map((card) => (
          <MarketingCard key={card.title} {...card} />
        ))}
      </CardGrid>
    </MarketingSection>
    <MarketingSection narrow>
      <SectionHeader eyebrow="FAQs" title="Common domain questions" small />
      <QuestionCards entries={domainHelpFaq} perRow={1} />
    </MarketingSection>
    <HandsOnHelp />
  </EnglishOnly>
)

/**
 * This section has no header of its own, so its two cards take level h2 and follow the page's h1
 * without a gap in the outline. The angle brackets in '<your-slug>' stand inside a string, so
 * React prints them as text and reads no tag.
 */
const ForwardingSteps = () => (
  <MarketingSection>
    <CardGrid columns={{ md: 2 }}>
      <MarketingCard
        level="h2"
        lead={<Tag>Step 1</Tag>}
        title="Find your slug"
        body="Open Website & Domain in your manager dashboard. Your slug is the last part of the address under “Public URL”."
      >
        <CodeBlock>{siteAddressOf('<your-slug>')}</CodeBlock>
      </MarketingCard>
      <MarketingCard
        level="h2"
        lead={<Tag>Step 2</Tag>}
        title="Configure GoDaddy forwarding"
        points={forwardingChecklist}
      />
    </CardGrid>
  </MarketingSection>
)

/**
 * The numbers come from the position in domainConnectSteps: index 0 becomes Step 1 and index 3
 * Step 4. Reordering the list therefore renumbers the page, and each title has to stay unique
 * because it is the React key.
 */
const AutomaticSetup = () => (
  <MarketingSection tone="paper">
    <SectionHeader
      eyebrow="Automatic setup"
      title="GoDaddy Domain Connect (no manual DNS)"
      subtitle="For a domain at GoDaddy, Korvanta creates the TXT and CNAME records and starts SSL for you. Use the automatic connect button in your domain settings and follow these steps."
      small
    />
    <CardGrid columns={{ md: 2 }}>
      {domainConnectSteps.map(({ title, description }, index) => (
        <MarketingCard key={title} lead={<Tag>Step {index + 1}</Tag>} title={title} body={description} />
      ))}
    </CardGrid>
  </MarketingSection>
)

/**
 * A reason's `key` does two jobs, as the React key and as the name of its icon. Renaming one in
 * the content means renaming it in reasonIcons as well.
 */
const WhyForwarding = () => (
  <MarketingSection>
    <SectionHeader
      title="Why forwarding?"
      subtitle="Forwarding is the fallback for those who do not change DNS. With masking, your site stands in a frame, where it shows no header, menu or footer."
      small
    />
    <CardGrid columns={{ md: 3 }}>
      {forwardingReasons.map(({ key, title, body }) => (
        <MarketingCard key={key} lead={<IconTile>{reasonIcons[key]}</IconTile>} title={title} body={body} />
      ))}
    </CardGrid>
  </MarketingSection>
)

/**
 * Both buttons lead to paths within the app. The documentation path is the shared constant from
 * domainLinks, so this link moves along when that changes.
 */
const HandsOnHelp = () => (
  <MarketingSection>
    <BrandPanel>
      <Stack sx={{ alignItems: 'center', gap: 3, textAlign: 'center' }}>
        <SectionHeader title="Need hands-on help?" small />
        <BodyText>
          Our rollout team can confirm your slug, guide you through GoDaddy, or scope custom domain and SSL support.
        </BodyText>
        <ButtonRow centered>
          <CtaButton cta={{ label: 'Talk to support', to: '/contact' }} size="large" />
          <CtaButton cta={{ label: 'Open documentation', to: DOMAIN_DOCS_PATH }} variant="outlined" size="large" />
        </ButtonRow>
      </Stack>
    </BrandPanel>
  </MarketingSection>
)
