import Delete from '@mui/icons-material/DeleteOutlined'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { type FormEvent, useState } from 'react'
import { formatDateTime } from '@/core/dates/formatDate'
import { useAction } from '@/core/http/useAction'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { type Option, SelectField } from '@/core/ui/form/SelectField'
import { IconAction } from '@/core/ui/IconAction'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { DataTable } from '@/core/ui/table/DataTable'
import { webhookEventCatalog } from '@/settings/shared/webhookEvents'
import { hookStatus, type NewHook, type ZapierHook, zapierApi, zapierHooksQuery } from './zapierApi'

const EVENT_OPTIONS: Option[] = [
  ...['Bookings', 'Onboarding', 'Shifts', 'Time', 'Leave', 'Payroll', 'Payments'].flatMap((name) => [
    { value: name, label: name, disabled: true },
    ...webhookEventCatalog
      .filter(({ group }) => group === name)
      .map(({ key, label }) => ({
        value: key,
        label: (
          <div>
            {label}
            <Muted variant="caption" component="div">
              {key}
            </Muted>
          </div>
        ),
      })),
  ]),
  { value: 'more', label: 'More events coming soon', disabled: true },
]

function NewHookForm() {
  const [hook, setHook] = useState<NewHook>({ event_type: webhookEventCatalog[0].key, target_url: '', secret: '' })
  const change = (changes: Partial<NewHook>) => setHook((current) => ({ ...current, ...changes }))
  const adding = useAction({
    mutationFn: zapierApi.addHook,
    invalidates: [zapierHooksQuery],
    onSuccess: () => change({ target_url: '', secret: '' }),
  })

  function submit(event: FormEvent) {
    event.preventDefault()
    adding.run(hook)
  }

  return (
    <Stack component="form" spacing={2} onSubmit={submit} sx={{ maxWidth: 640 }}>
      <SelectField
        label="Event type"
        options={EVENT_OPTIONS}
        value={hook.event_type}
        onChange={(event_type) => change({ event_type })}
      />
      <TextField
        label="Zapier hook URL"
        placeholder="https://hooks.zapier.com/hooks/catch/123456/abcdef/"
        value={hook.target_url}
        onChange={({ target }) => change({ target_url: target.value })}
      />
      <TextField
        label="Secret (optional)"
        placeholder="Used to sign payloads"
        autoComplete="off"
        helperText="Optional: used to sign requests for extra security. You'll also need this secret in Zapier if you verify signatures."
        value={hook.secret}
        onChange={({ target }) => change({ secret: target.value })}
      />
      <FailureAlert of={adding} fallback="Failed to create Zapier hook" />
      <Button
        type="submit"
        variant="contained"
        disabled={adding.isPending || !hook.target_url.trim()}
        sx={{ alignSelf: 'start' }}
      >
        {adding.isPending ? 'Saving...' : 'Add hook'}
      </Button>
    </Stack>
  )
}

export function ZapierEventHooksCard() {
  const hooks = useQuery(zapierHooksQuery)
  const [deleting, setDeleting] = useState<ZapierHook>()
  return (
    <Section
      description="Paste your Zapier Catch Hook URL and choose which Korvanta event should trigger it. Optionally add a secret to sign payloads (HMAC). Only events listed here will be sent to your Zapier webhook URL. You can point multiple hooks to the same Catch Hook URL."
      actions={<StatusChip label="Trigger" />}
    >
      <NewHookForm />
      <DataTable
        label="Event hooks"
        query={hooks}
        rows={hooks.data}
        failureText="Failed to load Zapier hooks"
        emptyText="No event hooks yet. Add a hook to trigger your Zapier workflow."
        columns={[
          { label: 'Event', cell: (hook) => hook.event_type },
          {
            label: 'Target URL',
            cell: (hook) => <div style={{ maxWidth: 320, overflowWrap: 'anywhere' }}>{hook.target_url}</div>,
          },
          { label: 'Created', cell: (hook) => formatDateTime(hook.created_at) },
          { label: 'Last call', cell: (hook) => (hook.last_called_at ? formatDateTime(hook.last_called_at) : 'Never') },
          { label: 'Status', cell: (hook) => <StatusChip {...hookStatus(hook)} /> },
          {
            label: 'Actions',
            isAction: true,
            cell: (hook) => (
              <IconAction label={`Delete hook ${hook.event_type}`} hint="Delete hook" onClick={() => setDeleting(hook)}>
                <Delete fontSize="small" />
              </IconAction>
            ),
          },
        ]}
      />
      {deleting && (
        <ConfirmAction
          title="Delete this Zapier hook?"
          confirmLabel="Delete hook"
          isDangerous
          action={{ mutationFn: () => zapierApi.deleteHook(deleting), invalidates: [zapierHooksQuery] }}
          failureText="Failed to delete Zapier hook"
          onClose={() => setDeleting(undefined)}
        >
          {deleting.event_type}
        </ConfirmAction>
      )}
    </Section>
  )
}
