#pragma once
// Sets the colour of its node's text once, from the game's colour table. Nothing uses it yet.
#include "engine/node.h"
#include "engine/ui/text.h"
#include "ui/TextColorManager.h"

class TextColor : public Behaviour {
public:
  int type = 0;

protected:
  void onStart() override {
    if (auto* text = node().get<ui::Text>()) text->setColor(TextColorManager::GetColorByIndex(type));
  }
};
