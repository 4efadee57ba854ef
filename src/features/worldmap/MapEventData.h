#pragma once
// What goes on around the player's city: the military affairs that his generals can be sent on.
#include <span>

#include "data/UserDataManager.h"
#include "data/account.h"
#include "protocol/world/Affairs.h"

enum class EAffairsState { 未激活 = 0, 进行中 = 1, 已完成 = 2, 已领奖 = 3 };

class MapEventData {
public:
  static MapEventData& Instance() { return account<MapEventData>(); }

  std::vector<CLS_Affairs> mMapEventData;
  CLS_Affairs mCurEvent;  // that a screen is about; kept current

  static void SendRequestMapEvent();
  void ReceiveMapEvent(const G2C_Affairs_List& answer);
  void UpdateEvent(const CLS_Affairs& affair);

  // How long an affair takes these generals, in seconds. A slot may be empty; one that suits its general saves more.
  static int GetMapEvnetTime(std::span<const Warrior> generals, std::span<const std::int32_t> jobs, int time, int minTime);
};
