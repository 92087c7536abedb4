/*
 * Shows how to reach the company behind a booking and links to its site for booking again. The
 * contact details come straight from the booking, the link from companyHref.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Link from '@mui/material/Link'
import Typography from '@mui/material/Typography'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Fact, Facts } from '@/core/ui/Facts'
import { tappable } from '@/core/ui/tappable'
import { type ClientPortalBooking, companyHref } from './clientBooking'

/** Whom to ask about the booking. */
export function CompanyInfo({ booking }: { booking: ClientPortalBooking }) {
  const { company_name, company_slug, company_address, company_phone, company_email } = booking
  // Without a site both the company row's link and the button are left out, even when the name is
  // known; address, phone and email do not depend on it.
  const site = companyHref(booking)
  // The link is labelled with the company's name, or else its slug, or else the address itself, so
  // it always has text.
  return (
    <Box component="section" sx={{ display: 'grid', gap: 1.5 }}>
      <Divider />
      <Typography component="h3" variant="subtitle1" sx={{ fontWeight: 700 }}>
        Company Info:
      </Typography>
      <Facts>
        <Fact label="Company:">{site && <Link {...inNewTab(site)}>{company_name || company_slug || site}</Link>}</Fact>
        <Fact label="Address:">{company_address}</Fact>
        <Fact label="Phone:">{tappable(company_phone)}</Fact>
        <Fact label="Email:">{tappable(company_email)}</Fact>
      </Facts>
      {site && (
        <Button {...inNewTab(site)} sx={{ justifySelf: 'start' }}>
          Book Again
        </Button>
      )}
    </Box>
  )
}
