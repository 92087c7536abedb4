/*
 * Edits which ticket subjects a support agent covers. The stored list is loaded first, changes are
 * kept in local state, and saving passes both the loaded and the chosen list to teamApi. If the
 * change would hide open tickets from the agent, a question comes before the save. The saved
 * result goes into the query cache, where the agent's card reads it.
 */
import Button from '@mui/material/Button'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { countOf } from '@/core/format'
import { errorStatus, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { TICKET_SUBJECTS } from '../tickets/supportTicket'
import { coverageQuery, type PlatformTeamUser, teamApi } from './teamApi'

const SAVE_FAILED = 'Failed to update coverage.'

/**
 * Puts the failure in this dialog's own words, with a special text for a 403, and keeps the
 * original as the cause. No error gives null, so no alert is due.
 */
const inWords = (error: unknown, fallback: string) =>
  error
    ? new UserError(errorStatus(error) === 403 ? 'You don’t have permission to edit coverage.' : fallback, {
        cause: error,
      })
    : null

export function CoverageDialog({ user, onClose }: { user: PlatformTeamUser; onClose: () => void }) {
  const queryClient = useQueryClient()
  const query = coverageQuery(user.id)
  const coverage = useQuery(query)
  // Undefined means that nothing has been changed yet and the loaded list applies. An empty array
  // is a real choice, made with "Clear", which is why the fallback uses ?? and does not test the
  // length.
  const [edited, setEdited] = useState<string[]>()
  // Only what has just been loaded may be edited: an empty or old selection would be saved over the stored one.
  const subjects = coverage.isSuccess && !coverage.isFetching ? (edited ?? coverage.data) : undefined
  const saving = useAction({
    // The loaded list goes along so that the save can tell what was changed here from what
    // somebody else has stored since.
    mutationFn: (chosen: string[]) => teamApi.saveCoverage(user.id, coverage.data ?? [], chosen),
    async questionBefore(chosen) {
      // Finds the subjects being taken away: loaded website, billing and payroll with website
      // chosen gives billing and payroll. Added subjects cannot hide a ticket and are ignored.
      const dropped = (coverage.data ?? []).filter((subject) => !chosen.includes(subject))
      // Asks the server only if something was dropped. A failed count becomes 0, so it lets the
      // save go ahead without the question rather than blocking it.
      const count = dropped.length ? await teamApi.countOpenTickets(user.id, dropped).catch(() => 0) : 0
      if (!count) return null
      const text = `${user.email} would no longer see ${countOf(count, 'open ticket')} of their own. Assign somebody else first.`
      return { title: 'Hide their open tickets?', text, confirmLabel: 'Save all the same' }
    },
    successText: 'Coverage updated',
    onSuccess(saved) {
      // Writes under the key that the card watches, so its chips change at once without another
      // request.
      queryClient.setQueryData(query.queryKey, saved)
      onClose()
    },
  })

  return (
    <FormDialog
      title={`Ticket coverage for ${user.email}`}
      maxWidth="xs"
      action={{ isPending: saving.isPending, error: inWords(saving.error, SAVE_FAILED) }}
      failureText={SAVE_FAILED}
      submitDisabled={!subjects}
      onSubmit={() => subjects && saving.run(subjects)}
      onClose={onClose}
    >
      {coverage.isFetching ? (
        <LoadingRows label="Loading coverage" />
      ) : (
        <FailureAlert
          error={inWords(coverage.error, 'Failed to load coverage.')}
          fallback=""
          onRetry={coverage.refetch}
        />
      )}
      {subjects && <SubjectChoice subjects={subjects} onChange={setEdited} />}
    </FormDialog>
  )
}

/**
 * Keeps no state: each click hands a complete new list to onChange. Ticking billing with website
 * chosen gives website, billing; unticking filters it out again. A stored subject that
 * TICKET_SUBJECTS does not list has no checkbox and survives single clicks, but "Select all" and
 * "Clear" replace the list and drop it.
 */
const SubjectChoice = ({ subjects, onChange }: { subjects: string[]; onChange: (subjects: string[]) => void }) => (
  <>
    <Row>
      <Button size="small" variant="outlined" onClick={() => onChange(TICKET_SUBJECTS.map(({ value }) => value))}>
        Select all
      </Button>
      <Button size="small" onClick={() => onChange([])}>
        Clear
      </Button>
    </Row>
    <div>
      {TICKET_SUBJECTS.map(({ value, label }) => (
        <SwitchField
          key={value}
          checkbox
          label={label}
          value={subjects.includes(value)}
          onChange={(isOn) => onChange(isOn ? [...subjects, value] : subjects.filter((other) => other !== value))}
        />
      ))}
    </div>
    {!subjects.length && <Muted>No coverage assigned</Muted>}
  </>
)
