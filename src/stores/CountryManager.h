#pragma once
// The player's country as the server told it last, and what its king is choosing.
#include <string>

#include "data/account.h"
#include "protocol/core/PlayerRecords.h"
#include "protocol/world/Country.h"

struct CountryManager {
  static CountryManager& Instance() { return account<CountryManager>(); }

  std::int32_t CountryId = 0;
  CLS_CountryInfoBase CountryBase;
  std::string CountryManifesto;  // empty where the king has written none
  CLS_KingInfoTime KingTimeinfo;
  CLS_KingInfoCity KingCityinfo;
  std::string KingName, KingClanName;  // as screens show them
  CLS_CountryInfoPolicy Policyinfo;
  OrderedMap<std::int32_t, CLS_CountryInfoCorpsNode> DictInfo;  // who holds each corps
  OrderedMap<std::int64_t, CLS_CountryInfoGuild> DictGuild;     // who may be appointed
  OrderedMap<std::int32_t, std::int32_t> DictBuyCount;          // today, by goods
  OrderedMap<std::int32_t, CLS_CountryTargetInfoNode> CountryTarget;

  // --- set by the country screen
  bool IsKing = false;
  std::string HeadTitle;  // what the king is called
  std::int32_t CityKingId = 0;
  std::int32_t PalyerofficalID = -1;
  std::int32_t CorpsNodeId = 0;    // the corps that the king is filling,
  std::int64_t ChooseGuildId = 0;  // and the clan that he has marked

  // --- the last appointment that the server confirmed
  bool IsHaveRenMing = false;
  std::int32_t CorpsToSure = -1;
  std::int64_t ToSureGuild = -1;

  std::int32_t UsedNatPolicyId() const;  // the policy in force; 0: none
  void SetPlayerOffice();
  void RefershIsHaveAppoint(std::int32_t co, std::int64_t guil);
  void CountryInfo(const std::string& king, const std::string& guildname);
  std::string GetShowShopname(std::int32_t ConfigId, int shoptype) const;  // of items, generals and equipment only

  std::string corpsOf(std::int64_t guild) const;  // the name of the first that this clan holds; empty without one
  static CLS_InfoMerit ownMerit();
};
