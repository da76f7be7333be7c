import { Component, type ComponentRef, createRef, type ReactNode } from 'react';
import { View } from 'react-native';

type Props = { rows: readonly unknown[]; children: ReactNode };
type Place = { list: Element; row: Element; top: number };

/**
 * Keeps the row at the top of the screen where it is while rows change above it. Not every browser does so, and none
 * when a row moves to the front: React then puts in anew all that it passes.
 */
export class KeptPlace extends Component<Props, object, Place | null> {
  private view = createRef<ComponentRef<typeof View>>();

  override getSnapshotBeforeUpdate({ rows }: Props): Place | null {
    const list = (this.view.current as unknown as Element | null)?.querySelector('[role=list]');
    if (!list || rows === this.props.rows || list.scrollTop === 0) return null;
    const edge = list.getBoundingClientRect().top;
    const row = Array.from(list.querySelectorAll('[role=listitem]')).find(
      (one) => one.getBoundingClientRect().top >= edge,
    );
    return row ? { list, row, top: row.getBoundingClientRect().top } : null;
  }

  override componentDidUpdate(_props: Props, _state: object, place: Place | null) {
    if (place?.row.isConnected) place.list.scrollTop += place.row.getBoundingClientRect().top - place.top;
  }

  override render() {
    return (
      <View ref={this.view} style={{ flex: 1 }}>
        {this.props.children}
      </View>
    );
  }
}
