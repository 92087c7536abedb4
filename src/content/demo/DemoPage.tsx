/*
 * Builds the demo page from settings that are read once, when the module loads. The account, the
 * app package and the videos are independent of each other: each may be missing, and then the
 * parts that need it are left out. With an account the page offers sign-in, credentials and a
 * quick start; without one it turns to a free trial and a talk with the team. The page is wrapped
 * in `EnglishOnly`, as its texts are written here rather than looked up.
 */
import Android from '@mui/icons-material/Android'
import Download from '@mui/icons-material/Download'
import Login from '@mui/icons-material/Login'
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { publicWebUrl } from '@/core/hosts/origins'
import { ButtonRow } from '@/marketing/shared/blocks/ButtonRow'
import { CtaButton } from '@/marketing/shared/blocks/CtaButton'
import { EnglishOnly } from '@/marketing/shared/blocks/EnglishOnly'
import type { Blob } from '@/marketing/shared/blocks/FloatingBlob'
import { MarketingCard } from '@/marketing/shared/blocks/MarketingCard'
import { MarketingSection } from '@/marketing/shared/blocks/MarketingSection'
import { PageMeta } from '@/marketing/shared/blocks/PageMeta'
import { SectionHeader } from '@/marketing/shared/blocks/SectionHeader'
import { schemaRecord } from '@/marketing/shared/blocks/structuredData'
import { Tag } from '@/marketing/shared/blocks/Tag'
import { CredentialsCard } from './CredentialsCard'
import { DemoVideos } from './DemoVideos'
import { demoSettings } from './demoSettings'
import { QuickStartCard } from './QuickStartCard'

/**
 * Stands outside the component because nothing in it depends on the settings, so the title and
 * description are the same with or without a demo account. The path appears twice, in `path` and
 * in the schema's `url`, and the two must agree.
 */
const demoPageMeta = {
  title: 'Korvanta Demo Login | Test the Manager Dashboard',
  description:
    'Use the shared manager account to explore scheduling, payroll, compliance, automation and the Zapier, QuickBooks and Xero integrations.',
  path: '/demo',
  image: '/og/demo.jpg',
  og: {
    title: 'Korvanta Demo Login',
    description: 'A quick start for trying the manager dashboard with demo data and automations.',
  },
  schema: schemaRecord('WebPage', {
    name: 'Korvanta Demo Login',
    description: 'A step-by-step guide to test-driving the manager dashboard with a preconfigured staging account.',
    url: publicWebUrl('/demo'),
  }),
}

/**
 * Negative offsets push the shapes partly beyond the corners of the section, one at the top left
 * and one at the bottom right, and the low opacity keeps the text above them readable.
 */
const blobs: Blob[] = [
  { color: 'primary.main', size: 1200, opacity: 0.12, duration: 32, sx: { top: -260, left: -240 } },
  { color: 'secondary.main', size: 960, opacity: 0.1, duration: 28, sx: { bottom: -280, right: -180 } },
]

/** Above the chat assistant's button, which has the corner itself. */
const floating = { position: 'fixed', right: { xs: 16, md: 32 }, bottom: { xs: 84, md: 96 }, zIndex: 10, boxShadow: 6 }

/**
 * Being read at module level, these values cannot change while the page is open. `account` is
 * either complete or undefined, so a plain truth test is enough below. `appPackage` is an empty
 * string when there is no address, which is falsy and renders nothing.
 */
const { account, environmentLabel, appPackage, videos } = demoSettings

/**
 * Shared by the button at the top and the card further down, so that both open the package with
 * the same `rel`. It uses `href`, where the links to pages of this site use `to`.
 */
const packageCta = (label: string, href: string) => ({ label, href, rel: 'noopener noreferrer' })

/**
 * `account` is tested in several places that must stay in step: tag, title, subtitle, main button,
 * the two cards and the floating button. The subtitle's two openings both run on into the same
 * list of topics, so each has to end where "scheduling, time tracking" can follow. The videos are
 * tested by length, since an empty array is truthy.
 */
export const DemoPage = () => (
  <EnglishOnly>
    <PageMeta {...demoPageMeta} />
    <MarketingSection blobs={blobs}>
      <Stack sx={{ gap: 3 }}>
        <SectionHeader
          level="h1"
          eyebrow={account && <Tag upperCase>Test drive · {environmentLabel}</Tag>}
          title={account ? 'Try the manager dashboard in minutes' : 'See the manager dashboard at work'}
          subtitle={`${account ? 'Sign in to the shared demo account, and explore' : 'Start a free trial with data of your own, or let our team show you'} scheduling, time tracking, payroll, compliance, Zapier automations and accounting exports from end to end.`}
        />
        <ButtonRow centered>
          {account ? (
            <CtaButton cta={{ label: 'Go to login', to: '/login' }} size="large" startIcon={<Login />} />
          ) : (
            <CtaButton cta={{ label: 'Start Free Trial', to: '/register' }} size="large" />
          )}
          <CtaButton cta={{ label: 'Talk to our rollout team', to: '/contact' }} size="large" variant="outlined" />
          {appPackage && (
            <CtaButton
              cta={packageCta('Download Android APK', appPackage)}
              size="large"
              variant="outlined"
              color="secondary"
              startIcon={<Android />}
            />
          )}
        </ButtonRow>
      </Stack>
      {account && (
        <Box sx={{ display: 'grid', gridTemplateColumns: { md: '5fr 7fr' }, gap: 3 }}>
          <CredentialsCard account={account} />
          <QuickStartCard account={account} />
        </Box>
      )}
      {videos.length > 0 && <DemoVideos />}
      {appPackage && <AndroidCard href={appPackage} />}
    </MarketingSection>
    {account && (
      <CtaButton cta={{ label: 'Try the demo', to: '/login' }} color="secondary" size="large" sx={floating} />
    )}
  </EnglishOnly>
)

/**
 * Rendered only when there is an address, so `href` is never empty here. It may stand below the
 * page that uses it, because the constant is read at render time, after the whole module has been
 * evaluated.
 */
const AndroidCard = ({ href }: { href: string }) => (
  <MarketingCard
    level="h2"
    icon={<Android color="secondary" />}
    title="Install the Android app directly"
    body="The latest staff app downloads directly from the host that serves our demo media."
    foot={<CtaButton cta={packageCta('Download APK', href)} color="secondary" startIcon={<Download />} />}
  />
)
