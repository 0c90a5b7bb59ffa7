import { Component, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { getStateNavigation } from '#/services/navigation';
import { ErrorView } from '#/UIComponents/ErrorView';
import { NavBar } from '#/UIComponents/NavBar';

/** An error while drawing ends one screen, not the app: the user tries again or goes back. React itself logs the error. */
export class ScreenBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <BrokenScreen onRetry={() => this.setState({ hasFailed: false })} />;
  }
}

function BrokenScreen({ onRetry }: { onRetry: () => void }) {
  const [canLeave] = useState(() => (getStateNavigation()?.routes.length ?? 0) > 1);
  return (
    <View style={styles.screen}>
      <NavBar leftIcon={canLeave ? undefined : null} />
      <ErrorView text="Đã có lỗi xảy ra. Vui lòng thử lại sau!" onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: ColorEnum.white } });
