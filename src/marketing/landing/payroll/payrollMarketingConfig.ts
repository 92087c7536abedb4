import type { LinkRecord } from '../../shared/blocks/marketingCta'
import type { PageMetadata } from '../../shared/blocks/PageMeta'
import type { StructuredData } from '../../shared/blocks/structuredData'
import type {
  ClosingRecord,
  FaqRecord,
  FeaturesRecord,
  LandingHeroRecord,
  StepRecord,
  TextBlock,
} from '../landingRecords'

interface PayrollCallout {
  icon?: string
  label: string
  title: string
  body: string
  links?: readonly LinkRecord[]
}

interface PayrollNextSteps {
  overline?: string
  title?: string
  description?: string
  /** `cta` is the text of the card's button. */
  links: readonly { label: string; description?: string; href: string; cta?: string }[]
}

/** One payroll page. A list that is absent or empty takes its whole section with it. */
export interface PayrollMarketingConfig extends FeaturesRecord, FaqRecord {
  meta: PageMetadata
  schema?: StructuredData | readonly StructuredData[]
  hero: LandingHeroRecord
  /** Small print at the foot of the hero. */
  notice?: string
  highlights?: readonly TextBlock[]
  stepsHeading?: string
  stepsTitle?: string
  stepsIntro?: string
  steps?: readonly StepRecord[]
  callouts?: readonly PayrollCallout[]
  nextSteps?: PayrollNextSteps
  cta: ClosingRecord
  secondaryLinks?: readonly LinkRecord[]
}
