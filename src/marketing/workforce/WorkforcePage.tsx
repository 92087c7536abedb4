/*
 * Lays out the workforce page from top to bottom: metadata, hero with two buttons, capability
 * cards and a closing band. The wording comes mostly from the page data module, whose records are
 * spread straight into the blocks, so their keys have to match the prop names of those blocks.
 */
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { IconPointsCard } from '../landing/IconPointsCard'
import { ButtonRow } from '../shared/blocks/ButtonRow'
import { CardGrid } from '../shared/blocks/CardGrid'
import { ClosingCtaBand } from '../shared/blocks/ClosingCtaBand'
import { CtaButton } from '../shared/blocks/CtaButton'
import { EnglishOnly } from '../shared/blocks/EnglishOnly'
import { heroTitleLook } from '../shared/blocks/looks'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { PageMeta } from '../shared/blocks/PageMeta'
import { Tag } from '../shared/blocks/Tag'
import {
  workforceCapabilities,
  workforceClosingBand,
  workforceHeroText,
  workforceHeroTitle,
  workforceMeta,
  workforceSchema,
} from './workforcePageData'

/**
 * The cards are given level h2 because their section has no heading of its own; with a lower level
 * the outline would jump past h2 after the h1. That section also sets its vertical padding to 0 at
 * both xs and md, leaving the gap to its neighbours.
 */
export const WorkforcePage = () => (
  <EnglishOnly>
    <PageMeta {...workforceMeta} schema={workforceSchema} />
    <MarketingSection>
      <Stack sx={{ gap: 2.5 }}>
        <Tag>Workforce</Tag>
        <Typography component="h1" sx={heroTitleLook}>
          {workforceHeroTitle}
        </Typography>
        <Typography sx={{ maxWidth: 720, color: 'text.secondary', fontSize: { md: '1.2rem' } }}>
          {workforceHeroText}
        </Typography>
        <ButtonRow>
          <CtaButton cta={{ label: 'Start free', href: '/register', target: '_self' }} size="large" />
          <CtaButton
            cta={{ label: 'Request a walkthrough', href: '/contact', target: '_self' }}
            variant="outlined"
            size="large"
          />
        </ButtonRow>
      </Stack>
    </MarketingSection>
    <MarketingSection sx={{ py: { xs: 0, md: 0 } }}>
      <CardGrid columns={{ md: 2 }}>
        {workforceCapabilities.map((capability) => (
          <IconPointsCard key={capability.title} {...capability} level="h2" />
        ))}
      </CardGrid>
    </MarketingSection>
    <ClosingCtaBand {...workforceClosingBand} />
  </EnglishOnly>
)
