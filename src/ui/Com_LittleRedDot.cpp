/*
 * Looks for a dot among the object's children and creates one only when it must be shown, so
 * repeated calls reuse it. Hiding an object's missing dot does nothing.
 */
#include "ui/Com_LittleRedDot.h"

#include "ui/UIManager.h"

void Com_LittleRedDot::SetData(int num) {
  Txt_rednum.show(num);
  Txt_rednum.setActive(num > 0);
}

void Com_LittleRedDot::Show(UIBase& screen, Node& object, bool show, int num, glm::vec2 at) {
  Com_LittleRedDot* dot = nullptr;
  for (const auto& child : object.children())
    if (auto* own = child->get<Com_LittleRedDot>()) dot = own;
  if (!dot && !show) return;
  if (!dot) dot = &MainManager::UI().createUI<Com_LittleRedDot>(screen, object);
  dot->node().setScale(glm::vec3(0.7f));
  dot->node().setPosition({at, 0});
  dot->SetData(num);
  dot->node().setActive(show);
}
