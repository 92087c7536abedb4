import Stack from '@mui/material/Stack'
import { alpha, type Theme } from '@mui/material/styles'
import type { ReactNode } from 'react'
import type { StatusColor } from '@/core/ui/StatusChip'

function frameOf({ palette }: Theme, tone: StatusColor) {
  if (tone !== 'error' && tone !== 'warning') return { borderColor: palette.divider }
  const color = palette[tone].main
  return { borderColor: alpha(color, 0.45), backgroundColor: alpha(color, 0.03) }
}

/** One item of a list, in a frame that is red or amber when the item is urgent. */
export const ToneBox = ({ tone = 'default', children }: { tone?: StatusColor; children: ReactNode }) => (
  <Stack
    useFlexGap
    spacing={0.75}
    sx={(theme) => ({ p: 1.5, minWidth: 0, border: 1, borderRadius: 1, typography: 'body2', ...frameOf(theme, tone) })}
  >
    {children}
  </Stack>
)
