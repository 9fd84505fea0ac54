import { expect, test } from 'vitest'
import { highlightPieces } from './highlight_pieces'

test.each([
  ['Envío: $ 2.75', ['$ 2.75'], 'Envío: [$ 2.75]'],
  ['Calle CINCUENTA, calle 50', ['cALLE'], '[Calle] CINCUENTA, [calle] 50'],
  ['Pan y panqueque', ['', 'PAN'], '[Pan] y [pan]queque'],
  ['Panamá', ['panama'], 'Panamá'],
  ['casa', ['ca', 'casa'], '[ca]sa'],
  ['aaa', ['aa'], '[aa]a'],
  ['(a+b)', ['+', ')'], '(a[+]b[)]'],
  ['Total', [''], 'Total'],
  ['', ['a'], ''],
])('in "%s" the words %j are marked as in "%s"', (text, highlights, marked) => {
  const pieces = highlightPieces(text, highlights)
  expect(pieces.map((piece) => (piece.isBold ? `[${piece.text}]` : piece.text)).join('')).toBe(marked)
})
