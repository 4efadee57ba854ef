// Screen where the clan's leader distributes the clan's gold among the members.
#include "layouts/Page_ClanSalary.h"

#include "app/prompt.h"
#include "data/number_texts.h"
#include "features/clan/SalaryAllotment.h"
#include "features/clan/clan_screens.h"
#include "handlers/GuildServices.h"
#include "ui/OpenUIManager.h"
#include "ui/RowAction.h"
#include "ui/item_looks.h"

using namespace clan;
using UIDataManager::LargeNumbers;

class SolClanMembersSalary : public layout::SolClanMembersSalary<> {
public:
  // The action is assigned anew whenever the row is filled, because the member that it belongs to
  // is known only then.
  RowAction<> ClcikClanAllotGold{this, Img_AllotSalaryProportionBg};

  // The leader sees the field for entering a percentage, and other members see plain text in its
  // place. Both are switched on every fill, since a row can be filled again after the player's
  // office has changed.
  void SetClanMembersSalary(const CLS_GuildSalaryMbsInfo& clanMember, SalaryAllotment::Share share) {
    Txt_PlayerName->setPlain(clanMember.PubPlayerBase.Name);
    Txt_PlayerPosition.show(officeName(clanMember.PubPlayerBase.GuildOffice));
    Txt_PlayerLastWeekContribution.show(clanMember.ContributionWeekLast);
    Tran_AllotSalary.setActive(ClanDataManager::isLeader());
    Txt_ShowAllotSalary.setActive(!ClanDataManager::isLeader());
    Txt_AllotSalaryProportion.show(share.percent);
    Txt_PlayerAllotSalaryNum.show(formatText("(          {0} )", LargeNumbers(share.gold)));
  }
};

class Page_ClanSalary : public layout::Page_ClanSalary<> {
  ScrollList<SolClanMembersSalary> ScrollClanSalary{*this, Tran_ClanSalary, Sol_ClanMembersSalary};

  // Comes with the member list and is passed on to the details screen. Until that answer arrives
  // it is 0.
  DateTime DtAutoBalance{0};
  std::vector<CLS_GuildSalaryMbsInfo> ClanSalaryDataList;
  SalaryAllotment allotment_;

  void OnLoadedUIObj() override {
    ShowTitle(*Tran_title, "LangGuildSalary_01");
    Btn_YesAllotSalary.setActive(ClanDataManager::isLeader());
    setOnClick([this] { MainManager::OpenUI().OpenWith("Page_ClanSalaryDetails", DtAutoBalance); }, Btn_Prompt);
    setOnClick([this] { pay(); }, Btn_YesAllotSalary);
    listen(&Page_ClanSalary::receiveMembers);
    // New clan details can change the clan's gold, so the amounts are calculated again from the
    // same percentages.
    listen<G2C_Guild_ListDetails>([this] { showAllotment(); });
    listen<G2C_GuildSalary_Pay>([] { prompt("Clan_SalaryPaid"); });
    // A payment that was carried out clears all shares. The total is then 0, and the same amounts
    // cannot be sent again without entering them anew.
    onCarriedOut<G2C_GuildSalary_Pay>([this] {
      allotment_ = {};
      showAllotment();
    });
    showAllotment();
    GameMsgHandler::SendRequestGuildSalary_ListMbs();
  }

  // Takes over a new member list and keeps the percentages already entered. If A had 40 % and B 30
  // %, and B is no longer in the list, A keeps 40 % and the 30 % can be given to others.
  void receiveMembers(const G2C_GuildSalary_ListMbs& answer) {
    DtAutoBalance = answer.DtAutoBalance;
    ClanSalaryDataList = answer.ListMember;
    const auto before = std::exchange(allotment_, {});
    for (const auto& member : ClanSalaryDataList)  // members who have left the clan lose their share
      allotment_.give(member.PubPlayerBase.Puid, before.of(member.PubPlayerBase.Puid).percent);
    // The function looks up the share when a row is filled, not when the list is set. That is why
    // a refill() in showAllotment() is enough to show changed shares.
    ScrollClanSalary.show(ClanSalaryDataList, [this](SolClanMembersSalary& row, const CLS_GuildSalaryMbsInfo& member) {
      row.SetClanMembersSalary(member, allotment_.of(member.PubPlayerBase.Puid));
      row.ClcikClanAllotGold = [this, id = member.PubPlayerBase.Puid, &row] {
        enterShare(id, row.Img_AllotSalaryProportionBg.node());
      };
    });
    showAllotment();
  }

  // The upper limit is what the others leave over: if they have 70 % together, this member can get
  // at most 30 %. The keyboard answers later, when the page may be gone, so the callback holds a
  // Ref and tests it first. Input that is not a number counts as 0, which removes the share.
  void enterShare(std::int64_t member, Node& field) {
    MainManager::UI().ShowNumKeyBoard(field, 0, allotment_.leftFor(member), [self = Ref(*this), member](const auto& entered) {
      if (self) self->SetAllotGoldNum(member, parseInt(entered).value_or(0));
    });
  }

  void SetAllotGoldNum(std::int64_t member, int percent) {
    allotment_.give(member, percent);
    showAllotment();
  }

  // Draws everything that depends on the shares. setGold() must come first, because the totals and
  // the rows below read the amounts that it recalculates.
  void showAllotment() {
    allotment_.setGold(own().Gold);
    Txt_NationalGoldNum.show(LargeNumbers(own().Gold));
    data().alreadyPercentageAllot = float(allotment_.percent());
    Txt_BudgetProportion.show(getTextColorString(LanguageManager::GetTextByKey("LangGuildSalary_02") + "：", "FBD69BFF") +
                              formatText("{0}% (  {1}  ）", allotment_.percent(), LargeNumbers(allotment_.gold())));
    // The gold decides, not the percentage. With 50 gold, a share of 1 % rounds down to 0, so
    // there is nothing to pay although 1 % is allotted.
    const bool pays = allotment_.gold() > 0;
    UIDataManager::SetButtonToGrey(*Btn_YesAllotSalary, pays ? ButtonType::yellow5 : ButtonType::green6, pays);
    ScrollClanSalary.refill();
  }

  // Sends an amount for each member in the list, including 0 for those without a share. The server
  // gets gold amounts, not percentages.
  void pay() {
    OrderedMap<std::int64_t, std::int32_t> amounts;
    for (const auto& member : ClanSalaryDataList)
      amounts[member.PubPlayerBase.Puid] = allotment_.of(member.PubPlayerBase.Puid).gold;
    GameMsgHandler::SendRequest_C2G_GuildSalary_Pay(amounts);
  }
};

static const Screen<Page_ClanSalary> screen;
