/*
 * Puts together the public status page at /status: the hero, three highlighted core components,
 * the detail sections and the contact cards. Both headlines come from statusHeadline but judge
 * different lists: the hero looks at every component, the highlighted section only at the core
 * ones. A degraded payroll component would therefore change the hero to "Status Update" and leave
 * the core headline as it is. The states are imported constants, so rendering waits for no
 * request.
 */
import CreditCard from '@mui/icons-material/CreditCard'
import EventAvailable from '@mui/icons-material/EventAvailable'
import MonitorHeart from '@mui/icons-material/MonitorHeart'
import Divider from '@mui/material/Divider'
import { useTheme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { EnglishOnly } from '@/marketing/shared/blocks/EnglishOnly'
import { GradientCardSection } from '@/marketing/shared/blocks/GradientCardSection'
import { MarketingHero } from '@/marketing/shared/blocks/MarketingHero'
import { MarketingSection } from '@/marketing/shared/blocks/MarketingSection'
import { PageMeta } from '@/marketing/shared/blocks/PageMeta'
import { productPicture } from '@/marketing/shared/blocks/productPictures'
import { TitleBadge } from '@/marketing/shared/blocks/TitleBadge'
import { closingBlobs, heroBlobs } from '@/marketing/shared/contentLooks'
import { Paragraphs, TitledSection } from '@/marketing/shared/TitledSection'
import { StatusContacts } from './StatusContacts'
import { StatusDetails } from './StatusDetails'
import { feedCta, subscribeCta } from './statusLinks'
import { statusComponents, statusHeadline } from './statusTables'

/**
 * The og texts are given separately from the title and description above them, so a change of
 * wording has to be made in both.
 */
const statusPageMeta = {
  title: 'Korvanta Status | System Availability',
  description: 'The status of Korvanta’s booking, payroll, HR, websites and integrations.',
  path: '/status',
  image: '/og/status.jpg',
  og: { title: 'Korvanta System Status', description: 'An overview of platform health and recent incidents.' },
}

/**
 * Paired by position with the first entries of statusComponents: dashboard, booking, payments.
 * Reordering that table changes which components count as core and which icon each one gets.
 */
const coreIcons = [MonitorHeart, EventAvailable, CreditCard]
/**
 * The number of icons sets the number of core components, three at present; a fourth icon would
 * bring in the payroll entry.
 */
const coreComponents = statusComponents.slice(0, coreIcons.length)

const about = [
  'This page reports the availability of booking, payments, HR and integrations. Its states and figures change with each release of Korvanta.',
]

/**
 * The badge needs an actual color value, taken from the theme, while the blobs are given the
 * palette path 'success.main'.
 */
export function StatusPage() {
  const theme = useTheme()
  // The optional access covers a table with fewer entries than there are icons; such a card would
  // keep its icon but have no title or description.
  const cards = coreIcons.map((Icon, index) => ({
    icon: <Icon />,
    title: coreComponents[index]?.name,
    description: coreComponents[index]?.description,
  }))
  return (
    <EnglishOnly>
      <PageMeta {...statusPageMeta} />
      <MarketingHero
        titleBadge={
          <TitleBadge
            round
            icon={<MonitorHeart />}
            color={theme.palette.success.main}
            title="Platform health"
            subtitle="Availability & updates"
          />
        }
        eyebrow="Status"
        title={statusHeadline(statusComponents, 'All Systems Operational')}
        subtitle="Platform health, past incidents and planned maintenance for booking, payroll, websites and integrations."
        primaryCTA={subscribeCta}
        secondaryCTA={feedCta}
        media={productPicture('platform-automation', 'Korvanta status overview')}
        blobs={heroBlobs('success.main')}
      />
      <GradientCardSection
        eyebrow="Current focus"
        title={statusHeadline(coreComponents, 'All core systems operating normally')}
        subtitle="Dashboard access, bookings and payments come first, because your day depends on them."
        cards={cards}
        onPaper
        align="left"
      />
      <MarketingSection blobs={closingBlobs('success.main')}>
        <StatusDetails />
        <StatusContacts />
        <TitledSection title="About this page">
          <Paragraphs texts={about} />
        </TitledSection>
        <Divider />
        <Typography variant="caption" sx={{ color: 'text.secondary', textAlign: 'center' }}>
          When something goes wrong, we say so here. Bookmark this page.
        </Typography>
      </MarketingSection>
    </EnglishOnly>
  )
}
