/*
 * Gives the Persian texts for listing and editing products, their stock and their images.
 */
import type { Translation } from '../../section'
import type { productTexts } from '../en/manager.product'

/**
 * Two similar words are kept apart here: loadError uses the one for fetching data, while the
 * upload messages use the one for sending a file. In labels, cost is worded as the purchase price,
 * so it cannot be confused with the selling price above it.
 */
export default {
  title: 'مدیریت محصولات',
  buttonAdd: 'افزودن محصول',
  table: { noRows: 'محصولی پیدا نشد' },
  columns: { sku: 'کد کالا', name: 'نام', price: 'قیمت', stock: 'موجودی' },
  editTitle: 'ویرایش محصول',
  labels: {
    sku: 'کد کالا (SKU)',
    name: 'نام',
    description: 'توضیحات',
    price: 'قیمت',
    cost: 'قیمت خرید',
    qty: 'تعداد موجود',
    track: 'کنترل موجودی',
    visible: 'نمایش در سایت',
  },
  images: {
    title: 'تصاویر محصول',
    empty: 'هنوز تصویری نیست.',
  },
  messages: {
    loadError: 'محصولات بارگیری نشد',
    added: 'محصول اضافه شد',
    updated: 'محصول به‌روز شد',
    deleted: 'محصول حذف شد',
    saveFailed: 'محصول ذخیره نشد',
    deleteFailed: 'محصول حذف نشد',
    uploadSuccess: 'تصویر بارگذاری شد',
    uploadFailed: 'تصویر بارگذاری نشد',
    removeFailed: 'تصویر حذف نشد',
  },
} satisfies Translation<typeof productTexts>
