/*
 * Shows the rep agreement and sends the rep on to the portal's home once it is accepted. The query
 * brings the text with its version, the checkbox unlocks the button, and submitting sends that
 * version back. Loading and accepting fail separately, each with its own alert, and only the
 * loading alert offers a retry.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useNavigate } from 'react-router'
import { errorBody } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Muted } from '@/core/ui/Muted'
import { CardPage } from '@/platform_admin/shared/CardPage'
import { REP_HOME_PATH } from '../salesRepApi'
import { agreementQuery, repAuthApi } from './repAuthApi'

/**
 * The text scrolls in its own box, so a long agreement does not push the checkbox far down.
 * `pre-line` keeps the line breaks of the content, which is put in as plain text and not rendered
 * as markdown.
 */
const textSx = {
  maxHeight: '45vh',
  overflowY: 'auto',
  p: 2,
  border: 1,
  borderColor: 'divider',
  borderRadius: 1,
  typography: 'body2',
  whiteSpace: 'pre-line',
}

export function SalesAgreementGate() {
  const navigate = useNavigate()
  const { data: agreement, error, isPending, refetch } = useQuery(agreementQuery)
  const [isAgreed, setIsAgreed] = useState(false)
  const acceptance = useAction({ mutationFn: repAuthApi.acceptAgreement })
  // Tells a version that the back end no longer takes from other failures, since trying again with
  // the same text would not help.
  const isOutdated = errorBody(acceptance.error).error === 'invalid_version'

  function accept() {
    // Sends the version of the text on screen, so what is accepted is what was shown. Until an
    // agreement has loaded, submitting does nothing, even with the box ticked.
    if (agreement?.version) acceptance.run(agreement.version, { onSuccess: () => navigate(REP_HOME_PATH) })
  }

  return (
    <CardPage title={agreement?.title || 'Sales Rep Agreement'} maxWidth={760} onSubmit={accept}>
      <Muted>Please review and accept before accessing the Sales Rep portal.</Muted>
      {(agreement || isPending) && (
        <Box component="section" aria-label="Agreement" tabIndex={0} sx={textSx}>
          {agreement ? agreement.content_markdown : 'Loading agreement...'}
        </Box>
      )}
      <FailureAlert error={error} fallback="Unable to load agreement." words="fixed" onRetry={refetch} />
      <SwitchField checkbox label="I have read and agree" value={isAgreed} onChange={setIsAgreed} />
      <FailureAlert
        of={acceptance}
        fallback={
          isOutdated ? 'Agreement version mismatch. Please refresh and try again.' : 'Failed to accept agreement.'
        }
        words="fixed"
      />
      <Button type="submit" variant="contained" disabled={!isAgreed} loading={acceptance.isPending}>
        Accept and Continue
      </Button>
    </CardPage>
  )
}
