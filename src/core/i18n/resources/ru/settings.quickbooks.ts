/*
 * Builds the Russian QuickBooks tab largely out of the Xero tab's texts, so both tabs share
 * wording wherever no service is named. The Xero object is split into sections: some pass through
 * whole, some are spread and partly overridden, and others lend only single labels. An edit to a
 * shared Xero sentence therefore shows up here too, and it must not name Xero.
 */
import type { Translation } from '../../section'
import type { quickBooksTexts } from '../en/settings.quickbooks'
import xero from './settings.xero'

/** What does not name the service reads the same in both tabs. */
const { connection, presets, defaults, departments, mapping, preview, help, guide } = xero

/**
 * Each spread comes first so that the keys after it win: with ...connection below title, the Xero
 * heading would return. Overriding replaces a value whole, so help.reminders is this list alone,
 * not a merge with the Xero one. defaults and departments are written out without a spread,
 * because just lockDate, allowBackdated and name carry over. Both lockWarnings need {{date}}:
 * error says earlier dates are blocked now, warning that they soon will be.
 */
export default {
  connection: {
    ...connection,
    title: 'Подключение QuickBooks',
    connectNote: 'Подключите свою организацию в QuickBooks, чтобы экспортировать зарплату и выручку.',
    readOnlyNote: 'Вы можете смотреть сопоставления QuickBooks, но для изменений нужны права на финансы.',
    connect: 'Подключить QuickBooks',
  },
  presets,
  defaults: {
    title: 'Значения QuickBooks по умолчанию',
    subtitle: 'Выберите класс, филиал, позицию и клиента, которые подставляются при экспорте.',
    lockDate: defaults.lockDate,
    allowBackdated: defaults.allowBackdated,
    noPermission: 'У вас нет прав на управление QuickBooks.',
    lockWarnings: {
      error:
        'Экспорт с датой раньше {{date}} сейчас запрещён. Измените дату запрета или разрешите экспорт задним числом.',
      warning:
        'Внимание: экспорт с датой раньше {{date}} скоро будет запрещён. Измените дату запрета, если этот период ещё нужно синхронизировать.',
    },
  },
  references: {
    class: 'Класс по умолчанию',
    location: 'Филиал по умолчанию',
    item: 'Позиция по умолчанию',
    customer: 'Клиент по умолчанию',
  },
  departments: {
    title: 'Отделы ↔ классы и филиалы',
    subtitle:
      'Сопоставьте отделы из профиля компании (команды, студии или филиалы) с классами или филиалами QuickBooks для отчётов по центрам затрат.',
    empty: 'Данных пока нет.',
    name: departments.name,
  },
  tracking: { class: 'Класс', location: 'Филиал' },
  mapping,
  preview,
  help: {
    ...help,
    title: 'Нужна помощь с сопоставлением в QuickBooks?',
    onboardingGuide: 'Как подключить QuickBooks',
    reminders: [
      'Сопоставьте все категории зарплаты и выручки, чтобы QuickBooks принимал проводки.',
      'Сопоставьте отделы с классом или филиалом, и центры затрат будут проставляться сами.',
      'Задайте класс, филиал, позицию и клиента по умолчанию для остальных случаев.',
      'Проверяйте каждый экспорт в журнале интеграций: там видно проводку и того, кто её отправил.',
    ],
    footer: 'Интеграция готова, когда метки зарплаты и выручки зелёные, а кнопка «Sync to QuickBooks» активна.',
  },
  guide: { ...guide, title: 'Руководство по настройке QuickBooks' },
} satisfies Translation<typeof quickBooksTexts>
