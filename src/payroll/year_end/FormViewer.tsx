/*
 * Shows one year-end item in a dialog: an audit trail, a PDF, a file to download or a text. The
 * kind of the viewed value decides the content, the width and the buttons. The caller owns that
 * value and has to take the dialog away when onClose is called.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { type ReactNode, useCallback } from 'react'
import { saveFile } from '@/core/files/saveFile'
import { CodeBlock } from '@/core/ui/CodeBlock'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { Muted } from '@/core/ui/Muted'
import { AuditTrailPanel } from './AuditTrailPanel'
import type { YearEndRecordType } from './yearEndForms'

/** What a year-end page shows of a form, in a dialog. A PDF without a file name is only looked at. */
export type Viewed = { title: string } & (
  | { kind: 'audit'; recordType: YearEndRecordType; recordId: number }
  | { kind: 'pdf'; file: Blob; fileName?: string }
  | { kind: 'download'; file: Blob; fileName: string }
  | { kind: 'text'; text: string }
)

function PdfFrame({ title, file }: { title: string; file: Blob }) {
  // This ref callback does the work of an effect: React runs the returned cleanup when the frame
  // goes or the file changes, which releases the old address. Without useCallback each render
  // would pass a new function and load the PDF again.
  const show = useCallback(
    (frame: HTMLIFrameElement) => {
      // The type is set here: an answer that is a web page would otherwise run with this page's rights.
      const address = URL.createObjectURL(new Blob([file], { type: 'application/pdf' }))
      frame.src = address
      return () => URL.revokeObjectURL(address)
    },
    [file],
  )
  return <Box component="iframe" ref={show} title={title} sx={{ width: '100%', height: '70vh', border: 0 }} />
}

/**
 * There is no default case, so a new kind in Viewed needs its own case here.
 */
function contentOf(viewed: Viewed): ReactNode {
  switch (viewed.kind) {
    case 'audit':
      return <AuditTrailPanel recordType={viewed.recordType} recordId={viewed.recordId} />
    case 'pdf':
      return <PdfFrame title={viewed.title} file={viewed.file} />
    case 'download':
      return <Muted>{viewed.fileName} is ready.</Muted>
    case 'text':
      return <CodeBlock>{viewed.text}</CodeBlock>
  }
}

export function FormViewer({ viewed, onClose }: { viewed: Viewed; onClose: () => void }) {
  const isDownload = viewed.kind === 'download'
  // The audit and text kinds carry no file, so both values are undefined and no save button
  // appears.
  const { file, fileName } = 'file' in viewed ? viewed : { file: undefined, fileName: undefined }
  const save = file && fileName && (
    <Button
      variant="contained"
      onClick={() => {
        saveFile(file, fileName)
        // A download dialog has nothing more to show once the file is saved, while a PDF stays
        // open for reading.
        if (isDownload) onClose()
      }}
    >
      {isDownload ? 'Download' : 'Download PDF'}
    </Button>
  )
  return (
    <DetailDialog
      title={viewed.title}
      maxWidth={isDownload ? 'xs' : 'md'}
      onClose={onClose}
      actions={
        <>
          <Button onClick={onClose}>{isDownload ? 'Cancel' : 'Close'}</Button>
          {save}
        </>
      }
    >
      {contentOf(viewed)}
    </DetailDialog>
  )
}
