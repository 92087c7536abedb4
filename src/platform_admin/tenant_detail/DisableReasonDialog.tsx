/*
 * Asks for a reason and then disables a whole tenant or one of its users, as the target says. The
 * blank check, the question about an earlier disabling and the request belong to one action, and
 * findDone reads the server afresh to tell whether the target is disabled already. Success
 * refetches the tenant's detail query and closes the dialog.
 */
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { errorBody, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { Muted } from '@/core/ui/Muted'
import type { TenantApi } from './tenantApi'
import { accountState, textOrDash } from './tenantRecord'
import { isActiveUser } from './tenantUser'

/**
 * A tenant target has no id, and that absence makes api.disable address the tenant itself rather
 * than a user.
 */
export type DisableTarget =
  { kind: 'tenant'; id?: undefined; label: string } | { kind: 'user'; id: number; label: string }

interface Props {
  api: TenantApi
  target: DisableTarget
  onClose: () => void
}

const REASON_REQUIRED = 'Disable reason is required.'

export function DisableReasonDialog({ api, target, onClose }: Props) {
  const [reason, setReason] = useState('')
  const disabling = useAction({
    once: true,
    // The reason is trimmed before it is checked and sent, so blanks alone count as none. The
    // server's reason_required answer becomes the same message, and any other error is thrown on
    // unchanged.
    async mutationFn() {
      if (!reason.trim()) throw new UserError(REASON_REQUIRED)
      await api.disable(reason.trim(), target.id).catch((error) => {
        throw errorBody(error).error === 'reason_required' ? new UserError(REASON_REQUIRED) : error
      })
    },
    // A blank reason skips the load and returns null, which leaves the complaint to mutationFn.
    // The tenant is loaded afresh because the page's copy may be older than somebody else's
    // disabling, whose reason would be overwritten.
    async questionBefore() {
      const tenant = reason.trim() && target.kind === 'tenant' ? await api.loadTenant() : null
      if (!tenant || accountState(tenant) !== 'disabled') return null
      const text = `${target.label} has been disabled meanwhile: ${textOrDash(tenant.disabled_reason)}. Put your reason in its place?`
      return { text, confirmLabel: 'Replace the reason' }
    },
    async findDone() {
      const { tenant, users } = await api.load()
      const user = users.find(({ id }) => id === target.id)
      // For a tenant target no user matches the undefined id, so the account state decides. A user
      // who is missing from the list counts as not done, since target.id is set.
      return user ? !isActiveUser(user) : !target.id && tenant !== null && accountState(tenant) === 'disabled'
    },
    invalidates: [api.detailQuery],
    onSuccess: onClose,
  })

  return (
    <FormDialog
      title={target.kind === 'user' ? `Disable User: ${target.label}` : 'Disable Tenant'}
      maxWidth="xs"
      isDangerous
      action={disabling}
      failureText={`Failed to disable ${target.kind}.`}
      submitLabel="Disable"
      onSubmit={() => disabling.run()}
      onClose={onClose}
    >
      <Muted>
        {target.kind === 'tenant'
          ? `Nobody can sign in to ${target.label} until it is enabled again.`
          : `${target.label} cannot sign in until enabled again.`}
      </Muted>
      <TextField
        autoFocus
        multiline
        minRows={2}
        label="Disable reason"
        placeholder="Required"
        value={reason}
        onChange={(event) => {
          setReason(event.target.value)
          // Typing clears the outcome of the last attempt, so an old failure does not stand beside
          // a new reason.
          disabling.reset()
        }}
      />
    </FormDialog>
  )
}
