/*
 * Lists the packages on sale and puts a chosen one into the basket before moving on to the
 * checkout. The list and its loading and error states come from the caller; only the message of a
 * refused purchase is kept here. Navigation happens only once the basket has accepted the package,
 * so a refusal leaves the visitor on the list with a warning above it.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { embedQuery } from '@/core/hosts/embed'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { addPackageToCart } from '../basket/cartStore'
import { MixedCartError } from '../basket/oneKind'
import { creditTerms } from '../common/creditTerms'
import { cardGrid } from './cardGrid'
import { packageServiceName, packageTitle, priceText } from './priceTexts'
import type { SoldPackage } from './servicesCatalogApi'
import type { useServicesCatalog } from './useServicesCatalog'

interface Props {
  slug: string
  currency: string | null
  /**
   * Taken from the hook's return type, so a change to what the hook delivers shows up here as a
   * type error.
   */
  packages: ReturnType<typeof useServicesCatalog>['packages']
}

/** Prepaid packages; buying one leads to the checkout. */
export function PackageList({ slug, currency, packages: { list, isLoading, error, retry } }: Props) {
  // Empty means that nothing was refused, and no warning is drawn.
  const [refusal, setRefusal] = useState('')
  const navigate = useNavigate()
  // The present query is needed for the checkout address, where `embedQuery` derives the part to
  // carry along.
  const { search } = useLocation()

  function buy(bought: SoldPackage) {
    // Removes the warning of an earlier attempt, which would otherwise stay beside a purchase that
    // succeeds.
    setRefusal('')
    try {
      // A refusal arrives as an exception, not as a return value.
      addPackageToCart(slug, bought)
    } catch (failure) {
      // The class tells a basket with another kind of line, such as a service, from every other
      // failure. The error's own text is not shown; this list words the advice for packages.
      const isMixed = failure instanceof MixedCartError
      setRefusal(isMixed ? 'Complete your current checkout before purchasing a package.' : 'Unable to start checkout.')
      // Without this return the visitor would reach the checkout without the package.
      return
    }
    navigate(`${siteAddress(slug).basePath}/checkout${embedQuery(search)}`)
  }

  // The sentence about no packages needs all three conditions: while loading or after an error, an
  // empty list does not prove that there are none. The list itself is drawn in every state, so
  // packages already present stay visible beside an error.
  return (
    <Box component="section" aria-labelledby="packages" sx={{ display: 'grid', gap: 2 }}>
      <div>
        <Typography id="packages" variant="h4" component="h2" sx={{ color: 'var(--page-heading-color, inherit)' }}>
          Packages
        </Typography>
        <Typography>
          Save by booking multiple sessions at once. Each package includes a set number of visits.
        </Typography>
      </div>
      <FailureAlert error={error} fallback="Failed to load packages." onRetry={retry} />
      {refusal && <Alert severity="warning">{refusal}</Alert>}
      {isLoading && <LoadingRows label="Loading packages…" rows={1} height={160} />}
      {!isLoading && !error && !list.length && <Typography>No packages available right now.</Typography>}
      <Box component="ul" sx={cardGrid}>
        {list.map((bought) => (
          <PackageCard key={bought.id} bought={bought} currency={currency} onBuy={() => buy(bought)} />
        ))}
      </Box>
    </Box>
  )
}

interface CardProps {
  bought: SoldPackage
  currency: string | null
  /**
   * Already bound to this card's package by the list.
   */
  onBuy: () => void
}

function PackageCard({ bought, currency, onBuy }: CardProps) {
  const { session_qty, price } = bought
  // Used twice: as the heading, and in the button's label, where it tells apart buttons that all
  // read "Buy package". The `bdi` elements keep a text of another writing direction from
  // reordering its surroundings.
  const title = packageTitle(bought)
  return (
    <Card component="li" sx={{ display: 'flex', flexDirection: 'column', gap: 0.5, p: 2.5 }}>
      <Typography variant="body2">{packageServiceName(bought)}</Typography>
      <Typography
        component="h3"
        sx={{ fontSize: '1.15rem', fontWeight: 700, lineHeight: 1.25, color: 'var(--page-heading-color, inherit)' }}
      >
        <bdi>{title}</bdi>
      </Typography>
      <Typography variant="body2">
        <bdi>{session_qty} sessions</bdi>
      </Typography>
      <Typography sx={{ mt: 1, fontSize: '1.35rem', fontWeight: 700, color: 'var(--page-link-color, inherit)' }}>
        {priceText(price, currency)}
      </Typography>
      <Typography variant="body2" sx={{ mb: 1.5 }}>
        {creditTerms(bought)}
      </Typography>
      <Button variant="outlined" aria-label={`Buy package ${title}`} onClick={onBuy} sx={{ mt: 'auto' }}>
        Buy package
      </Button>
    </Card>
  )
}
