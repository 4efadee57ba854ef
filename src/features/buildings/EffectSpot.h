#pragma once
// A place of a template where an effect plays for as long as something lasts. The effect loads when it is first wanted.
#include "resources/ResourceManager.h"
#include "ui/controls.h"

class EffectSpot : public Tran {
public:
  EffectSpot(UIBase* owner, std::string_view path, const char* effect) : Tran(owner, path), effect_(effect) {}

  void play(bool on) {
    setActive(on);
    if (!on || std::exchange(loaded_, true)) return;
    ResourceManager::LoadUIEffect(effect_, node(), [spot = Ref(node())](const Resource& effect) {
      if (spot && effect.object) effect.object->setParent(*spot, Keep::LocalPlace);
    });
  }

private:
  const char* effect_;
  bool loaded_ = false;
};
