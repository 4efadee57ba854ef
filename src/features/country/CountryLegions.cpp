/*
 * Shows the country's corps with the clans that hold them, and lets the king appoint a clan. A tap
 * on a corps stores its id in CountryManager and requests the clans; the answer opens the
 * selection window. Confirming sends the stored corps with the selected clan, after a question if
 * that clan already holds a corps. The window closes when the server has carried out the
 * appointment or when the panel is refreshed.
 */
#include "features/country/CountryLegions.h"

#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/tables/wars.h"
#include "engine/format.h"
#include "engine/log.h"
#include "handlers/Country.h"
#include "stores/CountryManager.h"
#include "ui/LordHead.h"

using LanguageManager::GetTextByKey;

namespace {

// The values are compared with the table's Type column, so the order must not change.
enum CorpsType { Kings, Loyal, Traitors };

// The pointers refer to rows of the table itself, not to copies.
std::vector<const ConfigCountryCorps*> corpsOfType(CorpsType type) {
  return ConfigUtil::mConfigCountryCorpsData.rows([=](const auto& corps) { return corps.Type == type; });
}

void showCorps(ScrollList<SolLoyaItem>& list, CorpsType type) {
  const auto all = corpsOfType(type);
  list.show(all, [](SolLoyaItem& row, const auto& entry) {
    const auto& corps = *entry;
    row.InitData(corps, CountryManager::Instance().DictInfo.get(corps.Id));
  });
}

}  // namespace

// --- rows ---------------------------------------------------------------------------------------------------------------

void SolLoyaItem::OnLoadedUIObj() {
  setOnClick([this] { OnClickLoyalItem(); }, Img_Icon);
}

void SolLoyaItem::InitData(const ConfigCountryCorps& Corp, const CLS_CountryInfoCorpsNode& node) {
  corps_ = Corp.Id;
  // A GuildUid of 0 means that no clan holds the corps. The row then shows its vacant part and a
  // different icon.
  const bool held = node.GuildUid != 0;
  Txt_LoyalName.say(Corp.Name);
  Txt_DescbLoyal.say(Corp.Desc);
  Tran_LoyalInfo.setActive(held);
  Tran_Kong.setActive(!held);
  MainManager::LoadSprite().setImageSprite(*Img_Icon.node().get<ui::Image>(),
                                           held ? lordHead(node.LeaderHeadIndex) : "ui_common_button_jiahao");
  Txt_Name->setPlain(node.LeaderName);
  Txt_ClanName->setPlain(node.GuildName);
}

void SolLoyaItem::OnClickLoyalItem() {
  auto& country = CountryManager::Instance();
  // Other players only get a message; nothing is stored or requested.
  if (!country.IsKing) return dialog().tell("Countrytips_2");
  // Must be stored before the answer arrives: the window's title and the later appointment both
  // read it.
  country.CorpsNodeId = corps_;
  GameMsgHandler::Send_C2G_Country_CorpsListGuild();
}

void SolClanListItem::InitData(const CLS_CountryInfoGuild& guild, bool isChosen) {
  Txt_ClanMing->setPlain(guild.GuildName);
  Txt_Tou->setPlain(guild.LeaderName);
  Txt_Dengji.show(guild.Level);
  Txt_Cityname.show(guild.CountCity);
  Txt_Guanzhi.show(CountryManager::Instance().corpsOf(guild.GuildUid));
  Img_ToChoose.setActive(isChosen);
}

// --- panel --------------------------------------------------------------------------------------------------------------

void CountryLegions::OnLoadedUIObj() {
  // Nothing is selected in advance, so SureToRenOnClick() must expect an empty selection.
  clans_.choosesFirst = false;
  clans_.fill = [this](SolClanListItem& row, const CLS_CountryInfoGuild& guild, bool isChosen) {
    row.InitData(guild, isChosen);
    // Stores the choice in CountryManager as well as in the list, so that it is selected again the
    // next time the window opens. The id is copied because the function runs after this row has
    // been filled.
    row.tapped = [this, id = guild.GuildUid] { clans_.choose(CountryManager::Instance().ChooseGuildId = id); };
  };
  listen<G2C_Country_CorpsListGuild>([this] { RefreshLegionListGuild(); });
  onCarriedOut<G2C_Country_CorpsSet>([this] { Tran_Appoint.setActive(false); });
  setOnClick([this] { SureToRenOnClick(); }, Btn_SuretoApp);
  setOnClick([this] { Tran_Appoint.setActive(false); }, Img_CloseAppoint);
}

void CountryLegions::RefreshLegion() {
  const auto& country = CountryManager::Instance();
  // Compares the king's choice with the appointment that the server returned. A difference is only
  // logged, and the panel then shows the server's data.
  if (country.IsHaveRenMing && (country.CorpsNodeId != country.CorpsToSure || country.ChooseGuildId != country.ToSureGuild))
    logs::info("选择任命与返回任命数值不一致");
  CreatMiddleKing();
  showCorps(loyal_, Loyal);
  showCorps(traitors_, Traitors);
  Tran_Appoint.setOpen(false);
}

void CountryLegions::CreatMiddleKing() {
  const auto& country = CountryManager::Instance();
  Txt_KingNam.show(country.HeadTitle);
  Txt_KingClan.show(country.KingClanName);  // KingClanName contains colour tags; the names in it are already escaped
  Img_KingIcon.show(country.KingCityinfo.LeaderHeadIndex != 0 ? "ui_gj_bsx_nv" : "ui_gj_bsx_nan");
  // Only the first corps of this type supplies the description. If the table has none, the text is
  // empty.
  const auto own = corpsOfType(Kings);
  Txt_KingDes.show(own.empty() ? "" : GetTextByKey(own.front()->Desc));
}

void CountryLegions::RefreshLegionListGuild() {
  const auto& country = CountryManager::Instance();
  if (country.DictGuild.empty()) logs::info("收到返回任命势力列表长度为0");
  Tran_Appoint.setOpen(true);
  // An empty list still opens the window, with a text in place of the clans.
  Txt_NoClan.setActive(country.DictGuild.empty());
  // If the table doesn't know the corps, the title stays unchanged.
  if (const auto* corps = ConfigUtil::mConfigCountryCorpsData[country.CorpsNodeId])
    ShowErjiTitle(*Tran_Detailstitle, corps->Name);
  std::vector<CLS_CountryInfoGuild> clans;
  for (const auto& [id, clan] : country.DictGuild) clans.push_back(clan);
  clans_.open(std::move(clans), country.ChooseGuildId);  // selects the clan that the king selected last, and scrolls to it
}

void CountryLegions::SureToRenOnClick() {
  const auto* chosen = clans_.selected();
  if (!chosen) return prompt("Country_ChooseClan");
  const auto& country = CountryManager::Instance();
  // Copies both ids now, so the appointment stays the same even if another corps or clan is chosen
  // before the player answers the question.
  const auto appoint = [corps = country.CorpsNodeId, clan = chosen->GuildUid] {
    GameMsgHandler::Send_C2G_Country_CorpsSet(corps, clan);
  };
  const auto held = country.corpsOf(chosen->GuildUid);
  // A clan without a corps is appointed at once. Otherwise the question names the corps that it
  // already holds, and the request is sent only after OK.
  if (held.empty()) appoint();
  else dialog().ShowWaring(formatText(GetTextByKey("Country_notify1"), held), appoint);
}
