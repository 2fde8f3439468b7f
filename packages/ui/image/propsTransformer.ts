/**
 * Every picture of a kind passes its props through one function before it loads: so the app can ask
 * a server for the right size.
 */
export type PropsTransformer<P> = (props: P) => P;

export function propsTransformer<P>() {
  let current: PropsTransformer<P> = (props) => props;
  return {
    apply: (props: P) => current(props),
    set: (transform: PropsTransformer<P>) => {
      current = transform;
    },
  };
}
