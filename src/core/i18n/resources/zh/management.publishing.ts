/*
 * Supplies the Simplified Chinese text of the two confirmation dialogs for publishing a website
 * and for taking it offline, including warnings for when the site's state has changed or holds
 * changes never published.
 */
import type { Translation } from '../../section'
import type { publishingTexts } from '../en/management.publishing'

/**
 * The yourSite text is worded to fit the {{site}} slot, giving “在您再次发布之前，访客看不到您的网站。” The decline
 * button says 保持发布 because the action itself is called 取消发布: a plain 取消 beside it could be read as
 * either choice.
 */
export default {
  publish: {
    title: '发布此网站？',
    takenOffline: '您在此打开网站后，它已取消发布。',
    othersDraft: '网站有从未发布过的更改，可能还有人正在修改。',
    effect: '访客将看到当前保存的全部内容。',
    confirm: '发布',
  },
  unpublish: {
    title: '取消发布网站？',
    text: '在您再次发布之前，访客看不到{{site}}。',
    yourSite: '您的网站',
    confirm: '取消发布',
    keep: '保持发布',
  },
} satisfies Translation<typeof publishingTexts>
