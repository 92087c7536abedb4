import HelpOutlined from '@mui/icons-material/HelpOutlineOutlined'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import Tooltip from '@mui/material/Tooltip'
import type { ReactNode } from 'react'
import { useReadyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { fill } from '../i18n/section'

interface TipProps {
  about: string
  /** The button's name, where it is not "About …". */
  label?: string
  children: ReactNode
}

/** A question mark that explains on hover, focus or tap. */
export function HelpTip({ about, label, children }: TipProps) {
  const texts = useReadyTexts(kitTexts)
  return (
    <Tooltip title={children} describeChild enterTouchDelay={0} leaveTouchDelay={6000}>
      <IconButton
        size="small"
        aria-label={label ?? fill(texts.about, { name: about })}
        sx={{ p: 0.5, color: 'text.secondary' }}
      >
        <HelpOutlined sx={{ fontSize: 16 }} />
      </IconButton>
    </Tooltip>
  )
}

/** A caption with its explanation folded into a question mark. Not for a field's own label, which holds no button. */
export const HelpLabel = ({ label, help }: { label: string; help?: ReactNode }) => (
  <Box component="span" sx={{ display: 'inline-flex', alignItems: 'center', gap: 0.25 }}>
    {label}
    {help && <HelpTip about={label}>{help}</HelpTip>}
  </Box>
)

/** A field or a switch with its explanation in a question mark beside it; `about` is the control's label. */
export const WithHelp = ({ about, label, help, children }: TipProps & { help: ReactNode }) => (
  <Box sx={{ display: 'flex', alignItems: 'flex-start', gap: 0.5, '& .MuiFormControlLabel-root': { mr: 0 } }}>
    {children}
    {help && (
      <Box sx={{ display: 'flex', alignItems: 'center', height: 38 }}>
        <HelpTip about={about} label={label}>
          {help}
        </HelpTip>
      </Box>
    )}
  </Box>
)
