/*
 * Shows a form for adding a Zapier hook above a table of the existing ones, each of which can be
 * deleted after a confirmation. The form keeps its own draft and shares nothing with the table
 * directly: adding and deleting invalidate the hooks query, and the table shows what is fetched
 * next. The choice of events is built from the webhook catalog, with the group names as disabled
 * entries between the events, so that a group cannot be picked as an event.
 */
import Delete from '@mui/icons-material/DeleteOutlined'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { type FormEvent, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { localizedTime } from '@/core/i18n/localizedTime'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { zapierTexts } from '@/core/i18n/resources/en/settings.zapier'
import { fill, useTexts } from '@/core/i18n/useTexts'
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

/** The events under the names of their groups. */
const eventOptionsOf = ({ events, eventGroups, moreEvents }: (typeof zapierTexts)['english']): Option[] => [
  ...Object.entries(eventGroups).flatMap(([name, label]) => [
    { value: name, label, disabled: true },
    ...webhookEventCatalog
      .filter(({ group }) => group === name)
      .map(({ key }) => ({
        value: key,
        label: (
          <div>
            {events[key]}
            <Muted variant="caption" component="div">
              {key}
            </Muted>
          </div>
        ),
      })),
  ]),
  { value: 'more', label: moreEvents, disabled: true },
]

function NewHookForm() {
  const all = useTexts(zapierTexts)
  const texts = all.hooks
  const { saving } = useTexts(settingsCommonTexts)
  // The draft starts with the first event of the catalog, so an event is chosen from the outset
  // and the submit button needs to check only the address.
  const [hook, setHook] = useState<NewHook>({ event_type: webhookEventCatalog[0].key, target_url: '', secret: '' })
  // Merges into the current draft through the updater form, so a change to one field keeps the
  // other two even if several changes come before the next render.
  const change = (changes: Partial<NewHook>) => setHook((current) => ({ ...current, ...changes }))
  const adding = useAction({
    mutationFn: zapierApi.addHook,
    invalidates: [zapierHooksQuery],
    // Runs only on success: the event stays chosen for a further address, while address and secret
    // are emptied. After a refusal the whole draft stays as typed and can be corrected.
    onSuccess: () => change({ target_url: '', secret: '' }),
  })

  function submit(event: FormEvent) {
    // Without this the browser would submit the form itself and reload the page.
    event.preventDefault()
    adding.run(hook)
  }

  // An address of spaces only trims to an empty string and keeps the button disabled. Browsers do
  // not submit a form on Enter while its submit button is disabled, so the keyboard obeys the same
  // condition, also during a pending request. The form of the address is not checked here; a
  // refusal by the server appears in the `FailureAlert`.
  return (
    <Stack component="form" spacing={2} onSubmit={submit} sx={{ maxWidth: 640 }}>
      <SelectField
        label={texts.eventType}
        options={eventOptionsOf(all)}
        value={hook.event_type}
        onChange={(event_type) => change({ event_type })}
      />
      <TextField
        label={texts.url}
        placeholder="https://hooks.zapier.com/hooks/catch/123456/abcdef/"
        value={hook.target_url}
        onChange={({ target }) => change({ target_url: target.value })}
      />
      <TextField
        label={texts.secret}
        placeholder={texts.secretPlaceholder}
        autoComplete="off"
        helperText={texts.secretHelp}
        value={hook.secret}
        onChange={({ target }) => change({ secret: target.value })}
      />
      <FailureAlert of={adding} fallback={texts.addFailed} />
      <Button
        type="submit"
        variant="contained"
        disabled={adding.isPending || !hook.target_url.trim()}
        sx={{ alignSelf: 'start' }}
      >
        {adding.isPending ? saving : texts.add}
      </Button>
    </Stack>
  )
}

/**
 * `shared` is what remains of the texts once `hooks` is taken out, such as the column names that
 * the table of keys uses too.
 */
export function ZapierEventHooksCard() {
  const { hooks: texts, ...shared } = useTexts(zapierTexts)
  const hooks = useQuery(zapierHooksQuery)
  const [deleting, setDeleting] = useState<ZapierHook>()
  return (
    <Section description={texts.listDescription} actions={<StatusChip label={texts.trigger} />}>
      <NewHookForm />
      <DataTable
        label={texts.title}
        query={hooks}
        rows={hooks.data}
        failureText={texts.loadFailed}
        emptyText={texts.empty}
        columns={[
          { label: texts.event, cell: (hook) => hook.event_type },
          {
            label: texts.target,
            // An address is one long word without spaces; `anywhere` lets it break inside the 320
            // pixels, where it would otherwise spill over or stretch the column.
            cell: (hook) => <div style={{ maxWidth: 320, overflowWrap: 'anywhere' }}>{hook.target_url}</div>,
          },
          { label: shared.created, cell: (hook) => localizedTime(hook.created_at) },
          {
            label: texts.lastCall,
            // A hook that has not been called has no time to format, so the cell says so in words.
            cell: (hook) => (hook.last_called_at ? localizedTime(hook.last_called_at) : shared.never),
          },
          { label: shared.status, cell: (hook) => <StatusChip {...hookStatus(hook, texts.calls)} /> },
          {
            label: shared.actions,
            isAction: true,
            // The click only remembers the hook. `ConfirmAction` is mounted while one is
            // remembered, and its action sends the deletion for that hook's id.
            cell: (hook) => (
              <IconAction
                label={fill(texts.deleteOne, { event: hook.event_type })}
                hint={texts.delete}
                onClick={() => setDeleting(hook)}
              >
                <Delete fontSize="small" />
              </IconAction>
            ),
          },
        ]}
      />
      {deleting && (
        <ConfirmAction
          title={texts.deleteQuestion}
          confirmLabel={texts.delete}
          isDangerous
          action={{ mutationFn: () => zapierApi.deleteHook(deleting), invalidates: [zapierHooksQuery] }}
          failureText={texts.deleteFailed}
          onClose={() => setDeleting(undefined)}
        >
          {deleting.event_type}
        </ConfirmAction>
      )}
    </Section>
  )
}
