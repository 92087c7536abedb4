/*
 * Turns a payroll config into a full page: metadata first, then the hero with its optional notice,
 * the payroll sections, the FAQ and the closing block. Each section receives the whole config and
 * picks out its own fields, so this component settles only the order and the background.
 */
import Box from '@mui/material/Box'
import { alpha, type Theme, useTheme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { EnglishOnly } from '../../shared/blocks/EnglishOnly'
import { isDark } from '../../shared/blocks/looks'
import { PageMeta } from '../../shared/blocks/PageMeta'
import { faqSchema } from '../../shared/blocks/structuredData'
import { LandingClosing } from '../LandingClosing'
import { LandingFaq } from '../LandingFaq'
import { LandingHero } from '../LandingHero'
import type { PayrollMarketingConfig } from './payrollMarketingConfig'
import {
  PayrollCallouts,
  PayrollFeatures,
  PayrollHighlights,
  PayrollNextStepsSection,
  PayrollSteps,
} from './payrollSections'

const noticeLook = { maxWidth: 520, fontSize: '0.8125rem', lineHeight: 1.6, whiteSpace: 'pre-line' }

/**
 * Passed to sx as a function, so MUI calls it with the current theme. Dark themes get no tint;
 * others get two faint gradients, primary at the left edge and secondary at the right.
 */
function pageTints(theme: Theme) {
  if (isDark(theme)) return {}
  const tint = (color: string, place: string) =>
    `radial-gradient(720px 560px at ${place}, ${alpha(color, 0.08)}, transparent)`
  const { primary, secondary } = theme.palette
  return { backgroundImage: `${tint(primary.main, '0 15%')}, ${tint(secondary.main, '100% 55%')}` }
}

/** The layout of the payroll overview, the two country pages, the form generators and the payslip portal's page. */
export function PayrollMarketingPage({ config }: { config: PayrollMarketingConfig }) {
  const { primary, secondary } = useTheme().palette
  const { schema = [], faq = [], notice } = config
  const blobs = [
    { color: secondary.light, size: 260, opacity: 0.24, duration: 8, sx: { top: -60, right: -40 } },
    { color: primary.light, size: 180, opacity: 0.28, duration: 8, sx: { bottom: -50, left: -30 } },
  ]
  // A schema may be one record, several or absent. Flattening by one level turns each case into a
  // single list, with the FAQ record added only when there are questions.
  return (
    <EnglishOnly>
      <PageMeta {...config.meta} schema={[schema, faq.length > 0 ? faqSchema(faq) : []].flat()} />
      <Box sx={pageTints}>
        <LandingHero hero={config.hero} blobs={blobs}>
          {notice && <Typography sx={noticeLook}>{notice}</Typography>}
        </LandingHero>
        <PayrollFeatures config={config} />
        <PayrollHighlights config={config} />
        <PayrollSteps config={config} />
        <PayrollCallouts config={config} />
        <PayrollNextStepsSection config={config} />
        <LandingFaq config={config} collapsible />
        <LandingClosing cta={config.cta} links={config.secondaryLinks} />
      </Box>
    </EnglishOnly>
  )
}
