/*
 * Persian versions of short words shared between screens, checked against the English set at
 * compile time.
 */
import type { Translation } from '../../section'
import type { commonTexts } from '../en/common'

/**
 * The text for never means "no expiry", so it suits expiry dates, not frequency.
 */
export default {
  yes: 'بله',
  no: 'خیر',
  never: 'بدون انقضا',
  unlimited: 'نامحدود',
  rowsPerPage: 'تعداد در هر صفحه',
  none: 'هیچ‌کدام',
  previous: 'قبلی',
  next: 'بعدی',
  enabled: 'فعال',
  disabled: 'غیرفعال',
} satisfies Translation<typeof commonTexts>
