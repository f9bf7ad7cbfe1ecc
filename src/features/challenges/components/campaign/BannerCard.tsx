import { StyleSheet, View } from 'react-native';
import type { CampaignChallengeRecord } from '@/api/challenges/records';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { openLink } from '@/platform/links';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Text } from '@/ui/text/Text';

/** What the campaign advertises, as a link to its page. */
export function BannerCard({ banner }: { banner: NonNullable<CampaignChallengeRecord['banner']> }) {
  const { url, image, title, text } = banner;
  return (
    <Touchable role="link" label={joinTexts([title, text])} onPress={() => void openLink(url)} style={styles.card}>
      <RemotePicture uri={image} style={StyleSheet.absoluteFill} />
      <View style={styles.veil} />
      <Text variant="h7" color="white" align="center" numberOfLines={1}>
        {title}
      </Text>
      {text ? (
        <Text variant="smallBody" color="white" align="center" numberOfLines={2}>
          {text}
        </Text>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...brand.styles.pictureCard, height: 100, justifyContent: 'center', gap: 4, padding: 20, overflow: 'hidden' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: '#00000066' },
});
