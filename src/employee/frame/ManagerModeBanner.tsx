/*
 * Reminds a manager on the employee's pages of the borrowed view and links back to the manager
 * dashboard. The role comes from browser storage and the place from the router; the width then
 * decides between an alert and a card around the same link.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { Link, useLocation } from 'react-router'
import { Row } from '@/core/ui/layout/Row'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { StatusChip } from '@/core/ui/StatusChip'
import { isSignedInAsManager } from './storedUser'

/** The way back for a manager who looks at the employee's pages; nothing for anybody else. */
export function ManagerModeBanner() {
  const { pathname } = useLocation()
  const isPhone = useIsNarrow()
  // The hooks above must run before this return, since React needs them in the same order on every
  // render. A page under another prefix, such as /recruiter, shows no banner.
  if (!isSignedInAsManager() || !pathname.startsWith('/employee')) return null

  const back = (
    <Button
      component={Link}
      to="/manager/dashboard"
      size="small"
      {...(isPhone ? { variant: 'outlined', fullWidth: true } : { color: 'inherit' })}
    >
      Back to Manager
    </Button>
  )
  if (!isPhone)
    return (
      <Alert severity="info" role="note" action={back} sx={{ mb: 2 }}>
        Viewing Employee Workspace (Manager Mode)
      </Alert>
    )
  return (
    <Card variant="outlined" sx={{ mb: 2, p: 1.5 }}>
      <Row>
        <StatusChip color="info" label="Manager Mode" />
        <Typography variant="body2">Viewing Employee Workspace</Typography>
        {back}
      </Row>
    </Card>
  )
}
