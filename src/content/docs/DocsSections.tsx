/*
 * Lays out the body of the docs page as a column of sections, each with an id that a fragment can
 * point to. Wording comes from the texts prop, while order, links and statuses come from
 * docsTables; the two are joined here by key. Which accounting guide is open is held by
 * useDocsNavigation, and the accordions report back to it when they are toggled or have opened.
 */
import Stack from '@mui/material/Stack'
import type { ComponentProps } from 'react'
import { StatusChip } from '@/core/ui/StatusChip'
import { BulletList } from '@/marketing/shared/BulletList'
import { CardGrid } from '@/marketing/shared/blocks/CardGrid'
import { MarketingCard } from '@/marketing/shared/blocks/MarketingCard'
import { BodyText } from '@/marketing/shared/blocks/SectionHeader'
import { Tag } from '@/marketing/shared/blocks/Tag'
import { QuestionCards } from '@/marketing/shared/QuestionCards'
import { TitledSection } from '@/marketing/shared/TitledSection'
import { PlainTable } from '../PlainTable'
import { AccountingGuideAccordion } from './AccountingGuideAccordion'
import { DocsSearch } from './DocsSearch'
import {
  accountingGuideConfigs,
  apiEndpoints,
  type DocsTexts,
  integrationStatuses,
  integrationStatusTones,
  releases,
} from './docsTables'
import { PayrollCoverage } from './PayrollCoverage'
import { anchorMargin } from './scrollToAnchor'
import { useDocsNavigation } from './useDocsNavigation'

/**
 * The sx comes after the spread, so it replaces an sx given by a caller. Without the margin a
 * browser's jump would put the heading at the very top edge of the window.
 */
const DocsSection = (props: ComponentProps<typeof TitledSection>) => <TitledSection {...props} sx={anchorMargin} />

/** Everything on the docs page that a fragment can name. */
export function DocsSections({ texts }: { texts: DocsTexts }) {
  const { gettingStarted, productGuides, accountingGuides, apiReference, integrations, faq, changelog } = texts
  // One id is held for the accordions together, so opening the Xero guide closes the QuickBooks
  // one. Both onChange and onOpened are needed: a toggle by the reader cancels the awaited scroll,
  // and the end of opening triggers it if it is still awaited.
  const { expandedGuide, toggleGuide, guideOpened } = useDocsNavigation()
  // The ids below are repeated as anchors in docsTables, and renaming one without the other breaks
  // its quick link. PayrollCoverage takes no texts, since its content is fixed English, and it
  // brings its own section and id.
  return (
    <>
      <PayrollCoverage />
      <DocsSection id="search">
        <DocsSearch texts={texts} />
      </DocsSection>
      <DocsSection id="getting-started" title={gettingStarted.title}>
        <ListCards cards={gettingStarted.cards} />
      </DocsSection>
      <DocsSection id="user-guides" title={productGuides.title}>
        <ListCards cards={productGuides.cards.map(({ title, highlights }) => ({ title, items: highlights }))} />
      </DocsSection>
      <DocsSection id="accounting-guides" title={accountingGuides.title} subtitle={accountingGuides.subtitle}>
        {accountingGuideConfigs.map(({ id, translationKey, ctaHref }) => (
          <AccountingGuideAccordion
            key={id}
            guide={{ id, ctaHref, ...accountingGuides.guides[translationKey] }}
            expanded={expandedGuide === id}
            onChange={(isOpen) => toggleGuide(id, isOpen)}
            onOpened={() => guideOpened(id)}
          />
        ))}
      </DocsSection>
      <DocsSection id="api-reference" title={apiReference.title}>
        <ApiReference {...apiReference} />
      </DocsSection>
      <DocsSection id="integrations" title={integrations.title} subtitle={integrations.description}>
        <Integrations {...integrations} />
      </DocsSection>
      <DocsSection id="faq" title={faq.title}>
        <QuestionCards entries={faq.items} perRow={2} />
      </DocsSection>
      <DocsSection id="changelog" title={changelog.title}>
        <CardGrid columns={{ md: 3 }}>
          {releases.map(({ key, version, date }) => (
            <MarketingCard key={key} lead={<Tag>{date}</Tag>} title={version}>
              <BulletList items={changelog.releases[key]} />
            </MarketingCard>
          ))}
        </CardGrid>
      </DocsSection>
    </>
  )
}

/**
 * Serves both getting started and the product guides, whose highlights are renamed to items first.
 * Titles are the React keys, so two cards in one list must not share a title.
 */
const ListCards = ({ cards }: { cards: { title: string; items: string[] }[] }) => (
  <CardGrid columns={{ md: 3 }}>
    {cards.map(({ title, items }) => (
      <MarketingCard key={title} title={title}>
        <BulletList items={items} />
      </MarketingCard>
    ))}
  </CardGrid>
)

function ApiReference({ title, tableHeaders, tip, comingSoon }: DocsTexts['apiReference']) {
  // With no endpoints listed, a single card with the coming soon text replaces both the table and
  // its tip.
  if (apiEndpoints.length === 0) return <MarketingCard body={comingSoon} />
  // The cells must stand in the same order as the headers in the texts, because they are matched
  // by position. The code element needs a key since it sits in an array.
  const rows = apiEndpoints.map(({ category, method, path, summary }) => [
    category,
    method,
    <code key={path}>{path}</code>,
    summary,
  ])
  // Object.values gives the headers in the order in which the texts declare them, so reordering
  // those keys would put headings over the wrong columns.
  return (
    <Stack sx={{ gap: 1.5 }}>
      <PlainTable label={title} headers={Object.values(tableHeaders)} rows={rows} minWidth={860} />
      <BodyText small>{tip}</BodyText>
    </Stack>
  )
}

/**
 * Cards follow the order of integrationStatuses. The status picks both the translated label and
 * the chip's color, so beta gives the beta label in the warning tone.
 */
const Integrations = ({ items, statusLabels }: DocsTexts['integrations']) => (
  <CardGrid columns={{ md: 3 }}>
    {integrationStatuses.map(({ key, status }) => (
      <MarketingCard
        key={key}
        lead={
          <div>
            <StatusChip label={statusLabels[status]} color={integrationStatusTones[status]} />
          </div>
        }
        title={items[key].name}
        body={items[key].details}
      />
    ))}
  </CardGrid>
)
