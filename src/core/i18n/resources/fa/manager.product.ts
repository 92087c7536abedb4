import type { Translation } from '../../section'
import type { productTexts } from '../en/manager.product'

export default {
  title: 'مدیریت محصولات',
  buttonAdd: 'افزودن محصول',
  table: { noRows: 'محصولی پیدا نشد' },
  columns: { sku: 'کد کالا', name: 'نام', price: 'قیمت', stock: 'موجودی', actions: 'عملیات' },
  dialog: { addTitle: 'افزودن محصول', editTitle: 'ویرایش محصول', cancel: 'انصراف', create: 'ایجاد', save: 'ذخیره' },
  labels: {
    sku: 'کد کالا (SKU)',
    name: 'نام',
    description: 'توضیحات',
    price: 'قیمت',
    cost: 'بهای تمام‌شده',
    qty: 'تعداد موجود',
    track: 'کنترل موجودی',
    visible: 'نمایش در سایت',
  },
  images: {
    title: 'تصاویر محصول',
    upload: 'بارگذاری تصویر',
    uploading: 'در حال بارگذاری…',
    empty: 'هنوز تصویری نیست.',
    close: 'بستن',
  },
  messages: {
    loadError: 'محصولات بارگیری نشد',
    added: 'محصول اضافه شد',
    updated: 'محصول به‌روز شد',
    deleted: 'محصول حذف شد',
    saveFailed: 'ذخیره نشد',
    deleteFailed: 'حذف نشد',
    uploadSuccess: 'تصویر بارگذاری شد',
    uploadFailed: 'بارگذاری نشد',
    removeFailed: 'تصویر حذف نشد',
  },
} satisfies Translation<typeof productTexts>
