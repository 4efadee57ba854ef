#pragma once
// Plays one voice message at a time.
#include <string>

#include "engine/signal.h"
#include "engine/sound.h"

class VoicePlayer : public Behaviour {
public:
  Signal<const std::string&> finished;  // the file

  void play(const std::string& file);
  void stop();

protected:
  void onUpdate() override;

private:
  std::string file_;  // empty: nothing plays
};
