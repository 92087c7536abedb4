export const language = {
  label: 'زبان',
  english: 'انگلیسی',
  russian: 'روسی',
  farsi: 'فارسی',
  mandarin: 'ماندارین (ساده‌شده)',
}
