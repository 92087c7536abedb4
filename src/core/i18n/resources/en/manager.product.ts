/*
 * Supplies the English wording for managing products: the list with its columns, the edit form,
 * the images and the outcome messages. The texts are registered under one section name and
 * exported as one object.
 */
import { section } from '../../section'

/**
 * Success has separate texts for adding and updating, while `saveFailed` is worded to suit both.
 * Images have their own upload and removal failures.
 */
export const productTexts = section('manager.product', {
  title: 'Product Management',
  buttonAdd: 'Add Product',
  table: { noRows: 'No products found' },
  columns: { sku: 'SKU', name: 'Name', price: 'Price', stock: 'Stock' },
  editTitle: 'Edit Product',
  labels: {
    sku: 'SKU',
    name: 'Name',
    description: 'Description',
    price: 'Price',
    cost: 'Cost',
    qty: 'Quantity on hand',
    track: 'Track inventory',
    visible: 'Visible on site',
  },
  images: {
    title: 'Product Images',
    empty: 'No images yet.',
  },
  messages: {
    loadError: 'Unable to load products',
    added: 'Product added',
    updated: 'Product updated',
    deleted: 'Product deleted',
    saveFailed: 'Save failed',
    deleteFailed: 'Delete failed',
    uploadSuccess: 'Image uploaded',
    uploadFailed: 'Upload failed',
    removeFailed: 'Unable to remove image',
  },
})
