import Button, { type ButtonProps } from '@mui/material/Button'

/** A button for a step that cannot be taken back. */
export const DangerButton = (props: ButtonProps) => <Button variant="outlined" color="error" {...props} />
