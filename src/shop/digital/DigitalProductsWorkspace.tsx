/*
 * Puts the digital products screen together: the asset library, the delivery mapping of one chosen
 * product, and the licence and access logs. Assets and products are loaded here and handed down,
 * so the library, the form and the filters work from the same lists. The chosen product decides
 * which mapping is loaded, and the mode of that mapping, or the one just picked in the form,
 * decides whether licensing is shown as required.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { NO_VALUE } from '@/core/format'
import { HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Loaded } from '@/core/ui/Loaded'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { ProductSelect } from '../products/ProductSelect'
import { productsQuery } from '../products/productsApi'
import { AssetLibrary } from './AssetLibrary'
import { AccessAuditCard, LicensingCard } from './DigitalLogCards'
import { needsLicense } from './deliveryMapping'
import { deliveryMappingQuery, digitalAssetsQuery } from './digitalApi'
import { digitalGuide } from './digitalHelp'
import { useAccessAudit, useLicenseKeys } from './digitalLogs'
import { MappingForm } from './MappingForm'

export function DigitalProductsWorkspace() {
  const assets = useQuery(digitalAssetsQuery)
  const products = useQuery(productsQuery())
  // Both logs are set up here rather than in their cards, because their totals also feed the
  // figures at the top.
  const licenses = useLicenseKeys()
  const audit = useAccessAudit()
  // `mode` is the form's, once it has been changed there.
  const [choice, setChoice] = useState<{ productId: number; mode?: string }>()
  const [first] = products.data ?? []
  // Picks the first product once the list is there. Setting a component's own state while it
  // renders is allowed in React, which then renders it again at once; the check on `choice` keeps
  // this from looping and stops a later refetch from moving the choice. With an empty list nothing
  // is chosen.
  if (!choice && first) setChoice({ productId: first.id })
  // Looked up in the current list on each render, so a refetch brings in the newer record. A
  // chosen product that is no longer listed gives undefined, and the text that asks for a product
  // takes the form's place.
  const product = products.data?.find(({ id }) => id === choice?.productId)
  // Hooks may not be skipped, so the query is set up even before a product is known, with null as
  // its id.
  const mapping = useQuery(deliveryMappingQuery(product?.id ?? null))

  // `isFetching` is true during refetches as well as the first load, so the refresh and create
  // buttons are disabled during both.
  const isLoading = assets.isFetching || products.isFetching
  // Serves the refresh button and the retry of the alert, which shows one error for the two lists;
  // both are therefore loaded again, whichever failed.
  const refresh = () => Promise.all([assets.refetch(), products.refetch()])
  // A figure that is not known yet is undefined and shows as `NO_VALUE`, while a real 0 is kept by
  // the `??` below.
  const figures = {
    'Digital products': products.data?.filter(({ is_digital }) => is_digital).length,
    'Active assets': assets.data?.filter(({ is_active }) => is_active).length,
    'Issued licenses': licenses.paging.total,
    'Access events': audit.paging.total,
  }

  // The mapping form is keyed by product, so another product gets a fresh form instead of the
  // values typed for the former one. Choosing another product also drops `mode`: one picked for
  // product 9 does not carry over to product 8, whose stored mode counts until the form changes
  // it. Choosing the same product again is ignored, which keeps the picked mode.
  return (
    <Section
      title="Digital Products"
      description="Source of truth for digital asset library, product mapping, access policy, licensing, and audit visibility."
      actions={
        <>
          <HelpButton
            hint="Open full manager guide for Digital Products."
            title="Digital Products Help"
            width={520}
            sections={digitalGuide}
            closeText="Close"
          />
          <Button size="small" variant="outlined" disabled={isLoading} onClick={refresh}>
            Refresh
          </Button>
        </>
      }
    >
      <Alert severity="info">
        Product modal only marks items as digital. Full digital setup is managed here in Digital Products.
      </Alert>
      <FailureAlert
        error={assets.error ?? products.error}
        fallback="Failed to load digital workspace."
        onRetry={refresh}
      />
      <Row>
        {Object.entries(figures).map(([name, figure]) => (
          <StatusChip key={name} label={`${name}: ${figure ?? NO_VALUE}`} />
        ))}
      </Row>
      <AutoGrid min={480}>
        <AssetLibrary assets={assets.data} isLoading={isLoading} />
        <SectionCard
          title="Product Delivery Mapping"
          description="Select a product, set delivery mode, and attach primary/secondary digital assets."
        >
          <ProductSelect
            label="Product"
            products={products.data}
            value={product?.id ?? null}
            onChange={(productId) => productId !== null && productId !== product?.id && setChoice({ productId })}
          />
          {products.isLoading && <LoadingRows label="Loading products" />}
          {products.data && !product && <EmptyState>Select a product first.</EmptyState>}
          {product && (
            <Loaded query={mapping} what="product delivery mapping">
              {(stored) => (
                <MappingForm
                  key={product.id}
                  product={product}
                  mapping={stored}
                  assets={assets.data}
                  onModeChange={(mode) => setChoice({ productId: product.id, mode })}
                />
              )}
            </Loaded>
          )}
        </SectionCard>
      </AutoGrid>
      <LicensingCard
        log={licenses}
        products={products.data}
        isRequired={needsLicense(choice?.mode ?? mapping.data?.digital_delivery_mode)}
      />
      <AccessAuditCard log={audit} products={products.data} />
    </Section>
  )
}
