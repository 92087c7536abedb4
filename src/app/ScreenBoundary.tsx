/*
 * Catches errors thrown while its children render and shows a message with a reload button in
 * their place. `failedPage` carries the state: null means no failure, an empty string a failure
 * not yet tied to a page, and anything else the key of the page that failed. A different `pageKey`
 * then resets it to null, and the children are rendered again.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { Component, type ReactNode } from 'react'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { browser } from '@/core/platform/browser'
import { useIsReplaced } from '@/core/platform/release'

interface Props {
  /** A change of page clears the failure. */
  pageKey: string
  children: ReactNode
}

function FailedScreen() {
  const { lostPage, reload } = useReadyTexts(kitTexts)
  const { title, text } = useIsReplaced() ? lostPage.replaced : lostPage.broken
  return (
    <Stack role="alert" spacing={2} sx={{ alignItems: 'center', textAlign: 'center', p: 4, mt: 8 }}>
      <Typography variant="h5" component="h1">
        {title}
      </Typography>
      <Typography color="textSecondary">{text}</Typography>
      <Button variant="contained" onClick={() => browser.reload()}>
        {reload}
      </Button>
    </Stack>
  )
}

/** A screen that breaks, or whose code cannot be loaded, leaves the rest of the page usable. */
export class ScreenBoundary extends Component<Props, { failedPage: string | null }> {
  override state = { failedPage: null as string | null }

  static getDerivedStateFromProps({ pageKey }: Props, { failedPage }: { failedPage: string | null }) {
    // The empty string must not be cleared, or the broken children would be rendered again at
    // once. With "/a" stored, a `pageKey` of "/b" clears the failure and "/a" keeps the message.
    return failedPage !== null && failedPage !== '' && failedPage !== pageKey ? { failedPage: null } : null
  }

  static getDerivedStateFromError() {
    // A static method cannot read the props, so the page's key is filled in later by
    // `componentDidCatch`.
    return { failedPage: '' }
  }

  override componentDidCatch() {
    this.setState({ failedPage: this.props.pageKey })
  }

  override render() {
    // Compared with null rather than tested for truth, since the empty string already means a
    // failure.
    if (this.state.failedPage === null) return this.props.children
    return <FailedScreen />
  }
}
