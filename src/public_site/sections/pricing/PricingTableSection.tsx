/*
 * Turns a pricing section's stored settings into a header and a list of plans. The plans are
 * parsed into records, normalized by `readPlan` and handed with the settings to one of three
 * interchangeable layouts. Without plans the header still gets its turn.
 */
import { GivenText } from '../../kit/GivenText'
import { parseRecords } from '../../kit/lists'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { bodyColor } from '../parts/pageLook'
import { readingWidth, SectionHeader } from '../parts/SectionHeader'
import { FrostPlans } from './FrostPlans'
import { LogoPlans } from './LogoPlans'
import { PlanGrid } from './PlanGrid'
import { type PricingSettings, readPlan } from './pricing'

/**
 * The keys are lower case because the stored name is lowered before the comparison.
 */
const layouts = { grid: PlanGrid, 'logo-cards': LogoPlans, 'frost-grid': FrostPlans }

export function PricingTableSection(settings: PricingSettings) {
  const { title, intro, notes, titleAlign, layout, maxWidth } = settings
  const align = textAlign(titleAlign)
  const name = typeof layout === 'string' ? layout.toLowerCase() : ''
  // Comparing with the two names keeps other values, such as "constructor", from reaching an
  // inherited member of `layouts`; they get the grid.
  const Layout = layouts[name === 'logo-cards' || name === 'frost-grid' ? name : 'grid']
  const plans = parseRecords(settings.plans).map(readPlan)
  return (
    <SectionContainer maxWidth={maxWidth}>
      <SectionHeader title={title} text={intro} align={align} textVariant="body1">
        <GivenText variant="body2" sx={{ mt: 1, textAlign: align, color: bodyColor, ...readingWidth(align) }}>
          {notes}
        </GivenText>
      </SectionHeader>
      {plans.length > 0 && <Layout plans={plans} settings={settings} />}
    </SectionContainer>
  )
}
