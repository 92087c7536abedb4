/*
 * Shows the supporting document of one leave request and lets the employee download, upload,
 * replace or remove it. The hook sends all three steps through a single action, so they share one
 * pending flag and one failure, and the card disables its buttons while that flag is set. A
 * successful upload or removal puts the returned request into the details cache and marks the
 * leave list stale. The card itself draws from the request it is passed, so it shows the change
 * once its parent passes the new state down.
 */
import Button from '@mui/material/Button'
import LinearProgress from '@mui/material/LinearProgress'
import Typography from '@mui/material/Typography'
import { useQueryClient } from '@tanstack/react-query'
import { FileButton } from '@/core/files/FileButton'
import { openLaterTab } from '@/core/files/laterTab'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { downloadLeaveAttachment, leaveAttachmentLabel } from '@/leave/shared/leaveAttachment'
import { isActiveLeave, isWithdrawableLeave, type LeaveRequest } from '@/leave/shared/leaveRequest'
import { leaveActionError } from '@/leave/shared/requestErrors'
import { saySuccess } from '../../frame/messages'
import {
  leaveAttachmentPath,
  leaveDetailsQuery,
  myLeaveQuery,
  removeLeaveAttachment,
  uploadLeaveAttachment,
} from './myLeaveApi'

const ACCEPT =
  '.pdf,.doc,.docx,.png,.jpg,.jpeg,application/pdf,application/msword,application/vnd.openxmlformats-officedocument.wordprocessingml.document,image/png,image/jpeg'

/**
 * Travels as the variables of the shared action, which lets one action serve three different
 * calls.
 */
interface Step {
  /**
   * Doubles as the verb of the failure text, as in "Could not remove document."
   */
  id: 'upload' | 'remove' | 'download'
  /** Gives the request as the step has left it, if it changes it. */
  send: () => Promise<LeaveRequest | null | undefined>
  /** Whether a request shows that the step was taken. */
  isDone?: (now: LeaveRequest) => boolean
  /**
   * Left out by the download, which makes onSuccess return before it touches a cache or shows a
   * message.
   */
  successText?: string
}

/** The three things to do with a request's document; only one runs at a time. */
function useLeaveDocument({ id, attachment, updated_at }: LeaveRequest) {
  const client = useQueryClient()
  const step = useAction({
    mutationFn: ({ send }: Step) => send(),
    isRepeatable: true,
    // Reads the request through the details query and gives it back if it shows the step's effect,
    // else false. A download has no such test, so for it the answer is false.
    async findDone({ isDone }) {
      const now = await client.fetchQuery(leaveDetailsQuery(id))
      return isDone && now && isDone(now) ? now : false
    },
    async onSuccess(changed, { successText }) {
      if (!successText) return
      const { queryKey } = leaveDetailsQuery(id)
      if (changed) {
        // A details fetch still under way could land after the write below and put the older
        // request back.
        await client.cancelQueries({ queryKey })
        client.setQueryData(queryKey, changed)
      }
      // Not awaited, so the message does not wait for the list to reload.
      void client.invalidateQueries(myLeaveQuery)
      saySuccess(successText)
    },
  })

  return {
    isBusy: step.isPending,
    failure: { error: leaveActionError(step.error), fallback: `Could not ${step.variables?.id} document.` },
    upload: (file: File) =>
      step.run({
        id: 'upload',
        send: () => uploadLeaveAttachment(id, file),
        // The name alone proves nothing when a file replaces one of the same name: a second
        // note.pdf counts only once updated_at differs from the one held here.
        isDone: (now) =>
          now.attachment.file_name === file.name &&
          (attachment.file_name !== file.name || now.updated_at !== updated_at),
        successText: 'Supporting document uploaded.',
      }),
    remove: () =>
      step.run({
        id: 'remove',
        send: () => removeLeaveAttachment(id),
        isDone: (now) => !now.attachment.present,
        successText: 'Supporting document removed.',
      }),
    download() {
      // Opened within the click, since browsers tend to block a tab that opens only after an
      // answer has come.
      const tab = openLaterTab()
      const isStarted = step.run({
        id: 'download',
        send: () => downloadLeaveAttachment({ path: leaveAttachmentPath(id), tab }).then(() => undefined),
      })
      // No download will fill the tab if the step was refused, so it must not stay open empty.
      if (!isStarted) tab.close()
    },
  }
}

export function LeaveDocumentCard({ request }: { request: LeaveRequest }) {
  const { isBusy, failure, upload, remove, download } = useLeaveDocument(request)
  const { present } = request.attachment
  const isActive = isActiveLeave(request)
  return (
    <SectionCard title="Supporting document">
      <div>
        <Typography sx={{ overflowWrap: 'anywhere' }}>{leaveAttachmentLabel(request.attachment)}</Typography>
        {isActive && (
          <Muted variant="caption" component="p">
            {request.status === 'approved'
              ? 'This leave is already approved. Uploading a supporting document will not change approval or payroll status.'
              : 'One document can be attached while this request is pending.'}
          </Muted>
        )}
      </div>
      {isBusy && <LinearProgress aria-label="Working on the document" />}
      <FailureAlert {...failure} />
      <Row sx={{ '& > button': { flex: '1 1 150px', minHeight: 40 }, '&:empty': { display: 'none' } }}>
        {present && (
          <Button variant="outlined" disabled={isBusy} onClick={download}>
            Download document
          </Button>
        )}
        {isActive && (
          <FileButton
            label={present ? 'Replace document' : 'Upload document'}
            variant={present ? 'outlined' : 'contained'}
            accept={ACCEPT}
            disabled={isBusy}
            onFiles={([file]) => upload(file)}
          />
        )}
        {present && isWithdrawableLeave(request) && (
          <Button color="error" disabled={isBusy} onClick={remove}>
            Remove document
          </Button>
        )}
      </Row>
    </SectionCard>
  )
}
