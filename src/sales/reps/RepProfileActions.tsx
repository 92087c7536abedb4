/*
 * Row of actions at the top of a rep's profile: edit, mail a password link, change state and open
 * the rep's payouts. Editing happens in a dialog that is kept mounted, and mailing reports through
 * one shared action and one alert.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { Link } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { Row } from '@/core/ui/layout/Row'
import { EditRepDialog } from './EditRepDialog'
import { RepStateButtons } from './RepStateButtons'
import type { SalesRep } from './salesRep'
import { salesRepsApi } from './salesRepsApi'

export function RepProfileActions({ rep }: { rep: SalesRep }) {
  // Passed to the dialog as `open` instead of deciding whether it is rendered, so unsaved edits
  // survive closing.
  const [isEditing, setIsEditing] = useState(false)
  // Serves both "Send password reset" and "Send invite email", which send the same request under
  // two labels. While one is on its way both buttons are disabled, and no confirmation is asked,
  // unlike on the roster.
  const mailing = useAction({
    mutationFn: () => salesRepsApi.sendPasswordLink(rep.id),
    successText: 'Password setup email sent.',
  })

  return (
    <>
      <Row>
        <Button size="small" variant="contained" onClick={() => setIsEditing(true)}>
          Edit profile
        </Button>
        {['Send password reset', 'Send invite email'].map((label) => (
          <Button
            key={label}
            size="small"
            variant="outlined"
            disabled={mailing.isPending}
            onClick={firstClickOnly(() => mailing.run())}
          >
            {label}
          </Button>
        ))}
        <RepStateButtons rep={rep} variant="outlined" />
        <Button size="small" variant="outlined" component={Link} to={`/admin/sales/payouts?rep_id=${rep.id}`}>
          Open payouts list
        </Button>
      </Row>
      <FailureAlert of={mailing} fallback="Failed to send password setup email." />
      <EditRepDialog rep={rep} open={isEditing} onClose={() => setIsEditing(false)} />
    </>
  )
}
