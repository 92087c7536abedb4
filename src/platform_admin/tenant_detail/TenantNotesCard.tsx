/*
 * Lists a tenant's notes and adds new ones through a form. The text being written is held by
 * useDraft, and the list comes from the parent's detail query, so a saved note appears once that
 * query has been fetched again.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import type { FormEvent } from 'react'
import { useAction } from '@/core/http/useAction'
import { accountIn } from '@/core/session/pageSession'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { useDraft } from '../common/useDraft'
import { adminToken } from '../shared/platformAdminApi'
import type { TenantApi } from './tenantApi'
import { formatTenantTime, type TenantNote } from './tenantRecord'

interface Props {
  api: TenantApi
  companyId: string
  notes: TenantNote[]
}

export function TenantNotesCard({ api, companyId, notes }: Props) {
  // The key joins the admin's account and the tenant, so a text begun for company 12 does not turn
  // up under another company or account. The callback tells whether a text already stands among
  // the notes, with the saved ones trimmed for the comparison.
  const [draft, write] = useDraft(`${accountIn(adminToken.get())} tenant ${companyId}`, (text) =>
    notes.some(({ note }) => note.trim() === text),
  )
  const adding = useAction({ mutationFn: api.addNote, invalidates: [api.detailQuery] })

  function add(event: FormEvent) {
    // Without this the browser would submit the form itself and reload the page.
    event.preventDefault()
    // The required field accepts a text of spaces, so that is caught here. The draft is emptied
    // only on success, and after a failure the text is still there to send again.
    if (draft.trim()) adding.run(draft, { onSuccess: () => write('') })
  }

  return (
    <SectionCard title="Notes">
      <form onSubmit={add}>
        <Row sx={{ flexWrap: 'nowrap' }}>
          <TextField required fullWidth label="Add note" value={draft} onChange={({ target }) => write(target.value)} />
          <Button type="submit" variant="contained" loading={adding.isPending}>
            Add
          </Button>
        </Row>
      </form>
      <FailureAlert of={adding} fallback="Failed to add note." />
      {notes.length > 0 && <Divider />}
      {notes.map(({ id, note, created_at }) => (
        <div key={id}>
          <Typography sx={{ overflowWrap: 'anywhere' }}>{note}</Typography>
          <Muted variant="caption">{formatTenantTime(created_at)}</Muted>
        </div>
      ))}
    </SectionCard>
  )
}
