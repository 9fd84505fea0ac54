// Draws the app's pictures: npm run art. To add one, add its row: path, width in use, drawing.
import { mkdir, writeFile } from 'node:fs/promises'
import { zuvi, zuviMark } from './marks.mjs'
import { png } from './raster.mjs'
import * as s from './signs.mjs'

const pictures = [
  ['zuvi_ds/assets/images/zuvi_logo.png', 36, zuvi('#00A88E')],
  ['zuvi_ds/assets/images/warning.png', 26, s.badge],
  ['assets/images/zuvi_logox.png', 28, zuviMark('#00A88E')],

  ['assets/images/exclamation_error.png', 120, s.alert(s.pink)],
  ['assets/images/exclamation_add.png', 140, s.alert(s.amber)],
  ['assets/images/exclamation-grey.png', 100, s.alert(s.grey)],
  ['assets/images/success.png', 100, s.done(s.green)],
  ['assets/icons/question.png', 100, s.ask(s.amber)],
  ['assets/icons/question-red.png', 100, s.ask(s.pink)],
  ['assets/images/info.png', 43, s.info('#6A9EB8')],
  ['assets/icons/warning.png', 37, s.warning(s.amber)],
  ['assets/icons/warning-error-m.png', 37, s.warning(s.pink)],
  ['assets/icons/warning-grey.png', 37, s.warning(s.grey)],
  ['assets/icons/warning-small.png', 20, s.warning(s.amber)],
  ['assets/icons/warning-outline.png', 23, s.warningOutline],
  ['assets/images/empty_page.png', 200, s.emptyShop],

  ['assets/images/lock_state_app.png', 120, s.lock],
  ['assets/icons/down-lock.png', 150, s.lockedBox],
  ['assets/icons/close-lock.png', 27, s.lockGlyph],
  ['assets/icons/warning-lock.png', 42, s.lockBadge],
]

for (const [path, width, drawing] of pictures) {
  const file = new URL(`../../${path}`, import.meta.url)
  await mkdir(new URL('.', file), { recursive: true })
  await writeFile(file, path.endsWith('.svg') ? drawing : await png(drawing, width * 3))
}
