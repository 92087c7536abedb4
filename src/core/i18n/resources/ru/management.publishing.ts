/*
 * Russian texts for the questions asked before a site is published or taken offline, with warnings
 * about changes someone else may have made.
 */
import type { Translation } from '../../section'
import type { publishingTexts } from '../en/management.publishing'

/**
 * `yourSite` can fill `{{site}}` when there is no name to show; it is lower case and its form fits
 * after "не увидят".
 */
export default {
  publish: {
    title: 'Опубликовать этот сайт?',
    takenOffline: 'С тех пор как вы открыли здесь сайт, его сняли с публикации.',
    othersDraft: 'На сайте есть изменения, которые ещё не публиковали. Возможно, над ними кто-то работает.',
    effect: 'Посетители увидят всё, что сейчас сохранено.',
    confirm: 'Опубликовать',
  },
  unpublish: {
    title: 'Снять сайт с публикации?',
    text: 'Посетители не увидят {{site}}, пока вы снова его не опубликуете.',
    yourSite: 'ваш сайт',
    confirm: 'Снять с публикации',
    keep: 'Отмена',
  },
} satisfies Translation<typeof publishingTexts>
