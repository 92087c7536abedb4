// Small pieces that all four cards of the leave settings use.
import Alert, { type AlertColor } from '@mui/material/Alert'
import Button, { type ButtonProps } from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { styled } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { focusHalfTyped } from '@/core/dates/focusHalfTyped'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { formatRunTime } from './settingsFormats'
import type { Editor } from './useEditor'

/** A standing explanation, which a screen reader must not announce as news. */
export const Note = ({ severity = 'info', children }: { severity?: AlertColor; children: ReactNode }) => (
  <Alert role="note" severity={severity} variant="outlined">
    {children}
  </Alert>
)

/** Styled once, since a page of the preview draws a hundred. */
export const Caption = styled('div')(({ theme }) => ({
  ...theme.typography.caption,
  color: theme.palette.text.secondary,
}))

export const LastUpdated = ({ of }: { of: { updated_by_name: string; updated_at: string | null } }) =>
  of.updated_by_name && (
    <Caption>
      Last updated by {of.updated_by_name}
      {of.updated_at && ` on ${formatRunTime(of.updated_at)}`}
    </Caption>
  )

interface SaveProps extends ButtonProps {
  editor: Editor
  label: string
  /** Its text while there is nothing to save. */
  cleanLabel?: string
}

export function SaveButton({ editor, label, cleanLabel = label, ...button }: SaveProps) {
  const idleLabel = editor.isDirty ? label : cleanLabel
  return (
    <Button
      variant="contained"
      disabled={!editor.canSave}
      onClick={() => focusHalfTyped() || editor.save()}
      {...button}
    >
      {editor.isSaving ? 'Saving...' : idleLabel}
    </Button>
  )
}

export const ReloadButton = ({ editor }: { editor: Editor }) => (
  <Button disabled={editor.isLoading || editor.isSaving} onClick={editor.reload}>
    Reload
  </Button>
)

interface BodyProps {
  editor: Editor
  what: string
  children: ReactNode
}

/** A card's progress, failure and fields. A reload only hides the fields, so that a preview among them outlives it. */
export function EditorBody({ editor, what, children }: BodyProps) {
  const { isLoading, isLoaded, failure, reload } = editor
  return (
    <>
      {isLoading ? (
        <LoadingRows label={`Loading ${what}`} rows={6} />
      ) : (
        <FailureAlert {...failure} onRetry={isLoaded ? undefined : reload} retryLabel="Retry" />
      )}
      {isLoaded && (
        <Stack useFlexGap spacing={2.5} style={{ display: isLoading ? 'none' : undefined }}>
          {children}
        </Stack>
      )}
    </>
  )
}
