import type { ReactNode } from 'react';
import { Caption, Divider, View } from '@mavlin/ui';

/** One component with its variants, under its name. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Divider styleName="section-header">
      <Caption role="heading" aria-level={2}>
        {title}
      </Caption>
    </Divider>
    {children}
  </View>
);

/** Small things side by side. */
export const Samples = ({ children }: { children: ReactNode }) => (
  <View styleName="solid md-gutter horizontal wrap" style={GAP}>
    {children}
  </View>
);

const GAP = { gap: 12 };
