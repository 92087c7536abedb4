/*
 * Gathers the texts of one vendor's page and hands them over ready to render. The vendor's own
 * texts are loaded first, and the component suspends until they arrive; the framing is then chosen
 * by page type, while the comparison itself is the same for both types.
 */
import { use } from 'react'
import { compareTexts } from '@/core/i18n/resources/en/landing.compare'
import { compareHubTexts } from '@/core/i18n/resources/en/landing.compareHub'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { loadedOnDemand } from '../shared/loadedOnDemand'
import type { ComparedVendor, ComparisonPageType, VendorKey } from './comparedVendors'
import { alternativesFraming, type Framing } from './comparisonFraming'
import { comparisonOutlines } from './comparisonOutlines'
import { vendorComparison } from './vendorComparison'

/**
 * Created once at module level, because React's use needs the same promise on every render and
 * would otherwise keep suspending.
 */
const loadVendorTexts = loadedOnDemand((key: VendorKey) => comparisonOutlines[key].loadTexts())

/** Everything that a vendor's page says, in the visitor's language. */
export function useComparison(vendor: ComparedVendor, pageType: ComparisonPageType) {
  const { key, competitor } = vendor
  const { vendorTexts } = use(loadVendorTexts(key))
  const own = useTexts(vendorTexts)
  const shared = useTexts(compareTexts)
  const hub = useTexts(compareHubTexts)

  // The alternatives framing takes the vendor's English texts, not the translated ones, since its
  // templates are English as well.
  const framing: Framing =
    pageType === 'alternatives'
      ? alternativesFraming(competitor, vendorTexts.english.alternatives)
      : {
          metaTitle: fill(shared.metaTitle, { competitor }),
          metaDescription: hub.descriptions[key],
          heroTitle: fill(hub.heroTitle, { competitor }),
          heroSubtitle: own.heroSubtitle,
          intro: own.intro,
        }
  const { subtitleInBody, document } = comparisonOutlines[key]
  return {
    framing,
    subtitle: subtitleInBody ? undefined : framing.heroSubtitle,
    paragraphs: subtitleInBody ? [own.heroSubtitle, ...framing.intro] : framing.intro,
    documentPath: document,
    comparison: vendorComparison(vendor, shared, own),
  }
}
