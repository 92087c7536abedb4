/*
 * Frames the profile settings form, which works out the slug from the same override and draws its
 * own heading.
 */
import { ClientPage } from '../ClientPage'
import { ClientProfileSettings } from './ClientProfileSettings'

export const ClientProfilePage = ({ slugOverride }: { slugOverride?: string }) => (
  <ClientPage title="Profile Settings" slugOverride={slugOverride} hasOwnHeading>
    {() => <ClientProfileSettings slugOverride={slugOverride} />}
  </ClientPage>
)
