/*
 * Gives a submission's row its buttons: its files, which the parent opens, its intake link, to
 * open or to copy, and its conversion. Files and link depend on the intake token and are disabled
 * without one. Conversion goes by the submission's id instead, and is disabled once the status
 * says it has been done.
 */
import AttachFile from '@mui/icons-material/AttachFile'
import LinkIcon from '@mui/icons-material/Link'
import OpenInNew from '@mui/icons-material/OpenInNew'
import TaskAlt from '@mui/icons-material/TaskAlt'
import { linkOrigin } from '@/core/hosts/origins'
import { useAction } from '@/core/http/useAction'
import { ask } from '@/core/ui/ask'
import { copyText } from '@/core/ui/copyText'
import { IconAction } from '@/core/ui/IconAction'
import { candidateIntakeApi } from '../forms/candidateIntakeApi'
import { type FormSubmission, isIntakeReadOnly } from '../forms/formSubmission'
import { submissionLists } from './submissionQueries'

interface Props {
  submission: FormSubmission
  onOpenFiles: (submission: FormSubmission) => void
}

export function SubmissionActions({ submission, onOpenFiles }: Props) {
  const { id, status, intake_token, invite_name } = submission
  // Encoding keeps the token in one path segment, even if it holds a slash. Without a token the
  // link stops at `/apply/`, but both buttons that use it are then disabled.
  const link = `${linkOrigin()}/apply/${encodeURIComponent(intake_token ?? '')}`
  const conversion = useAction({
    mutationFn: () => candidateIntakeApi.convertSubmission(id),
    invalidates: [submissionLists],
    once: true,
    successText: 'Submission marked as converted',
    failureText: 'Failed to convert submission',
  })
  // The hint repeats from row to row, so the label adds the candidate's name to tell the buttons
  // apart.
  const named = (hint: string) => ({ hint, label: `${hint}: ${invite_name || 'Unnamed'}` })

  async function convert() {
    // A form that is read-only already loses nothing, so `||` skips the question. Any other is
    // converted only after a confirmation.
    const isWanted =
      isIntakeReadOnly(submission) ||
      (await ask({
        title: `Mark the form of ${invite_name || 'this candidate'} as converted?`,
        text: 'It has not been submitted yet. Nothing more can then be filled in or booked through its link, and this cannot be undone.',
        confirmLabel: 'Mark as converted',
        isDangerous: true,
      }))
    if (isWanted) conversion.run()
  }

  async function copyLink() {
    // When the copy does not succeed, the prompt holds the link for copying by hand.
    const isCopied = await copyText(link, { copied: 'Intake link copied', failed: '' })
    if (!isCopied) window.prompt('Copy this intake link', link)
  }

  return (
    <>
      <IconAction
        {...named('Manage questionnaire files')}
        disabled={!intake_token}
        onClick={() => onOpenFiles(submission)}
      >
        <AttachFile fontSize="small" />
      </IconAction>
      <IconAction
        {...named('Open intake form')}
        disabled={!intake_token}
        onClick={() => window.open(link, '_blank', 'noopener,noreferrer')}
      >
        <OpenInNew fontSize="small" />
      </IconAction>
      <IconAction {...named('Copy intake link')} disabled={!intake_token} onClick={copyLink}>
        <LinkIcon fontSize="small" />
      </IconAction>
      <IconAction
        {...named('Mark as converted')}
        disabled={status === 'converted'}
        loading={conversion.isPending}
        onClick={convert}
      >
        <TaskAlt fontSize="small" />
      </IconAction>
    </>
  )
}
