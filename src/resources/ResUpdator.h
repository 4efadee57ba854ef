#pragma once
// Before the game starts: asks the resource server whether this version may run and where its login server is, then
// whether newer resources are there, and brings them in. Whatever happens on the way, the next start finds the old
// resources or the new ones, whole.
#include <functional>

#include "app/ComponentWrapped.h"

enum class UPEnum;

class ResUpdator : public ComponentWrapped {
public:
  void GetServerIP(std::function<void()> callBack);  // runs once the game may start
  void ResetCDNUrl();                                // after it: this platform's folder of the resource server
  void CheckVersion(std::function<void(UPEnum)> act);
  void StartUpdate(std::function<void()> cb);
};
