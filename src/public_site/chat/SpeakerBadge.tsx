import Box from '@mui/material/Box'
import type { ChatLook } from './chatLook'

/** The first letter of the assistant's name, in place of a picture. */
export const SpeakerBadge = ({ letter, size, look }: { letter: string; size: number; look: ChatLook }) => (
  <Box
    aria-hidden
    sx={{
      flex: 'none',
      display: 'grid',
      placeItems: 'center',
      width: size,
      height: size,
      borderRadius: '50%',
      fontWeight: 700,
      fontSize: size * 0.42,
      background: look.userBubble,
      color: look.userText,
    }}
  >
    {letter}
  </Box>
)
