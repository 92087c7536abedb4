/*
 * Renders two cards side by side from the md breakpoint up: one for following the platform's
 * status by mail or feed, one for reaching support. The mail and feed links are the same constants
 * that the page's hero uses, so a change in statusLinks reaches both places. The component takes
 * no props and holds no state.
 */
import Stack from '@mui/material/Stack'
import { CardGrid } from '@/marketing/shared/blocks/CardGrid'
import { CtaButton } from '@/marketing/shared/blocks/CtaButton'
import { MarketingCard } from '@/marketing/shared/blocks/MarketingCard'
import { BodyText } from '@/marketing/shared/blocks/SectionHeader'
import { mailbox } from '@/marketing/shared/companyDetails'
import { TextLink } from '@/marketing/shared/TextLink'
import { feedCta, subscribeCta } from './statusLinks'

/**
 * Plan names and response times are plain text here, tied to no setting. The feed opens in a new
 * tab, and noopener keeps that tab from reaching this one through window.opener.
 */
export const StatusContacts = () => (
  <CardGrid columns={{ md: 2 }}>
    <MarketingCard
      level="h2"
      title="Subscribe to updates"
      body="Hear from us about incidents and scheduled maintenance."
    >
      <Stack direction="row" sx={{ flexWrap: 'wrap', alignItems: 'center', gap: 2 }}>
        <CtaButton cta={subscribeCta} sx={{ minWidth: 200 }} />
        <TextLink href={feedCta.href} target="_blank" rel="noopener noreferrer" variant="body2" underline="hover">
          {feedCta.label}
        </TextLink>
      </Stack>
      <BodyText small>Webhook integration is available on the Plus and Pro plans.</BodyText>
    </MarketingCard>
    <MarketingCard level="h2" title="Need help?" body="Contact support about anything that is not listed here.">
      <BodyText small>
        Email: <TextLink href={`mailto:${mailbox('support')}`}>{mailbox('support')}</TextLink>
      </BodyText>
      <TextLink to="/client/support" variant="body2" underline="hover">
        Visit the Help Center
      </TextLink>
      <BodyText small>Average response time: under two hours, and thirty minutes for Pro customers.</BodyText>
    </MarketingCard>
  </CardGrid>
)
