/*
 * Words a warning in Russian about work that still lies ahead, grouped by kind, with a count and a
 * link phrase for each kind.
 */
import type { Translation } from '../../section'
import type { comingWorkTexts } from '../en/manager.comingWork'

/**
 * The one and many groups hold identical strings on purpose of grammar: with the number in
 * brackets after a plural heading, «Смены (1)» and «Смены (5)» both read correctly. An edit to one
 * group belongs in the other too. The open tags mark the clickable words and must stay paired,
 * while what is a lower-case phrase meant to sit inside a longer sentence.
 */
export default {
  what: 'предстоящие визиты, собеседования, смены и отпуска',
  none: 'Предстоящих визитов, собеседований, смен и отпусков нет.',
  ahead: 'Это ещё впереди. Ничего не отменится само, и никто не получит уведомления:',
  one: {
    visits: '<strong>Записи клиентов ({{count}})</strong>: <open>передать или отменить</open>',
    interviews: '<strong>Собеседования ({{count}})</strong>: <open>открыть собеседования</open>',
    shifts: '<strong>Смены ({{count}})</strong>: <open>открыть график смен</open>',
    approvedLeave: '<strong>Согласованные отпуска ({{count}})</strong>: <open>открыть отпуска</open>',
    leaveRequests: '<strong>Заявки на отпуск ({{count}})</strong>: <open>открыть отпуска</open>',
  },
  many: {
    visits: '<strong>Записи клиентов ({{count}})</strong>: <open>передать или отменить</open>',
    interviews: '<strong>Собеседования ({{count}})</strong>: <open>открыть собеседования</open>',
    shifts: '<strong>Смены ({{count}})</strong>: <open>открыть график смен</open>',
    approvedLeave: '<strong>Согласованные отпуска ({{count}})</strong>: <open>открыть отпуска</open>',
    leaveRequests: '<strong>Заявки на отпуск ({{count}})</strong>: <open>открыть отпуска</open>',
  },
} satisfies Translation<typeof comingWorkTexts>
