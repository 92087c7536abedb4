import { WebsiteToolPage } from '@/website/shared/WebsiteToolPage'
import { routeStartUp } from './operations/startUps'
import { SiteBuilder } from './SiteBuilder'

/** The site builder at its own address. */
export const WebsiteBuilderEntry = () => (
  <WebsiteToolPage>
    <SiteBuilder startUp={routeStartUp} isPage />
  </WebsiteToolPage>
)
