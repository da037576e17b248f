import { useState } from 'react';
import { View } from 'react-native';

import { Form } from '@/ui/fields/Form';
import { SelectField } from '@/ui/fields/SelectField';
import { StarRating } from '@/ui/fields/StarRating';
import { TextField } from '@/ui/fields/TextField';

export function FieldsSample() {
  const [membership, setMembership] = useState('');
  const [password, setPassword] = useState('secret');
  const [email, setEmail] = useState('mona@');
  const [city, setCity] = useState<string>();
  const [stars, setStars] = useState(4);
  return (
    <View style={{ gap: 12, padding: 12 }}>
      <Form>
        <TextField
          label="Membership"
          kind="number"
          autoComplete="username"
          prefix="KEN"
          placeholder="1234"
          value={membership}
          onChangeText={setMembership}
        />
        <TextField label="Password" kind="password" value={password} onChangeText={setPassword} />
        <TextField
          label="E-mail"
          kind="email"
          error={email.includes('.') ? undefined : 'This is not an e-mail address.'}
          value={email}
          onChangeText={setEmail}
        />
        <SelectField
          label="City"
          placeholder="Select"
          options={['Cairo', 'Giza'].map(name => ({ label: name, value: name }))}
          value={city}
          onChange={setCity}
        />
        <StarRating label="Rating" value={stars} onChange={setStars} />
        <TextField label="Locked" editable={false} value="Cairo" onChangeText={setEmail} />
      </Form>
    </View>
  );
}
