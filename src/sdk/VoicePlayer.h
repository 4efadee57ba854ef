#pragma once
// Plays one voice message at a time.
#include <string>

#include "engine/signal.h"
#include "engine/sound.h"

class VoicePlayer : public Behaviour {
public:
  Signal<const std::string&> finished;  // a message has ended; sent with the path of its file

  void play(const std::string& file);
  void stop();

protected:
  void onUpdate() override;

private:
  std::string file_;  // empty if nothing is playing
};
