#pragma once
// The player's bonuses outside battles, for example on building time. The server sends them.
#include <cstdint>
#include <vector>

#include "protocol/core/Buff.h"

struct ConfigOutsideBuff;

struct OutsideBuff {
  const ConfigOutsideBuff* mConfigBuff;
  std::int64_t mAliveTime;  // remaining seconds when the client received the buff; -1: unlimited
  double receivedAt;        // realTime() when the client received the buff
  double left() const;      // remaining seconds; negative if unlimited or over
  bool operator==(const OutsideBuff&) const = default;
};

class OutsideBuffMgr {
public:
  static OutsideBuffMgr& Instance();  // creates the object at its first use; logout deletes it

  void SeverBuffInfo(const std::vector<CLS_BuffInfo>& buffs);
  const std::vector<OutsideBuff>& GetBuffList() const { return mBuffList; }  // sorted by type
  void RemoveBuff(OutsideBuff buff);  // does nothing if the server has renewed the buff in the meantime
  void RemoveEnded();

private:
  std::vector<OutsideBuff> mBuffList;
};
