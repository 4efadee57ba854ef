#pragma once
// The player's bonuses outside battle, as the server told them last.
#include <cstdint>
#include <vector>

#include "protocol/core/Buff.h"

struct ConfigOutsideBuff;

struct OutsideBuff {
  const ConfigOutsideBuff* mConfigBuff;
  std::int64_t mAliveTime;  // seconds from when it was told; -1: for ever
  double toldAt;            // realTime()
  double left() const;      // seconds from now
  bool operator==(const OutsideBuff&) const = default;
};

class OutsideBuffMgr {
public:
  static OutsideBuffMgr& Instance();  // of the present login

  void SeverBuffInfo(const std::vector<CLS_BuffInfo>& buffs);
  const std::vector<OutsideBuff>& GetBuffList() const { return mBuffList; }  // by type
  void RemoveBuff(OutsideBuff buff);                                         // its time is over; one that was told anew stays
  void RemoveEnded();                                                        // all whose time is over

private:
  std::vector<OutsideBuff> mBuffList;
};
