/*
 * Turns the state of one campaign into buttons, a switch, a progress bar and alerts. It keeps no
 * state itself: what it shows is worked out from the campaign object on each render. Send Selected
 * needs preview rows before it can be clicked, while Send All stays enabled and leaves it to
 * campaign.send to report that there is nothing to send.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import LinearProgress from '@mui/material/LinearProgress'
import { focusHalfTyped } from '@/core/dates/focusHalfTyped'
import { campaignTexts } from '@/core/i18n/resources/en/campaigns'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { NoAnswerAlert } from '@/core/money/NoAnswerAlert'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Row } from '@/core/ui/layout/Row'
import type { Campaign } from './useCampaign'

/** "48 / 50" where some got none. */
const countOf = (sent = 0, meant = 0) => (sent < meant ? `${sent} / ${meant}` : sent)

/** The buttons that preview and send a campaign, and what came of them. */
export function CampaignControls({ title, campaign }: { title: string; campaign: Campaign }) {
  const texts = useTexts(campaignTexts)
  const { preview, sending, isDryRun, nothingToSend } = campaign
  const { answer, leftOut } = sending
  // An empty limit becomes 0 and a missing one NaN; neither is above 0, so the notice stays away.
  // With a limit of 50 it shows at exactly 50 rows, not at 49.
  const limit = Number(campaign.parameters.limit)
  // After a send without an answer only a dry run is still possible, because it mails nothing.
  const isBlocked = sending.isPending || (sending.isUnknown && !isDryRun)
  // A reason for sending nothing goes before the last answer. The wording follows answer.dry_run
  // and not the switch, so turning the switch later doesn't reword an old result.
  const result = nothingToSend
    ? texts[nothingToSend]
    : answer &&
      fill(answer.dry_run ? texts.dryRunResult : texts.sendResult, { count: countOf(answer.sent, answer.meant) })

  // A truthy result of focusHalfTyped ends the Preview click before anything is loaded.
  return (
    <>
      <Row sx={{ gap: 1.5 }}>
        <Button
          variant="contained"
          onClick={({ currentTarget }) =>
            focusHalfTyped(currentTarget.closest('.MuiCard-root') ?? document) || campaign.loadPreview()
          }
        >
          {texts.preview}
        </Button>
        <SwitchField
          label={`${texts.dryRun} (${isDryRun ? texts.dryRunOn : texts.dryRunOff})`}
          value={isDryRun}
          onChange={campaign.setIsDryRun}
        />
        <Button
          variant="outlined"
          disabled={isBlocked || !preview.data?.length}
          onClick={firstClickOnly(() => campaign.send('selected'))}
        >
          {texts.sendSelected}
        </Button>
        <Button variant="outlined" disabled={isBlocked} onClick={firstClickOnly(() => campaign.send('all'))}>
          {texts.sendAllServer}
        </Button>
      </Row>
      {(preview.isFetching || sending.isPending) && <LinearProgress aria-label={title} />}
      {preview.data && campaign.couponProblem && <Alert severity="warning">{campaign.couponProblem}</Alert>}
      {limit > 0 && preview.data?.length === limit && (
        <Alert severity="info">{fill(texts.limitReached, { count: limit })}</Alert>
      )}
      <FailureAlert of={preview} fallback={texts.failedToLoadPreview} />
      <FailureAlert of={sending} fallback={texts.failedToSend} />
      {sending.isUnknown && <NoAnswerAlert action={sending}>{texts.sendUnknown}</NoAnswerAlert>}
      {result && <Alert severity="success">{result}</Alert>}
      {leftOut > 0 && <Alert severity="info">{fill(texts.alreadySent, { count: leftOut })}</Alert>}
    </>
  )
}
