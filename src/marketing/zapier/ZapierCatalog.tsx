/*
 * Lists the Zapier triggers and actions in a grid of cards. There is one card for each event group
 * in the page data, then a single card for the actions, and both kinds draw their rows with
 * NamedRow. The helpers are constants declared below the catalog; that works because they are read
 * at render time, when the module has finished loading.
 */
import AutoAwesomeOutlined from '@mui/icons-material/AutoAwesomeOutlined'
import BoltOutlined from '@mui/icons-material/BoltOutlined'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { CardGrid } from '../shared/blocks/CardGrid'
import { CheckListItem, PlainList } from '../shared/blocks/CheckListItem'
import { MarketingCard } from '../shared/blocks/MarketingCard'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { BodyText, SectionHeader } from '../shared/blocks/SectionHeader'
import { Tag } from '../shared/blocks/Tag'
import { zapierActions, zapierEventCaptions, zapierEventGroups } from './zapierPageData'

/** Every event that Korvanta sends, group by group, and the actions that it takes in. */
export const ZapierCatalog = () => (
  <MarketingSection>
    <Stack sx={{ gap: 1, maxWidth: 800 }}>
      <SectionHeader
        title="What's live right now"
        subtitle="These triggers and actions are already in your workspace’s Zapier panel."
        align="start"
      />
      <BodyText small>
        Zapier is your layer for automation and analytics. QuickBooks and Xero stay the system of record for accounting
        journals.
      </BodyText>
    </Stack>
    <CardGrid columns={{ md: 2 }}>
      {zapierEventGroups.map(({ title, emoji, body, items }) => (
        <MarketingCard key={title} icon={<Kind>Trigger</Kind>} title={`${emoji} ${title}`} body={body}>
          <PlainList>
            {items.map((name) => (
              <NamedRow key={name} icon={<BoltOutlined />} name={name} caption={zapierEventCaptions[name]} />
            ))}
          </PlainList>
        </MarketingCard>
      ))}
      <MarketingCard
        icon={<Kind>Actions</Kind>}
        title="Zapier → Korvanta (live actions)"
        body="With your workspace’s Zapier API key, Zapier can create or update core records through these calls."
      >
        <PlainList>
          {zapierActions.map(({ title, desc }) => (
            <NamedRow key={title} icon={<AutoAwesomeOutlined />} name={title} caption={desc} />
          ))}
        </PlainList>
      </MarketingCard>
    </CardGrid>
  </MarketingSection>
)

/**
 * Sits in the icon slot of a card. With flex set to none the tag keeps its natural width and is
 * not squeezed by a long title beside it.
 */
const Kind = ({ children }: { children: string }) => (
  <Stack sx={{ flex: 'none' }}>
    <Tag>{children}</Tag>
  </Stack>
)

/**
 * The font family is needed even on a code element, because Typography sets its own. With a 16px
 * root the name is about 12.5px high on a phone and 14px from sm up.
 */
const nameLook = {
  color: 'text.primary',
  fontFamily: 'ui-monospace, monospace',
  fontSize: { xs: '0.78rem', sm: '0.875rem' },
  fontWeight: 600,
}

/**
 * A missing caption leaves just the name. Among the events "payroll.details" has a caption, while
 * "booking.created" looks up undefined and gets none. The code element is inline and the caption
 * is a paragraph, so the caption starts on its own line.
 */
const NamedRow = ({ icon, name, caption }: { icon: ReactNode; name: string; caption?: string }) => (
  <CheckListItem
    icon={icon}
    text={
      <>
        <Typography component="code" sx={nameLook}>
          {name}
        </Typography>
        {caption && <Typography sx={{ fontSize: '0.875rem', lineHeight: 1.5 }}>{caption}</Typography>}
      </>
    }
  />
)
