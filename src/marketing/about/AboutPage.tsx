/*
 * Puts together the public about page: head data, hero, value cards, then the company story and
 * the global operations sections. The wording comes from one set of texts, which the two later
 * sections read again for themselves, so nothing is passed down to them. The hero's buttons depend
 * on CompanyStory, which carries the ids they jump to.
 */
import AutoAwesome from '@mui/icons-material/AutoAwesome'
import FavoriteBorder from '@mui/icons-material/FavoriteBorder'
import Groups from '@mui/icons-material/Groups'
import Public from '@mui/icons-material/Public'
import SupportAgent from '@mui/icons-material/SupportAgent'
import Timeline from '@mui/icons-material/Timeline'
import Verified from '@mui/icons-material/Verified'
import type { ReactNode } from 'react'
import { aboutPageTexts } from '@/core/i18n/resources/en/landing.aboutPage'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { GradientCardSection } from '../shared/blocks/GradientCardSection'
import { MarketingHero } from '../shared/blocks/MarketingHero'
import { PageMeta } from '../shared/blocks/PageMeta'
import { productPicture } from '../shared/blocks/productPictures'
import { TitleBadge } from '../shared/blocks/TitleBadge'
import { companyName } from '../shared/companyDetails'
import { heroBlobs } from '../shared/contentLooks'
import { CompanyStory } from './CompanyStory'
import { GlobalOperations } from './GlobalOperations'

/**
 * Keyed like intro.values in the texts. The string index type does not catch a mismatch: a value
 * added there under a new key simply gets a card with an undefined icon.
 */
const aboutPillarIcons: Record<string, ReactNode> = {
  design: <Groups />,
  unify: <Timeline />,
  trust: <FavoriteBorder />,
  global: <Public />,
  secure: <Verified />,
  partner: <SupportAgent />,
}

/**
 * Only texts passed through here get the company's name; the hero's title and the intro's texts
 * are used as they stand.
 */
const withCompany = (text: string) => fill(text, { company: companyName })

export function AboutPage() {
  const { meta, hero, intro } = useTexts(aboutPageTexts)
  // Cards follow the order of the keys in the texts. The icon comes after the spread, so it would
  // win over an icon field in the text.
  const cards = Object.entries(intro.values).map(([key, value]) => ({ ...value, icon: aboutPillarIcons[key] }))
  // '#leadership' and '#careers' must match section ids in CompanyStory. In og, the filled title
  // has to follow the spread, or the unfilled one would replace it.
  return (
    <>
      <PageMeta
        title={withCompany(meta.title)}
        description={withCompany(meta.description)}
        path="/about"
        image="/og/about.jpg"
        og={{ ...meta.og, title: withCompany(meta.og.title) }}
      />
      <MarketingHero
        titleBadge={<TitleBadge icon={<AutoAwesome />} title={hero.badge.overline} subtitle={hero.badge.title} />}
        eyebrow={hero.eyebrow}
        title={hero.title}
        subtitle={withCompany(hero.subtitle)}
        primaryCTA={{ ...hero.primaryCta, to: '#leadership' }}
        secondaryCTA={{ ...hero.secondaryCta, to: '#careers' }}
        media={productPicture('team-collage', hero.mediaAlt)}
        blobs={heroBlobs()}
      />
      <GradientCardSection
        eyebrow={intro.eyebrow}
        title={intro.title}
        subtitle={intro.subtitle}
        cards={cards}
        onPaper
      />
      <CompanyStory />
      <GlobalOperations />
    </>
  )
}
