/*
 * Turns the tenant's snippets and the manager's choices into the text to copy and a live preview.
 * Both snippets are rewritten on each render; the mode decides which one is shown and copied,
 * while the preview takes its address from the iframe snippet in either mode. The text follows the
 * choices at once, and the preview follows them after a short delay.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { linkOrigin } from '@/core/hosts/origins'
import { embedTexts } from '@/core/i18n/resources/en/settings.embed'
import { useTexts } from '@/core/i18n/useTexts'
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
  const texts = useTexts(embedTexts)
  // The dialog is mounted only while this is true, so the large preview loads the booking page
  // when it is opened and not before.
  const [isPreviewOpen, setIsPreviewOpen] = useState(false)
  const isPopup = choices.mode === 'popup'
  // Built in popup mode too, because the script has no booking page address to preview. In that
  // mode the address carries `mode=modal` and `dialog=1`, so the frame shows the popup's variant
  // of the page.
  const inline = inlineSnippet(snippets.snippet_iframe, choices, linkOrigin())
  const snippet = isPopup ? popupSnippet(snippets.snippet_widget, choices) : inline
  // A drag through the color picker would load the whole booking page at every step.
  const address = useDebouncedValue(extractSnippetSrc(inline), 250)

  // An empty address means that the iframe snippet has no `src` to show; the preview and its
  // buttons are then left out, and the snippet can still be copied. The small button under the
  // frame opens the same address in a new tab, for when the frame stays blocked.
  return (
    <>
      <TextField
        label={isPopup ? texts.script : texts.iframe}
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
          copiedText={texts.copied}
          failureText={texts.copyFailed}
        />
        {address && (
          <Button variant="outlined" onClick={() => setIsPreviewOpen(true)}>
            {texts.preview}
          </Button>
        )}
      </Row>
      {address && (
        <div>
          <PreviewFrame title={texts.previewTitle} address={address} height={540} />
          <Row justify="between" sx={{ mt: 1 }}>
            <Muted>{texts.blocked}</Muted>
            <Button size="small" {...inNewTab(address)}>
              {texts.preview}
            </Button>
          </Row>
        </div>
      )}
      {isPreviewOpen && (
        <DetailDialog title={texts.previewTitle} maxWidth="lg" onClose={() => setIsPreviewOpen(false)}>
          <PreviewFrame title={texts.previewTitle} address={address} height="70vh" />
        </DetailDialog>
      )}
    </>
  )
}

/** On white, like most websites: the embedded page brings no background of its own. */
const PreviewFrame = ({ title, address, height }: { title: string; address: string; height: number | string }) => (
  // A new frame for each address: one that is sent elsewhere adds a step to the browser's history.
  <Box
    key={address}
    component="iframe"
    title={title}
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
