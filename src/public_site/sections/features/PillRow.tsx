import Box from '@mui/material/Box'
import type { SxProps, Theme } from '@mui/material/styles'
import type { CSSProperties } from 'react'
import { mergeSx } from '@/core/ui/layout/mergeSx'

interface Props {
  texts: string[]
  /** The look of each pill. */
  pill: SxProps<Theme>
  justifyContent?: CSSProperties['justifyContent']
  sx?: SxProps<Theme>
}

/** Short facts as a row of rounded labels; nothing without any. */
export function PillRow({ texts, pill, justifyContent = 'flex-start', sx }: Props) {
  if (texts.length === 0) return null
  return (
    <Box sx={mergeSx({ display: 'flex', flexWrap: 'wrap', justifyContent }, sx)}>
      {texts.map((text, index) => (
        <Box key={index} sx={mergeSx({ borderRadius: 999, fontWeight: 600 }, pill)}>
          {text}
        </Box>
      ))}
    </Box>
  )
}
