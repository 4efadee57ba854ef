#pragma once
// Gives each test a new engine and new managers.
#include "app/AppMain.h"
#include "app/MessageDispatcher.h"
#include "app/Singleton.h"
#include "data/ConfigUtil.h"
#include "engine_fixture.h"

class WithApp : public WithEngine {
protected:
  ~WithApp() override {
    singletons::releaseAll();
    ConfigUtil::ReInit();
    MessageDispatcher::ClearListeners();
    AppMain::mode = AppMode::Developing;
  }
};
