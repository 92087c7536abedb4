import Button from '@mui/material/Button'
import { Link } from 'react-router'

/** The way from an alert to where its cause is settled. */
export const LinkButton = ({ to, children }: { to: string; children: string }) => (
  <Button color="inherit" size="small" component={Link} to={to}>
    {children}
  </Button>
)
