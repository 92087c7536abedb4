/*
 * Holds the Chinese texts for review requests and tips after a visit: sending, approval,
 * publishing and the mail's own wording.
 */
import type { Translation } from '../../section'
import type { reviewSettingsTexts } from '../en/settings.reviews'

/**
 * The names in the tooltip of `body`, such as `{{client_first}}`, are for the user to read and
 * copy. `fill` keeps a placeholder that gets no value, so they show as written. Translating one
 * would tell users a name that differs from the English.
 */
export default {
  title: '评价与小费（服务后）',
  subheader: '自动发送服务后的邀评邮件，可附小费链接',
  mistypedTips: '请输入数字，用逗号隔开，例如 3,5,10。',
  fields: {
    autoSend: { label: '自动发送邀评邮件', tooltip: '关闭后不会自动发送，但仍可手动发送。' },
    delay: { label: '延迟发送（小时）', helperText: '预约结束多久后发送邮件' },
    approval: { label: '须经理批准', tooltip: '邮件先排队，经理逐封批准后发送。' },
    tipLink: { label: '在邮件中附小费链接', tooltip: '在邮件的“留下评价”旁添加安全的“给小费”按钮。' },
    tipCheckout: { label: '结账时显示小费', tooltip: '开启且已启用在线付款时，客户结账会看到小费选项；关闭则隐藏。' },
    autoPublish: { label: '自动发布评价', tooltip: '开启后评价立即显示在公开页面；关闭后可由经理稍后发布。' },
    window: { label: '客户评价期限（天）', helperText: '预约结束后多少天内，客户登录即可评价' },
    tipPresets: { label: '小费预设（逗号分隔，如 3,5,10）', helperText: '客户付小费时可直接点选' },
    subject: { label: '自定义邮件主题', placeholder: '留空则使用默认的英文主题' },
    body: {
      label: '自定义邮件 HTML',
      tooltip: '可使用 {{client_first}}、{{service_name}}、{{date_local}}、{{review_link}}、{{tip_link}} 等占位符',
      placeholder: '留空则使用默认的英文模板',
    },
  },
  save: '保存评价与小费设置',
  saved: '评价与小费设置已保存',
  loadFailed: '评价与小费设置加载失败',
} satisfies Translation<typeof reviewSettingsTexts>
