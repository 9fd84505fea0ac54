import type { SharedTextModel } from '@/app/shared/domain/models/shared_text_model'

/** Cuts a text so that each place where one of the words occurs, in any letter case, is a bold piece of its own. */
export function highlightPieces(text: string, highlights: readonly string[]): SharedTextModel[] {
  const words = highlights.filter(Boolean).map((word) => word.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'))
  if (words.length === 0) return text ? [{ text, isBold: false }] : []
  // Of two words that begin at the same place, a pattern takes the one that comes first. Every other piece is a match.
  return text
    .split(new RegExp(`(${words.join('|')})`, 'giu'))
    .map((piece, index) => ({ text: piece, isBold: index % 2 === 1 }))
    .filter((piece) => piece.text !== '')
}
