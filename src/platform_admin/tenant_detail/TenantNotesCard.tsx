import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { type FormEvent, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import type { TenantApi } from './tenantApi'
import { formatTenantTime, type TenantNote } from './tenantRecord'

export function TenantNotesCard({ api, notes }: { api: TenantApi; notes: TenantNote[] }) {
  const [draft, setDraft] = useState('')
  const adding = useAction({ mutationFn: api.addNote, invalidates: [api.detailQuery], onSuccess: () => setDraft('') })

  function add(event: FormEvent) {
    event.preventDefault()
    if (draft.trim()) adding.run(draft)
  }

  return (
    <SectionCard title="Notes">
      <form onSubmit={add}>
        <Row sx={{ flexWrap: 'nowrap' }}>
          <TextField fullWidth label="Add note" value={draft} onChange={({ target }) => setDraft(target.value)} />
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
