/*
 * Moves the text to a point raised by 30 units in one second, then destroys the node, before the
 * 2.5-second fade ends.
 */
#include "ui/Com_Prompt.h"

#include "engine/tween.h"

void Com_Prompt::SetPromptStr(const std::string& text) {
  Txt_Prompt.show(text);
  Txt_Prompt->setColor(Color::white);
  Tran_MovePos->setPosition(Tran_MovePos->position() + glm::vec3(0, 30, 0));
  tween::fade(scope(), *Txt_Prompt, 0, 2.5);
  tween::move(scope(), Txt_Prompt.node(), Tran_MovePos->worldPosition(), 1).onDone([this] { node().destroy(); });
}
