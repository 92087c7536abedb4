/*
 * Provides the Russian text that explains payment settings: key errors, tax notes and the steps of
 * a Stripe Tax setup. The tax notes follow the payment modes, with one more for prices that
 * include tax. The setup texts describe the state of the Stripe account first and then list what
 * remains to be done.
 */
import type { Translation } from '../../section'
import type { paymentSettingsTexts } from '../en/settings.payments'

/**
 * Saved cards are the case to word with care, as no tax is added when they are charged. The
 * example works it through: 13% of 50 is 6.50, so the amount to enter is 56.50. The note on
 * inclusive prices agrees, since the card is charged exactly what is typed. A pk_test_ key has the
 * right format but can't take real payments, hence testKey apart from the errors. The steps carry
 * their numbers in the text, so inserting one means renumbering the rest. Names in quotes, such as
 * «Налоги и валюта» and «Оплата при записи», repeat titles from the checkout settings and must
 * change with them.
 */
export default {
  webOnly: {
    stripeTitle: 'Stripe Hub',
    stripeDescription: 'Подключение Stripe и готовность к выплатам.',
    stripe: 'Подключить Stripe можно только в веб-версии',
    checkoutDescription: 'Как клиенты платят при записи.',
    checkout: 'Настройки оплаты доступны только в веб-версии',
  },
  noOnboardingLink: 'Stripe не прислал ссылку для подключения.',
  noDashboardLink: 'Stripe не прислал ссылку на панель.',
  onboardingFirst: 'Чтобы открыть панель Stripe, завершите подключение.',
  bookingHold: {
    about: 'резерв времени',
    help: 'Столько времени таймер даёт на оплату. Изменение действует для новых записей.',
  },
  publishableKey: {
    managed: 'Ключом управляет Korvanta (Stripe Connect). Он нужен, чтобы клиенты могли платить картой.',
    testKey: 'Чтобы принимать настоящие платежи, нужен рабочий публичный ключ (pk_live_…).',
    errors: {
      secret: 'Нужен публичный ключ Stripe (pk_test_… или pk_live_…), а не секретный ключ или ключ вебхука.',
      missing: 'Для платежей через Stripe нужен публичный ключ.',
      format: 'Неверный формат ключа. Публичный ключ начинается с pk_test_ или pk_live_.',
    },
  },
  taxInfo: 'Справка о налоге',
  taxNotes: {
    offline: {
      title: 'Без онлайн-оплаты',
      text: ['Оплату вы принимаете позже и вне Stripe. Если берёте налог, включите его в эту сумму.'],
    },
    card_on_file: {
      title: 'Налог при списании с привязанной карты',
      text: [
        'При списании с привязанной карты налог сам не рассчитывается. Если вы берёте налог (GST/HST или налог с продаж), прибавьте его к сумме. Чтобы налог рассчитывался автоматически, отправьте клиенту ссылку на оплату или счёт либо выберите режим «Оплата при записи».',
        'Пример: услуга 50 $ + налог 13% (6,50 $) → списать 56,50 $.',
      ],
    },
    pay_now: {
      title: 'Оплата при записи (Stripe)',
      text: ['Stripe сам рассчитает налог при оплате, если в панели Stripe включён Automatic Tax.'],
    },
    pricesIncludeTax: {
      title: 'Цены включают налог',
      text: [
        'Если включено, налог уже входит в показанные цены. При оплате Stripe выделит его из суммы, если включён Automatic Tax. С привязанной карты списывается ровно указанная сумма, поэтому вводите её вместе с налогом.',
      ],
    },
  },
  taxSetup: {
    title: 'Настройка налогов (Stripe Tax)',
    loading: 'Загрузка статуса Stripe…',
    states: {
      notConnected: 'Stripe ещё не подключён. Нажмите «Подключить Stripe» на вкладке «Stripe Hub».',
      chargesDisabled: 'Stripe подключён, но платежи ещё не включены. Завершите подключение в Stripe.',
      ready: 'Stripe подключён и готов принимать платежи.',
    },
    checklist: 'Что сделать',
    steps: [
      '1. Выше, в блоке «Налоги и валюта», укажите страну и регион для налога',
      '2. Stripe Hub → «Подключить Stripe» (один раз)',
      '3. Stripe → Tax → включите Automatic tax',
      '4. Решите, включают ли цены налог',
      '5. Tax → Registrations → добавьте свой регион (и другие, где вы платите налог)',
    ],
    whereTo:
      'Откройте панель Stripe и выберите <strong>Tax → Overview</strong> или <strong>Tax → Registrations</strong>.',
    tip: '<strong>Совет:</strong> в Канаде и США обычно указывают <em>цены без налога</em>. Оставьте «Цены включают налог» на этой вкладке <strong>выключенным</strong>, и налог прибавится при оплате. Изменить это можно в любое время.',
  },
} satisfies Translation<typeof paymentSettingsTexts>
