/*
 * Shows the terms of support access: the agreement as the subtitle, then its limits as a small
 * list. The agreement's wording is imported from a shared module, so a change there changes this
 * page too.
 */
import { EnglishOnly } from '@/marketing/shared/blocks/EnglishOnly'
import { MarketingSection } from '@/marketing/shared/blocks/MarketingSection'
import { SectionHeader } from '@/marketing/shared/blocks/SectionHeader'
import { supportAccessAgreement } from '../shared/supportAccessAgreement'
import { LegalBulletList } from './LegalBulletList'

/**
 * Each line brings its own bullet sign, as in the legal documents.
 */
const limits = [
  '• Access ends by itself. Your ticket says until when it is open.',
  '• Access covers only the scope that was requested: the website builder, the domain connection, or both.',
  '• Only authorized support staff may use it.',
]

export const SupportAccessConsentPage = () => (
  <EnglishOnly>
    <MarketingSection narrow>
      <SectionHeader level="h1" title="Support Access Consent" subtitle={supportAccessAgreement} align="start" small />
      <LegalBulletList lines={limits} small />
    </MarketingSection>
  </EnglishOnly>
)
