#pragma once
// Shows the text of its node in a colour from TextColorManager. Nothing uses this class yet.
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
