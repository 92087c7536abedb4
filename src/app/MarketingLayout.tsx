import Box from '@mui/material/Box'
import { Suspense, useContext } from 'react'
import { Outlet } from 'react-router'
import { SiteChromeContext } from './SiteChromeContext'
import { SiteFooter } from './siteChrome'

/** Frames the marketing site's pages; the footer is drawn here only where the page has no site chrome around it. */
export function MarketingLayout() {
  const hasSiteChrome = useContext(SiteChromeContext)
  return (
    <Box sx={{ minHeight: '100vh', display: 'flex', flexDirection: 'column' }}>
      <Box component="main" sx={{ flex: 1 }}>
        <Outlet />
      </Box>
      <Suspense>{!hasSiteChrome && <SiteFooter />}</Suspense>
    </Box>
  )
}
