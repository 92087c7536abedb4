/*
 * Shows a link in a read-only field that selects its whole text on focus, with a button that
 * copies it.
 */
import ContentCopy from '@mui/icons-material/ContentCopy'
import IconButton from '@mui/material/IconButton'
import InputAdornment from '@mui/material/InputAdornment'
import TextField from '@mui/material/TextField'
import Tooltip from '@mui/material/Tooltip'
import { copyText } from '@/core/ui/copyText'

/**
 * Read-only and not disabled, since a disabled input takes no focus and its text could not be
 * selected that way. The fixed ltr direction keeps the address readable on right-to-left pages.
 */
export const MeetingLinkField = ({ link }: { link: string }) => (
  <TextField
    fullWidth
    value={link}
    onFocus={(event) => event.target.select()}
    slotProps={{
      htmlInput: { readOnly: true, 'aria-label': 'Public booking link', dir: 'ltr' },
      input: {
        endAdornment: (
          <InputAdornment position="end">
            <Tooltip title="Copy link">
              <IconButton aria-label="Copy link" edge="end" onClick={() => copyText(link, { copied: '', failed: '' })}>
                <ContentCopy />
              </IconButton>
            </Tooltip>
          </InputAdornment>
        ),
      },
    }}
  />
)
