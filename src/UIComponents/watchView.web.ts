import type { Watched } from './watchView';

const steps = Array.from({ length: 21 }, (_, index) => index / 20);

/** The browser's twin: it knows by itself what scroll views cut off, and tells when that changes. */
export function watchView({ box, share }: Watched, report: (inside: boolean) => void) {
  const observer = new IntersectionObserver(
    entries => {
      const { isIntersecting, intersectionRatio, intersectionRect, rootBounds } = entries[entries.length - 1];
      const covers = rootBounds ? intersectionRect.height / rootBounds.height : 0;
      report(isIntersecting && Math.max(intersectionRatio, covers) >= share - 0.01);
    },
    { threshold: steps },
  );
  // In the browser a view is an element of the page.
  if (box.current instanceof Element) observer.observe(box.current);
  return () => observer.disconnect();
}
