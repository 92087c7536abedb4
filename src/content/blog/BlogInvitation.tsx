/*
 * Renders a heading with text above a primary and a secondary button, and holds the two link
 * targets that the blog's other components reuse.
 */
import Stack from '@mui/material/Stack'
import { ButtonRow } from '@/marketing/shared/blocks/ButtonRow'
import { CtaButton } from '@/marketing/shared/blocks/CtaButton'
import type { MarketingCta } from '@/marketing/shared/blocks/marketingCta'
import { SectionHeader } from '@/marketing/shared/blocks/SectionHeader'

/**
 * `BlogHero` and `BlogArticle` use this too, so a change of label or address reaches them as well.
 */
export const startFree = { label: 'Start free', to: '/register' }
export const talkToSales = { label: 'Talk to sales', to: '/contact' }

interface Props {
  title?: string
  text?: string
  /**
   * The default keeps the address of `startFree` and replaces its label, giving 'Start your free
   * trial' to '/register'. A caller that passes its own value replaces both.
   */
  primary?: MarketingCta
  secondary?: MarketingCta
}

/** The closing call to action; by default that of the index and the category pages. */
export const BlogInvitation = ({
  title = 'Ready to simplify how your business runs?',
  text = 'Start free, and run booking, payroll, marketing and your website from one platform.',
  primary = { ...startFree, label: 'Start your free trial' },
  secondary = talkToSales,
}: Props) => (
  <Stack sx={{ gap: 3 }}>
    <SectionHeader title={title} subtitle={text} small />
    <ButtonRow centered>
      <CtaButton cta={primary} size="large" />
      <CtaButton cta={secondary} variant="outlined" size="large" />
    </ButtonRow>
  </Stack>
)
