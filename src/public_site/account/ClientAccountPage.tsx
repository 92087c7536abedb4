import { PublicPageShell } from '../shared/PublicPageShell'
import { ClientAccountCard } from './ClientAccountCard'

/** Signing in and up on a tenant's own domain. */
export const ClientAccountPage = ({ slugOverride }: { slugOverride: string }) => (
  <PublicPageShell activeKey="__login" slugOverride={slugOverride} opensOffLine>
    <ClientAccountCard slug={slugOverride} />
  </PublicPageShell>
)
