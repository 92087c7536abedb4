import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { HelpTip } from '@/core/ui/HelpLabel'

interface Props {
  /** The control's label. */
  about: string
  help: ReactNode
  children: ReactNode
}

/** A field or a switch with its explanation in a question mark beside it. */
export const WithHelp = ({ about, help, children }: Props) => (
  <Box sx={{ display: 'flex', alignItems: 'flex-start', gap: 0.5, '& .MuiFormControlLabel-root': { mr: 0 } }}>
    {children}
    {help && (
      <Box sx={{ display: 'flex', alignItems: 'center', height: 38 }}>
        <HelpTip about={about}>{help}</HelpTip>
      </Box>
    )}
  </Box>
)
