/*
 * Derives display texts and ids from the country's data: the policy in force, the king, shop items
 * and corps. The setters copy values into fields that the screens read later. SetPlayerOffice
 * copies from CountryBase, so CountryBase must be filled first.
 */
#include "stores/CountryManager.h"

#include "data/LanguageManager.h"
#include "data/award_look.h"
#include "data/lord.h"
#include "data/row_name.h"
#include "data/server_clock.h"
#include "data/tables/wars.h"
#include "engine/ui/plain.h"
#include "ui/TextColorManager.h"

using LanguageManager::GetTextByKey;

std::int32_t CountryManager::UsedNatPolicyId() const {
  // The policy counts until its end by the server's clock; at that exact moment the result is
  // already 0.
  return Policyinfo.DtPolicyEnd > UIDataManager::ServerDateTime() ? Policyinfo.PolicyId : 0;
}

void CountryManager::SetPlayerOffice() { PalyerofficalID = CountryBase.OfficialId; }

void CountryManager::RefershIsHaveAppoint(std::int32_t co, std::int64_t guil) {
  IsHaveRenMing = true;
  CorpsToSure = co;
  ToSureGuild = guil;
}

void CountryManager::CountryInfo(const std::string& king, const std::string& guildname) {
  if (king.empty()) {
    KingName = KingClanName = GetTextByKey("Countrytips_1");
    return;
  }
  KingName = king;
  // Both names pass through ui::plain before they are joined to the colour tags, while KingName
  // stays as received.
  KingClanName =
      TextColorManager::GetHtmlColorStringByIndex(textColor::green, "[" + ui::plain(guildname) + "]") + ui::plain(king);
}

std::string CountryManager::GetShowShopname(std::int32_t ConfigId, int shoptype) const {
  const auto type = EAwardType(shoptype);
  if (type != EAwardType::道具 && type != EAwardType::武将 && type != EAwardType::装备) return "";
  return nameOf(awardLook(type, ConfigId));
}

std::string CountryManager::corpsOf(std::int64_t guild) const {
  for (const auto& [id, holder] : DictInfo)
    if (const auto* corps = holder.GuildUid == guild ? ConfigUtil::mConfigCountryCorpsData[id] : nullptr)
      return GetTextByKey(corps->Name);
  return "";
}

CLS_InfoMerit CountryManager::ownMerit() { return lordMisc().InfoMerit; }
