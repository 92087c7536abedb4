/*
 * Russian texts for connecting a company to Stripe, from account status through reconnecting to
 * the way clients pay. The status sentences and the separate charge and payout labels describe the
 * same two abilities, so their wording should stay in step. The closing checklist points readers
 * to other settings by name. The object is plain data, checked against the English texts at
 * compile time.
 */
import type { Translation } from '../../section'
import type { stripeHubTexts } from '../en/settings.stripeHub'

/**
 * The states differ by what works: ready has charges and payouts, payoutsPending has charges while
 * payouts wait, chargesDisabled is connected but cannot charge, and notConnected still needs
 * onboarding. The keys under modes are identifiers and stay untranslated; card_on_file means the
 * manager charges later, pay_now that the client pays while booking. The reset text must keep both
 * halves of its message: client payments stop until Stripe is connected again, while the company's
 * own invoices and subscriptions are unaffected.
 */
export default {
  connect: {
    title: 'Статус Stripe Connect',
    description: 'Ход подключения и готовность к платежам и выплатам.',
    loading: 'Загрузка статуса Stripe Connect…',
    loadFailed: 'Не удалось загрузить статус Stripe',
    states: {
      ready: 'Stripe Connect готов: платежи и выплаты включены.',
      payoutsPending: 'Stripe Connect готов: платежи включены, выплаты ожидают включения.',
      chargesDisabled: 'Stripe Connect подключён, но платежи отключены. Завершите подключение в Stripe.',
      notConnected: 'Stripe Connect ещё не подключён. Пройдите подключение, чтобы принимать платежи.',
    },
    chargesEnabled: 'Платежи включены',
    chargesDisabled: 'Платежи отключены',
    payoutsEnabled: 'Выплаты включены',
    payoutsDisabled: 'Выплаты отключены',
    requirements: 'Невыполненные требования',
  },
  buttons: {
    refresh: 'Обновить статус',
    connect: 'Подключить Stripe',
    resume: 'Продолжить подключение',
    dashboard: 'Открыть панель Stripe',
    checkout: 'Checkout и платежи',
    profile: 'Профиль компании',
    taxGuide: 'Как настроить налоги',
    payments: 'Открыть платежи',
  },
  reset: {
    banner: 'Подключённый ранее аккаунт Stripe закрыт или отключён. Сбросьте подключение и выполните его заново.',
    title: 'Переподключение Stripe',
    text: 'Платежи Stripe для вашей компании будут отключены, и их придётся подключить заново. Счета и подписки в Korvanta это не затронет.',
    confirm: 'Переподключить',
    running: 'Сброс…',
  },
  checkout: {
    title: 'Режим оплаты',
    description: 'Порядок оплаты, привязка карт и публичный ключ Stripe.',
    modes: {
      offline: 'Без онлайн-оплаты: оплату вы принимаете вне Stripe.',
      card_on_file: 'Привязка карты: клиент записывается, а менеджер списывает оплату позже.',
      pay_now: 'Оплата при записи: клиент сразу платит через Stripe.',
    },
    key: 'Публичный ключ',
    noKey: 'Публичный ключ не задан.',
    copy: 'Копировать публичный ключ',
    copied: 'Публичный ключ скопирован.',
    copyFailed: 'Не удалось скопировать ключ.',
  },
  help: {
    title: 'Нужен чек-лист?',
    description: 'Памятка по настройке Stripe:',
    items: [
      'Завершите подключение Stripe Connect, чтобы платежи и выплаты оставались включены.',
      'Задайте режим оплаты, публичный ключ и логотип на вкладке «Checkout & Payments».',
      'Там же укажите налоговую страну, регион и валюту цен.',
      'Списания с привязанных карт и возвраты — в разделе «Расширенное управление → Платежи и возвраты».',
      'Подробные настройки оплаты и налогов — на вкладке «Checkout & Payments» (ссылка ниже).',
    ],
  },
} satisfies Translation<typeof stripeHubTexts>
