import Button from '@mui/material/Button'
import type { ComponentProps } from 'react'
import { Link } from 'react-router'
import { PlainPage } from './PlainPage'

/** A page for the client on the desk's device, with the way back for staff. */
export const KioskPage = ({ children, ...page }: ComponentProps<typeof PlainPage>) => (
  <PlainPage {...page}>
    {children}
    <Button variant="outlined" component={Link} to="/manager/booking-checkout">
      Return to manager
    </Button>
  </PlainPage>
)
