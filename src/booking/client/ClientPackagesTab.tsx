/*
 * Lists the client's packages with one tenant in a table. Two queries feed it: the packages
 * themselves, whose loading and failure the list shows, and the tenant's services, which only help
 * to tell a package's state. The table therefore does not wait for the services.
 */
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { servicesCatalogApi } from '../catalog/servicesCatalogApi'
import { type ClientPackage, clientPackagesApi } from '../checkout/clientPackages'
import type { PublicService } from '../shared/publicService'
import { useBookingChanged } from './bookings/useClientBookings'
import { creditsText, expiryText, packageState } from './packageTexts'
import { RecordList } from './ui/RecordList'

/**
 * Built anew on each render, since the status depends on services that may arrive after the
 * packages; until then they are undefined.
 */
const columnsWith = (services?: PublicService[]): Column<ClientPackage>[] => [
  { label: 'Package', cell: ({ id, template, name }) => template?.name || name || `Package #${id}` },
  { label: 'Service', cell: ({ template }) => template?.service?.name || 'Service' },
  { label: 'Credits', cell: creditsText },
  { label: 'Status', cell: (owned) => <StatusChip {...packageState(owned, services)} /> },
  {
    label: 'Expires',
    cell: expiryText,
  },
]

/** The prepaid packages that the client holds with the tenant. */
export function ClientPackagesTab({ slug }: { slug: string }) {
  // The key ends in the slug, so each tenant's packages are cached apart.
  const packages = useQuery({ queryKey: ['client-packages', slug], queryFn: () => clientPackagesApi.list(slug) })
  const { data: services } = useQuery({
    queryKey: ['offered-services', slug],
    // Asks for the services of all categories, with no department named.
    queryFn: () => servicesCatalogApi.services(slug, { department: '', category: 'all' }),
    enabled: Boolean(slug),
  })
  // Loads the packages again when a booking has changed, as their credits may have changed with
  // it.
  useBookingChanged(() => void packages.refetch())
  return (
    <Card sx={{ display: 'grid', gap: 2, p: { xs: 2, sm: 3 } }}>
      <Typography component="h1" variant="h5">
        My Packages
      </Typography>
      <RecordList
        slug={slug}
        load={packages}
        loadingText="Loading packages…"
        failureText="Unable to load packages."
        label="My Packages"
        columns={columnsWith(services)}
        emptyText="No packages found."
      />
    </Card>
  )
}
