import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useLocation, useNavigate } from 'react-router'
import { embedQuery } from '../../core/hosts/embed'
import { siteAddress } from '../../public_site/shared/siteAddress'
import { AddonPicker } from './AddonPicker'

interface Props {
  slug: string
  currency: string
  hasServices: boolean
  onRequestAddService?: () => void
  onBack?: () => void
}

/** The ways out of the checkout, and what can still be added. */
export function CheckoutSteps({ slug, currency, hasServices, onRequestAddService, onBack }: Props) {
  const { search, key } = useLocation()
  const navigate = useNavigate()
  const { homeHref } = siteAddress(slug)

  function addService() {
    onRequestAddService?.()
    navigate(`${homeHref}?page=services-classic${embedQuery(search).replace('?', '&')}`)
  }

  function goBack() {
    if (onBack) onBack()
    // Whoever came by a link has no earlier page of this site.
    else if (key === 'default') navigate(`${homeHref}${embedQuery(search)}`)
    else navigate(-1)
  }

  return (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
      <Button variant="outlined" onClick={addService}>
        Add Another Service
      </Button>
      {hasServices && <AddonPicker slug={slug} currency={currency} />}
      <Button onClick={goBack}>Back</Button>
    </Box>
  )
}
