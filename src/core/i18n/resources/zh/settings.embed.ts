/*
 * Holds the Chinese texts for putting the booking page on another website, as a popup button or
 * inline. Several help texts carry their own `<strong>` and `<em>` tags.
 */
import type { Translation } from '../../section'
import type { embedTexts } from '../en/settings.embed'

/**
 * The type doesn't fix the length of `ways` or `siteBuilders`; the translation test does, as it
 * compares items by index. A tag moved from the first way to the second would change the outline
 * of both. Order within one text is free, since only its set of tags counts.
 */
export default {
  title: '在您的网站上添加预约',
  description: '复制下面的代码，粘贴到您的网站',
  mode: '选择在网站上的显示方式：',
  modes: { popup: '按钮弹窗', inline: '直接嵌入页面' },
  color: '主色',
  theme: '主题',
  themes: { light: '浅色', dark: '深色' },
  forceDialog: '始终在弹窗中打开',
  script: '按钮代码（粘贴到您的页面）',
  iframe: '嵌入代码（粘贴到您的页面）',
  copied: '代码已复制',
  copyFailed: '复制失败，请手动复制。',
  preview: '预览',
  previewTitle: '预约页面预览',
  blocked: '如果嵌入内容无法显示，请直接打开预约页面。',
  snippets: '代码',
  help: {
    title: '如何添加到我的网站？',
    description: '通常选择以下一种方式即可：',
    ways: [
      '<strong>按钮弹窗（Script）</strong>：网站上显示 <em>“Book Now”</em> 按钮，点击后在弹窗中打开预约日历。<em>适合允许添加脚本的建站工具</em>。',
      '<strong>直接嵌入页面（Iframe）</strong>：在您的网站上显示完整的预约页面。<em>适用于所有平台（Wix、WordPress、Squarespace、Webflow）</em>。',
    ],
    siteBuilders: [
      {
        title: 'Wix',
        text: '选择 <strong>Add → Embed → Embed a Site</strong>，粘贴 <strong>Iframe</strong> 代码。如需按钮弹窗，请在网站设置的 <strong>Custom Code</strong> 中添加脚本。',
      },
      {
        title: 'WordPress',
        text: '在页面编辑器中添加 <strong>自定义 HTML</strong> 区块，粘贴代码。如果主机商屏蔽脚本，请使用 <strong>Iframe</strong>。',
      },
      {
        title: 'Squarespace / Webflow',
        text: '使用 <strong>Code</strong> 或 <strong>Embed</strong> 区块。如果脚本被删除，请使用 <strong>Iframe</strong>。',
      },
    ],
  },
} satisfies Translation<typeof embedTexts>
