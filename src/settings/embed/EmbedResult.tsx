import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { linkOrigin } from '@/core/hosts/origins'
import { safeFrameUrl } from '@/core/safety/frames'
import { CopyButton } from '@/core/ui/CopyButton'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { useDebouncedValue } from '@/core/useDebouncedValue'
import { type EmbedChoices, type EmbedSnippets, extractSnippetSrc, inlineSnippet, popupSnippet } from './embedSnippets'

/** The snippet to copy, and the booking page as it will then look. */
export function EmbedResult({ snippets, choices }: { snippets: EmbedSnippets; choices: EmbedChoices }) {
  const [isPreviewOpen, setIsPreviewOpen] = useState(false)
  const isPopup = choices.mode === 'popup'
  const inline = inlineSnippet(snippets.snippet_iframe, choices, linkOrigin())
  const snippet = isPopup ? popupSnippet(snippets.snippet_widget, choices) : inline
  // A drag through the color picker would load the whole booking page at every step.
  const address = useDebouncedValue(extractSnippetSrc(inline), 250)

  return (
    <>
      <TextField
        label={isPopup ? 'Script snippet (paste into your page)' : 'Iframe snippet (paste into your page)'}
        value={snippet}
        multiline
        minRows={isPopup ? 4 : 3}
        slotProps={{ htmlInput: { readOnly: true, dir: 'ltr', style: { fontFamily: 'ui-monospace, monospace' } } }}
      />
      <Row>
        <CopyButton
          text={snippet}
          variant="contained"
          size="medium"
          copiedText="Embed snippet copied"
          failureText="Copy failed. Please copy manually."
        />
        {address && (
          <Button variant="outlined" onClick={() => setIsPreviewOpen(true)}>
            Preview
          </Button>
        )}
      </Row>
      {address && (
        <div>
          <PreviewFrame address={address} height={540} />
          <Row justify="between" sx={{ mt: 1 }}>
            <Muted>If the embed is blocked, open the booking page directly.</Muted>
            <Button size="small" {...inNewTab(address)}>
              Preview
            </Button>
          </Row>
        </div>
      )}
      {isPreviewOpen && (
        <DetailDialog title="Booking preview" maxWidth="lg" onClose={() => setIsPreviewOpen(false)}>
          <PreviewFrame address={address} height="70vh" />
        </DetailDialog>
      )}
    </>
  )
}

/** On white, like most websites: the embedded page brings no background of its own. */
const PreviewFrame = ({ address, height }: { address: string; height: number | string }) => (
  // A new frame for each address: one that is sent elsewhere adds a step to the browser's history.
  <Box
    key={address}
    component="iframe"
    title="Booking preview"
    src={safeFrameUrl(address) ?? undefined}
    sx={{
      display: 'block',
      width: '100%',
      height,
      p: 1.5,
      border: 1,
      borderColor: 'divider',
      borderRadius: 1,
      bgcolor: 'common.white',
    }}
  />
)
