/*
 * Draws one preset as a bordered card: the preview on top, then the label with its badge, the
 * description, and last the caller's buttons. The card applies nothing itself, so what a click
 * does is up to the children, for which `PresetButton` supplies a compact full-width look.
 */
import Box from '@mui/material/Box'
import Button, { type ButtonProps } from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { type ReactNode, useId } from 'react'

interface Props {
  label: string
  description?: string
  preview?: ReactNode
  /** Stands beside the label. */
  badge?: ReactNode
  /** For a card that is painted in its preset's colors. */
  colors?: { background: string; color: string }
  /** The buttons that apply the preset. */
  children: ReactNode
}

/**
 * With `colors` the description inherits the card's text color, because the theme's secondary text
 * color could be unreadable on a preset's own background.
 */
export function PresetCard({ label, description, preview, badge, colors, children }: Props) {
  // Links the group to its visible label. `useId` gives each card its own id, so several cards on
  // one page do not share a name.
  const labelId = useId()
  return (
    <Box
      role="group"
      aria-labelledby={labelId}
      style={colors}
      sx={{
        display: 'flex',
        flexDirection: 'column',
        gap: 1,
        p: 1.25,
        border: 1,
        borderColor: 'divider',
        borderRadius: '10px',
      }}
    >
      {preview}
      <Box sx={{ flexGrow: 1 }}>
        <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: 0.5 }}>
          <Typography id={labelId} variant="body2" sx={{ fontWeight: 700, lineHeight: 1.3, color: 'inherit' }}>
            {label}
          </Typography>
          {badge}
        </Box>
        {description && (
          <Typography
            variant="caption"
            component="p"
            sx={{ mt: 0.25, lineHeight: 1.4, color: colors ? 'inherit' : 'text.secondary' }}
          >
            {description}
          </Typography>
        )}
      </Box>
      {children}
    </Box>
  )
}

/**
 * The caller's props are spread last and win over these defaults. A passed `sx` replaces the whole
 * object here, padding and font size included.
 */
export const PresetButton = (props: ButtonProps) => (
  <Button size="small" variant="outlined" fullWidth sx={{ px: 0.25, fontSize: 12, lineHeight: 1.25 }} {...props} />
)
