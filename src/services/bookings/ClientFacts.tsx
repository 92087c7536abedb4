/*
 * Lists contact lines of a client and adds a video link where isSafeLink accepts the address.
 */
import { NO_VALUE } from '@/core/format'
import { collectTexts } from '@/core/i18n/resources/en/manager.collectPayment'
import { useTexts } from '@/core/i18n/useTexts'
import { isSafeLink } from '@/core/safety/links'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { Muted } from '@/core/ui/Muted'

/** How to reach a booking's client; a missing line is a dash. */
export function ClientFacts({ lines, videoLink }: { lines: unknown[]; videoLink?: string | null }) {
  const { video, joinVideo } = useTexts(collectTexts)
  // The lines carry no ids, so their place serves as the key. Null, undefined and an empty string
  // become NO_VALUE, and so would a 0.
  return (
    <Muted component="div" sx={{ overflowWrap: 'anywhere' }}>
      {lines.map((line, place) => (
        <div key={place}>{String(line || NO_VALUE)}</div>
      ))}
      {isSafeLink(videoLink) && (
        <div>
          {video} <ExternalLink href={videoLink}>{joinVideo}</ExternalLink>
        </div>
      )}
    </Muted>
  )
}
