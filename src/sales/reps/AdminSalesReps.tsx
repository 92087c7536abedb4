/*
 * Lists the sales reps for an admin, with a search, an active-only switch and a card for each rep
 * shown. Creating a rep and mailing a password link each happen in a dialog that belongs to the
 * page, and both report back through the one `outcome` alert above the list. A card only asks for
 * a mailing; the page confirms it and sends it. Changes to reps reach the list because the dialogs
 * and buttons invalidate `salesRepsQuery`.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { CopyButton } from '@/core/ui/CopyButton'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { SearchField } from '@/core/ui/form/SearchField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { ConsolePage } from '@/platform_admin/shared/ConsolePage'
import { CreateRepDialog, type Invitation } from './CreateRepDialog'
import { RepCard } from './RepCard'
import { isActiveRep, repMatches, type SalesRep } from './salesRep'
import { salesRepsApi, salesRepsQuery } from './salesRepsApi'

/**
 * Text and colour of the alert for the last creation or mailing.
 */
interface Outcome {
  severity: 'success' | 'warning' | 'error'
  text: string
}

/**
 * Keyed by `Invitation`, so a new kind of invitation result does not compile until it has a text
 * here. All three say that the rep was created, since a failed creation stays in the dialog and
 * never gets this far.
 */
const CREATED: Record<Invitation, Outcome> = {
  sent: { severity: 'success', text: 'Rep created and invite email sent.' },
  missing: { severity: 'error', text: 'Rep created, but no invite email was sent.' },
  unknown: {
    severity: 'warning',
    text: 'Rep created. No answer came about the invite email: ask the rep before you send another.',
  },
}
const LINK_SENT: Outcome = { severity: 'success', text: 'Password setup email sent.' }

/** The roster of sales reps. */
export function AdminSalesReps() {
  const reps = useQuery(salesRepsQuery)
  const [search, setSearch] = useState('')
  // Inactive reps are hidden until the switch is turned off.
  const [activeOnly, setActiveOnly] = useState(true)
  const [isCreating, setIsCreating] = useState(false)
  const [outcome, setOutcome] = useState<Outcome | null>(null)
  // Kept apart from `outcome`: mailing a link to some other rep replaces the alert, while the new
  // rep's address stays on the page to be copied until the next creation is attempted.
  const [createdEmail, setCreatedEmail] = useState('')
  // Both opens the confirmation and says whom it is for; null means closed.
  const [toMail, setToMail] = useState<SalesRep | null>(null)
  // Empty while the roster is loading. A rep whose `is_active` is null or absent still passes the
  // active-only switch. With five reps, one of them set to false, and a search that fits them all,
  // four are left and the page says "Showing 4 of 5".
  const shown = (reps.data ?? []).filter((rep) => (!activeOnly || isActiveRep(rep)) && repMatches(rep, search))

  // Clears the old alert first, so that an earlier success is not taken for the result of this
  // mailing.
  function askToMail(rep: SalesRep) {
    setOutcome(null)
    setToMail(rep)
  }

  // Called with the address as it was submitted, after the creation has succeeded, whatever the
  // invitation came to.
  function showCreated(email: string, invitation: Invitation) {
    setCreatedEmail(email)
    setOutcome(CREATED[invitation])
  }

  const createButton = (
    <Button variant="contained" onClick={() => setIsCreating(true)}>
      Create Sales Rep
    </Button>
  )
  return (
    <ConsolePage title="Sales Reps" help="admin:help" actions={createButton}>
      <SectionCard>
        <FilterBar>
          <SearchField label="Search name or email" value={search} onChange={setSearch} />
          <SwitchField label="Active only" value={activeOnly} onChange={setActiveOnly} />
        </FilterBar>
        {reps.data && (
          <Muted>
            Showing {shown.length} of {reps.data.length}
          </Muted>
        )}
        {outcome && <Alert severity={outcome.severity}>{outcome.text}</Alert>}
        {createdEmail && (
          <Row>
            {createdEmail}
            <CopyButton text={createdEmail} label="Copy email" copiedText="Copied" failureText="" />
          </Row>
        )}
      </SectionCard>
      <Loaded query={reps} what="sales reps">
        {() => (
          <AutoGrid min={480} keepEmpty>
            {shown.map((rep) => (
              <RepCard key={rep.id} rep={rep} onSendPasswordLink={() => askToMail(rep)} />
            ))}
          </AutoGrid>
        )}
      </Loaded>
      <CreateRepDialog
        open={isCreating}
        onAttempt={() => {
          // Runs as each attempt starts, so the last rep's message and address do not stand beside
          // a new attempt that may fail.
          setOutcome(null)
          setCreatedEmail('')
        }}
        onCreated={showCreated}
        onClose={() => setIsCreating(false)}
      />
      {toMail && (
        <ConfirmAction
          title="Send password reset"
          confirmLabel="Send"
          action={{
            // Only the id is sent; the address in the question comes from the loaded roster.
            mutationFn: () => salesRepsApi.sendPasswordLink(toMail.id),
            onSuccess: () => setOutcome(LINK_SENT),
          }}
          failureText="Failed to send password setup email."
          onClose={() => setToMail(null)}
        >
          {`Send password setup email to ${toMail.email}?`}
        </ConfirmAction>
      )}
    </ConsolePage>
  )
}
