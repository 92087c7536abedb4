/*
 * Presents a tenant's services with filters, followed by its packages, and starts a booking from a
 * service card. One catalog hook feeds the filters, the cards and the package list, so a filter
 * change goes through the hook and returns as a new list. Booking either opens the service's page
 * in a dialog over the catalog or leaves for that page, depending on `disableModal`. The catalog
 * can itself stand in another page's dialog, in which case it drops its own background and
 * padding.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { type CSSProperties, use, useEffect, useState } from 'react'
import { useNavigate } from 'react-router'
import { useEmbedParams } from '@/core/hosts/embed'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { PublicSiteContext } from '@/public_site/shared/PublicSiteContext'
import { type PageStyle, pageBackgroundStyle, pageStyleCssVars } from '@/public_site/shared/pageStyle'
import { keepEmbedMode } from '@/public_site/shared/SiteLink'
import { framedServiceAddress, serviceAddress } from '../common/serviceAddress'
import { useOverPage } from '../common/useOverPage'
import { openInWholeWindow } from '../common/wholeWindow'
import type { PublicService } from '../shared/publicService'
import { useTenantCurrency } from '../shared/useTenantCurrency'
import { BookingDialog } from './BookingDialog'
import { CatalogFilterBar, ChoiceField } from './CatalogFilterBar'
import { cardGrid } from './cardGrid'
import { PackageList } from './PackageList'
import { PicturePreview } from './PicturePreview'
import { type Picture, ServiceCard } from './ServiceCard'
import { ownServicesHeading, pickServicesPageStyle } from './servicesPageLook'
import { useServicesCatalog } from './useServicesCatalog'

interface Props {
  effectiveSlug: string
  /** The page stands in a dialog of another page, which shows behind it. */
  isModalView?: boolean
  /** Services open on a page of their own instead of in a dialog. */
  disableModal?: boolean
  /**
   * Goes into the address of the framed service page; the window's own origin unless the caller
   * gives one.
   */
  origin?: string
  /**
   * Null and undefined both mean that the style is picked from the surrounding site.
   */
  pageStyleOverride?: PageStyle | null
  /**
   * A heading of nothing but spaces counts as none, and the site's own heading or the standard
   * text follows.
   */
  headingOverride?: string
}

/** The services that a tenant offers, to find one and book it, and its prepaid packages. */
export function PublicServicesCatalog({
  effectiveSlug: slug,
  isModalView = false,
  disableModal = false,
  origin = window.location.origin,
  pageStyleOverride,
  headingOverride,
}: Props) {
  const frame = use(PublicSiteContext)
  const embed = useEmbedParams()
  const navigate = useNavigate()
  const catalog = useServicesCatalog(slug)
  const currency = useTenantCurrency(slug)
  // Id and name are all the dialog needs: the name for its title, the id for its address.
  const booking = useOverPage<Pick<PublicService, 'id' | 'name'>>('bookedService')
  const [picture, setPicture] = useState<Picture | null>(null)
  useTransparentPage(isModalView)

  const { services, filters, isFiltered, clearFilters } = catalog
  const style = pageStyleOverride ?? pickServicesPageStyle(frame)
  // Asks for no more than an id, so it accepts a whole service as well as the short entry kept for
  // the dialog. The department chosen in the filters goes along into the address.
  const placeOf = ({ id }: Pick<PublicService, 'id'>) => ({ slug, serviceId: id, departmentId: filters.department })

  function book(service: PublicService) {
    if (!disableModal) {
      // Cards also prefetch on attention; this call covers a booking that comes without it.
      catalog.prefetch(service.id)
      booking.open({ id: service.id, name: service.name })
      return
    }
    const address = serviceAddress(placeOf(service))
    // The whole window is tried first. Only when that reports no success does the router navigate,
    // and then the embed mode in the present query has to be carried over to the new address.
    if (!openInWholeWindow(address)) navigate(keepEmbedMode(address, window.location.search))
  }

  // Waits for the currency too, as the cards below are given one that is never empty. A mere
  // refresh does not lead here: the list then stays in place and is marked busy.
  if (services.isLoading || !currency)
    return (
      // The site's footer stays out of sight until the services push it there.
      <Box style={pageStyleCssVars(style) as CSSProperties} sx={{ minHeight: isModalView ? undefined : '100vh' }}>
        <LoadingPage label="Loading services…" />
      </Box>
    )
  // The style's variables are set in both views, the background only outside a modal, where it
  // would cover the page behind. Side padding is added only without a surrounding site frame. The
  // message about no services waits until there is neither an error nor a refresh, because an
  // empty list says nothing before that. `packagedServices` is looked up by number, hence the
  // conversion of the id.
  return (
    <Box
      style={{ ...pageStyleCssVars(style), ...(!isModalView && pageBackgroundStyle(style)) } as CSSProperties}
      sx={isModalView ? { width: '100%' } : { py: { xs: 3, md: 5 }, px: frame ? 0 : { xs: 2, md: 4 } }}
    >
      <Box sx={{ display: 'grid', gap: 3, maxWidth: isModalView ? 'none' : 1600, mx: 'auto' }}>
        <Typography variant="h3" component="h1" sx={{ color: 'var(--page-heading-color, inherit)' }}>
          {headingOverride?.trim() || ownServicesHeading(frame) || 'Available Services'}
        </Typography>
        <ServiceFilters catalog={catalog} />
        <FailureAlert of={services} fallback="Failed to load services. Please try again." onRetry={services.retry} />
        {!services.list.length && !services.error && !services.isRefreshing && (
          <NoServices isFiltered={isFiltered} onClear={clearFilters} />
        )}
        <Box component="ul" aria-label="Services" aria-busy={services.isRefreshing} sx={cardGrid}>
          {services.list.map((service) => (
            <ServiceCard
              key={service.id}
              service={service}
              currency={currency}
              hasPackage={catalog.packagedServices.has(Number(service.id))}
              onBook={() => book(service)}
              onEnlarge={setPicture}
              onAttention={() => catalog.prefetch(service.id)}
            />
          ))}
        </Box>
        <PackageList slug={slug} currency={currency} packages={catalog.packages} />
      </Box>
      {booking.shown && (
        <BookingDialog
          title={booking.shown.name}
          address={framedServiceAddress(placeOf(booking.shown), embed, origin)}
          onClose={booking.closeInPlace}
        />
      )}
      {picture && <PicturePreview picture={picture} onClose={() => setPicture(null)} />}
    </Box>
  )
}

/**
 * Each control passes only the field it changes, so `setFilters` receives a partial set: `{
 * category }` or `{ department }`. "No choice" is written differently for the two: the category
 * uses "all", the department an empty string.
 */
function ServiceFilters({ catalog }: { catalog: ReturnType<typeof useServicesCatalog> }) {
  const { categories, departments, filters, setFilters } = catalog
  // One of the two lists is enough for the bar to appear.
  if (!categories.length && !departments.length) return null
  return (
    <CatalogFilterBar
      categoryOptions={categories}
      categoryValue={filters.category}
      onCategoryChange={(category) => setFilters({ category })}
      hasActiveFilters={catalog.isFiltered}
      onClear={catalog.clearFilters}
    >
      {departments.length > 0 && (
        <ChoiceField
          label="Department"
          value={filters.department}
          options={[{ value: '', label: 'All departments' }, ...departments]}
          onChange={(department) => setFilters({ department })}
        />
      )}
    </CatalogFilterBar>
  )
}

/**
 * An empty result has two meanings: the tenant offers nothing, or the filters exclude everything.
 * Only the second can be helped by clearing them, so only then is the button offered.
 */
function NoServices({ isFiltered, onClear }: { isFiltered: boolean; onClear: () => void }) {
  if (!isFiltered) return <Typography>No services available right now.</Typography>
  return (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1 }}>
      <Typography>No services match these filters.</Typography>
      <Button onClick={onClear}>Clear filters</Button>
    </Box>
  )
}

/** Lets the page behind the frame show through. */
function useTransparentPage(isOn: boolean) {
  useEffect(() => {
    if (!isOn) return
    // Both elements can paint a background over the whole page, so clearing one alone could leave
    // the other covering what lies behind.
    const elements = [document.documentElement, document.body]
    // Must be read before the loop below overwrites the values. Only inline backgrounds are
    // remembered; those from style sheets are untouched and apply again once the inline value is
    // gone.
    const before = elements.map(({ style }) => style.background)
    for (const { style } of elements) style.background = 'transparent'
    return () => {
      // The saved values stand in the order of `elements`, so the index pairs them up. An empty
      // string removes the inline background, which is right for an element that had none. This
      // runs on unmount and when `isOn` turns false.
      for (const [index, { style }] of elements.entries()) style.background = before[index] ?? ''
    }
  }, [isOn])
}
