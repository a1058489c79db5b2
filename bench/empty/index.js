import 'expo';
import { useState } from 'react';
import { AppRegistry, Text, TextInput, View } from 'react-native';

function Empty() {
  const [text, setText] = useState('');
  return (
    <View>
      <Text>Empty</Text>
      <TextInput multiline value={text} onChangeText={setText} />
    </View>
  );
}

AppRegistry.registerComponent('empty', () => Empty);
AppRegistry.runApplication('empty', { rootTag: document.getElementById('root') });
