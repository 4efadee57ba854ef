#pragma once
// Shows the generals that a draw has won: the door of a hall opens, and a camera flies from one to the next. At the end they
// stand in a row, the best in the middle. Page_DrawCard lies over it, and ends it when it closes.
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

  void LoadInitScene();  // ahead, while the server draws
  void ShowStart(const std::vector<CLS_AwardItem>& won);
  void Pass();               // on to the row
  void ReturnBanquetHall();  // the door closes, then the screen
  void Clear();              // the hall goes, and the city is back

private:
  friend Singleton;
  DrawCardManager() = default;

  DrawCardStageInt mStateInt = DrawCardStageInt::None;
  Ref<Node> hall_, cityCamera_;
  std::vector<CardShowInfo> cards_;
  glm::vec3 outside_{0};  // where the camera waits before the door
  Scope reveal_;
  bool loading_ = false;

  static Task<> reveal(Scope& scope, DrawCardManager& self);
  static Task<> load(Scope& scope, CardShowInfo& card);
  Node* endPoint(std::size_t index) const;  // where that general stands at last
  void place(const CardShowInfo& card, std::string_view places, std::size_t index) const;
  void lineUp();
  void OpenDoor();
  void setGlow(bool on);
  void swingDoor(float degrees, double seconds);
  CameraWalker& walker() const;
};
