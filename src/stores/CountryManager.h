#pragma once
// Latest data of the player's country from the server, and the selections on the country screen.
#include <string>

#include "data/account.h"
#include "protocol/core/PlayerRecords.h"
#include "protocol/world/Country.h"

struct CountryManager {
  static CountryManager& Instance() { return account<CountryManager>(); }

  std::int32_t CountryId = 0;
  CLS_CountryInfoBase CountryBase;
  std::string CountryManifesto;  // empty if the king has written none
  CLS_KingInfoTime KingTimeinfo;
  CLS_KingInfoCity KingCityinfo;
  // KingClanName contains the king's clan and name, with colour tags. Without a king, both texts say "none yet".
  std::string KingName, KingClanName;
  CLS_CountryInfoPolicy Policyinfo;
  OrderedMap<std::int32_t, CLS_CountryInfoCorpsNode> DictInfo;  // clans that form the country's corps, keyed by corps id
  OrderedMap<std::int64_t, CLS_CountryInfoGuild> DictGuild;     // clans that the king can appoint to a corps, keyed by clan id
  OrderedMap<std::int32_t, std::int32_t> DictBuyCount;          // number of the player's purchases today, keyed by shop item
  OrderedMap<std::int32_t, CLS_CountryTargetInfoNode> CountryTarget;

  // --- state of the country screen
  bool IsKing = false;
  std::string HeadTitle;  // title of the country's king
  std::int32_t CityKingId = 0;
  std::int32_t PalyerofficalID = -1;
  std::int32_t CorpsNodeId = 0;    // corps to which the king is appointing a clan
  std::int64_t ChooseGuildId = 0;  // clan that the king selected last

  // --- last appointment that the server has confirmed
  bool IsHaveRenMing = false;
  std::int32_t CorpsToSure = -1;
  std::int64_t ToSureGuild = -1;

  std::int32_t UsedNatPolicyId() const;  // id of the country's current policy; 0: none
  void SetPlayerOffice();
  void RefershIsHaveAppoint(std::int32_t co, std::int64_t guil);
  void CountryInfo(const std::string& king, const std::string& guildname);
  // Returns the name of an item, a general or a piece of equipment in the country's shop; "" for other types.
  std::string GetShowShopname(std::int32_t ConfigId, int shoptype) const;

  std::string corpsOf(std::int64_t guild) const;  // name of the corps that this clan forms; "" if it forms none
  static CLS_InfoMerit ownMerit();
};
