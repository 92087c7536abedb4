/*
 * Keeps the actions that decide what visitors see at hand at the bottom of the window. One bar
 * appears only while page settings are unsaved; the other stays and offers publishing,
 * unpublishing and the live site. Between them stands the outcome of publishing, which is read
 * from the shared state and not passed from button to notice.
 */
import OpenInNew from '@mui/icons-material/OpenInNew'
import PublishOutlined from '@mui/icons-material/PublishOutlined'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Paper from '@mui/material/Paper'
import Stack from '@mui/material/Stack'
import Tooltip from '@mui/material/Tooltip'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { inNewTab } from '@/core/ui/ExternalLink'
import { askToUnpublish } from '@/website/shared/askToUnpublish'
import { discardPageSettings } from '../operations/loading'
import { publishSite, unpublishSite } from '../operations/publishing'
import { savePageSettings } from '../operations/saving'
import type { Builder } from '../state/createBuilder'
import { hasUnsavedEdits, hasUnsavedPageSettings } from '../state/selectors'
import { liveSiteUrl } from '../state/siteAddresses'
import { useBuilder, useBuilderState } from '../state/useBuilder'
import { OperationButton } from './OperationButton'

/**
 * This box spans almost the whole width, so it lets the pointer through to the canvas beneath. The
 * bars and the notice switch pointer events on again for themselves; a new child that can be
 * clicked has to do the same.
 */
const corner = {
  position: 'fixed',
  bottom: { xs: 24, md: 36 },
  left: 16,
  right: { xs: 16, md: 40 },
  zIndex: 'speedDial',
  // On a phone the floating editor would hide what has become of the site.
  '&:has(.MuiAlert-root)': { zIndex: 'snackbar' },
  alignItems: 'flex-end',
  pointerEvents: 'none',
}

const bar = {
  display: 'flex',
  alignItems: 'center',
  gap: 1,
  p: 1,
  border: 1,
  borderColor: 'divider',
  backgroundColor: 'background.paper',
  pointerEvents: 'auto',
  // A phone has no room for them beside the words of every language.
  '& .MuiButton-startIcon': { display: { xs: 'none', sm: 'inherit' } },
}

/**
 * Below `sm` the words are hidden, but the section keeps them as its accessible name.
 */
const Bar = ({ text, children }: { text: string; children: ReactNode }) => (
  <Paper component="section" aria-label={text} elevation={8} sx={bar}>
    <Typography variant="body2" sx={{ display: { xs: 'none', sm: 'block' }, px: 1, fontWeight: 600 }}>
      {text}
    </Typography>
    {children}
  </Paper>
)

/** What publishing has come to, until there are newer edits. The status card says it too, and says it aloud. */
function SiteOutcome() {
  const builder = useBuilder()
  const { isAboutSite, message, error, isInDoubt } = useBuilderState(({ outcome }) => outcome)
  // The cheap check comes first, so pages are not compared while there is no outcome about the
  // site.
  const hasNewerEdits = useBuilderState((state) => state.outcome.isAboutSite && hasUnsavedEdits(state))
  // An error stays until it is closed or replaced. A success gives way as soon as there are
  // unsaved edits, and once a page of them is stored `withUnpublishedChanges` clears it for good.
  if (!isAboutSite || !(error || (message && !hasNewerEdits))) return null
  // An error in doubt is only a warning, because the work may have been done. Closing clears
  // nothing but `isAboutSite`, so the status card keeps the message and any remedy that comes with
  // it.
  return (
    <Alert
      role="none"
      severity={error ? (isInDoubt ? 'warning' : 'error') : 'success'}
      elevation={8}
      sx={{ pointerEvents: 'auto', maxWidth: 420 }}
      onClose={() => builder.set(({ outcome }) => ({ outcome: { ...outcome, isAboutSite: false } }))}
    >
      {error || message}
    </Alert>
  )
}

/**
 * Takes the builder like any operation, so that a button can run it. The question's texts come
 * from the builder, as no hook can be called here.
 */
async function unpublishIfSure(builder: Builder) {
  if (await askToUnpublish(undefined, builder.texts.questions)) await unpublishSite(builder)
}

export function FloatingBars() {
  const { publishing: texts, unsaved } = useTexts(builderTexts)
  const { save } = useReadyTexts(kitTexts)
  const builder = useBuilder()
  const { companyId } = builder
  // Looks at closed drafts as well, so the bar can be there although the open page has no changes.
  const hasUnsavedSettings = useBuilderState(hasUnsavedPageSettings)
  const isPending = useBuilderState(({ settings }) => Boolean(settings.has_unpublished_changes))
  // Until its own domain is verified, a site with the slug `my shop` is linked as `/my%20shop`
  // under the present origin.
  const liveUrl = useBuilderState((state) => liveSiteUrl(state, companyId, window.location.origin))
  return (
    <Stack spacing={1.5} sx={corner}>
      {hasUnsavedSettings && (
        <Bar text={unsaved.settings}>
          <OperationButton run={discardPageSettings}>{unsaved.discardSettings}</OperationButton>
          <OperationButton run={savePageSettings} variant="contained">
            {save}
          </OperationButton>
        </Bar>
      )}
      <SiteOutcome />
      <Bar text={isPending ? texts.publishEdits : texts.publishSite}>
        <OperationButton run={publishSite} hint={texts.publishHint} variant="contained" startIcon={<PublishOutlined />}>
          {texts.publish}
        </OperationButton>
        <OperationButton run={unpublishIfSure} hint={texts.unpublishHint} color="warning">
          {texts.unpublish}
        </OperationButton>
        <Tooltip describeChild title={texts.viewLiveHint}>
          <Button size="small" variant="outlined" startIcon={<OpenInNew />} component="a" {...inNewTab(liveUrl)}>
            {texts.viewLive}
          </Button>
        </Tooltip>
      </Bar>
    </Stack>
  )
}
