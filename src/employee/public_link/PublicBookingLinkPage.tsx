/*
 * Lets an employee copy a personal booking link, replace it, and choose whether bookings through
 * it include a video link. OwnLink loads the profile and settles the loading, failed and
 * switched-off cases, so LinkControls can rely on a stored link being there. The query cache is
 * the one source of the token: a replacement is written into it, and the new link flows back down
 * through the `stored` prop.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { meetingLink } from '@/booking/shared/meetingLink'
import { useAction } from '@/core/http/useAction'
import { ask } from '@/core/ui/ask'
import { CopyButton } from '@/core/ui/CopyButton'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { EmployeePage } from '../shared/EmployeePage'
import { type PublicLink, publicLinkQuery, rotateLink, saveVideoSetting } from './publicLinkApi'

export const PublicBookingLinkPage = () => (
  <EmployeePage tab="public-link" title="Public Booking Link" subtitle="Copy your shareable meeting link." inCard>
    <OwnLink />
  </EmployeePage>
)

function OwnLink() {
  const { data, isPending, error, refetch } = useQuery(publicLinkQuery)
  if (isPending) return <LoadingRows label="Loading your link" />
  // Tests for data rather than for an error, so a later refetch that fails does not take away a
  // link already on screen.
  if (!data)
    return <FailureAlert error={error} fallback="Failed to load your profile." words="fixed" onRetry={refetch} />
  if (!data.isAllowed)
    return <Alert severity="warning">Your manager has switched off this link, not your bookings on the site.</Alert>
  return <LinkControls stored={data} />
}

function LinkControls({ stored }: { stored: PublicLink }) {
  const queryClient = useQueryClient()
  // Copied from the stored setting once, on mounting. A new token arriving through `stored`
  // therefore leaves an unsaved choice alone, and the choice is sent when the save button is
  // pressed.
  const [includesVideo, setIncludesVideo] = useState(stored.includesVideo)
  const save = useAction({
    mutationFn: () => saveVideoSetting(stored.id, includesVideo),
    successText: 'Video setting saved.',
  })
  const rotate = useAction({
    mutationFn: () => rotateLink(stored.id),
    // When only the answer was lost, the link on screen is dead already.
    async findDone() {
      // Loads the profile through the page's own query, so what it finds also lands in the cache
      // that OwnLink reads.
      const { token } = await queryClient.fetchQuery(publicLinkQuery)
      // A token that differs from the one on screen proves that the replacement took place, and is
      // returned as its result. The same token, or an empty one, gives a falsy value: nothing was
      // done.
      return token !== stored.token && token
    },
    // Changes the token alone and keeps the other stored fields. The text field and the copy
    // button share one `link`, so both move to the new address together.
    onSuccess: (token) => queryClient.setQueryData(publicLinkQuery.queryKey, { ...stored, token }),
  })
  // The request waits for the answer to the question; a refusal leaves the present link working.
  async function replaceLink() {
    const isSure = await ask({
      title: 'Generate a new link?',
      text: 'The present link stops working at once, wherever you have shared it.',
      confirmLabel: 'Generate new link',
      isDangerous: true,
    })
    if (isSure) rotate.run()
  }
  // Derived on each render and not kept in state, so it cannot lag behind the token in the cache.
  const link = meetingLink({ id: stored.id, public_meet_token: stored.token }, stored.slug)

  return (
    <Stack spacing={2} sx={{ maxWidth: 640 }}>
      <Typography>
        Share this link on LinkedIn, email signatures, or anywhere else to let clients book a meeting with you directly.
      </Typography>
      <SwitchField
        label="Include Jitsi video link for my public bookings"
        helperText="This affects only your own public booking link. It does not change company-wide Client Video settings."
        value={includesVideo}
        onChange={setIncludesVideo}
      />
      <Row>
        <Button variant="outlined" disabled={save.isPending} onClick={() => save.run()}>
          {save.isPending ? 'Saving...' : 'Save video setting'}
        </Button>
      </Row>
      <FailureAlert of={save} fallback="Failed to save public-link video setting." />
      <TextField value={link} slotProps={{ htmlInput: { readOnly: true, 'aria-label': 'Your booking link' } }} />
      <Row>
        <CopyButton
          text={link}
          label="Copy link"
          copiedText=""
          variant="contained"
          size="medium"
          disabled={rotate.isPending}
        />
        <Button loading={rotate.isPending} onClick={replaceLink}>
          Generate new link
        </Button>
      </Row>
      <FailureAlert of={rotate} fallback="Failed to generate a new link." />
    </Stack>
  )
}
