import type { ReactNode } from 'react';

/** Phones keep the place themselves: `maintainVisibleContentPosition`. */
export const KeptPlace = ({ children }: { rows: readonly unknown[]; children: ReactNode }) => children;
