/*
 * Keeps the tree of native views that React builds, and plays the screen and the fingers on it.
 * React hands over nodes through the renderer; a finished tree settles a moment later, which lays
 * it out, links children to parents, refills the map of current views and then fires the events of
 * layout and arrival. Finding, pressing, typing and measuring work on what the last settling left.
 * Events go back to React through the dispatch function that it registers.
 */
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

type Props = Record<string, unknown>;
type Frame = { x: number; y: number; width: number; height: number; left: number; top: number };
export type View = {
  tag: number;
  name: string;
  props: Props;
  handle: unknown;
  children: View[];
  parent?: View;
};
type Dispatch = (handle: unknown, event: string, payload: object) => void;
export type Command = { view: string; name: string; args: unknown[] };

export const screen = { width: 400, height: 860 };
const KEYBOARD = 300;
const PDF_PAGES = 3;
const insets = { top: 30, right: 0, bottom: 20, left: 0 };
const safeArea = { insets, verticalCornerAdaptedInsets: insets, horizontalCornerAdaptedInsets: insets };
export const windowMetrics = { ...safeArea, frame: { x: 0, y: 0, ...screen } };

// What pages in browsers call the positions of nodes
const [PRECEDING, FOLLOWING, CONTAINS, CONTAINED] = [2, 4, 8, 16];

/**
 * Stands for views that have no frame, so that measuring them gives zeros instead of failing. It
 * is also the corner from which each root is laid out.
 */
const nowhere: Frame = { x: 0, y: 0, width: 0, height: 0, left: 0, top: 0 };
const isText = ({ name }: View) => /^RCT(Selectable|Virtual)?Text$/.test(name);
/**
 * Joins the raw texts below a view in their order, so that nested pieces count as one: "Hello "
 * and "world" are found as "Hello world".
 */
const textOf = (view: View): string => (view.name === 'RCTRawText' ? String(view.props.text ?? '') : view.children.map(textOf).join(''));

/** What each kind of view reports once it is there */
const arrivals: Record<string, (view: View) => [event: string, payload?: object][]> = {
  RNCSafeAreaProvider: () => [['topInsetsChange', windowMetrics]],
  RCTImageView: () => [['topLoad', { source: { uri: '', width: 10, height: 10 } }], ['topLoadEnd']],
  // One missing file among the sources makes the whole image fail. Sources that are not files
  // count as loaded without being fetched.
  ViewManagerAdapter_ExpoImage: ({ props }) =>
    (props.source as { uri?: string }[] | undefined)?.some(({ uri }) => uri?.startsWith('file:') && !existsSync(fileURLToPath(uri)))
      ? [['topOnError', { error: 'open failed: ENOENT (No such file or directory)' }]]
      : [['topOnLoad', { cacheType: 'none', source: { url: '', width: 10, height: 10 } }], ['topOnDisplay']],
  // Without a path there is no event yet. A file that contains "%PDF" loads, and a missing one or
  // any other content is an error. Reading it as latin1 gives each byte one character, so binary
  // parts do not disturb the search.
  RNPDFPdfView: ({ props: { path } }) =>
    (!path
      ? []
      : existsSync(path as string) && readFileSync(path as string, 'latin1').includes('%PDF')
        ? [`loadComplete|${PDF_PAGES}|600|800|[]`, `pageChanged|1|${PDF_PAGES}`]
        : ['error|File not in PDF format or corrupted']
    ).map((message) => ['topChange', { message }]),
  RNCWebView: ({ props }) => [
    ['topLoadingStart', { ...(props.newSource as object), url: urlOf(props), loading: true }],
    ['topLoadingFinish', { ...(props.newSource as object), url: urlOf(props), loading: false }],
  ],
};
const urlOf = ({ newSource }: Props) => (newSource as { uri: string }).uri;

/** The views that the app has put on the screen, roughly laid out, and the person's fingers on them */
export class Views {
  /**
   * Refilled by each settling, parents before their children, so the last match of a search is the
   * one that comes latest in the tree.
   */
  readonly #current = new Map<number, View>();
  readonly #roots = new Map<number, View[]>();
  /**
   * Kept by tag, which all clones of a view share, so an older copy of a view still finds the
   * newest frame. Views that leave the screen keep their last one.
   */
  readonly #frames = new Map<number, Frame>();
  readonly #typed = new Map<number, number>();
  #dispatch: Dispatch = () => undefined;
  /**
   * True from the first finished tree until the timer has run, so that several trees in quick
   * succession are laid out once.
   */
  #isSettling = false;
  readonly #report: (problem: unknown) => void;
  readonly #emit: (event: string, data?: unknown) => void;
  /** What the app has told its native views to do */
  readonly commands: Command[] = [];

  constructor(report: (problem: unknown) => void, emit: (event: string, data?: unknown) => void) {
    this.#report = report;
    this.#emit = emit;
  }

  /** A view by its test id, its label or its text; the newest of those that can be seen */
  find = (name: string) =>
    [...this.#current.values()].findLast(
      (view) =>
        (view.props.testID === name || view.props.accessibilityLabel === name || (isText(view) && textOf(view) === name)) &&
        this.#isVisible(view),
    );

  findDialog = () => [...this.#current.values()].findLast(({ name }) => /ModalHostView$/.test(name));

  /** People wait until a button takes their press. */
  isEnabled = (view: View) =>
    !this.#withParents(view).some(({ props }) => (props.accessibilityState as { disabled?: boolean } | undefined)?.disabled);

  /** All that can be found on the screen */
  names = () =>
    [...this.#current.values()]
      .filter((view) => this.#isVisible(view))
      .flatMap((view) => [view.props.testID, isText(view) && textOf(view)])
      .filter(Boolean);

  /**
   * What a handler of the app throws is reported instead of thrown on, so the remaining events of
   * a press or a settling still go out.
   */
  fire(view: View, event: string, payload: object = {}) {
    try {
      this.#dispatch(view.handle, event, { target: view.tag, ...payload });
    } catch (error) {
      this.#report(error);
    }
  }

  /**
   * Touches a point two points inside the upper left corner of the view. The promise resolves only
   * after the finger is up again, so whoever awaits it knows that both events went out.
   */
  press(view: View) {
    const { left, top } = this.#frameOf(view);
    const finger = { identifier: 0, target: view.tag, pageX: left + 2, pageY: top + 2, locationX: 2, locationY: 2, force: 1 };
    const touch = (event: string, touches: object[]) => {
      const now = { ...finger, timestamp: Date.now() };
      // The lifted finger is still among the changed touches, but no longer among those on the
      // screen, so the end comes with an empty list.
      this.fire(view, event, { ...now, touches, changedTouches: [now], targetTouches: touches });
    };
    touch('topTouchStart', [finger]);
    // A switch does not turn a touch into a change by itself here, so it is also told the opposite
    // of its present value.
    if (/Switch$/.test(view.name)) this.fire(view, 'topChange', { value: !view.props.on });
    // Presses that are shorter do not count.
    return new Promise<void>((resolve) => {
      setTimeout(() => resolve(touch('topTouchEnd', [])), 60);
    });
  }

  type(view: View, text: string) {
    // React Native tells newer text from older by this count, so it rises with each change to the
    // same field, starting at 1.
    const eventCount = (this.#typed.get(view.tag) ?? 0) + 1;
    this.#typed.set(view.tag, eventCount);
    this.#focus(view);
    this.fire(view, 'topChange', { text, eventCount });
  }

  /** Throws what scrolls in a view to its end. The last place on the way is told only to those who ask where the glide ends. */
  flick(view: View) {
    const scroller = this.#inside(view).find(({ name }) => /^RCTScrollView$/.test(name));
    // Without a scroller this gives the empty frame, and the check further down returns before
    // anything is fired.
    const { width, height } = this.#frameOf(scroller);
    const contentSize = { width, height: this.#frameOf(scroller?.children[0]).height };
    // The farthest offset: content 2000 high in a scroller of 860 ends at 1140. The drag is then
    // told at 570, and 1140 comes only with the end of the glide.
    const end = contentSize.height - height;
    // Nothing is told where nothing scrolls.
    if (!scroller || end <= 0) return;
    const at = (y: number) => ({ contentOffset: { x: 0, y }, contentSize, layoutMeasurement: { width, height }, zoomScale: 1 });
    this.fire(scroller, 'topScrollBeginDrag', at(0));
    this.fire(scroller, 'topScroll', at(end / 2));
    this.fire(scroller, 'topScrollEndDrag', at(end / 2));
    if (scroller.props.sendMomentumEvents) this.fire(scroller, 'topMomentumScrollEnd', at(end));
  }

  /**
   * A document counts only once it has a path, so a test waits for one that is still being
   * prepared.
   */
  #documentIn = (view: View) => this.#inside(view).find(({ name, props }) => name === 'RNPDFPdfView' && props.path);
  hasDocument = (view: View) => this.#documentIn(view) !== undefined;

  /** Turns the pages of a document to its last one. */
  leafThrough(view: View) {
    const document = this.#documentIn(view)!;
    // Loading has already told of page 1, so with three pages this tells of 2 and 3.
    for (let page = 2; page <= PDF_PAGES; page += 1) this.fire(document, 'topChange', { message: `pageChanged|${page}|${PDF_PAGES}` });
  }

  #inside = (view: View): View[] => [view, ...view.children.flatMap(this.#inside)];

  /** The keyboard comes and goes with the fields. */
  #focus(view: View) {
    this.fire(view, 'topFocus');
    // The keyboard takes the lowest 300 of 860 points, so its upper edge is at 560.
    const endCoordinates = { screenX: 0, screenY: screen.height - KEYBOARD, width: screen.width, height: KEYBOARD };
    this.#emit('keyboardDidShow', { duration: 0, easing: 'keyboard', endCoordinates });
  }
  #blur(view: View) {
    this.fire(view, 'topBlur');
    this.#emit('keyboardDidHide', { duration: 0, easing: 'keyboard' });
  }

  /**
   * One hidden ancestor is enough to hide a view. Properties that are not set hide nothing, as
   * only "none" and an exact 0 count.
   */
  #isVisible(view: View): boolean {
    const { display, activityState } = view.props;
    return display !== 'none' && activityState !== 0 && (!view.parent || this.#isVisible(view.parent));
  }

  /**
   * Starts from the current view with this tag rather than from the one passed in, as that may be
   * an older clone whose parent is not up to date. The view itself comes first, and a tag that is
   * gone gives an empty list.
   */
  #withParents = ({ tag }: View): View[] => {
    const found = [];
    for (let view = this.#current.get(tag); view; view = view.parent) found.push(view);
    return found;
  };

  /** Where views stand to each other, on which touches find their way */
  readonly tree = {
    isConnected: ({ tag }: View) => this.#current.has(tag),
    // Index 0 is the view itself, so index 1 is its parent. Roots and views that are gone have
    // none and give null.
    getParentNode: (view: View) => this.#withParents(view)[1]?.handle ?? null,
    compareDocumentPosition: (view: View, other: View) => {
      const isWithin = (inner: View, outer: View) => this.#withParents(inner).some(({ tag }) => tag === outer.tag);
      if (view.tag === other.tag) return 0;
      // The answers are sums of bits: 16 + 4 = 20 if the other view is inside this one, 8 + 2 = 10
      // if it is around it. Views that do not contain each other give 4, whatever their order.
      return isWithin(other, view) ? CONTAINED | FOLLOWING : isWithin(view, other) ? CONTAINS | PRECEDING : FOLLOWING;
    },
  };

  #frameOf = (view: View | undefined) => this.#frames.get(view?.tag ?? -1) ?? nowhere;

  /** The part of the native side that React draws with */
  readonly renderer = (() => {
    // The parts are picked by name because hidden properties are not enumerable, and spreading the
    // view itself would copy nothing. Tag and handle stay the same, which is what makes the clone
    // the same view to the maps. Its parent is empty until the next settling.
    const copy = (view: View, changes: Partial<View>): View => hide({ ...pick(view), ...changes });
    const measure = (view: View, tell: (...sizes: number[]) => void) => {
      const { x, y, width, height, left, top } = this.#frameOf(view);
      tell(x, y, width, height, left, top);
    };
    const measureInWindow = (view: View, tell: (...sizes: number[]) => void) => {
      const { width, height, left, top } = this.#frameOf(view);
      tell(left, top, width, height);
    };
    const measureLayout = (view: View, other: View, _fail: unknown, tell: (...sizes: number[]) => void) => {
      const [own, from] = [this.#frameOf(view), this.#frameOf(other)];
      // Both positions are measured from the screen, so their difference is the place within the
      // other view: 130 from the top against 100 gives 30.
      tell(own.left - from.left, own.top - from.top, own.width, own.height);
    };
    const getBoundingClientRect = (view: View) => {
      const { left, top, width, height } = this.#frameOf(view);
      return [left, top, width, height];
    };
    return {
      createNode: (tag: number, name: string, _root: number, props: Props, handle: unknown) =>
        hide({ tag, name, props: { ...props }, handle, children: [] }),
      // The list of children is copied, so that appending to the clone leaves the former view as
      // it was. The properties stay the same object, by which settling sees that nothing about
      // them has changed.
      cloneNode: (view: View) => copy(view, { children: [...view.children] }),
      cloneNodeWithNewChildren: (view: View, children: View[] = []) => copy(view, { children }),
      cloneNodeWithNewProps: (view: View, props: Props) => copy(view, { children: [...view.children], props: { ...view.props, ...props } }),
      cloneNodeWithNewChildrenAndProps: (view: View, first: View[] | Props, second?: Props) => {
        // The second argument is either the list of children or already the properties. In the
        // latter case the clone starts without children.
        const [children, props] = Array.isArray(first) ? [first, second] : [[], first];
        return copy(view, { children, props: { ...view.props, ...props } });
      },
      createChildSet: () => [],
      appendChild: (view: View, child: View) => {
        view.children.push(child);
        return view;
      },
      appendChildToSet: (set: View[], child: View) => void set.push(child),
      // The new tree replaces the former one of this root as a whole. The timer reads the roots
      // when it fires, so trees that come in while it is pending are included.
      completeRoot: (root: number, set: View[]) => {
        this.#roots.set(root, set);
        if (this.#isSettling) return;
        this.#isSettling = true;
        setTimeout(() => this.#settle(), 2);
      },
      registerEventHandler: (dispatch: Dispatch) => void (this.#dispatch = dispatch),
      dispatchCommand: (view: View, name: string, args: unknown[]) => {
        this.commands.push({ view: view.name, name, args });
        if (name === 'focus') this.#focus(view);
        if (name === 'blur') this.#blur(view);
      },
      // Changes the properties of the current view in place. For a view that is gone, the changes
      // land in an object that nobody keeps.
      setNativeProps: (view: View, props: Props) => void Object.assign(this.#current.get(view.tag)?.props ?? {}, props),
      findShadowNodeByTag_DEPRECATED: (tag: number) => this.#current.get(tag) ?? null,
      measure,
      measureInWindow,
      measureLayout,
      getBoundingClientRect,
      // Nothing is animated, so the end is told at once and whoever waits for it goes on.
      configureNextLayoutAnimation: (_: unknown, done: () => void) => done(),
      setIsJSResponder: () => undefined,
      sendAccessibilityEvent: () => undefined,
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268435456,
      unstable_getCurrentEventPriority: () => 32,
    };
  })();

  /** Lays the newest views out, and tells them what they would hear on a phone. */
  #settle() {
    this.#isSettling = false;
    // Copied before the map is cleared and the frames are overwritten, as the comparison with the
    // last settling needs both.
    const before = new Map(this.#current);
    const old = new Map(this.#frames);
    const news: [View, string, object?][] = [];
    this.#current.clear();
    const visit = (view: View, parent?: View) => {
      view.parent = parent;
      this.#current.set(view.tag, view);
      const { x, y, width, height } = this.#frameOf(view);
      const last = old.get(view.tag);
      // A view without a former frame counts as moved: the first comparison is then against
      // undefined, and the others are not reached.
      const hasMoved = last?.x !== x || last.y !== y || last.width !== width || last.height !== height;
      if (view.props.onLayout && hasMoved) news.push([view, 'topLayout', { layout: { x, y, width, height } }]);
      // A document is drawn anew whenever something about it changes.
      const isDrawn = view.name === 'RNPDFPdfView' ? before.get(view.tag)?.props !== view.props : !before.has(view.tag);
      // Most kinds of views report only when their tag is new. A document also does so when it got
      // another object of properties, even with equal values in it.
      if (isDrawn) for (const [event, payload] of arrivals[view.name]?.(view) ?? []) news.push([view, event, payload]);
      if (view.name === 'RCTRawText' && parent && !isText(parent)) this.#report(new Error(`Text outside of <Text>: ${textOf(view)}`));
      view.children.forEach((child) => visit(child, view));
    };
    for (const view of [...this.#roots.values()].flat()) {
      // Frames have to be there before the visit, which compares them with the former ones.
      this.#layOut(view, nowhere, screen.width, screen.height);
      visit(view);
    }
    // Fired only after all roots are done, as handlers may measure or look up any view and would
    // otherwise meet a half filled map.
    news.forEach((one) => this.fire(...one));
  }

  /** Far from what a phone does, but lists and measured views get sizes. */
  #layOut(view: View, at: Pick<Frame, 'x' | 'y' | 'left' | 'top'>, room: number, roomBelow: number): Frame {
    const { props, name } = view;
    // Views whose direction starts with "row", which includes "row-reverse", set their children
    // side by side from the left.
    const isRow = String(props.flexDirection).startsWith('row') || name.startsWith('AndroidHorizontalScroll');
    const fills =
      Number(props.flex) > 0 || Number(props.flexGrow) > 0 || /ScrollView$|RootView|RNSScreen|SafeAreaProvider|ModalHost/.test(name);
    const isStretched = props.position === 'absolute' && props.top !== undefined && props.bottom !== undefined;
    // Without a width of its own, a view takes all the room. A height that is not known stays
    // undefined until the children are laid out.
    let width = toPoints(props.width, room) ?? room;
    let height = toPoints(props.height, roomBelow) ?? (fills || isStretched ? roomBelow : undefined);
    // Reckons with 45 characters to a line and 20 points for each line: 100 characters make 3
    // lines and 60 points. Empty text still takes one line.
    if (isText(view)) height ??= 20 * Math.max(1, Math.ceil(textOf(view).length / 45));
    let [x, y, tallest] = [0, 0, 0];
    for (const child of view.children) {
      const frame = this.#layOut(child, { x, y, left: at.left + x, top: at.top + y }, width, height ?? roomBelow);
      // Absolute children get a frame, but neither push their siblings on nor add to the height.
      if (child.props.position === 'absolute') continue;
      // A child without a width was laid out over the full row, so it moves the next one on by its
      // share alone: in a row of 400 with four children, by 100.
      if (isRow) x += toPoints(child.props.width, width) ?? frame.width / view.children.length;
      else y += frame.height;
      tallest = Math.max(tallest, frame.height);
    }
    // What grows is at least as tall as what it holds.
    if (Number(props.flexGrow) > 0 && !props.flex) height = Math.max(height ?? 0, y);
    // A height that is still open comes from the children: the tallest in a row, the sum in a
    // column. The minimum height applies to heights that were given as well.
    height = Math.max(height ?? (isRow ? tallest : y), Number(props.minHeight) || 0);
    // Content that scrolls sideways grows beyond its room, as far as its children reach.
    if (name === 'AndroidHorizontalScrollContentView') width = Math.max(width, x);
    const frame = { x: at.x, y: at.y, left: at.left, top: at.top, width, height };
    this.#frames.set(view.tag, frame);
    return frame;
  }
}

/**
 * Percentages are of the room, so "50%" of 400 gives 200. Anything else, such as "auto", gives
 * undefined, and the caller falls back to its own default.
 */
const toPoints = (size: unknown, room: number) =>
  typeof size === 'number' ? size : typeof size === 'string' && size.endsWith('%') ? (parseFloat(size) / 100) * room : undefined;

const pick = ({ tag, name, props, handle, children }: View): View => ({ tag, name, props, handle, children });

/** The app holds native views, but can't look into them. */
const hide = (view: View): View =>
  Object.defineProperties(
    {},
    Object.fromEntries(Object.entries({ ...view, parent: undefined }).map(([name, value]) => [name, { value, writable: true }])),
  ) as View;
