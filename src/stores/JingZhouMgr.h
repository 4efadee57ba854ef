#pragma once
// Latest data from the server about the Jingzhou event.
#include "data/account.h"
#include "protocol/activity/FirstActivity.h"

struct JingZhouMgr {
  static JingZhouMgr& Instance() { return account<JingZhouMgr>(); }

  G2C_FirstActivity_Info JingZhouInfo;  // empty until the server's first answer

  void UpdateJingZhouInfo(const G2C_FirstActivity_Info& answer);
  void UpdateSignAwardInfo(const G2C_FirstActivity_SignDaily& answer);
  void UpdateBoxAwardInfo(const G2C_FirstActivity_SignAward& answer);
  void UpdateStoreInfo(const G2C_FirstActivity_Buy& answer, std::int32_t goods);
  void UpdateDispatchInfo(const CLS_FirstActivity_DispatchInfo& levels);

  std::int32_t bought(std::int32_t goods) const;  // number of units of this shop item that the player has bought
};

inline const G2C_FirstActivity_Info& jingzhouEvent() { return JingZhouMgr::Instance().JingZhouInfo; }
