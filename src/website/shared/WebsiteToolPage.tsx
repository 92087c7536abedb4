import type { ReactNode } from 'react'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { RequireWebsiteAccess } from './RequireWebsiteAccess'
import { SupportSessionNotice } from './SupportSessionNotice'

/** A website tool at an address of its own. */
export const WebsiteToolPage = ({ children }: { children: ReactNode }) => (
  <RequireWebsiteAccess>
    <StandalonePage>
      <SupportSessionNotice />
      {children}
    </StandalonePage>
  </RequireWebsiteAccess>
)
