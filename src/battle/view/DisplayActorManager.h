#pragma once
// Makes the figures that battles and showcases need.
#include <functional>
#include <string>

#include "app/ComponentWrapped.h"

class GameActorLogic;

class DisplayActorManager : public ComponentWrapped {
public:
  enum class eActorType { Battle, Show };

  // Answers with none where there is no such figure.
  void CreatActor(const std::string& resName, eActorType rType, std::function<void(GameActorLogic*)> func);
  void Clear();
};
