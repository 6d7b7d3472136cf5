import { Markdown, MarkdownFootnotes, MarkdownFootnotesContextProvider, Paragraphs, useFootnotes } from '@/platform/components';
import type { Paragraph } from '@/platform/components/paragraphs/paragraph';
import { ThemeScreenID } from '@/platform/constants/screens';
import { ContentFrame } from '@/platform/gallery/ContentFrame';
import { Example } from '@/platform/gallery/Example';

const picture = (path: string, caption?: string) => ({ id: path, type: 'Image', image: { url: `${location.origin}/${path}`, caption } });

const article = `# One chair, no clock

When Inès took over the counter, the first thing she bought was a **chair**. *“People stand all day. If somebody sits down, they stay. If they stay, they talk.”*

The second thing was a rule: for one month, nobody would look at the day’s figures before closing time.[^1] The [training page](/lessons/list) tells the whole story.

- Week one felt strange.
- Week two felt quiet.
  - Some left early.
  - Some stayed *all evening*.
- In week three the first clients came back **with friends, and with *their* friends**.

## What they do instead

Every morning the team shares one conversation from the day before.[^talk] Not the biggest sale, but the best question.[^1]

> “Who is the last person you gave lipstick to?”

1. Put the list away until noon.
2. Ask one question that has nothing to do with products.
3. Write down the answer, and tell a colleague.

![Three lipsticks](/scenes/vanity-mirror.jpg)

### Water and ~~oil~~ H^2^O

| Skin | Morning | Evening | Weekly | Never |
|---|---|---|---|---|
| Dry | Cream, then a light oil | Balm | Mask of honey and oats | Alcohol |
| Oily | Gel | Serum with niacinamide | Clay | Heavy balms |
| Sensitive | Cream without scent | The same cream | Nothing new | Scrubs |

- ![](/textures/cream-swirl.jpg) **Night balm**: warm it in your hands before you press it in.
- ![](/textures/gel-drops.jpg) **Serum**: two drops, no more.

---

[^1]: The team kept its usual targets. It only stopped reading them aloud.
[^talk]: It takes **four minutes**, with coffee.`;

const pasted = `<div style="color:red">TO DO</div>

<p>First line<br>second line</p><p>A paragraph of <b>pasted HTML</b>

Unclosed **bold, and a <a href="javascript:alert(1)">script link</a> or [another](javascript:alert(1)).

<script>alert("no")</script>

A note that does not exist.[^9] H^2^O &amp; &nbsp; ~~struck~~ <script>alert("no")</script>

[a link without an end](https://

![](missing.jpg)

***`;

const paragraphs: Paragraph[] = [
  {
    bundle: 'Text',
    body: '## In short\n\nThe sharp lip had a long run. This season, red looks as if somebody had **eaten cherries** an hour ago.',
  },
  {
    bundle: 'ImageText',
    align: 'right',
    body: '### How to\n\n1. Balm first, then blot.\n2. Dab colour in the middle.\n3. Leave the edge alone.',
    media: [picture('textures/lipstick-swatches.jpg')],
    link: { url: '/lessons/list', text: 'Go to the courses' },
  },
  { bundle: 'Separator' },
  { bundle: 'Media', media: [picture('scenes/counter.jpg', 'Early, before the doors open'), picture('textures/pearls.jpg', 'Pearls')] },
  { bundle: 'Text', align: 'center', body: '“It’s the red for people who think that red is not for them.”' },
];

export function LongTexts() {
  const { customMD } = useFootnotes();
  return (
    <ContentFrame>
      <MarkdownFootnotesContextProvider>
        <Paragraphs paragraphs={[{ bundle: 'Text', body: article }]} themeScreenID={ThemeScreenID.ArticleDetails} testID="article" />
        <MarkdownFootnotes testID="article-footnotes" />
      </MarkdownFootnotesContextProvider>
      <Example name="Markdown" note="pasted into by somebody">
        <Markdown testID="pasted">{pasted}</Markdown>
      </Example>
      <Example name="Markdown" note="small print">
        <Markdown customStyles={customMD}>{'* Measured at the **counter**.\n* On eleven *brave* colleagues.'}</Markdown>
      </Example>
      <Example name="Paragraphs">
        <Paragraphs paragraphs={paragraphs} themeScreenID={ThemeScreenID.ArticleDetails} testID="paragraphs" />
      </Example>
    </ContentFrame>
  );
}
