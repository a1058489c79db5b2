import { useRef, useState } from 'react';
import { View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { radius, space, useTheme } from '@/common/theme';
import { Timer, type TimerHandle } from '@/common/Timer';
import { showToast } from '@/common/toast';
import { validatePassword } from '@/common/utility/validation';
import { ScrollView, Text, Touchable } from '@/components/basics';

const actions = ['start', 'pause', 'resume', 'stop', 'clear'] as const;

export default function Tools() {
  const timer = useRef<TimerHandle>(null);
  const [heard, setHeard] = useState('');
  return (
    <ScrollView contentContainerStyle={{ gap: space.l, padding: space.xl }}>
      <Timer initialSeconds={3725} formatTime="hh:mm:ss" autoStart fontFamily={Fonts.bold} />
      <Timer
        ref={timer}
        initialSeconds={65}
        onTimes={(left) => setHeard(`${left}`)}
        onEnd={(left) => setHeard(`end ${left}`)}
        onPause={(left) => setHeard(`pause ${left}`)}
      />
      <Text>Heard: {heard}</Text>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: space.s }}>
        {actions.map((action) => (
          <Button key={action} title={action} onPress={() => timer.current?.[action]()} />
        ))}
      </View>
      <Button title="Toast" onPress={() => showToast('Submitted Successfully')} />
      <Button
        title="Password"
        onPress={() => void (validatePassword('short') && setHeard('good'))}
      />
    </ScrollView>
  );
}

function Button({ title, onPress }: { title: string; onPress(): void }) {
  const { colors } = useTheme();
  return (
    <Touchable
      onPress={onPress}
      style={{ backgroundColor: colors.skyShadeDM3, borderRadius: radius.m, padding: space.m }}
    >
      <Text>{title}</Text>
    </Touchable>
  );
}
