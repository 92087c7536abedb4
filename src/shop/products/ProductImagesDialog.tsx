/*
 * Binds the shared images dialog to one product, by giving it the product's texts, requests and
 * cache key. The dialog itself knows nothing of products.
 */
import { productTexts } from '@/core/i18n/resources/en/manager.product'
import { useTexts } from '@/core/i18n/useTexts'
import { buildSettings } from '@/core/settings'
import { ImagesDialog } from '@/services/shared/ImagesDialog'
import { productsApi } from './productsApi'

/**
 * The ID is part of the query key, so the images of two products are cached apart.
 */
export function ProductImagesDialog({ productId, onClose }: { productId: number; onClose: () => void }) {
  const { images, messages } = useTexts(productTexts)
  // Renamed here to the keys under which the dialog is given its texts.
  const { loadError: loadFailed, uploadSuccess: uploaded, uploadFailed, removeFailed } = messages
  return (
    <ImagesDialog
      texts={{ ...images, loadFailed, uploaded, uploadFailed, removeFailed }}
      queryKey={['product-images', productId]}
      load={() => productsApi.withImages(productId)}
      upload={(file) => productsApi.uploadImage(productId, file)}
      remove={(imageId) => productsApi.removeImage(productId, imageId)}
      fallbackUrl={({ id }) => `${buildSettings.productImageOrigin}/public/product-images/${id}`}
      onClose={onClose}
    />
  )
}
