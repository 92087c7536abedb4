import type { Translation } from '../../section'
import type { hubTexts } from '../en/manager.advanced'

export default {
  heading: 'Расширенное управление',
  quickActions: { payments: 'Открыть платежи', analytics: 'Подробная аналитика' },
  panels: {
    services: 'Услуги',
    products: 'Товары',
    productOrders: 'Заказы',
    digitalProducts: 'Цифровые товары',
    easypostShipping: 'Доставка EasyPost',
    assignServices: 'Назначения',
    promotions: 'Акции',
    campaigns: 'Рассылки',
    addons: 'Доп. услуги',
    slots: 'Слоты',
    resources: 'Ресурсы',
    employeeAvailability: 'Доступность сотрудников',
    shiftTemplates: 'Шаблоны смен',
    clientBookings: 'Записи клиентов',
    managerBookings: 'Управление записями',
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
      newLink: 'Новая ссылка подключения',
    },
    errors: {
      noLink: 'Stripe не вернул ссылку. Повторите чуть позже.',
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
  dialog: { analyticsTitle: 'Подробная аналитика', close: 'Закрыть' },
} satisfies Translation<typeof hubTexts>
