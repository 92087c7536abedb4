/*
 * Provides the Russian text for a manager hub and for connecting a Stripe account from it. One
 * group covers the window and full-page controls, another the failures when checking or opening
 * the account. The onboarding group then follows the connection from the first check through
 * missing details to readiness for payments.
 */
import type { Translation } from '../../section'
import type { hubLineTexts } from '../en/manager.hub'

/**
 * notConnected, notReady and ready describe three different states: no account, an account that
 * can't yet take payments, and one that can. Keep notReady distinct from the first, since its
 * reader has to finish the connection and not start it. The fields slot in missing comes after a
 * colon, so a list of names fits there without changing case.
 */
export default {
  subtitle: 'Услуги, сотрудники, записи, платежи и аналитика.',
  close: 'закрыть',
  openFullPage: 'Открыть на всю страницу',
  fullPage: 'На всю страницу',
  exitFullPage: 'Вернуться в окно',
  windowed: 'В окне',
  account: {
    checkFailed: 'Не удалось проверить аккаунт Stripe.',
    openFailed: 'Не удалось открыть Stripe.',
    noLink: 'Stripe не прислал ссылку. Попробуйте ещё раз чуть позже.',
    popupBlocked: 'Не удалось открыть новую вкладку. Разрешите для этого сайта всплывающие окна и попробуйте снова.',
  },
  onboarding: {
    title: 'Подключение Stripe',
    dashboard: 'Панель менеджера',
    webOnly: 'Подключить Stripe можно только в браузере, а не в мобильном приложении',
    signIn: 'Войдите как менеджер, чтобы продолжить.',
    noRedirect: 'Stripe не прислал ссылку для продолжения.',
    noDashboard: 'Stripe не прислал ссылку на панель.',
    dashboardFailed: 'Не удалось открыть панель Stripe.',
    resumeFailed: 'Не удалось продолжить подключение.',
    loading: 'Проверяем аккаунт Stripe',
    loadFailed: 'Не удалось проверить аккаунт Stripe',
    update: 'Изменить данные',
    finish: 'Завершить подключение',
    openDashboard: 'Открыть панель Stripe',
    refresh: 'Проверить снова',
    notConnected: 'Stripe ещё не подключён. Начните подключение в настройках.',
    ready: '✅ Всё готово: вы можете принимать оплату.',
    notReady: '⚠️ Аккаунт подключён, но принимать оплату пока нельзя. Завершите подключение.',
    missing: 'Stripe просит указать: {{fields}}',
  },
} satisfies Translation<typeof hubLineTexts>
