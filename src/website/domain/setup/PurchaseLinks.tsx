/*
 * Offers one outside link for each entry that domainPurchaseLinks returns for the company's slug;
 * the entry's key also picks the button's text, so a new entry needs a text under the same key.
 */
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { OutsideButton } from '../domainButtons'
import { domainPurchaseLinks } from '../domainLinks'
import type { DomainCardProps } from '../useDomainCard'

export const PurchaseLinks = ({ card: { texts, companySlug } }: DomainCardProps) => (
  <SectionCard title={texts.purchaseLinks.title}>
    <Row>
      {domainPurchaseLinks(companySlug).map(({ key, href }) => (
        <OutsideButton key={key} href={href}>
          {texts.purchaseLinks[key]}
        </OutsideButton>
      ))}
    </Row>
  </SectionCard>
)
