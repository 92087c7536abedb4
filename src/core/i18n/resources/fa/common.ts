import type { Translation } from '../../section'
import type { commonTexts } from '../en/common'

export default {
  yes: 'بله',
  no: 'خیر',
  never: 'هرگز',
  allServices: 'همه خدمات',
  unlimited: 'نامحدود',
  rowsPerPage: 'ردیف در هر صفحه',
  none: 'هیچ‌کدام',
  previous: 'قبلی',
  next: 'بعدی',
  enabled: 'فعال',
  disabled: 'غیرفعال',
  cancel: 'انصراف',
  close: 'بستن',
} satisfies Translation<typeof commonTexts>
