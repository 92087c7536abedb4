import { NO_VALUE } from '@/core/format'
import { isSafeLink } from '@/core/safety/links'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { Muted } from '@/core/ui/Muted'

/** How to reach a booking's client; a missing line is a dash. */
export const ClientFacts = ({ lines, videoLink }: { lines: unknown[]; videoLink?: string | null }) => (
  <Muted component="div" sx={{ overflowWrap: 'anywhere' }}>
    {lines.map((line, place) => (
      <div key={place}>{String(line || NO_VALUE)}</div>
    ))}
    {isSafeLink(videoLink) && (
      <div>
        Video: <ExternalLink href={videoLink}>Join meeting</ExternalLink>
      </div>
    )}
  </Muted>
)
