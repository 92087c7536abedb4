/*
 * Chinese guide to the website builder, from picking a page to publishing it, with tips and
 * troubleshooting at the end. The steps are keyed by topic and share one shape: a title, bullets
 * and sometimes a footnote. Limits, shortcuts and panel names are written into the sentences as
 * plain text, so a change to the builder does not update them.
 */
import type { Translation } from '../../section'
import type { builderGuideTexts } from '../en/help.websiteBuilder'

/**
 * Numbers from 1) to 10) are part of the titles, so inserting or moving a step means renumbering
 * those after it. Only images and navStyle carry a footnote. The guide keeps saving and publishing
 * apart: saving stores a draft visitors cannot see, while publishing saves and puts the site
 * online, which is why troubleshooting blames unpublished edits when the live site differs from
 * the canvas. Values inside code tags, such as ?page=about and serif, are typed literally and stay
 * as they are.
 */
export default {
  title: '建站指南',
  description: '快速了解如何定制网站：内容、图片、样式和发布。',
  quickActions: '快捷操作',
  goToPageStyle: '前往页面样式',
  goToNav: '前往导航',
  steps: {
    pickPage: {
      title: '1) 选择页面（或模板）',
      bullets: [
        '打开<strong>页面</strong>并点击要修改的页面，或通过<strong>选择其他模板</strong>重新开始。',
        '页面由首屏、图库、联系表单等版块组成。',
        '在画布或<strong>版块</strong>中点击即可选中版块。',
        '勾选多个页面可一并保存或复制。',
      ],
    },
    editText: {
      title: '2) 编辑文字与布局',
      bullets: [
        '在所选版块的编辑器中输入文字，画布会同步更新。',
        '拖动版块的上、下或右边缘，调整四周间距。',
        '关闭<strong>简易模式</strong>后，属性面板的<strong>高级</strong>标签页会显示全部属性。',
        '博客文章写在博客列表版块中，一条即一篇。',
      ],
    },
    images: {
      title: '3) 添加或替换图片',
      bullets: [
        '图片字段均支持上传、拖入文件或填写网址。',
        '图库中的图片可添加和排序。',
        '卡片和 Logo 墙的每个条目都有图片字段。',
        '首屏可在文字后方播放短视频。',
        '要复用图片，将其网址复制到其他图片字段。',
      ],
      footnote: '照片用 JPG 或 WebP，Logo 用 PNG 或 SVG；首屏图片宽约 1920 px，卡片图片宽约 800 px。',
    },
    pageStyle: {
      title: '4) 统一页面样式',
      bullets: [
        '设置页面背景颜色或图片。',
        '选择标题、正文和链接的颜色。',
        '为标题和正文各选一种字体。',
        '统一设置卡片的颜色、圆角和阴影。',
        '为首屏标题加阴影，使其更醒目。',
      ],
    },
    savePublish: {
      title: '5) 保存、预览、发布',
      bullets: [
        '<strong>保存</strong>（Ctrl+S）将页面存为草稿，访客暂时看不到。',
        '<strong>整页预览</strong>显示访客将看到的效果。',
        '<strong>发布</strong>（Ctrl+P）保存修改并上线网站。',
        '在页面设置中开启<strong>自动保存</strong>，停止编辑时会自动保存。',
      ],
    },
    navigation: {
      title: '6) 导航菜单',
      bullets: [
        '菜单列出您的页面，或<strong>页眉与页脚</strong>中的自定义项。',
        '菜单项可指向页面（<code>?page=about</code>）或任意网址。',
        '隐私政策和条款的链接位于页脚。',
      ],
    },
    revisions: {
      title: '7) 版本与撤销',
      bullets: [
        '<strong>撤销</strong>（Ctrl+Z）可撤回当前页面最多 100 次更改。',
        '<strong>网站还原点</strong>保存整个网站，便于恢复旧版本。',
      ],
    },
    optimization: {
      title: '8) 图片尺寸与优化',
      bullets: [
        '上传的图片会自动适配小屏幕。',
        '图片最大 5 MB，视频最大 12 MB。',
        '优先使用 WebP 或 JPG，并填写替代文本。',
        '上传文件随网站存储，不依赖其他网站。',
      ],
    },
    navStyle: {
      title: '9) 网站导航与菜单',
      bullets: [
        '在<strong>导航与菜单</strong>中设置菜单栏样式。',
        '选择按钮样式，如胶囊或下划线链接。',
        '调整间距和字体。',
        '快捷预设可一键完成以上设置。',
      ],
      footnote: '菜单显示哪些页面及其顺序，在页面设置中调整。',
    },
    livePreview: {
      title: '10) 实时预览与固定工具栏',
      bullets: ['滚动时，侧栏始终在画布旁。', '工具栏包含保存、发布、撤销和编辑模式。', '点击画布选择版块。'],
    },
  },
  tipsTitle: '小贴士',
  tipsList: [
    '背景繁杂时，加深遮罩直到文字清晰。',
    '所有页面使用同样的两种字体。',
    '服务网格中各条目的文字长短尽量一致。',
    'Logo 墙中的 Logo 最好风格和高度一致。',
  ],
  troubleshootingTitle: '故障排查',
  troubleshootingList: [
    '图片缺失：重新上传或检查网址。',
    '字体未变：检查拼写，并添加 <code>serif</code> 等备用字体。',
    '线上网站与画布不同：最新修改尚未发布。',
    '其他网站的图片不显示：对方可能不允许引用，请上传您有权使用的副本。',
  ],
  uploadsTitle: '关于上传',
  uploadsDescription: '上传的文件随网站一起保存。每张图片都会生成较小的版本，让手机加载更快。',
  close: '关闭指南',
} satisfies Translation<typeof builderGuideTexts>
