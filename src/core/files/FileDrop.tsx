import LinearProgress from '@mui/material/LinearProgress'
import Stack from '@mui/material/Stack'
import { type DragEvent, type ReactNode, useState } from 'react'
import { useReadyTexts } from '../i18n/readyTexts'
import { fileTexts } from '../i18n/resources/en/kit.files'
import { Muted } from '../ui/Muted'
import { FileButton, type FileChoice } from './FileButton'
import { usableFiles } from './usableFiles'

interface Props extends FileChoice {
  /** Which files are welcome. A dropped file passes no `accept`, so the caller checks type and size. */
  hint?: ReactNode
  disabled?: boolean
  /** From 0 to 100 while an upload runs; true when it runs without telling how far it is. */
  progress?: number | boolean | null
  /** The files so far, with their `ScanChip`. */
  children?: ReactNode
}

/** A place to drop files on or to choose them from, with the upload's progress. */
export function FileDrop({ hint, disabled, progress, children, ...choice }: Props) {
  const { uploading } = useReadyTexts(fileTexts)
  const [isOver, setIsOver] = useState(false)
  const isBusy = progress === true || typeof progress === 'number'
  const isOpen = !disabled && !isBusy

  function hover(event: DragEvent) {
    event.preventDefault()
    setIsOver(isOpen)
  }

  function drop(event: DragEvent) {
    event.preventDefault()
    setIsOver(false)
    if (!isOpen) return
    const [first, ...more] = usableFiles(event.dataTransfer.files, choice.accept)
    if (first) choice.onFiles(choice.multiple ? [first, ...more] : [first])
  }

  return (
    <Stack
      spacing={1}
      onDragOver={hover}
      onDragLeave={() => setIsOver(false)}
      onDrop={drop}
      sx={{
        alignItems: 'center',
        textAlign: 'center',
        p: 2,
        border: '1px dashed',
        borderRadius: 1,
        borderColor: isOver ? 'primary.text' : 'text.disabled',
        bgcolor: isOver ? 'action.selected' : undefined,
      }}
    >
      <FileButton {...choice} disabled={!isOpen} />
      {hint && <Muted component="div">{hint}</Muted>}
      {isBusy && (
        <LinearProgress
          aria-label={uploading}
          sx={{ width: '100%' }}
          {...(typeof progress === 'number' && { variant: 'determinate', value: progress })}
        />
      )}
      {children}
    </Stack>
  )
}
