import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import Button from '@mui/material/Button'
import { Link, useLocation } from 'react-router'
import { embedQuery } from '@/core/hosts/embed'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { type CartLine, isServiceLine } from './cartLine'
import { lineName, useCart } from './cartStore'
import { appointmentTime, lineTitle } from './lineTexts'

interface Props {
  slug: string
  /** What is confirmed here, and about to leave the basket. */
  bought?: CartLine[]
}

/**
 * Stands beside a confirmation. What was sent or paid before is settled first, so the button may have been pressed for more
 * than was bought: nobody shall take the rest for booked.
 */
export function StillInBasket({ slug, bought = [] }: Props) {
  const { basePath } = siteAddress(slug)
  const { search } = useLocation()
  const rest = useCart(slug).filter((line) => !bought.some((one) => lineName(one) === lineName(line)))
  if (!rest.length) return null
  return (
    <Alert severity="warning" sx={{ my: 2 }}>
      <AlertTitle>Still in your basket, not confirmed yet</AlertTitle>
      {rest.map((line) => (
        <div key={line.id}>
          {lineTitle(line)}
          {isServiceLine(line) && `, ${appointmentTime(line)}`}
        </div>
      ))}
      <Button
        variant="outlined"
        color="inherit"
        size="small"
        component={Link}
        to={`${basePath}/basket${embedQuery(search)}`}
        sx={{ mt: 1.5 }}
      >
        Go to the basket
      </Button>
    </Alert>
  )
}
