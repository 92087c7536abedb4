import Box from '@mui/material/Box'
import visuallyHidden from '@mui/utils/visuallyHidden'
import type { ChatLook } from './chatLook'

/** Three dots that pulse in turn while an answer is on its way. */
export const TypingIndicator = ({ look }: { look: ChatLook }) => (
  <Box
    sx={{
      display: 'flex',
      gap: 0.5,
      px: 1.5,
      py: 1.5,
      borderRadius: 3,
      border: `1px solid ${look.botBubbleBorder}`,
      background: look.botBubble,
      color: look.headingText,
      '@keyframes pulse': {
        '0%, 80%, 100%': { opacity: 0.3, transform: 'scale(0.9)' },
        '40%': { opacity: 1, transform: 'scale(1)' },
      },
    }}
  >
    <Box component="span" sx={visuallyHidden}>
      The assistant is typing
    </Box>
    {[0, 1, 2].map((dot) => (
      <Box
        key={dot}
        aria-hidden
        sx={{
          width: 7,
          height: 7,
          borderRadius: '50%',
          bgcolor: 'currentColor',
          animation: `pulse 1.4s ${dot * 0.18}s infinite both`,
          '@media (prefers-reduced-motion: reduce)': { animation: 'none', opacity: 0.6 },
        }}
      />
    ))}
  </Box>
)
