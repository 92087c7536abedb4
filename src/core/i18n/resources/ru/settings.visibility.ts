/*
 * Russian texts for choosing which booking details staff can see and whether they may close their
 * own hours. One set of show_ names ties the parts together: flags labels each switch, hints
 * explains some of them, and sample supplies the example row for the preview. The groups add
 * wording for showing or hiding several details at once.
 */
import type { Translation } from '../../section'
import type { visibilityTexts } from '../en/settings.visibility'

/**
 * A new show_ flag needs a label in flags and a label with a value in sample; hints covers just
 * the three whose meaning is not obvious. For example, show_service_price is the list price, while
 * show_paid_amount adds up the successful payments, so two payments of 10 $ and 25 $ read as 35,00
 * $. Sample values are invented and written the Russian way, with a decimal comma. closeSlotsHelp
 * quotes the calendar's menu commands in English.
 */
export default {
  title: 'Что видят и могут сотрудники',
  description: 'Какие данные записи видны сотрудникам и могут ли они закрывать свои часы для записи',
  restore: 'Вернуть рекомендуемые настройки',
  reset: 'Вернуть по умолчанию',
  save: 'Сохранить настройки',
  quickToggles: 'Быстрый выбор',
  groups: {
    identity: { title: 'Клиент', show: 'Показать клиента', hide: 'Скрыть клиента' },
    service: { title: 'Услуга и деньги', show: 'Показать услугу и деньги', hide: 'Скрыть услугу и деньги' },
    misc: { title: 'Прочее', show: 'Показать прочее', hide: 'Скрыть прочее' },
  },
  flags: {
    show_client_name: 'Имя клиента',
    show_client_email: 'Эл. почта клиента',
    show_service_name: 'Название услуги',
    show_service_duration: 'Длительность услуги',
    show_service_price: 'Цена услуги',
    show_payment_status: 'Статус оплаты',
    show_paid_amount: 'Оплаченная сумма',
    show_booking_notes: 'Заметки к записи',
    show_meeting_link: 'Ссылка на видеовстречу',
  },
  hints: {
    show_service_price: 'Если включено, сотрудники видят цену услуги по прайсу',
    show_payment_status: 'Например: оплачено, не оплачено, деньги возвращены',
    show_paid_amount: 'Сумма всех успешных платежей за запись',
  },
  preview: 'Предпросмотр (что увидят сотрудники)',
  sample: {
    show_client_name: { label: 'Имя', value: 'Марина Котова' },
    show_client_email: { label: 'Эл. почта', value: 'marina@example.com' },
    show_service_name: { label: 'Услуга', value: 'Коррекция и окрашивание бровей' },
    show_service_duration: { label: 'Длительность', value: '20 мин' },
    show_service_price: { label: 'Цена', value: '35,00 $' },
    show_payment_status: { label: 'Статус', value: 'оплачено' },
    show_paid_amount: { label: 'Оплачено', value: '35,00 $' },
    show_meeting_link: { label: 'Ссылка на видеовстречу', value: 'https://meet.example.com/appt-123' },
    show_booking_notes: { label: 'Заметки', value: 'Любит тёмный оттенок' },
  },
  permissions: {
    title: 'Права сотрудников на часы для записи',
    closeSlots: 'Сотрудники могут закрыть или сократить свой день для записи',
    closeSlotsHelp:
      'Включает в календаре часов для записи действия «Close rest of day» и «Truncate day to time» в меню «Bulk»',
  },
} satisfies Translation<typeof visibilityTexts>
