import { type ReactElement, useState } from 'react';

import { space } from '@/common/theme';
import { showToast } from '@/common/toast';
import { AppButton } from '@/components/AppButton';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView } from '@/components/basics';
import { AreYouSureModal } from '@/components/dialogs/AreYouSureModal';
import { CommonErrorModal } from '@/components/dialogs/CommonErrorModal';
import { DeleteComponent } from '@/components/dialogs/DeleteComponent';
import { LogoutModal } from '@/components/dialogs/LogoutModal';
import { PermissionModal } from '@/components/dialogs/PermissionModal';
import { PrerequisitesModal } from '@/components/dialogs/PrerequisitesModal';
import { ResetComponent } from '@/components/dialogs/ResetComponent';
import { text } from '@/localisation';

const long =
  'Die Aufnahme konnte nicht heruntergeladen werden, weil die Verbindung zum Server während der Übertragung unterbrochen wurde. ';

const dialogs: Record<string, (visible: boolean, close: () => void) => ReactElement> = {
  AreYouSure: (visible, close) => (
    <AreYouSureModal
      isVisible={visible}
      text={text('VEXA_411')}
      onPressYes={close}
      onPressCancel={close}
    />
  ),
  CommonError: (visible, close) => (
    <CommonErrorModal
      visible={visible}
      title={text('VEXA_695')}
      desc={text('VEXA_696')}
      btnText={text('VEXA_697')}
      onPressBtn={close}
    />
  ),
  'CommonError, long': (visible, close) => (
    <CommonErrorModal
      visible={visible}
      title={long}
      desc={long.repeat(8)}
      btnText="Erneut herunterladen und fortfahren"
      onPressBtn={close}
    />
  ),
  'CommonError, button alone': (visible, close) => (
    <CommonErrorModal visible={visible} btnText="OK" onPressBtn={close} />
  ),
  Logout: (visible, close) => (visible ? <LogoutModal onClose={close} onDelete={close} /> : <></>),
  Delete: (visible, close) => (
    <DeleteComponent
      visible={visible}
      title={text('VEXA_271')}
      onClose={close}
      onDelete={() => {
        showToast(text('VEXA_328'));
        close();
      }}
    />
  ),
  'Delete, confirmed': (visible, close) => (
    <DeleteComponent
      visible={visible}
      title={text('VEXA_271')}
      desc={text('VEXA_273')}
      isConformCheck
      onClose={close}
      onDelete={close}
    />
  ),
  'Delete, refused': (visible, close) => (
    <DeleteComponent visible={visible} title={long} isDelete={false} onClose={close} />
  ),
  Reset: (visible, close) => (
    <ResetComponent
      visible={visible}
      onClose={close}
      onReset={(withMockTests) => showToast(`Mock tests: ${withMockTests}`)}
    />
  ),
  Permission: (visible, close) => (visible ? <PermissionModal onRequestClose={close} /> : <></>),
  Prerequisites: (visible, close) => (
    <PrerequisitesModal
      requisitesModal={visible}
      onRequestClose={close}
      onPressInstall={() => showToast('Store')}
    />
  ),
};

export default function Dialogs() {
  const [open, setOpen] = useState<string>();
  return (
    <AppContainer>
      <ScrollView contentContainerStyle={{ gap: space.s, padding: space.l }}>
        {Object.keys(dialogs).map((name) => (
          <AppButton key={name} label={name} onPress={() => setOpen(name)} />
        ))}
      </ScrollView>
      {Object.entries(dialogs).map(([name, draw]) => (
        <Shown key={name}>{draw(open === name, () => setOpen(undefined))}</Shown>
      ))}
    </AppContainer>
  );
}

const Shown = ({ children }: { children: ReactElement }) => children;
