/*
 * Draws the opening panel of a landing page from a hero record, and exports the button pair that
 * `LandingClosing` reuses. Badge, subtitle and body are left out when the record lacks them, while
 * the title is rendered as the page's `h1`, so a page should use one hero.
 */
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { BrandPanel } from '../shared/blocks/BrandPanel'
import { ButtonRow } from '../shared/blocks/ButtonRow'
import { CheckList } from '../shared/blocks/CheckListItem'
import { Columns } from '../shared/blocks/Columns'
import { CtaButton } from '../shared/blocks/CtaButton'
import type { Blob } from '../shared/blocks/FloatingBlob'
import { heroTitleLook } from '../shared/blocks/looks'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { inAppCta, type LinkRecord } from '../shared/blocks/marketingCta'
import { BodyText } from '../shared/blocks/SectionHeader'
import { Tag } from '../shared/blocks/Tag'
import type { LandingHeroRecord } from './landingRecords'

interface Props {
  hero: LandingHeroRecord
  blobs?: Blob[]
  /** Beside the texts. */
  media?: ReactNode
  /** Under the buttons. */
  children?: ReactNode
}

/**
 * The shared look is spread first, so the font sizes and the wrapping set here win over it.
 */
const titleLook = { ...heroTitleLook, fontSize: { xs: '2rem', sm: '2.4rem', md: '3.2rem' }, textWrap: 'balance' }

export function LandingHero({ hero, blobs, media, children }: Props) {
  // Built once because both layouts below use it: alone, or as the first column beside `media`.
  const texts = (
    <Stack sx={{ gap: 2.5, maxWidth: 800 }}>
      {hero.badge && <Tag>{hero.badge}</Tag>}
      <Typography component="h1" sx={titleLook}>
        {hero.title}
      </Typography>
      {hero.subtitle && <Typography sx={{ fontSize: { md: '1.2rem' } }}>{hero.subtitle}</Typography>}
      {hero.body && <BodyText>{hero.body}</BodyText>}
      <CheckList items={hero.bullets} />
      <PanelButtons primary={hero.primaryCta} secondary={hero.secondaryCta} />
      {children}
    </Stack>
  )
  // With `media` the columns share the width 7 to 5; without it the texts stand directly in the
  // panel, limited by their own `maxWidth`.
  return (
    <MarketingSection compact>
      <BrandPanel blobs={blobs}>
        {media ? (
          <Columns ratio={[7, 5]}>
            {texts}
            {media}
          </Columns>
        ) : (
          texts
        )}
      </BrandPanel>
    </MarketingSection>
  )
}

interface ButtonsProps {
  /**
   * A missing link drops its button, and the other one still shows.
   */
  primary?: LinkRecord
  secondary?: LinkRecord
  /**
   * Reaches the second button only; the first has its arrow instead.
   */
  secondaryIcon?: ReactNode
  centered?: boolean
}

/** The two large buttons of a colored panel. */
export const PanelButtons = ({ primary, secondary, secondaryIcon, centered }: ButtonsProps) => (
  <ButtonRow centered={centered}>
    {primary && <CtaButton cta={inAppCta(primary)} color="secondary" size="large" arrow />}
    {secondary && <CtaButton cta={inAppCta(secondary)} variant="outlined" size="large" endIcon={secondaryIcon} />}
  </ButtonRow>
)
