#pragma once
// Notifications that reach the phone while the game is closed. As it stands here it is a device without them.
#include <string>

#include "engine/signal.h"

class PushPackage {
public:
  virtual ~PushPackage() = default;

  // The game handles no notification itself; all of them have the id 0.
  virtual bool initialize() { return false; }
  virtual void setNotificationsEnabled(bool) {}

  Signal<const std::string&, const std::string&> registered;  // the provider, the id of this device there
};
