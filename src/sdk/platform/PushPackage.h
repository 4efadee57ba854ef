#pragma once
// Notifications that the phone shows while the game is closed. This base class represents a device without notifications.
#include <string>

#include "engine/signal.h"

class PushPackage {
public:
  virtual ~PushPackage() = default;

  // Returns true if notifications are set up. The phone shows them; the game doesn't read them.
  virtual bool initialize() { return false; }
  virtual void setNotificationsEnabled(bool) {}

  Signal<const std::string&, const std::string&> registered;  // sent with the provider's name and the device's id
};
