import { ClientPortal } from '@/booking/shared/clientScreens'
import { PublicPageShell } from '../shared/PublicPageShell'
import { SignInPrompt } from './SignInPrompt'
import { isClientSignedIn } from './siteEditor'

/** A client's bookings where the business has no site, or has taken it off line: they are there all the same. */
export const OffLineBookings = ({ siteSlug, homeHref }: { siteSlug: string; homeHref: string }) => (
  <PublicPageShell activeKey="__mybookings" slugOverride={siteSlug} opensOffLine>
    {isClientSignedIn() ? <ClientPortal /> : <SignInPrompt siteSlug={siteSlug} homeHref={homeHref} />}
  </PublicPageShell>
)
