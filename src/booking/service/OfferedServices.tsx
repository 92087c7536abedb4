/*
 * Loads the services of one provider, optionally within a department, and shows each as a large
 * button that reports its id through onChoose. Loading, failure and an empty list are dealt with
 * first, in that order, so the list below them can rely on data being there.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { providerServicesQuery } from './providersApi'

interface Props {
  slug: string
  providerId: string
  departmentId: string
  onChoose: (serviceId: number) => void
}

/** What the provider does, to choose one thing and see the free times for it. */
export function OfferedServices({ slug, providerId, departmentId, onChoose }: Props) {
  const services = useQuery(providerServicesQuery(slug, providerId, departmentId))
  if (services.isPending) return <LoadingRows label="Loading the services" height={84} />
  // A failed refetch also sets isError, so the alert can take the place of a list that was already
  // showing.
  if (services.isError)
    return <FailureAlert of={services} fallback="Failed to load the services." onRetry={services.refetch} />
  // Without a department the inner expression is an empty string and adds nothing: "No services
  // available."
  if (!services.data.length)
    return <Typography>No services available{departmentId && ' in this department'}.</Typography>
  // Returns a bare array, so the gaps between the buttons are up to the parent's layout. The "View
  // & Book" label is a styled span, because the whole row is already a button and buttons must not
  // be nested.
  return services.data.map(({ id, name, description }) => (
    <ButtonBase
      key={id}
      onClick={() => onChoose(id)}
      sx={{
        display: 'flex',
        gap: 2,
        justifyContent: 'space-between',
        p: 2,
        textAlign: 'start',
        border: 1,
        borderColor: 'divider',
        borderRadius: 'var(--page-card-radius, 12px)',
        '&:hover, &:focus-visible': { borderColor: 'var(--page-btn-bg, var(--korv-primary))' },
      }}
    >
      <Box component="span" sx={{ minWidth: 0 }}>
        <Typography component="span" sx={{ display: 'block', fontWeight: 700 }}>
          {name}
        </Typography>
        <Typography component="span" variant="body2">
          {description || 'Select this service to continue to available appointment times.'}
        </Typography>
      </Box>
      <Typography
        component="span"
        variant="body2"
        sx={{
          flexShrink: 0,
          px: 2,
          py: 0.75,
          border: 1,
          borderRadius: 'var(--page-btn-radius, 12px)',
          fontWeight: 600,
        }}
      >
        View &amp; Book
      </Typography>
    </ButtonBase>
  ))
}
