import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { HelpTip } from '@/core/ui/HelpLabel'

interface Props {
  /** The field's label. */
  about: string
  help: string
  children: ReactNode
}

/** A field with its explanation in a question mark beside it. */
export const WithHelp = ({ about, help, children }: Props) => (
  <Box
    sx={{ display: 'flex', alignItems: 'flex-start', gap: 0.5, '& .MuiFormControlLabel-root': { marginInlineEnd: 0 } }}
  >
    {children}
    <Box sx={{ mt: 1 }}>
      <HelpTip about={about}>{help}</HelpTip>
    </Box>
  </Box>
)
