/*
 * Puts the packages tab on a page of its own, started afresh for each slug.
 */
import { ClientPackagesTab } from './ClientPackagesTab'
import { ClientPage } from './ClientPage'

export const ClientPackagesPage = ({ slugOverride }: { slugOverride?: string }) => (
  <ClientPage title="My Packages" slugOverride={slugOverride} hasOwnHeading>
    {(slug) => <ClientPackagesTab key={slug} slug={slug} />}
  </ClientPage>
)
