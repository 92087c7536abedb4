import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import type { SxProps, Theme } from '@mui/material/styles'
import { mergeSx } from '@/core/ui/layout/mergeSx'

interface Props {
  count: number
  current: number
  onChoose: (index: number) => void
  /** What each dot is called before its number, such as "Go to slide". */
  label: string
  /** Width of a dot in px. */
  size?: number
  className?: string
  sx?: SxProps<Theme>
}

/** One dot a slide, under a slider; nothing for a single slide. */
export function SlideDots({ count, current, onChoose, label, size = 10, className, sx }: Props) {
  if (count < 2) return null
  return (
    <Box className={className} sx={mergeSx({ display: 'flex', flexWrap: 'wrap', justifyContent: 'center' }, sx)}>
      {Array.from({ length: count }, (_, index) => (
        <ButtonBase
          key={index}
          aria-label={`${label} ${index + 1}`}
          aria-current={index === current}
          onClick={() => onChoose(index)}
          sx={{
            // The dot is small, the place to hit it is not.
            width: Math.max(24, size + 8),
            height: 24,
            '&::before': {
              content: '""',
              width: size,
              height: size,
              borderRadius: '50%',
              bgcolor: 'currentColor',
              opacity: index === current ? 1 : 0.3,
            },
            '&.Mui-focusVisible::before': { outline: '2px solid currentColor', outlineOffset: 2 },
          }}
        />
      ))}
    </Box>
  )
}
