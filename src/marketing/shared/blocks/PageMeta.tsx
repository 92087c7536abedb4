import { useMemo } from 'react'
import { publicWebUrl } from '@/core/hosts/origins'
import { JsonLd } from '@/core/ui/JsonLd'
import { SeoHead } from '@/core/ui/SeoHead'
import type { StructuredData } from './structuredData'

/** What search engines and link previews are told of a page. Paths are made absolute here. */
export interface PageMetadata {
  title: string
  description: string
  /** The canonical path; the address that the page was opened at when absent. */
  path?: string
  /** The path of the sharing picture; the product's default picture when absent. */
  image?: string
  /** Each of the two says what the page says, unless it is told otherwise. */
  og?: { title?: string; description?: string }
  twitter?: { title?: string; description?: string }
}

interface Props extends PageMetadata {
  schema?: StructuredData | readonly StructuredData[]
}

/** The head tags and the structured data of a product-site page. */
export function PageMeta({ title, description, path, image, og, twitter, schema = [] }: Props) {
  const ogTags = useTags({ ...og, image: image && publicWebUrl(image) })
  const twitterTags = useTags({ ...twitter })
  return (
    <>
      <SeoHead
        title={title}
        description={description}
        canonical={path && publicWebUrl(path)}
        og={ogTags}
        twitter={twitterTags}
      />
      {[schema].flat().map((record, index) => (
        <JsonLd key={index} data={record} />
      ))}
    </>
  )
}

/** The tags that have a value, as the same record for as long as they stay the same: `SeoHead` rewrites for a new one. */
function useTags(tags: Record<string, string | undefined>) {
  const text = JSON.stringify(tags)
  return useMemo(() => JSON.parse(text) as Record<string, string>, [text])
}
