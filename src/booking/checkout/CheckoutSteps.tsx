/*
 * Offers the buttons for leaving the checkout and the picker for add-ons. Which of them appear
 * depends on the kinds of lines in the basket, and adding a service first marks the present ones
 * in the cart store before moving to the services page.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { Suspense } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { embedQuery } from '@/core/hosts/embed'
import { optionalPart } from '@/core/ui/optionalPart'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { type CartLine, isServiceLine } from '../basket/cartLine'
import { updateCart } from '../basket/cartStore'
import { useWayBack } from '../common/useWayBack'
import { openAroundDialog } from '../common/wholeWindow'

const AddonPicker = optionalPart(async () => (await import('./AddonPicker')).AddonPicker)

interface Props {
  slug: string
  currency: string
  lines: CartLine[]
  onBack?: () => void
}

/** The ways out of the checkout, and what can still be added. */
export function CheckoutSteps({ slug, currency, lines, onBack }: Props) {
  const { search } = useLocation()
  const navigate = useNavigate()
  const { homeHref } = siteAddress(slug)
  const goBack = useWayBack(slug)

  function addService() {
    // Done before leaving, so that the services are already marked as kept when the next page
    // opens. Product lines pass through unchanged.
    updateCart(slug, (lines) => lines.map((line) => (isServiceLine(line) ? { ...line, is_kept: true } : line)))
    const services = `${homeHref}?page=services-classic`
    // The address already has a question mark, so the one from embedQuery becomes an ampersand:
    // "?a=1" ends up as "?page=services-classic&a=1". The router is used only if openAroundDialog
    // did not take over.
    if (!openAroundDialog(services)) navigate(`${services}${embedQuery(search).replace('?', '&')}`)
  }

  // An empty basket passes every() but fails some(), so it still offers another service but no
  // add-ons. One product among the lines hides the service button.
  return (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
      {lines.every(isServiceLine) && (
        <Button variant="outlined" onClick={addService}>
          Add Another Service
        </Button>
      )}
      <Suspense>{lines.some(isServiceLine) && <AddonPicker slug={slug} currency={currency} />}</Suspense>
      <Button onClick={onBack ?? goBack}>Back</Button>
    </Box>
  )
}
