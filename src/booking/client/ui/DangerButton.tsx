import Button, { type ButtonProps } from '@mui/material/Button'

interface Props extends ButtonProps {
  /** For a button that is a link. */
  target?: string
  rel?: string
}

/** A button for a step that cannot be taken back. */
export const DangerButton = (props: Props) => <Button variant="outlined" color="error" {...props} />
