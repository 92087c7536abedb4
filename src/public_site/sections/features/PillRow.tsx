import Box from '@mui/material/Box'
import type { SxProps, Theme } from '@mui/material/styles'
import type { CSSProperties } from 'react'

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
    <Box sx={[{ display: 'flex', flexWrap: 'wrap', justifyContent }, ...(Array.isArray(sx) ? sx : [sx])]}>
      {texts.map((text, index) => (
        <Box key={index} sx={[{ borderRadius: 999, fontWeight: 600 }, ...(Array.isArray(pill) ? pill : [pill])]}>
          {text}
        </Box>
      ))}
    </Box>
  )
}
