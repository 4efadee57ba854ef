/*
 * Plays `soundKey` through the music manager, `startTime` plus 0.01 seconds after the component is
 * enabled.
 */
#include "resources/SceneSound.h"

#include "engine/engine.h"
#include "engine/world/authored.h"
#include "resources/MusicManager.h"

static const world::Authored<SceneSound> authored{"SceneSound",
                                                  {{"soundKey", &SceneSound::soundKey}, {"startTime", &SceneSound::startTime}}};

void SceneSound::onEnable() {
  engine().scheduler.after(scope(), startTime + 0.01, [this] {
    // The object may have become inactive during the delay.
    if (active()) MainManager::Music().LoadAndPlay(soundKey, true);
  });
}
