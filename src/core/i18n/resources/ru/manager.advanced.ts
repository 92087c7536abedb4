/*
 * Holds the Russian wording of a manager page for services and bookings. Panel names sit next to
 * the status lines of a Stripe Connect block and the text of an analytics card. Some entries are
 * whole sentences while others are fragments that complete them, so they can't be reworded one at
 * a time.
 */
import type { Translation } from '../../section'
import type { hubTexts } from '../en/manager.advanced'

/**
 * The payouts values are lower-case fragments that fit the status slot of summaryCharges: with
 * pending, the line reads «Платежи включены, выплаты ожидают включения». They agree in the plural
 * with «выплаты», so changing either side can break the sentence. The requirements line puts the
 * number after a colon, which lets 1, 2 and 5 read correctly with one form of the noun.
 */
export default {
  heading: 'Услуги и записи',
  quickActions: { payments: 'Открыть платежи', analytics: 'Подробная аналитика' },
  panels: {
    services: 'Услуги',
    products: 'Товары',
    productOrders: 'Заказы',
    digitalProducts: 'Цифровые товары',
    easypostShipping: 'Доставка',
    assignServices: 'Услуги сотрудников',
    promotions: 'Акции',
    campaigns: 'Рассылки',
    addons: 'Доп. услуги',
    slots: 'Слоты',
    resources: 'Кабинеты и оборудование',
    employeeAvailability: 'Часы для записи',
    shiftTemplates: 'Шаблоны смен',
    clientBookings: 'Новая запись',
    managerBookings: 'Управление записями',
    manualInvoices: 'Счета и ручные платежи',
    payments: 'Платежи и возвраты',
    analytics: 'Аналитика (обзор)',
  },
  stripe: {
    title: 'Stripe Connect',
    loading: 'Проверяем статус Stripe Connect…',
    summaryCharges: 'Платежи включены, выплаты {{status}}',
    payouts: { enabled: 'включены', pending: 'ожидают включения' },
    summaryDisabled: 'Платежи через Stripe Connect отключены',
    requirements: 'Осталось требований: {{count}}',
    actions: {
      opening: 'Открываем…',
      finishSetup: 'Завершить настройку Stripe',
      openDashboard: 'Открыть панель Stripe',
      refreshing: 'Обновление…',
      resume: 'Продолжить подключение',
      newLink: 'Новая ссылка для подключения',
    },
    errors: {
      generic: 'Не удалось связаться со Stripe Connect.',
    },
  },
  analyticsCard: {
    title: 'Обзор аналитики',
    description: 'Откройте подробную аналитику, не покидая эту страницу.',
    launch: 'Открыть в окне',
    openFullPage: 'Открыть на всю страницу',
  },
  tabsHint: 'Выберите раздел выше — он откроется в отдельном окне. Аналитика тоже открывается в окне.',
  dialog: { analyticsTitle: 'Подробная аналитика' },
} satisfies Translation<typeof hubTexts>
