import Button, { type ButtonProps } from '@mui/material/Button'

interface Props extends ButtonProps {
  /** For a button that is a link. */
  target?: string
  rel?: string
}

/** An outlined button for a step that cannot be taken back, in the form of the site's other buttons. */
export const DangerButton = (props: Props) => (
  <Button
    variant="outlined"
    color="error"
    {...props}
    sx={{ borderRadius: 'var(--page-btn-radius, 12px)', fontWeight: 600 }}
  />
)
