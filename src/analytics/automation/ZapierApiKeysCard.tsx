/*
 * Lists the Zapier API keys and lets the user create and revoke them. Creating runs one action
 * from either of two buttons, and its answer opens a dialog with the plain key; closing that
 * dialog resets the action, which drops the key from memory. Revoking goes through a confirmation
 * that holds the chosen key. Both changes invalidate the same list query, so the table, the note
 * about the active key and the first-key button all follow from the refetched list and not from
 * local flags.
 */
import Block from '@mui/icons-material/BlockOutlined'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { localizedTime } from '@/core/i18n/localizedTime'
import { zapierTexts } from '@/core/i18n/resources/en/settings.zapier'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { CodeBlock } from '@/core/ui/CodeBlock'
import { CopyButton } from '@/core/ui/CopyButton'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { DataTable } from '@/core/ui/table/DataTable'
import { type ZapierApiKey, zapierApi, zapierKeysQuery } from './zapierApi'

export function ZapierApiKeysCard() {
  const { keys: texts, ...shared } = useTexts(zapierTexts)
  const keys = useQuery(zapierKeysQuery)
  const [label, setLabel] = useState('')
  // Holds the whole key and not a flag, because the confirmation needs its id for the request.
  // `undefined` means that no confirmation is open.
  const [revoking, setRevoking] = useState<ZapierApiKey>()
  // The plain key lives only in this answer, and goes with it.
  const creation = useAction({
    mutationFn: zapierApi.createKey,
    invalidates: [zapierKeysQuery],
    gcTime: 0,
    // The label is cleared only on success, so after a failed creation it is still there for
    // another try.
    onSuccess: () => setLabel(''),
  })
  // The first key in the list that is not revoked. It is undefined while the list loads as well as
  // when no key is active, so code that needs to tell these apart must also look at `keys.data`.
  // Several keys may be active at once; the note shows just this one, the table shows them all.
  const active = keys.data?.find(({ is_revoked }) => !is_revoked)
  // Both buttons share one action, so while a creation is pending both are disabled and both show
  // the same progress text. The label may be blank, since `zapierApi.createKey` then puts in a
  // default name.
  const createButton = (text: string, variant: 'contained' | 'outlined') => (
    <Button variant={variant} disabled={creation.isPending} onClick={firstClickOnly(() => creation.run(label))}>
      {creation.isPending ? texts.creating : text}
    </Button>
  )

  // The first-key button waits for `keys.data`, otherwise it would flash up during loading for a
  // user who already has an active key. The second button does not depend on the list, so another
  // key can be created beside an active one.
  return (
    <Section title={texts.list} description={texts.listDescription}>
      {active && <Muted>{texts.hasActive}</Muted>}
      <Row>
        {keys.data && !active && createButton(texts.createFirst, 'contained')}
        <TextField
          label={texts.label}
          placeholder={texts.labelPlaceholder}
          value={label}
          onChange={({ target }) => setLabel(target.value)}
        />
        {createButton(texts.create, 'outlined')}
      </Row>
      <FailureAlert of={creation} fallback={texts.createFailed} />
      {active && (
        <Alert
          role="note"
          severity="success"
          variant="outlined"
          icon={<StatusChip color="success" label={texts.active} />}
        >
          <strong>{active.label}</strong>
          <Muted variant="caption" component="div">
            {fill(texts.createdAt, { time: localizedTime(active.created_at) })}
          </Muted>
          <Muted variant="caption" component="div">
            {texts.shownOnce}
          </Muted>
        </Alert>
      )}
      <DataTable
        label={texts.list}
        query={keys}
        rows={keys.data}
        failureText={texts.loadFailed}
        emptyText={texts.empty}
        columns={[
          { label: texts.label, cell: (key) => key.label },
          { label: shared.created, cell: (key) => localizedTime(key.created_at) },
          { label: texts.lastUsed, cell: (key) => (key.last_used_at ? localizedTime(key.last_used_at) : shared.never) },
          {
            label: shared.status,
            cell: (key) =>
              key.is_revoked ? (
                <StatusChip label={texts.revoked} />
              ) : (
                <StatusChip color="success" label={texts.active} />
              ),
          },
          {
            label: shared.actions,
            isAction: true,
            // A revoked key yields `false`, which React renders as nothing, so it cannot be
            // revoked twice from here. The button only opens the confirmation; the request is sent
            // from there.
            cell: (key) =>
              !key.is_revoked && (
                <IconAction
                  label={fill(texts.revokeOne, { label: key.label })}
                  hint={texts.revoke}
                  onClick={() => setRevoking(key)}
                >
                  <Block fontSize="small" />
                </IconAction>
              ),
          },
        ]}
      />
      {creation.data && <NewKeyDialog plainKey={creation.data.api_key ?? ''} onClose={creation.reset} />}
      {revoking && (
        <ConfirmAction
          title={texts.revokeQuestion}
          confirmLabel={texts.revoke}
          isDangerous
          action={{ mutationFn: () => zapierApi.revokeKey(revoking), invalidates: [zapierKeysQuery] }}
          failureText={texts.revokeFailed}
          onClose={() => setRevoking(undefined)}
        >
          {texts.revokeText}
        </ConfirmAction>
      )}
    </Section>
  )
}

/**
 * Keeps no copy of the key: it shows what it is given, and both ways of closing call `onClose`,
 * which the card binds to `creation.reset`. That empties `creation.data` and so unmounts this
 * dialog.
 */
function NewKeyDialog({ plainKey, onClose }: { plainKey: string; onClose: () => void }) {
  const texts = useTexts(zapierTexts).newKey
  return (
    <DetailDialog
      title={texts.title}
      onClose={onClose}
      actions={
        <>
          <CopyButton text={plainKey} label={texts.copy} copiedText={texts.copied} failureText={texts.copyFailed} />
          <Button variant="contained" onClick={onClose}>
            {texts.done}
          </Button>
        </>
      }
    >
      <Typography>{texts.text}</Typography>
      <CodeBlock>{plainKey}</CodeBlock>
      <Muted>{texts.secret}</Muted>
    </DetailDialog>
  )
}
