/*
 * Takes a visitor's first details for a job, sends them and opens the intake address that comes
 * back. All fields, the consent and the small sum live in one draft, which the request reads
 * whole. A failure is shown above the fields and leaves the draft alone, while a success changes
 * only the sum. The button is disabled while a request is running.
 */
import Button from '@mui/material/Button'
import Checkbox from '@mui/material/Checkbox'
import Divider from '@mui/material/Divider'
import FormControlLabel from '@mui/material/FormControlLabel'
import Link from '@mui/material/Link'
import TextField from '@mui/material/TextField'
import { type ChangeEvent, type FormEvent, useState } from 'react'
import { classifyHost } from '@/core/hosts/hosts'
import { appOrigin } from '@/core/hosts/origins'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { browser } from '@/core/platform/browser'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Heading } from '@/core/ui/layout/Heading'
import { Sheet, SoftText } from '../portal/pageParts'
import { type PageNotice, RevealedAlert } from '../portal/RevealedAlert'
import { PoweredBy } from './careersParts'
import { applyToJob, emptyJobApplication, newSum } from './jobApplication'

/** A tenant's own domain has no such page. */
const privacyPolicyHref = () => (classifyHost() === 'custom' ? `${appOrigin}/privacy` : '/privacy')

export function JobApplyCard({ slug, jobSlug }: { slug: string; jobSlug: string }) {
  const [draft, setDraft] = useState(emptyJobApplication)
  const [problem, setProblem] = useState<PageNotice | null>(null)
  // The request takes the draft as it stood when the form was last rendered, and resolves to the
  // address used in `submit`.
  const application = useAction({
    mutationFn: () => applyToJob(slug, jobSlug, draft),
    isRepeatable: true,
    onError: (error) => setProblem({ severity: 'error', text: errorMessage(error, 'Apply failed.') }),
  })

  function submit(event: FormEvent) {
    // Without this the browser would submit the form itself and reload the page, losing the draft.
    event.preventDefault()
    // Clears the message of an earlier try, so that it doesn't stand beside a request still
    // running.
    setProblem(null)
    application.run(undefined, {
      onSuccess(intakeUrl) {
        browser.open(intakeUrl)
        // The visitor may come back to this form, so a new sum is laid over the draft while name,
        // email and the rest stay. The update starts from the latest draft and not from the one
        // sent, which keeps anything typed during the request.
        setDraft((typed) => ({ ...typed, ...newSum() }))
      },
    })
  }

  // Gives a text field its value and its handler from the name of the draft's key, so field and
  // key can't drift apart. The consent isn't text and is wired separately. The `honeypot` field is
  // hidden by style, so a person using the page leaves it as it was.
  const text = (name: 'name' | 'email' | 'phone' | 'answer' | 'honeypot') => ({
    value: draft[name],
    // Building on the latest draft lets several changes before the next render, as when the
    // browser fills in name and email together, all take effect.
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => setDraft((typed) => ({ ...typed, [name]: target.value })),
  })

  // `noValidate` turns off the browser's own checks, so even blank or malformed fields reach
  // `submit`, and a refusal is shown in the alert. A sum of 3 and 4 makes the label "Security
  // check: 3 + 4 = ?".
  return (
    <form noValidate onSubmit={submit}>
      <Sheet>
        <div>
          <Heading>Apply now</Heading>
          <SoftText>This starts a secure application and will redirect you to the form.</SoftText>
        </div>
        <RevealedAlert notice={problem} />
        <TextField label="Full name" autoComplete="name" {...text('name')} />
        <TextField label="Email" type="email" autoComplete="email" {...text('email')} />
        <TextField label="Phone (optional)" type="tel" autoComplete="tel" {...text('phone')} />
        <FormControlLabel
          checked={draft.hasConsent}
          onChange={(_event, hasConsent) => setDraft((typed) => ({ ...typed, hasConsent }))}
          control={<Checkbox />}
          label={
            <>
              I agree to the{' '}
              <Link {...inNewTab(privacyPolicyHref())} color="inherit">
                Privacy Policy
              </Link>
              .
            </>
          }
        />
        <TextField
          required
          label={`Security check: ${draft.sum.join(' + ')} = ?`}
          helperText="Helps us prevent bots from applying."
          autoComplete="off"
          slotProps={{ htmlInput: { inputMode: 'numeric' } }}
          {...text('answer')}
        />
        <TextField label="Leave blank" autoComplete="off" sx={{ display: 'none' }} {...text('honeypot')} />
        <Divider />
        <Button type="submit" variant="contained" size="large" disabled={application.isPending}>
          {application.isPending ? 'Starting application...' : 'Continue to application'}
        </Button>
        <PoweredBy />
      </Sheet>
    </form>
  )
}
