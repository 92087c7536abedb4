/*
 * Offers a drop-down in which a service is paid normally or with a credit of a prepaid package.
 * Loading, a failure and a list without usable packages each return early, so the drop-down
 * appears only when there is a package to choose. It keeps no state: a choice passes through
 * withClientPackage, which makes a new line for onChange, and the selected value is read from the
 * line again. "Pay normally" has an empty value, which Number turns into 0 and the code into null,
 * the sign for no package.
 */
import MenuItem from '@mui/material/MenuItem'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { ServiceLine } from '../basket/cartLine'
import { packageName, usableClientPackages, withClientPackage } from './clientPackages'
import type { PackageCredits } from './usePackageCredits'

interface Props {
  line: ServiceLine
  credits: PackageCredits
  onChange: (line: ServiceLine) => void
}

/** Whether a signed-in client pays for a service or uses a credit of a prepaid package. */
export function PackageChoice({ line, credits, onChange }: Props) {
  if (credits.isLoading) return <Typography variant="body2">Loading packages…</Typography>
  if (credits.error) return <FailureAlert of={credits} fallback="Unable to load packages." onRetry={credits.retry} />
  const usable = usableClientPackages(credits.packages, line)
  if (!usable.length) return <Typography variant="body2">No active packages available for this service.</Typography>

  // Only usable packages count here: two of them with 3 and 2 credits give 5.
  const left = usable.reduce((total, { remaining }) => total + Number(remaining ?? 0), 0)
  // The line may name a package that is not among the usable ones. The select then shows "Pay
  // normally", as its value must match one of its items.
  const isUsable = usable.some(({ id }) => id === line.client_package_id)
  return (
    <>
      <Typography variant="body2">
        You have {left} {left === 1 ? 'credit' : 'credits'} for this service.
      </Typography>
      <TextField
        select
        size="small"
        label="Use package"
        value={isUsable ? line.client_package_id : ''}
        onChange={({ target }) => onChange(withClientPackage(line, Number(target.value) || null))}
        slotProps={{ select: { displayEmpty: true }, inputLabel: { shrink: true } }}
        sx={{ mt: 1, minWidth: 220 }}
      >
        <MenuItem value="">Pay normally</MenuItem>
        {usable.map((owned) => (
          <MenuItem key={owned.id} value={owned.id}>
            {packageName(owned)} ({owned.remaining} left)
          </MenuItem>
        ))}
      </TextField>
    </>
  )
}
