/*
 * Lets a manager set the company-wide number of kept resume versions and delete the earlier
 * versions of one candidate. The two actions touch different cached data: a new limit is written
 * under the retention query's key, a deletion is patched into the candidate's profile. Neither
 * loads anything again.
 */
import Button from '@mui/material/Button'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { SelectField } from '@/core/ui/form/SelectField'
import { HelpLabel } from '@/core/ui/HelpLabel'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { type ProfileProps, resumeVersionsOf } from './candidate'
import { candidateApi, retentionQuery, useCandidatePatch } from './candidateApi'
import { DEFAULT_RETENTION, RETENTION_LIMITS } from './resumePolicy'

/**
 * A limit of 0 is falsy and so gets the label "Disable versioning"; 5 would read "5 versions".
 */
const options = RETENTION_LIMITS.map((value) => ({ value, label: value ? `${value} versions` : 'Disable versioning' }))

/** For managers: how many earlier resumes the company keeps, and the way to be rid of this candidate's. */
export function ResumeRetention({ candidate, email }: ProfileProps) {
  const queryClient = useQueryClient()
  const patch = useCandidatePatch(email)
  // The default shows while the policy is loading or could not be loaded. A stored 0 is kept,
  // since ?? replaces only null and undefined.
  const stored = useQuery(retentionQuery).data ?? DEFAULT_RETENTION
  const [isAsking, setIsAsking] = useState(false)
  const saving = useAction({
    mutationFn: candidateApi.updateRetention,
    successText: 'Resume retention updated.',
    // Takes the limit that updateRetention resolves to, which may differ from the chosen one.
    // Until then the field shows the choice being saved.
    onSuccess: (limit) => void queryClient.setQueryData(retentionQuery.queryKey, limit),
    failureText: 'Failed to update resume retention.',
  })

  return (
    <>
      <SelectField
        label="Resume retention (versions)"
        helperText="Applies company-wide for future uploads only."
        options={options}
        value={saving.isPending ? saving.variables : stored}
        disabled={saving.isPending}
        onChange={saving.run}
      />
      <Row justify="between">
        <Muted component="div">
          <HelpLabel
            label="What are resume versions?"
            help="We keep the last N resume uploads for audit/history. Older versions may still be scanning."
          />
        </Muted>
        <Button
          size="small"
          color="error"
          disabled={resumeVersionsOf(candidate).length === 0}
          onClick={() => setIsAsking(true)}
        >
          Delete old versions
        </Button>
      </Row>
      {isAsking && (
        <ConfirmAction
          title="Delete old versions"
          busyLabel="Clearing..."
          isDangerous
          action={{
            mutationFn: () => candidateApi.deleteOldResumes(candidate.id),
            successText: 'Previous resume versions deleted.',
            // The empty list matters: resumeVersionsOf falls back to custom_data when
            // resume_versions is null or undefined, so patching with either could bring the
            // deleted versions back on screen.
            onSuccess: () => patch({ resume_versions: [] }),
          }}
          failureText="Failed to delete resume versions."
          onClose={() => setIsAsking(false)}
        >
          Delete all previous resume versions? This cannot be undone.
        </ConfirmAction>
      )}
    </>
  )
}
