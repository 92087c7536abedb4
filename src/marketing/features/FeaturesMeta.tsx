/*
 * Supplies the metadata of the features page. PageMeta receives the texts handed in by the caller,
 * with a schema record that uses their description, while useHeadRecord puts a second record with
 * fixed wording into the head by hand. Both share the name, url and provider.
 */
import { useEffect } from 'react'
import { publicWebUrl } from '@/core/hosts/origins'
import { PageMeta } from '../shared/blocks/PageMeta'
import { applicationSchema, korvantaOrganization, offer } from '../shared/blocks/structuredData'
import type { FeaturesTexts } from './featuresPageData'

/** Also the canonical path of "/platform", which shows the same page. */
const path = '/features'
const url = publicWebUrl(path)
const name = 'Korvanta Platform'

const HEAD_RECORD_ID = 'korvanta-platform-software-jsonld'

const headRecord = applicationSchema(name, {
  description:
    'Korvanta is an all-in-one service for hiring, booking, payroll, websites, marketing and analytics for service businesses in the US and Canada.',
  offers: offer('0', 'CAD'),
  url,
  provider: korvantaOrganization,
})

export function FeaturesMeta({ meta }: { meta: FeaturesTexts['meta'] }) {
  const { title, description, ogTitle, ogDescription } = meta
  useHeadRecord()
  return (
    <PageMeta
      title={title}
      description={description}
      path={path}
      image="/og/features.jpg"
      og={{ title: ogTitle, description: ogDescription }}
      schema={applicationSchema(name, {
        url,
        description,
        offers: offer('0.00', 'USD'),
        provider: korvantaOrganization,
      })}
    />
  )
}

/** Keeps the record that does not follow the language in the document's head while the page is shown. */
function useHeadRecord() {
  useEffect(() => {
    // Clears an element that already has this id, so that adding the new one does not leave two.
    document.getElementById(HEAD_RECORD_ID)?.remove()
    const script = document.createElement('script')
    script.id = HEAD_RECORD_ID
    script.type = 'application/ld+json'
    script.textContent = JSON.stringify(headRecord)
    document.head.append(script)
    // Removes the very element that this run created, not whatever holds the id by then.
    return () => script.remove()
  }, [])
}
