/*
 * Supplies the Persian heading, hint and tool names for the website area.
 */
import type { Translation } from '../../section'
import type { websiteSuiteTexts } from '../en/manager.websiteSuite'

/**
 * In each of the four tabs, label and dialogTitle hold the same words, so the opened dialog
 * carries the name that was clicked. Change both together.
 */
export default {
  title: 'وب‌سایت و صفحه‌ها',
  subtitle:
    'سایت عمومی خود را بسازید، صفحه‌ها و پوسته‌ها را مدیریت کنید، دامنه اختصاصی را متصل کنید و قالب‌ها را به کار بگیرید.',
  hint: 'یکی از ابزارهای بالا را انتخاب کنید. ابزار روی داشبورد باز می‌شود و با بستن آن به اینجا برمی‌گردید.',
  tabs: {
    manager: { label: 'مدیریت وب‌سایت', dialogTitle: 'مدیریت وب‌سایت' },
    editor: { label: 'ویرایشگر', dialogTitle: 'ویرایشگر' },
    templates: { label: 'قالب‌های وب‌سایت', dialogTitle: 'قالب‌های وب‌سایت' },
    builder: { label: 'سایت‌ساز بصری', dialogTitle: 'سایت‌ساز بصری' },
  },
} satisfies Translation<typeof websiteSuiteTexts>
