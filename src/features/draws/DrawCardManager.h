#pragma once
// Shows a 3D scene with the generals that the player has just won. The door of a hall opens, and the camera flies from one
// general to the next. At the end, the generals stand together, the best in the middle. The screen Page_DrawCard shows names and
// buttons over the scene. When this screen closes, it also removes the scene.
#include <vector>

#include "app/CameraWalker.h"
#include "app/Singleton.h"
#include "protocol/core/ItemRecords.h"

struct ConfigWarrior;

enum class DrawCardStageInt { None, ActorReady, ActorIng, ActorEnd };

struct CardShowInfo {
  Ref<Node> model;
  const ConfigWarrior* config = nullptr;
};

class DrawCardManager : public Singleton<DrawCardManager> {
public:
  bool IsDrawIng() const { return mStateInt == DrawCardStageInt::ActorReady || mStateInt == DrawCardStageInt::ActorIng; }

  void LoadInitScene();  // loads the hall; can be called before ShowStart() to save time
  void ShowStart(const std::vector<CLS_AwardItem>& won);
  void Pass();               // skips the camera's flight and shows all generals together
  void ReturnBanquetHall();  // closes the door, then the screen
  void Clear();              // removes the hall and shows the city again

private:
  friend Singleton;
  DrawCardManager() = default;

  DrawCardStageInt mStateInt = DrawCardStageInt::None;
  Ref<Node> hall_, cityCamera_;
  std::vector<CardShowInfo> cards_;
  glm::vec3 outside_{0};  // camera position outside the hall, in front of the door
  Scope reveal_;
  bool loading_ = false;

  static Task<> reveal(Scope& scope, DrawCardManager& self);
  static Task<> load(Scope& scope, CardShowInfo& card);
  Node* endPoint(std::size_t index) const;  // final position of a general
  void place(const CardShowInfo& card, std::string_view places, std::size_t index) const;
  glm::vec3 placeBeforeRow() const;
  void lineUp();
  void OpenDoor();
  void setGlow(bool on);
  void swingDoor(float degrees, double seconds);
  CameraWalker& walker() const;
};
