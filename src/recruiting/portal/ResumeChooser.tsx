import Box from '@mui/material/Box'
import Chip from '@mui/material/Chip'
import Typography from '@mui/material/Typography'
import { type ReactNode, useId } from 'react'
import { FileButton } from '@/core/files/FileButton'
import { Row } from '@/core/ui/layout/Row'
import { column } from './pageParts'

interface Props {
  label: string
  accept: string
  file: File | null
  onChange: (file: File | null) => void
  disabled?: boolean
  /** What there is to say about it. */
  children?: ReactNode
}

/** One file that travels with the form's next request; until then it can be taken back. */
export function ResumeChooser({ label, accept, file, onChange, disabled, children }: Props) {
  const labelId = useId()
  return (
    <Box sx={column(1)}>
      <Typography id={labelId} variant="body2" sx={{ fontWeight: 600 }}>
        {label}
      </Typography>
      <Row>
        <FileButton
          label={label}
          aria-describedby={labelId}
          accept={accept}
          disabled={disabled}
          onFiles={([chosen]) => onChange(chosen)}
        >
          Choose file
        </FileButton>
        {file && <Chip label={file.name} disabled={disabled} onDelete={() => onChange(null)} />}
      </Row>
      {children}
    </Box>
  )
}
