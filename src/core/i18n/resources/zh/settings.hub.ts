/*
 * Holds the Chinese texts for the settings as a whole: title, integration tabs with a caption
 * each, and messages for saving and loading. The keys under `integrationTabs` are identifiers, and
 * product names such as Xero stay untranslated.
 */
import type { Translation } from '../../section'
import type { settingsHubTexts } from '../en/settings.hub'

export default {
  title: '设置',
  subtitle: '预约规则、收款、评价与集成',
  integrations: '集成',
  integrationTabs: {
    activity: { label: '集成记录', caption: '查看向会计软件同步了什么，结果如何。' },
    zapier: { label: 'Zapier', caption: '通过 Zapier 连接其他应用，自动完成工作。' },
    googleCalendar: { label: 'Google 日历', caption: '将预约同步到 Google 日历，并避开日历中已占用的时间。' },
    xero: { label: 'Xero', caption: '将账单和付款同步到 Xero。' },
    quickbooks: { label: 'QuickBooks', caption: '连接 QuickBooks，让账目保持一致。' },
    easypost: { label: 'EasyPost', caption: '设置 EasyPost 自动发货和寄件地址。' },
  },
  saved: '设置已保存。',
  loadFailed: '无法加载设置。',
} satisfies Translation<typeof settingsHubTexts>
