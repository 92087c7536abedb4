import Alert, { type AlertProps } from '@mui/material/Alert'

/** A standing remark. Unlike an alert it does not interrupt a screen reader. */
export const Note = (alert: AlertProps) => <Alert severity="info" role="note" {...alert} />
