#pragma once
// Applies the volume sliders of the player's settings immediately, and saves them.
namespace BGMusicControl {

void ChangeBgMusicVolume(float volume);
void ChangeEffectVolume(float volume);  // affects sounds that start later

}  // namespace BGMusicControl
