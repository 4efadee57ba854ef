/*
 * Plays a file through a sound source on its own node, and detects the end by polling in
 * onUpdate().
 */
#include "sdk/VoicePlayer.h"

#include <utility>

#include "engine/files.h"
#include "engine/node.h"

void VoicePlayer::play(const std::string& file) {
  auto& source = node().getOrAdd<SoundSource>();
  source.setClip(SoundClip::read(files::at(file)));
  source.play();
  file_ = file;
}

void VoicePlayer::stop() {
  if (auto* source = node().get<SoundSource>()) source->stop();
  file_.clear();
}

void VoicePlayer::onUpdate() {
  // Empties file_ before sending the signal, so a handler can call play() at once without its new
  // path being erased.
  if (!file_.empty() && !node().get<SoundSource>()->isPlaying()) finished(std::exchange(file_, {}));
}
