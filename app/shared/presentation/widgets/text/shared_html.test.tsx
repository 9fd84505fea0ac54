// @vitest-environment happy-dom
import { renderToStaticMarkup } from 'react-dom/server'
import { expect, test } from 'vitest'
import { SharedHtml } from './shared_html'

test.each([
  ['Debes <b>$ 7.50</b><br>a Zuvi', 'Debes <b>$ 7.50</b><br/>a Zuvi'],
  ['<p style="color: red; position: fixed">Hola</p>', '<p style="color:red">Hola</p>'],
  ['<a href="javascript:steal()"><i onclick="steal()">Ve</i></a>', '<i>Ve</i>'],
  ['a<script>steal()</script><img src=x onerror="steal()"><iframe srcdoc="evil">evil</iframe>b', 'ab'],
  ['<p class="terms">a</p><p class="other">b</p>', '<p class="small">a</p><p>b</p>'],
  ['<font color="#fff">1 &lt; 2</font>', '<span style="color:#fff">1 &lt; 2</span>'],
])('%s is drawn as %s', (html, drawn) => {
  expect(renderToStaticMarkup(<SharedHtml html={html} classNames={new Map([['terms', 'small']])} />)).toBe(drawn)
})
