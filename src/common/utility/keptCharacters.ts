/**
 * Letters, numbers, punctuation and spaces of Unicode 16.0, with the line feed, "$" and "^": by turns how many
 * characters to leave out and how many to keep, in base 36. Phones know different versions of Unicode by
 * themselves; with this table the same text stays the same on all.
 */
const runs = `
a 1 l b 1 g 3 x 1 r 1 1 y 2 5 1 2 2 6 2 1 3 1 u 1 v 1 cq 4 c e 5 7 1 1 1 3l 5 1 2 2 6 6 5 1 1 1 k
1 2b 1 3v 8 4m 1 12 2 1e 1f 1 1 1 2 1 2 1 9 r 4 6 k 2 1 2 d 1 1 1a l g 1 2t f 2 7 f 2 f 2 1 1 u t
2h b 1 e 17 9 2 1 4 5 m 4 1 9 1 3 1 7 f 1 p 5 1 1 b 5 o 1 6 h 16 1m 1i 3 1 i 1 7 a 2 t 4 8 2 2 2 m
1 7 1 1 3 4 3 1 g 1 d 2 1 3 4 c 2 6 2 2 7 6 4 2 2 m 1 7 1 2 1 2 1 2 v 4 1 1 7 a 2 3 1 1 e 9 1 3 1
m 1 7 1 2 1 5 3 1 i 1 f 2 4 b 8 1 b 8 2 2 2 m 1 7 1 2 1 5 3 1 u 2 1 3 4 a 1 7 b 1 1 6 3 3 1 4 3 2
1 1 1 2 3 2 3 3 3 c m 1 l d i 8 1 3 1 n 1 g 3 1 q 3 2 1 2 2 4 a 7 8 1 1 3 9 1 3 1 n 1 a 1 5 3 1 v
2 1 2 4 a 1 2 h 9 1 3 1 15 2 1 g 1 5 3 1 a 4 j 1 6 5 i 3 o 1 9 1 1 2 7 v a 4 1 c 1c 1 2 c 7 8 d 11
2 1 1 1 5 1 o 1 1 1 a 1 2 9 1 2 5 1 1 9 a 2 4 w 1 3 f 1 1 b k 6 4 2 8 1 10 o 1 2 5 1v 5 4 2 11 17
k n 4 4 3 1 3 2 7 3 4 d c 1 1 a 6 12 1 1 5 1 2 ah 1 4 2 7 1 1 1 4 2 15 1 4 2 x 1 4 2 7 1 1 1 4 2 f
1 1l 1 4 2 1v 5 t 3 g g 2e 2 6 2 h9 1 1b 3 2h 7 i d j 3 2 9 i e d 1 3 f 1g w 7 1 1 3 a 6 a 6 b 5 a
6 2h 7 5 2 y 1 1 5 1y a v 11 16 2 5 b 18 4 q 6 b 11 n 7 1j 17 a 6 a 6 e 2f 1b h 8 1 j s 3 3 u d 1k
m 14 n f 3 1q 5 17 2 b b 1 l 4 1 6 1 2 3 1 5 5c 1s 7q 2 6 2 12 2 6 2 8 1 1 1 1 1 1 1 v 2 1h 1 7 1
1 3 3 1 7 3 4 2 6 4 d 5 3 1 7 3 b 5 q 5 l 1 d 1 d g 2 2 6 3 d 3 2 1 d 2t 1 4 1 2 a 1 1 3 5 6 1 1 1
1 1 1 4 1 b 2 4 5 5 4 1 1 1m am 4 t 2 8l 1o 26 m h4 18 1d 2 v a b7 m 1r 4 w 2 ea 6d 6 4 3 2 5 19 1
1 5 1 2 1k 7 2 f n 9 7 1 7 1 7 1 7 1 7 1 7 1 7 1 7 x 28 2 c bm 4 1 d 2 c 1 9 6 6 2 6 3 2e 6 2r 5
17 1 2m 3 4 a w 1c g w a u 8 1 f w a 13 f 8w 534 1s h3h 1v 9o k 1b 4 1 a w 2 28 2 6 v 9 2 2v 2 1v
2 2 1 1 1 8 l g 1 3 1 4 1 n d 6 a 1k a 1e q c o d 1 12 8 p o u 7 1b e d 1 b 4 7 1 p 1 15 n 3 1 8 4
a 2 r 3 1 3 1e 1 1 3 2 2 5 2 1 1 1 o g 5 5 c 6 2 6 2 6 9 7 1 7 1 17 1 e 6 37 8 1 4 a 6 8mc c n 4
1d 6is a6 2 2y 12 7 c 5 5 1 1 a 1 d 1 5 1 1 1 2 1 2 1 30 x a5 g 1s 2 1i 14 c k a m z 1 e 1 1 4 1 1
2 4 5 1 3r 4 3 1 6 1 g 3 v 1 1 1 r 1 1 1 2o 3 6 2 6 2 6 2 3 z c 1 q 1 j 1 2 1 f 2 e y 3f 5 3 4 19
c 1l h 2 6s t 3 1d g r 4 10 9 u 5 12 a u 1 11 4 e 16 4e 2 a 6 10 4 10 4 14 8 1g b c 1 f 1 7 1 2 1
b 1 f 1 7 1 2 3 1g c 8n 9 m a 8 o 6 1 16 1 9 1x 6 2 1 1 18 1 2 3 1 2 n 1 w 2 12 8 9 1c j 1 2 5 x 3
r 5 1 1s 1k 4 k 2 1b f 4 1 3 1 t a 9 7 9 7 1s w 8 1 s 6 c 9 1i 3 t 2 r 5 q 7 4 c 7 28 21 1j 1f d
1f 7 16 c a 6 12 8 o 62 v 1 16 3 1 2 2 g 3 1n 14 8 m b 9 m i 4 4 12 s k n c 1h f 7 4 u 1 2 2 1 d
19 b 2 1 4 e p 7 a 9 10 f f 2 1 8 z 1 3 c 1c e 8 4 1 2 g 1 k b i 1 p c 6 1 2 1r 7 1 1 1 4 1 f 1 b
6 1b h a b 8 2 2 2 m 1 7 1 2 1 5 3 1 i 1 c 5 u a 1 1 2 1 1 12 1 1 p 1 1 3 1 2 13 1h i l 1 1 1 3 u
1c k 4 8 a 4m 1b i r 10 1c h 4 b a 6 d j 17 d 2 6 a 6 k s r l f 1 7 55 18 f 1 2s 2b c 8 2 1 2 8 1
2 1 o f 1 1 1 2 3 9 a 1y 8 2 13 g 3 s 1 a 14 7 1 4 8 9 1 b 1a g 9 d 21 7 a 52 y e a 6 9 1 11 h 6 a
t 3 w 34 7 1 2 1 12 l 1 9 a 6 6 1 2 1 w e 1 7 a 8m j 4 2 9 1 1 d 1 y f n 2e 1 f l 16 pn 2u 33 1 5
b 5g 218 2r d ts h 6 p 32z 5 g7 5a1 u i a 1c6 ft 7 v 1 a 4 29 1 a 6 u 7 1 a 1c 7 5 4 5 b a 1 7 1 l
5 j c0 1m 5i 2j 2t 23 5 1 1u d 1s 4 s 4qg 8 ye 15 a 6w7 4 1 7 1 2 1 83 f 1 t 3 2 1 e 4 8 b0 1s4 2z
5 d 3 9 7 a 5 1 380 a 152 k c k 30 p 3r 2d 1 1z 1 2 2 1 2 2 2 4 1 c 1 1 1 7 1 1t 1 4 2 8 1 7 1 s 1
4 1 5 1 1 3 7 1 9g 2 p 1 p 1 v 1 p 1 v 1 p 1 v 1 p 1 v 1 p 1 8 2 1e hz 5 vo v 6 6 79 1q 42 19 a 7
2 a 4 1 8x u i 18 4 a d2 s 4 a 5y u 2 b 4 1 dc 7 1 4 1 2 1 f 1 5h 2 9 1c 1w 7 1 4 a 4 2 lt 1n 1 3
1 4 24 19 1 f 5e 4 1 r 1 2 1 1 2 1 1 a 1 4 1 1 1 1 6 1 4 1 1 1 1 1 1 3 1 2 1 1 2 1 1 1 1 1 1 1 1 1
1 2 1 1 2 4 1 7 1 4 1 4 1 1 1 a 1 h 5 3 1 5 1 h g4 d 25f a sm wyo w 37e 6 66 2 4g2 e 5rl f ha 1wi
f2 15u 3t7 5 38g`;

/** Finds every other character. */
export function otherCharacters(): RegExp {
  let next = 0;
  const kept = runs
    .trim()
    .split(/\s/)
    .map((run, index) => {
      const first = next;
      next += parseInt(run, 36);
      return index % 2 ? `\\u{${first.toString(16)}}-\\u{${(next - 1).toString(16)}}` : '';
    });
  return new RegExp(`[^${kept.join('')}]`, 'gu');
}
