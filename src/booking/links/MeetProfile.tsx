/*
 * Shows a provider as up to three stacked cards: portrait with name, role and specialties, then
 * the meeting details, then an intro video. Everything comes from the `provider` record passed in,
 * and parts whose data is missing are left out or replaced by a default. The one piece of state is
 * in `Bio`, which remembers whether a long text is unfolded. Picture and video addresses go
 * through helpers before they reach the page, and each may turn out empty.
 */
import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Chip from '@mui/material/Chip'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { FRAME_PERMISSIONS } from '@/core/safety/frames'
import { safeMediaUrl } from '@/core/safety/links'
import { type PublicProvider, providerName } from '../shared/publicService'
import { introVideo } from './meetAddress'

/**
 * The longest text shown in full, in string length. A text of 420 characters appears whole without
 * a button; one of 421 is cut to its first 420, trimmed, and followed by three dots.
 */
const SHORT_BIO = 420

interface Props {
  provider: PublicProvider
  /**
   * Only printed in the caption under the meeting details; no time is converted with it here.
   */
  zone: string
  hideIntroVideo: boolean
}

/** Who the visitor is going to meet. */
export function MeetProfile({ provider, zone, hideIntroVideo }: Props) {
  // These fields are used as they come from the record, so the markup guards them: an empty
  // picture address becomes `undefined`, a missing name leaves a dot in the avatar, and
  // `specialties` is checked to be an array before it is mapped.
  const { full_name, profile_image_url, role, specialties, public_video_url } = provider
  // Null here drops the whole video card, whether the page was told to hide the video or
  // `introVideo` gave no address for it.
  const video = hideIntroVideo ? null : introVideo(public_video_url)
  return (
    <Box sx={{ display: 'grid', gap: 3 }}>
      <Card sx={{ display: 'grid', justifyItems: 'center', gap: 1, p: 3, textAlign: 'center' }}>
        <Avatar
          src={safeMediaUrl(profile_image_url) || undefined}
          alt=""
          sx={{ width: 120, height: 120, fontSize: 48 }}
        >
          {full_name?.charAt(0) || '•'}
        </Avatar>
        <Typography variant="h4" component="h1" sx={{ color: 'var(--page-heading-color, inherit)' }}>
          {providerName(provider)}
        </Typography>
        {role && <Typography>{role}</Typography>}
        {Array.isArray(specialties) && specialties.length > 0 && (
          <>
            <Typography variant="subtitle2" component="h2" sx={{ mt: 1 }}>
              Specialties
            </Typography>
            <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: 1 }}>
              {specialties.map((specialty) => (
                <Chip
                  key={specialty}
                  size="small"
                  label={specialty}
                  sx={{ bgcolor: 'var(--page-pill-bg, rgba(15, 23, 42, 0.06))' }}
                />
              ))}
            </Box>
          </>
        )}
      </Card>
      <Card sx={{ display: 'grid', gap: 1.5, p: 3 }}>
        <Typography variant="h6" component="h2">
          Meeting details
        </Typography>
        <Bio text={provider.bio?.trim() ?? ''} />
        <Box component="ul" sx={{ m: 0, pl: 2.5 }}>
          <li>Pick an available time slot.</li>
          <li>Complete the required fields.</li>
          <li>You will receive a confirmation after booking.</li>
        </Box>
        <Typography variant="caption">Times are shown in your local time based on {zone}.</Typography>
      </Card>
      {video && (
        <Card sx={{ display: 'grid', gap: 1.5, p: 3 }}>
          <Typography variant="h6" component="h2">
            Quick intro video
          </Typography>
          <Box
            component="iframe"
            src={video}
            title="Provider intro video"
            loading="lazy"
            allow={FRAME_PERMISSIONS.join('; ')}
            allowFullScreen
            referrerPolicy="strict-origin-when-cross-origin"
            sx={{ width: '100%', aspectRatio: '16 / 9', border: 0, borderRadius: 1 }}
          />
        </Card>
      )}
    </Box>
  )
}

/**
 * Expects text that is already trimmed, with a missing bio passed as an empty string; a text of
 * spaces alone would otherwise count as a bio. Line breaks in the text are kept by `pre-line`, and
 * long unbroken words may wrap.
 */
function Bio({ text }: { text: string }) {
  const [isWhole, setIsWhole] = useState(false)
  // This return comes after `useState`, since hooks must run in the same order on every render.
  if (!text)
    return <Typography>Choose a time that works for you and share your details to confirm the meeting.</Typography>
  // Measured on the full text, not on what is displayed, so the button remains after unfolding and
  // can fold the text again.
  const isLong = text.length > SHORT_BIO
  return (
    <div>
      <Typography sx={{ whiteSpace: 'pre-line', overflowWrap: 'anywhere' }}>
        {isLong && !isWhole ? `${text.slice(0, SHORT_BIO).trim()}...` : text}
      </Typography>
      {isLong && (
        <Button size="small" aria-expanded={isWhole} onClick={() => setIsWhole(!isWhole)} sx={{ px: 0 }}>
          {isWhole ? 'Show less' : 'Read more'}
        </Button>
      )}
    </div>
  )
}
