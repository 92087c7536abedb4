/*
 * Provides the Russian text for viewing and editing employee profiles, including field labels,
 * format hints, a prompt about unsaved changes and result messages.
 */
import type { Translation } from '../../section'
import type { employeeProfileTexts } from '../en/manager.employeeProfiles'

/**
 * rateMissing separates a blank rate from a zero one: blank has to be filled in, while 0 is a
 * valid entry for someone without a rate. Postal hints come in two sets, letters and digits with a
 * space for Canada (A1A 1A1), and five digits or five plus four for the USA. The keys Canada and
 * USA are identifiers, so their spelling stays in English. confirmLabel answers the question in
 * the unsaved title, so confirming means dropping the edits.
 */
export default {
  title: 'Профили сотрудников',
  subtitle: 'Личные данные, зарплата и контакты сотрудников.',
  filters: { department: 'Фильтр по отделу', allDepartments: 'Все отделы', employee: 'Выберите сотрудника' },
  pagination: { page: 'Стр. {{page}} из {{total}}' },
  form: {
    firstName: 'Имя',
    lastName: 'Фамилия',
    role: 'Должность для клиентов',
    roleHint: 'Видна клиентам в списке услуг и на странице личной записи.',
    email: 'Эл. почта',
    phone: 'Телефон',
    department: 'Отдел',
    hourlyRate: 'Почасовая ставка ({{sign}})',
    rateMissing: 'Укажите ставку. Если её нет, введите 0.',
    insuranceNumber: 'Страховой номер',
    sin: 'SIN',
    hireDate: 'Дата приёма',
    street: 'Улица и дом',
    country: 'Страна',
    countries: { Canada: 'Канада', USA: 'США' },
    province: 'Провинция / штат',
    city: 'Город',
    postalCode: {
      label: 'Индекс (A1A 1A1)',
      help: 'Формат: A1A 1A1',
      hint: 'Формат: A1A 1A1 (заглавными, с пробелом)',
    },
    zipCode: { label: 'Индекс (ZIP)', hint: 'Формат: 12345 или 12345-6789' },
  },
  actions: { save: 'Сохранить профиль' },
  unsaved: {
    title: 'Не сохранять изменения?',
    text: 'В этом профиле есть несохранённые изменения.',
    confirmLabel: 'Не сохранять',
  },
  messages: {
    listFailed: 'Не удалось загрузить список сотрудников.',
    loadFailed: 'Не удалось загрузить профиль сотрудника.',
    saved: 'Профиль обновлён.',
    saveFailed: 'Не удалось обновить профиль сотрудника.',
  },
} satisfies Translation<typeof employeeProfileTexts>
