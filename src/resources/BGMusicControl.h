#pragma once
// Sets and saves the volumes that the player selects with the sliders in the settings.
namespace BGMusicControl {

void ChangeBgMusicVolume(float volume);
void ChangeEffectVolume(float volume);  // changes only sounds that start later

}  // namespace BGMusicControl
