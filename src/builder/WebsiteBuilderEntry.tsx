import Alert from '@mui/material/Alert'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { RequireWebsiteAccess } from '@/website/shared/RequireWebsiteAccess'
import { useSupportSession } from '@/website/shared/supportSession'
import { routeStartUp } from './operations/startUps'
import { SiteBuilder } from './SiteBuilder'

/** The site builder at its own address. */
export function WebsiteBuilderEntry() {
  const supportSession = useSupportSession()
  return (
    <RequireWebsiteAccess>
      <StandalonePage>
        {supportSession && (
          <Alert severity="info" sx={{ mb: 2 }}>
            Support session active. Changes will apply to the tenant’s website.
          </Alert>
        )}
        <SiteBuilder startUp={routeStartUp} isPage />
      </StandalonePage>
    </RequireWebsiteAccess>
  )
}
