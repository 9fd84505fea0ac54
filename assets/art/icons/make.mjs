// Draws the app's two icon fonts from glyphs.mjs: npm run icons
// A source is the weight and name of a Phosphor icon ("fill/house"), or a drawing of our own ("own/taco"): paths and
// circles on a square of 256, where black adds, white cuts away, and lines are 16 wide unless they say otherwise.
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs'
import CanvasKitInit from 'canvaskit-wasm/full'
import { Font, Glyph, Path as Outline } from 'opentype.js/dist/opentype.mjs'
import woff2 from 'wawoff2'
import { AppIcons, CategoriasZuvi } from './glyphs.mjs'

const canvasKit = await CanvasKitInit()
const phosphor = new URL('../node_modules/@phosphor-icons/core/', import.meta.url)
const output = new URL('../../../zuvi_ds/icons/', import.meta.url)
const unitsPerEm = 1024

function readSource(source) {
  const [weight, name] = source.split('/')
  if (weight === 'own') return readFileSync(new URL(`own/${name}.svg`, import.meta.url), 'utf8')
  return readFileSync(new URL(`assets/${weight}/${name}-${weight}.svg`, phosphor), 'utf8')
}

const circle = ({ cx, cy, r }) => `M${cx - r} ${cy}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`

/** Reads "translate(10 20) rotate(45) scale(.5)", of which each may be missing. */
function matrixOf(transform = '') {
  const numbers = (name) => transform.match(`${name}\\(([^)]*)`)?.[1].split(' ').map(Number) ?? []
  const { Matrix } = canvasKit
  const [x = 0, y = 0] = numbers('translate')
  const [angle = 0] = numbers('rotate')
  const [across = 1, down = across] = numbers('scale')
  return Matrix.multiply(Matrix.translated(x, y), Matrix.rotated((angle * Math.PI) / 180), Matrix.scaled(across, down))
}

/** One outline, in units of the font, for all shapes of a drawing. */
function outlineOf(svg, size) {
  const { Path, PathBuilder, PathOp, StrokeCap, StrokeJoin } = canvasKit
  let outline = new PathBuilder().detach()
  const paint = (shape, colour) => {
    outline = Path.MakeFromOp(outline, shape, colour === 'white' ? PathOp.Difference : PathOp.Union)
  }
  for (const [, tag, text] of svg.matchAll(/<(path|circle) ([^>]*?)\/?>/g)) {
    const given = Object.fromEntries([...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, key, value]) => [key, value]))
    const d = tag === 'circle' ? circle({ cx: +given.cx, cy: +given.cy, r: +given.r }) : given.d
    const shape = new PathBuilder().addPath(Path.MakeFromSVGString(d), matrixOf(given.transform)).detach()
    if (given.fill !== 'none') paint(shape, given.fill)
    if (given.stroke) {
      const width = Number(given['stroke-width'] ?? 16)
      paint(shape.makeStroked({ width, cap: StrokeCap.Round, join: StrokeJoin.Round }), given.stroke)
    }
  }
  const scale = (unitsPerEm / 256) * size
  const air = (unitsPerEm * (1 - size)) / 2
  const upright = [scale, 0, air, 0, -scale, unitsPerEm - air, 0, 0, 1]
  return new PathBuilder().addPath(outline.makeAsWinding(), upright).detach()
}

function toGlyph([codePoint, name, source, size = 1]) {
  const { MOVE_VERB, LINE_VERB, QUAD_VERB, CONIC_VERB, CUBIC_VERB, CLOSE_VERB } = canvasKit
  const lengths = { [MOVE_VERB]: 2, [LINE_VERB]: 2, [QUAD_VERB]: 4, [CONIC_VERB]: 5, [CUBIC_VERB]: 6, [CLOSE_VERB]: 0 }
  const path = new Outline()
  const commands = [...outlineOf(readSource(source), size).toCmds()]
  let [fromX, fromY] = [0, 0]
  while (commands.length > 0) {
    const verb = commands.shift()
    const numbers = commands.splice(0, lengths[verb])
    const rounded = numbers.map(Math.round)
    if (verb === MOVE_VERB) path.moveTo(...rounded)
    else if (verb === LINE_VERB) path.lineTo(...rounded)
    else if (verb === CUBIC_VERB) path.curveTo(...rounded)
    else if (verb === CLOSE_VERB) path.close()
    else {
      // A curve with one control point, and a weight if it is an arc. Fonts want two points and no weight.
      const [x, y, toX, toY, weight = 1] = numbers
      const pull = (4 * weight) / (3 * (1 + weight))
      const between = (from, control) => Math.round(from + pull * (control - from))
      path.curveTo(between(fromX, x), between(fromY, y), between(toX, x), between(toY, y), ...rounded.slice(2, 4))
    }
    if (verb !== CLOSE_VERB) [fromX, fromY] = verb === CONIC_VERB ? numbers.slice(2, 4) : numbers.slice(-2)
  }
  return new Glyph({ name, unicode: codePoint, advanceWidth: unitsPerEm, path })
}

async function write(family, file, table) {
  for (const column of [0, 1]) {
    const twice = table.find((row, index) => table.findIndex((other) => other[column] === row[column]) !== index)
    if (twice) throw new Error(`${family} has two glyphs of ${twice[column]}`)
  }
  const blank = new Glyph({ name: '.notdef', advanceWidth: unitsPerEm, path: new Outline() })
  const glyphs = [blank, ...table.toSorted(([a], [b]) => a - b).map(toGlyph)]
  const size = { unitsPerEm, ascender: unitsPerEm, descender: 0 }
  const font = new Font({ familyName: family, styleName: 'Regular', ...size, glyphs })
  const bytes = Buffer.from(font.toArrayBuffer())
  // Without the time of drawing, the same glyphs give the same file.
  const headTable = bytes.readUInt32BE(bytes.indexOf('head') + 8)
  bytes.fill(0, headTable + 20, headTable + 36)
  writeFileSync(new URL(`${file}.woff2`, output), await woff2.compress(bytes))

  const rows = table.map(
    ([codePoint, name]) => `  ${name}: { font: '${family}', codePoint: 0x${codePoint.toString(16)} },`,
  )
  const code = [
    '// Written by assets/art/icons/make.mjs.',
    `import type { IconGlyph } from './icon'`,
    '',
    `export const ${family} = {`,
    ...rows,
    '} as const satisfies Record<string, IconGlyph>',
    '',
  ]
  writeFileSync(new URL(`${file}.ts`, output), code.join('\n'))
}

await write('AppIcons', 'app_icons', AppIcons)
await write('CategoriasZuvi', 'categorias_zuvi', CategoriasZuvi)
copyFileSync(new URL('LICENSE', phosphor), new URL('LICENSE', output))
