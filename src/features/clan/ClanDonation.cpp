// Panel where members donate silver or ingots to the clan. Donations help to raise the clan's level, and donors get contribution
// points.
#include "layouts/ClanDonation.h"

#include "data/lord.h"
#include "data/player_news.h"
#include "data/tables/clans.h"
#include "engine/ui/plain.h"
#include "features/clan/ClanPanel.h"
#include "handlers/GuildServices.h"
#include "net/current_request.h"
#include "ui/Rows.h"

namespace {
using namespace clan;
using LanguageManager::GetTextByKey;

struct TierLook {
  std::string_view name, titleBg, itemBg, icon, label, colour, word;
};

// Rows are matched by the tier's name in the donation table, so a renamed tier needs the same
// change here. The label is the key of the text before the remaining count; colour and word are
// used in the log lines.
constexpr TierLook tierLooks[]{
    {"小捐献", "ui_sl_bg10", "ui_sl_bg13", "ui_sl_icon_baoxiang01", "LangDonate_02", "9CF33FFF", "LangIns20190521_60"},
    {"中捐献", "ui_sl_bg11", "ui_sl_bg14", "ui_sl_icon_baoxiang02", "LangDonate_03", "0095FFFF", "LangIns20190521_61"},
    {"大捐献", "ui_sl_bg12", "ui_sl_bg15", "ui_sl_icon_baoxiang03", "LangDonate_04", "FFE300FF", "LangIns20190521_62"},
};

TierLook lookOf(const ConfigDonate* tier) {
  // A null tier skips the search and is treated like an unknown name. Both give a look with empty
  // texts and a white colour, so a log line can still be built for a tier that is not in the
  // table.
  const auto look = tier ? std::ranges::find(tierLooks, tier->Name, &TierLook::name) : std::end(tierLooks);
  return look == std::end(tierLooks) ? TierLook{.colour = "FFFFFFFF"} : *look;
}

}  // namespace

class SolClanDonationType : public layout::SolClanDonationType<> {
public:
  void SetClanDonationType(std::int32_t configDonateId, std::int32_t donateNum) {
    ConfigDonateId = configDonateId;
    const auto* tier = ConfigUtil::mConfigDonateData[configDonateId];
    if (!tier) return;
    const auto look = lookOf(tier);
    Img_clanDonaTypeTitleBg.show(look.titleBg);
    Img_clanDonaTypeItemBg.show(look.itemBg);
    Img_clanDonaTypeItemIcon.show(look.icon);
    Img_ClanDonationExpendIcon.show(tier->MoneyType == 1 ? "ui_icon_yinbi_s" : "ui_common_icon_yuanbao");
    // Shows how many donations are left, not how many were made. With a limit of 10 and 3
    // donations made, the text ends in "7/10".
    Txt_Donate_Primary_count.show(GetTextByKey(look.label) +
                                  formatText("{0}/{1}", tier->DonateCount - donateNum, tier->DonateCount));
    Txt_Clan_Donate_Primary_contribution.show(tier->Contribution);
    Txt_Clan_Donate_Primary_money.show(tier->Fund);
    Txt_Clan_Donate_Primary_exp.show(tier->Exp);
    Txt_Clan_Donate_primary_Cost.show(tier->Price);
  }

private:
  std::int32_t ConfigDonateId = 0;

  void OnLoadedUIObj() override {
    setOnClick([this] { GameMsgHandler::SendRequestDonate(ConfigDonateId); }, Btn_Clan_Donate_Primary);
  }
};

class ClanDonation : public layout::ClanDonation<ClanPanel> {
  Rows<SolClanDonationType> clanDonationTypeItem{Sol_ClanDonationType};

  // The last full answer, kept up to date by ClanDonationRet. show() draws from it, so it must be
  // changed before show() is called.
  G2C_Guild_DonateInfo info_;

  void OnLoadedUIObj() override {
    listen(&ClanDonation::ClanDonationInfo);
    listen(&ClanDonation::ClanDonationRet);
    listen<LordChanged>(&ClanDonation::RefershData);
  }

  void ClanDonationInfo(const G2C_Guild_DonateInfo& answer) {
    info_ = answer;
    screen().OpenUi(node(), "LangDonate_01");
    RefershData();
    show();
  }

  // The server sends G2C_Guild_Donate for the donations of other members, too.
  void ClanDonationRet(const G2C_Guild_Donate& answer) {
    // find gives a null pointer for a tier that is not in the dictionary, hence the check before
    // the count is raised.
    auto* count = info_.DictDonateCount.find(answer.DonateId);
    // The count is the player's own, so it rises only when this client has a donation request
    // being answered. With a limit of 5 and a count of 2, his own donation gives 3 and the row
    // shows "2/5" left; another member's donation leaves the count at 2.
    if (count && currentRequest<C2G_Guild_Donate>()) ++*count;
    info_.Contribution = answer.Contribution;
    info_.ListLog.push_back(answer.DonateLog);
    show();
  }

  // Separate from show() because the player's silver and gems change outside this panel as well.
  // LordChanged then updates just these two texts and does not rebuild the rows and the log.
  void RefershData() {
    Txt_PlayerMoney.show(lord().Silver);
    Txt_PlayerSilver.show(lord().Gem);
  }

  void show() {
    // The bar and the text come from the same object, so they cannot disagree within one redraw.
    const LevelProgress progress(own());
    Txt_Clan_Donate_Name->setPlain(own().Name);
    showState(Img_Clan_Donate_Icon, own().StateId);
    Txt_Clan_Donate_Lv.show(own().Level);
    Txt_Clan_Donate_Money.show(own().Fund);
    Img_Clan_Exp->setValue(progress.share());
    Txt_Clan_Exp.show(progress.text());
    Txt_ClanContribution.show(info_.Contribution);
    clanDonationTypeItem.show(info_.DictDonateCount, [](SolClanDonationType& row, const auto& entry) {
      const auto& [tier, count] = entry;
      row.SetClanDonationType(tier, count);
    });

    std::string lines;  // newest line first
    for (const auto& log : info_.ListLog) {
      if (log.GameLogType != EGameLogType::势力捐献) continue;
      // Argument 1 of a donation log is the key of the tier, and argument 0 is the donor's name.
      const auto look = lookOf(ConfigUtil::mConfigDonateData[argument(log, 1)]);
      const auto line = Util::StringFormat("LangDonate_06", ui::plain(argument(log, 0)), look.colour, GetTextByKey(look.word));
      // Each line goes in front of the earlier ones. Logs A, B, C give C, B, A with a blank line
      // between them. This relies on ListLog being ordered from oldest to newest, which is why
      // ClanDonationRet appends new logs at its end.
      lines = lines.empty() ? line : line + "\n\n" + lines;
    }
    Txt_Clan_Donate_Rw.show(lines);
  }
};

const ClanPanel::Registration<ClanDonation> registration{"Tran_Clan_Donate"};
