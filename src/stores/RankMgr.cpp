/*
 * Answers from the cache; each miss sends another request, since no pending one is remembered.
 */
#include "stores/RankMgr.h"

#include "handlers/Top.h"

const std::vector<CLS_TopData>* RankMgr::GetTopList(ETopType type) const {
  if (RankDataDic.contains(type)) return &RankDataDic.at(type).ListTopData;
  GameMsgHandler::RequestTopList(type);
  return nullptr;
}
