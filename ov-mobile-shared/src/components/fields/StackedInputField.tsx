import { useRef } from 'react';
import { Pressable, View } from 'react-native';
import { Text } from '../text/Text';
import { FieldIcon, type FieldProps, inputProps, styles, useFocus, useLabel, wordsOf } from './field';
import { Input, type InputHandle } from './Input';

/** A text field under its label; it grows with a text of several lines. */
export function StackedInputField({ multiline, ...props }: FieldProps & { multiline?: boolean }) {
  const { value, hasError, getRef } = props;
  const { hasFocus, reports } = useFocus(props.blur);
  const input = useRef<InputHandle>(null);
  const label = useLabel(hasError && props.labelErrorText);
  const color = hasFocus ? 'highContrast' : value ? 'mediumContrast' : hasError ? 'errorText' : 'highContrast';
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      role="none"
      onPress={() => input.current?.focus()}
      style={[
        styles.card,
        hasError && styles.wrong,
        hasFocus && styles.focused,
        props.editable === false && styles.fixed,
      ]}
    >
      <View style={{ flex: 1, paddingLeft: 16, paddingVertical: 6 }}>
        <View {...label}>
          <Text face="manropeBold" size="inputLabel" color={color}>
            {wordsOf(props).shown}
          </Text>
        </View>
        <Input
          {...inputProps(props)}
          {...reports}
          ref={(handle) => {
            input.current = handle;
            getRef?.(handle);
          }}
          multiline={multiline}
          style={styles.input}
        />
      </View>
      <FieldIcon {...props} hasFocus={hasFocus} />
    </Pressable>
  );
}
