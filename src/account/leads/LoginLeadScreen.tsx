import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { openLink } from '@/platform/openLink';
import { TickMark } from '@/ui/fields/marks';
import { TextField } from '@/ui/fields/TextField';
import { FormScreen } from '@/ui/pages/FormScreen';

import { LogoCard } from '../LogoCard';
import { leadFormErrors, leadTerms, type LeadForm } from './leadForm';
import { leadStore } from './LeadStore';

const UNTOUCHED = { name: false, phone: false, terms: false };
const ALL_TOUCHED = { name: true, phone: true, terms: true };

/** Takes the name and phone number of somebody whom the club knows, and has a code sent to them. */
export default function LoginLeadScreen() {
  const styles = useStyles();
  const [form, setForm] = useState<LeadForm>({ name: '', phone: '', terms: false });
  const [touched, setTouched] = useState(UNTOUCHED);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const errors = leadFormErrors(form);

  const set = (values: Partial<LeadForm>) => setForm({ ...form, ...values });
  const touch = (field: keyof LeadForm) => () => setTouched({ ...touched, [field]: true });
  const errorOf = (field: keyof LeadForm) => {
    const key = touched[field] ? errors[field] : undefined;
    return key && translate(key);
  };

  const submit = async () => {
    setTouched(ALL_TOUCHED);
    if (isSubmitting || Object.values(errors).some(Boolean)) return;
    const { phone, name } = form;
    const isStillHere = navigationStore.rememberPlace();
    setIsSubmitting(true);
    try {
      await leadStore.login(phone, name);
      if (isStillHere()) navigationStore.navigateTo('VerificationLeadForm', { phone, name });
    } catch {
      // The store has shown what the server said, or has opened the contact form.
    } finally {
      setIsSubmitting(false);
    }
  };

  return (
    <FormScreen
      title={translate('LEAD_LOGIN')}
      onBack={() => navigationStore.resetToTab(TABS.HOME)}
    >
      <LogoCard title={translate('LEAD_WELCOME_SCREEN')}>
        <TextField
          label={translate('NAME')}
          kind="name"
          autoComplete="name"
          value={form.name}
          error={errorOf('name')}
          onChangeText={name => set({ name })}
          onBlur={touch('name')}
          onSubmitEditing={submit}
        />
        <TextField
          label={translate('PHONE')}
          kind="phone"
          value={form.phone}
          error={errorOf('phone')}
          onChangeText={phone => set({ phone })}
          onBlur={touch('phone')}
          onSubmitEditing={submit}
        />
        <View style={styles.terms}>
          <TouchableOpacity
            accessibilityRole="checkbox"
            accessibilityLabel={translate('LEAD_TERMS_CONDITIONS')}
            aria-checked={form.terms}
            hitSlop={12}
            onPress={() => set({ terms: !form.terms })}
          >
            <TickMark isTicked={form.terms} />
          </TouchableOpacity>
          <Typography
            accessibilityRole="link"
            style={styles.link}
            onPress={() => openLink(isRTL ? leadTerms.ar : leadTerms.en).catch(() => {})}
          >
            {translate('LEAD_TERMS_CONDITIONS')}
          </Typography>
        </View>
        {errorOf('terms') && (
          <Typography accessibilityRole="alert" variant="caption" color="error">
            {errorOf('terms')}
          </Typography>
        )}
        <Button size="block" isLoading={isSubmitting} onPress={submit}>
          {translate('LOGIN')}
        </Button>
      </LogoCard>
    </FormScreen>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  terms: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  link: { flex: 1, textDecorationLine: 'underline' },
}));
