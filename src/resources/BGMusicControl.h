#pragma once
// The volume sliders of the player's settings: heard at once, and kept for the next start.
namespace BGMusicControl {

void ChangeBgMusicVolume(float volume);
void ChangeEffectVolume(float volume);  // of sounds that begin from now on

}  // namespace BGMusicControl
