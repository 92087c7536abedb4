import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { Component, type ReactNode } from 'react'
import { browser } from '@/core/platform/browser'

interface Props {
  /** A change of page clears the failure. */
  pageKey: string
  children: ReactNode
}

/** A screen that breaks, or whose code cannot be loaded, leaves the rest of the page usable. */
export class ScreenBoundary extends Component<Props, { failedPage: string | null }> {
  override state = { failedPage: null as string | null }

  static getDerivedStateFromProps({ pageKey }: Props, { failedPage }: { failedPage: string | null }) {
    return failedPage !== null && failedPage !== '' && failedPage !== pageKey ? { failedPage: null } : null
  }

  static getDerivedStateFromError() {
    return { failedPage: '' }
  }

  override componentDidCatch() {
    this.setState({ failedPage: this.props.pageKey })
  }

  override render() {
    if (this.state.failedPage === null) return this.props.children
    return (
      <Stack role="alert" spacing={2} sx={{ alignItems: 'center', textAlign: 'center', p: 4, mt: 8 }}>
        <Typography variant="h5" component="h1">
          This page could not be shown
        </Typography>
        <Typography color="textSecondary">Please check your connection and load it again.</Typography>
        <Button variant="contained" onClick={() => browser.reload()}>
          Reload the page
        </Button>
      </Stack>
    )
  }
}
