const steps = [
  { size: 1_000_000, unit: 'tr' },
  { size: 1000, unit: 'k' },
];

/** 1250 becomes "1.3k". */
export function formatCompactCount(count: number) {
  const step = count < 1_000_000_000 && steps.find(({ size }) => count >= size);
  return step ? `${Math.round(count / (step.size / 10)) / 10}${step.unit}` : String(count);
}
