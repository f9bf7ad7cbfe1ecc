/*
 * Checks how texts from a server are read: character references, the first address, a query, the
 * last paragraph of some HTML, and the pieces into which a text is split for links and bold type.
 */
import { findUrlInTheText, getDescriptionFromHtml, getSearchParamsFromUrl, unescapeString } from './text';
import { splitBold, splitLinks } from './textPieces';

// The lookup minds upper and lower case, so "&AMP;" stays, and "&nbsp;" has no entry in the table.
test.each([
  ['Sm&ouml;rg&aring;s &#39;R&Auml;V&#39;', "Smörgås 'RÄV'"],
  ['&AMP; &nbsp;', '&AMP; &nbsp;'],
  ['&amp;lt;', '&lt;'],
  [undefined, ''],
])('unescapeString(%j) is %j', (text, expected) => expect(unescapeString(text)).toBe(expected));

// References are resolved after the match, so "&amp;" in the address comes out as "&". Without a
// scheme a dot is required, hence the null.
test.each([
  ['<p><img src="https://img.example.com/a/b-1.jpg"></p>', 'https://img.example.com/a/b-1.jpg'],
  [
    '<img src="http://localhost:8080/pictures/Malm%C3%B6.jpg?w=2&amp;h=1"/><p>Malmö</p>',
    'http://localhost:8080/pictures/Malm%C3%B6.jpg?w=2&h=1',
  ],
  ['See img.example.com/a.jpg', 'img.example.com/a.jpg'],
  ['no full stop', null],
  [undefined, null],
])('findUrlInTheText(%j) is %j', (text, expected) => expect(findUrlInTheText(text)).toBe(expected));

// A repeated name keeps its last value, and "#" ends a value, which leaves `error` empty.
test.each([
  ['https://pay.example/?orderid=17&error=#top', { orderid: '17', error: '' }],
  ['?a=1&a=x%20y', { a: 'x%20y' }],
  ['https://pay.example/', {}],
])('getSearchParamsFromUrl(%j)', (address, expected) => expect(getSearchParamsFromUrl(address)).toEqual(expected));

// The last paragraph wins, so one that holds only a picture is passed over here. "<pre>" does not
// count as a paragraph, although it begins with the same letters.
test.each([
  ['<p>Half way</p>', 'Half way'],
  ['<p><img src="a.jpg"></p>\n<p class="x">Half <b>way</b><br/>there</p>', 'Half way\nthere'],
  ['<p>&Ouml;resund&nbsp;&amp; on &lt;3</p>', 'Öresund & on <3'],
  ['<pre>none</pre>', null],
  [null, null],
])('getDescriptionFromHtml(%j) is %j', (html, expected) => expect(getDescriptionFromHtml(html)).toBe(expected));

// Closing punctuation stays outside a link, but a bracket that belongs to the address is kept. An
// address without a scheme gets https.
test.each([
  ['See https://example.com/a?b=1.', [['example.com/a?b=1', 'https://example.com/a?b=1']]],
  ['(http://example.com/)', [['example.com', 'http://example.com/']]],
  ['www.example.org/Run_(sport), then', [['www.example.org/Run_(sport)', 'https://www.example.org/Run_(sport)']]],
  ['at löpning.se!', [['löpning.se', 'https://löpning.se']]],
  ['Mail åsa.b+gym@example.com.', [['åsa.b+gym@example.com', 'mailto:åsa.b+gym@example.com']]],
  ['Good.Now 5.5 km, #run @anna +46701234567 javascript:alert(1)', []],
])('the links of %j', (text, expected) => {
  expect(splitLinks(text).flatMap((piece) => (piece.address ? [[piece.text, piece.address]] : []))).toEqual(expected);
});

// Phone numbers are asked for by an option. Digits inside a web address, dates, times and
// distances must not become calls.
test.each([
  ['Call +46 70-123 45 67, or 08-123 456.', ['tel:+46701234567', 'tel:08123456']],
  ['(040) 123 4567 or https://example.com/0701234567', ['tel:0401234567', 'https://example.com/0701234567']],
  ['On 24-12-2026 at 07:30 I ran 10 000 m in 0.55 h, 2026-12-24, 01/02/2026', []],
])('the links and phone numbers of %j', (text, expected) => {
  expect(splitLinks(text, { phones: true }).flatMap(({ address }) => address ?? [])).toEqual(expected);
});

// Plain pieces leave `bold` undefined, and no empty piece appears before a marker that opens the
// text.
test('splitBold keeps the text around the markers, and other tags as they are', () => {
  expect(splitBold('<b>Anna</b> ran <i>5</i> <b>km</b>').map(({ text, bold }) => [text, bold])).toEqual([
    ['Anna', true],
    [' ran <i>5</i> ', undefined],
    ['km', true],
  ]);
});
