import Close from '@mui/icons-material/Close'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import type { ReactNode } from 'react'

interface Props {
  /** The button's name. */
  label?: string
  /** Absent outside of the website builder. */
  onRemove?: (() => void) | false
  children: ReactNode
}

/** In the website builder, a part of the site's frame that a click takes away; the plain part everywhere else. */
export function Removable({ label, onRemove, children }: Props) {
  if (!onRemove) return children
  return (
    <Box
      component="span"
      sx={{
        position: 'relative',
        display: 'inline-flex',
        '& > button': { opacity: 0 },
        '&:hover > button, & > button:focus-visible': { opacity: 1 },
      }}
    >
      {children}
      <IconButton
        size="small"
        aria-label={label}
        onClick={(event) => {
          event.preventDefault()
          event.stopPropagation()
          onRemove()
        }}
        sx={{
          position: 'absolute',
          top: -10,
          insetInlineEnd: -10,
          p: 0.25,
          color: '#fff',
          backgroundColor: '#b91c1c',
          '&:hover': { backgroundColor: '#7f1d1d' },
        }}
      >
        <Close sx={{ fontSize: 14 }} />
      </IconButton>
    </Box>
  )
}
