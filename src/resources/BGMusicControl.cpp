#include "resources/BGMusicControl.h"

#include "app/AppMain.h"
#include "app/Util.h"
#include "resources/MusicManager.h"

// Passes each volume to the music manager at once, then stores it under its own settings key.
void BGMusicControl::ChangeBgMusicVolume(float volume) {
  MainManager::Music().SetBGVolume(volume);
  Util::SetFloat(UserDefaultKeys::MusicSwitchBG, volume);
}

void BGMusicControl::ChangeEffectVolume(float volume) {
  MainManager::Music().SetEffectVolume(volume);
  Util::SetFloat(UserDefaultKeys::EffectSwitchES, volume);
}
