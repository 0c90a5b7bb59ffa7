import type { StyleProp, ViewStyle } from 'react-native';
import { PlyxCompletion } from '#/features/profile/components/completion/ProfileCompletionCard';

/** What the profile lacks, on a plain card. */
export const CompleteProfileTodoList = ({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) => (
  <PlyxCompletion isPlain containerStyle={[{ marginTop: 0 }, containerStyle]} />
);
