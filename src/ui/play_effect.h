#pragma once
// Functions that show an effect (an animation) on a screen.
#include "resources/ResourceManager.h"
#include "ui/UIBase.h"

// Shows an effect until the node `place` is destroyed.
inline void showEffect(std::string_view name, Node& place) {
  ResourceManager::LoadUIEffect(name, place, [place = Ref(place)](const Resource& effect) {
    if (place && effect.object) effect.object->setParent(*place, Keep::LocalPlace);
  });
}

inline void playEffect(UIBase& screen, std::string_view name, Node& place, double seconds) {
  ResourceManager::LoadUIEffect(name, place, [screen = Ref(screen), place = Ref(place), seconds](const Resource& effect) {
    if (!screen || !effect.object) return;
    effect.object->setParent(*place, Keep::LocalPlace);
    screen->delay(seconds, [shown = effect.object] {
      if (shown) shown->destroy();
    });
  });
}
