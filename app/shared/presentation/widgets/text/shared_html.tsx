import { createElement, Fragment, useMemo, type CSSProperties, type ReactNode } from 'react'

/** Everything that shapes text. Other elements give way to their content, or vanish with it. */
const allowed = new Set(
  'b strong i em u s small sub sup mark p div span br hr ul ol li h1 h2 h3 h4 h5 h6 blockquote center font'.split(' '),
)
const vanishing = new Set(
  'script style head title template noscript iframe object embed svg math select textarea'.split(' '),
)

const allowedStyles = [
  'color',
  'backgroundColor',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'letterSpacing',
  'lineHeight',
  'textAlign',
  'textDecorationLine',
] as const satisfies (keyof CSSProperties & keyof CSSStyleDeclaration)[]

/** The classes that the app gives to elements with a class of the backend's. */
type ClassNames = ReadonlyMap<string, string | undefined>

interface SharedHtmlProps {
  html: string
  /** Always the same object. */
  classNames?: ClassNames
}

const noClassNames: ClassNames = new Map()

/** Draws HTML of the backend. Only text, its markup and its styles come through, so nothing in it can act or load. */
export function SharedHtml({ html, classNames = noClassNames }: SharedHtmlProps) {
  return useMemo(() => {
    const { body } = new DOMParser().parseFromString(html, 'text/html')
    return <>{contentOf(body, classNames)}</>
  }, [html, classNames])
}

const contentOf = (element: Element, classNames: ClassNames): ReactNode[] =>
  Array.from(element.childNodes, (node, key) => draw(node, key, classNames))

function draw(node: Node, key: number, classNames: ClassNames): ReactNode {
  if (node.nodeType === Node.TEXT_NODE) return node.nodeValue
  if (!(node instanceof HTMLElement)) return null
  const name = node.localName
  if (vanishing.has(name)) return null
  const content = node.hasChildNodes() ? contentOf(node, classNames) : undefined
  if (!allowed.has(name)) return createElement(Fragment, { key }, content)
  const style = Object.fromEntries(allowedStyles.map((style) => [style, node.style[style] || undefined]))
  if (name === 'font')
    return createElement('span', { key, style: { ...style, color: node.getAttribute('color') } }, content)
  return createElement(name, { key, style, className: classNames.get(node.className) }, content)
}
