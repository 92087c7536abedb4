import UploadFile from '@mui/icons-material/UploadFileOutlined'
import Button, { type ButtonProps } from '@mui/material/Button'
import { useRef } from 'react'
import { acceptedTypes, usableFiles } from './usableFiles'

export interface FileChoice {
  /** The button's text, and the name of its file input. */
  label: string
  accept?: string
  multiple?: boolean
  onFiles: (files: [File, ...File[]]) => void
}

/** A button that opens the file chooser. The same file can be chosen twice in a row. */
export function FileButton({
  label,
  accept,
  multiple,
  onFiles,
  children = label,
  ...button
}: FileChoice & ButtonProps) {
  const input = useRef<HTMLInputElement>(null)
  return (
    <>
      <Button variant="outlined" startIcon={<UploadFile />} {...button} onClick={() => input.current?.click()}>
        {children}
      </Button>
      <input
        ref={input}
        hidden
        type="file"
        aria-label={label}
        accept={acceptedTypes(accept)}
        multiple={multiple}
        disabled={button.disabled || Boolean(button.loading)}
        onChange={({ target }) => {
          const [first, ...more] = usableFiles(target.files ?? [], accept)
          target.value = ''
          if (first) onFiles([first, ...more])
        }}
      />
    </>
  )
}
