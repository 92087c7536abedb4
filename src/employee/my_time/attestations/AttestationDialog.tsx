/*
 * Puts the first attestation of a queue to the employee, sends the answer and reports back what is
 * still pending. The queue belongs to the caller: once it moves on, the next question arrives here
 * as the new first entry, and the dialog goes when the caller stops rendering it. Sending can
 * recover from an unclear outcome by looking at the pending list.
 */
import Button from '@mui/material/Button'
import Dialog from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogTitle from '@mui/material/DialogTitle'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useId, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { toList } from '@/core/toList'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { Muted } from '@/core/ui/Muted'
import type { ShiftAttestation } from '@/time/shared/attestations'
import { saySuccess } from '../../frame/messages'
import { type AttestationAnswer, getPendingAttestations, submitShiftAttestation } from '../timeClockApi'

interface Props {
  /**
   * Needed to look up the pending list; without it, a sent answer cannot be confirmed afterwards.
   */
  shiftId?: number
  queue: readonly ShiftAttestation[]
  /**
   * Gets the id just answered and the list of those still pending, as it came with the result.
   */
  onAnswered: (answeredId: number, pending: ShiftAttestation[]) => void
  /** Only for when this dialog's code cannot be loaded: the employee cannot close it. */
  onClose: () => void
}

/** Asks the queue's questions one after the other, and stays until all are answered. */
export function AttestationDialog({ shiftId, queue, onAnswered }: Props) {
  const titleId = useId()
  // Undefined for an empty queue, which leaves just the title. The id is used as the key below, so
  // a new question starts with an empty answer and no error left from the one before.
  const [first] = queue
  // The dialog gets no onClose, so Escape and a click on the backdrop do nothing.
  return (
    <Dialog open fullWidth maxWidth="xs" aria-labelledby={titleId} slotProps={{ paper: { sx: paperSx } }}>
      <DialogTitle id={titleId}>Shift attestation</DialogTitle>
      {first && <Question key={first.id} attestation={first} count={queue.length} {...{ shiftId, onAnswered }} />}
    </Dialog>
  )
}

/**
 * The 24px are the two side margins: 1.5 steps of the default 8px make 12px on either side.
 */
const paperSx = { m: 1.5, width: 'calc(100% - 24px)' }

interface QuestionProps extends Pick<Props, 'shiftId' | 'onAnswered'> {
  attestation: ShiftAttestation
  count: number
}

function Question({ shiftId, attestation, count, onAnswered }: QuestionProps) {
  // The response starts empty, which keeps Submit disabled until one is chosen.
  const [answer, setAnswer] = useState<AttestationAnswer>({ response_value: '', comment: '' })
  const sending = useAction({
    mutationFn: () => submitShiftAttestation(attestation.id, answer),
    isRepeatable: true,
    // Tells whether the answer has already been stored, by asking which attestations are still
    // pending. If this one is among them, or there is no shift to ask about, the result is null,
    // meaning not known to be done. Otherwise the reply itself is returned and carries the pending
    // list that onSuccess reads.
    async findDone() {
      const stored = shiftId ? await getPendingAttestations(shiftId) : null
      return toList(stored?.pending_attestations).some(({ id }) => id === attestation.id) ? null : stored
    },
    onSuccess(result) {
      // The result can be missing or have no list; toList lets both count as nothing pending.
      const pending = toList(result?.pending_attestations)
      // The message waits for the last question, so a queue of three gives one message and not
      // three.
      if (!pending.length) saySuccess('Attestation submitted.')
      onAnswered(attestation.id, pending)
    },
  })
  const needsComment = attestation.trigger_type === 'injury_free' && answer.response_value.toLowerCase() === 'no'

  // The count includes the question on show, so with three in the queue the note says 3, and it
  // goes away at the last one. Submit is also disabled while a request is under way, which stops a
  // second press from sending the answer twice.
  return (
    <>
      <DialogContent sx={{ display: 'grid', gap: 2 }}>
        <Typography aria-live="polite">{attestation.prompt_text}</Typography>
        <SelectField
          size="medium"
          label={attestation.response_type === 'yes_no' ? 'Confirmation' : 'Response'}
          options={toList(attestation.options)}
          value={answer.response_value}
          onChange={(response_value) => setAnswer({ ...answer, response_value })}
        />
        <TextField
          label="Comment"
          multiline
          rows={3}
          value={answer.comment}
          onChange={({ target }) => setAnswer({ ...answer, comment: target.value })}
          helperText={
            needsComment
              ? 'Comment is required when you answer No.'
              : 'Optional unless the selected response needs more detail.'
          }
        />
        <FailureAlert of={sending} fallback="Unable to submit attestation." />
        {count > 1 && <Muted variant="caption">{count} pending attestations remain for this shift.</Muted>}
      </DialogContent>
      <DialogActions sx={{ px: 3, pb: 2.5 }}>
        <Button
          fullWidth
          size="large"
          variant="contained"
          disabled={sending.isPending || !answer.response_value}
          onClick={() => sending.run()}
        >
          {sending.isPending ? 'Submitting...' : 'Submit'}
        </Button>
      </DialogActions>
    </>
  )
}
