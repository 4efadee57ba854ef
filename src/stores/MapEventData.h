#pragma once
// What goes on around the player's city: the military affairs that his generals can be sent on, and bandits.
#include <optional>
#include <span>

#include "data/UserDataManager.h"
#include "data/account.h"
#include "engine/scope.h"
#include "protocol/world/Affairs.h"
#include "protocol/world/Bandits.h"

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

  // --- bandits
  static constexpr int secondsToSettle = 10;  // the server needs them when a fight ends or an army returns
  CLS_BanditsInfo mBanditsInfo;
  std::optional<CLS_BanditsArmyInfo> mCurbanditsData;  // selected

  OrderedMap<std::int32_t, CLS_BanditsArmyInfo> GetBanditsDict() const;  // those who live
  void SetBanditsInfo(const CLS_BanditsInfo& info);
  void RefreshBanditsBuy(const G2C_Bandits_Buy& answer);
  void KillCheckNextUpdate() { timer_.end(); }

private:
  Scope timer_;

  void CheckNextUpdate();  // asks again when the first fight is over, or the first of the beaten returns
};
