import Block from '@mui/icons-material/BlockOutlined'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { formatDateTime } from '@/core/dates/formatDate'
import { useAction } from '@/core/http/useAction'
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
  const keys = useQuery(zapierKeysQuery)
  const [label, setLabel] = useState('')
  const [revoking, setRevoking] = useState<ZapierApiKey>()
  // The plain key lives only in this answer, and goes with it.
  const creation = useAction({
    mutationFn: zapierApi.createKey,
    invalidates: [zapierKeysQuery],
    gcTime: 0,
    onSuccess: () => setLabel(''),
  })
  const active = keys.data?.find(({ is_revoked }) => !is_revoked)
  const createButton = (text: string, variant: 'contained' | 'outlined') => (
    <Button variant={variant} disabled={creation.isPending} onClick={firstClickOnly(() => creation.run(label))}>
      {creation.isPending ? 'Creating...' : text}
    </Button>
  )

  return (
    <Section
      title="Zapier API keys"
      description="Use this key in Zapier when setting up Korvanta actions. Keep it secret and do not share it publicly."
    >
      {active && (
        <Muted>
          You already have an active key. Use it in your Zaps; create a new key only if you need to rotate it.
        </Muted>
      )}
      <Row>
        {keys.data && !active && createButton('Create my Zapier API key', 'contained')}
        <TextField
          label="Label"
          placeholder="e.g. HR onboarding zap"
          value={label}
          onChange={({ target }) => setLabel(target.value)}
        />
        {createButton('Create key', 'outlined')}
      </Row>
      <FailureAlert of={creation} fallback="Failed to create Zapier API key" />
      {active && (
        <Alert role="note" severity="success" variant="outlined" icon={<StatusChip color="success" label="Active" />}>
          <strong>{active.label}</strong>
          <Muted variant="caption" component="div">{`Created ${formatDateTime(active.created_at)}`}</Muted>
          <Muted variant="caption" component="div">
            Keys are only shown once on creation. Create a new key if you need to copy it again.
          </Muted>
        </Alert>
      )}
      <DataTable
        label="Zapier API keys"
        query={keys}
        rows={keys.data}
        failureText="Failed to load Zapier API keys"
        emptyText="No Zapier API keys yet. Create one to connect your Zaps."
        columns={[
          { label: 'Label', cell: (key) => key.label },
          { label: 'Created', cell: (key) => formatDateTime(key.created_at) },
          { label: 'Last used', cell: (key) => (key.last_used_at ? formatDateTime(key.last_used_at) : 'Never') },
          {
            label: 'Status',
            cell: (key) =>
              key.is_revoked ? <StatusChip label="Revoked" /> : <StatusChip color="success" label="Active" />,
          },
          {
            label: 'Actions',
            isAction: true,
            cell: (key) =>
              !key.is_revoked && (
                <IconAction label={`Revoke key ${key.label}`} hint="Revoke key" onClick={() => setRevoking(key)}>
                  <Block fontSize="small" />
                </IconAction>
              ),
          },
        ]}
      />
      {creation.data && <NewKeyDialog plainKey={creation.data.api_key ?? ''} onClose={creation.reset} />}
      {revoking && (
        <ConfirmAction
          title="Revoke this Zapier API key?"
          confirmLabel="Revoke key"
          isDangerous
          action={{ mutationFn: () => zapierApi.revokeKey(revoking), invalidates: [zapierKeysQuery] }}
          failureText="Failed to revoke Zapier API key"
          onClose={() => setRevoking(undefined)}
        >
          Existing Zaps will stop working.
        </ConfirmAction>
      )}
    </Section>
  )
}

const NewKeyDialog = ({ plainKey, onClose }: { plainKey: string; onClose: () => void }) => (
  <DetailDialog
    title="New Zapier API key"
    onClose={onClose}
    actions={
      <>
        <CopyButton text={plainKey} copiedText="Copied" failureText="Copy failed" />
        <Button variant="contained" onClick={onClose}>
          Done
        </Button>
      </>
    }
  >
    <Typography>Copy this API key and paste it into your Zap. You won't be able to see it again later.</Typography>
    <CodeBlock>{plainKey}</CodeBlock>
    <Muted>Keep this value secret. Anyone with this key can perform Zapier actions for your company.</Muted>
  </DetailDialog>
)
