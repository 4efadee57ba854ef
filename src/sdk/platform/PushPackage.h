#pragma once
// Notifications that the phone shows while the game is closed. This base class represents a device without notifications.
#include <string>

#include "engine/signal.h"

class PushPackage {
public:
  virtual ~PushPackage() = default;

  // Sets up notifications. Returns false if they aren't available.
  virtual bool initialize() { return false; }
  virtual void setNotificationsEnabled(bool) {}

  Signal<const std::string&, const std::string&> registered;  // sent with the name of the push service and the device's token
};
