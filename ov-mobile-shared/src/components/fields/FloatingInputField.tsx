import { useRef } from 'react';
import { Animated, Pressable, View } from 'react-native';
import { styles as common } from '../../styles/common';
import { useFollow } from '../motion/useFollow';
import { Text } from '../text/Text';
import { FieldIcon, type FieldProps, inputProps, styles, useFocus, useLabel, wordsOf } from './field';
import { Input, type InputHandle } from './Input';

type FloatingInputFieldProps = FieldProps & { autoFocus?: boolean; addShadow?: boolean; noIcon?: boolean };

/** A text field whose label rests in the line and makes way for the text. */
export function FloatingInputField(props: FloatingInputFieldProps) {
  const { value, hasError, addShadow, noIcon, autoFocus, getRef } = props;
  const { hasFocus, reports } = useFocus(props.blur);
  const input = useRef<InputHandle>(null);
  const label = useLabel(hasError && props.labelErrorText);
  const raised = useFollow(hasFocus || value ? 1 : 0, 150);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      role="none"
      onPress={() => input.current?.focus()}
      style={[addShadow && common.shadowBox, styles.card, hasError && styles.wrong, hasFocus && styles.focused]}
    >
      <View style={{ flex: 1, paddingLeft: 16, paddingVertical: 6 }}>
        <Animated.View
          {...label}
          style={{
            pointerEvents: 'none',
            transform: [{ translateY: raised.interpolate({ inputRange: [0, 1], outputRange: [15, 0] }) }],
          }}
        >
          <Text size="inputLabel" {...labelLook(props, hasFocus)}>
            {wordsOf(props).shown}
          </Text>
        </Animated.View>
        <Input
          {...inputProps(props)}
          {...reports}
          ref={(handle) => {
            input.current = handle;
            getRef?.(handle);
          }}
          autoFocus={autoFocus}
          style={styles.input}
        />
      </View>
      {!noIcon && <FieldIcon {...props} hasFocus={hasFocus} />}
    </Pressable>
  );
}

function labelLook({ value, hasError }: FieldProps, hasFocus: boolean) {
  if (hasFocus) return { face: 'manropeBold', color: 'primaryText' } as const;
  if (value) return { face: 'manropeBold', color: 'highContrast' } as const;
  return { face: 'manropeRegular', color: hasError ? 'errorText' : 'lowContrast' } as const;
}
