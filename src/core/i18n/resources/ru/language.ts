export const language = {
  label: 'Язык',
  english: 'Английский',
  russian: 'Русский',
  farsi: 'Фарси',
  mandarin: 'Китайский (упрощённый)',
}
