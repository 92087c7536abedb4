import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import Box from '@mui/material/Box'
import { useState } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { SaveButton } from './settingsParts'
import type { Editor } from './useEditor'

const floatingSx = {
  position: 'fixed',
  bottom: { xs: 8, sm: 24 },
  insetInlineEnd: { xs: 8, sm: 24 },
  // Under dialogs and drawers, whose buttons stand in the same corner.
  zIndex: 'speedDial',
  width: 'min(460px, 100vw - 16px)',
  border: 1,
  borderColor: 'info.main',
  bgcolor: 'background.paper',
  color: 'text.primary',
  boxShadow: '0 8px 28px rgb(0 0 0 / 0.25)',
}

/** Mount it while something is unsaved: a dismissal then lasts exactly that long. */
export function UnsavedLeaveChangesBar({ settings, policies }: { settings: Editor; policies: Editor }) {
  const [isDismissed, setIsDismissed] = useState(false)
  if (isDismissed) return null
  return (
    // The box leaves room to scroll the last card clear of the reminder.
    <Box sx={{ height: { xs: 190, sm: 150 } }}>
      <Alert
        role="status"
        severity="info"
        closeText="Dismiss unsaved leave changes reminder"
        onClose={() => setIsDismissed(true)}
        sx={floatingSx}
      >
        <AlertTitle sx={{ fontWeight: 700 }}>Unsaved leave changes</AlertTitle>
        Save now to make draft settings active. Profile defaults and allowance rules do not apply until saved.
        <Row sx={{ mt: 1.25 }}>
          <SaveButton size="small" editor={settings} label="Save leave settings" />
          <SaveButton size="small" editor={policies} label="Save allowances & rules" />
        </Row>
      </Alert>
    </Box>
  )
}
