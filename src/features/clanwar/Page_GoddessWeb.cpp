// Window in which the leader chooses a clan member as the clan's goddess. The choice is sent when he closes the window.
#include "layouts/Page_GoddessWeb.h"

#include "features/clan/clan_rules.h"
#include "net/send.h"
#include "protocol/social/Goddess.h"
#include "resources/LoadSpriteManager.h"
#include "ui/ChoiceList.h"
#include "ui/RowAction.h"

// One clan member. The row doesn't remember whether it is chosen; the page's list passes that in
// each time it fills the row.
class SolGoddessItem : public layout::SolGoddessItem<> {
public:
  RowAction<> tapped{this};

  void SetData(const CLS_GuildMbsInfo& info, bool chosen) {
    // Text keys by office number, built once for all rows. An office that isn't listed gets no
    // key.
    static const std::map<std::int32_t, std::string> offices{
        {0, "LangLady_01"}, {1, "LangLady_02"}, {99, "LangLady_03"}, {100, "LangIns_222"}};
    const auto& member = info.PubPlayerBase;
    Img_Choose.setActive(chosen);
    Txt_Name->setPlain(member.Name);
    Txt_Job.say(offices.contains(member.GuildOffice) ? offices.at(member.GuildOffice) : "");
    Txt_Donate.show(info.Contribution);
    Txt_History.show(info.ContributionTotal);
    Txt_State.show(clan::presenceText(member, {"LangIns_223", "LangLady_05", "LangLady_06", "LangLady_07", "LangLady_08"}));
    MainManager::LoadSprite().setImageSprite(*Img_Icon, clan::presenceIcon(member));
  }
};

// Closing and confirming are the same action here: both buttons and the background call OnClose,
// which sends the selected member, if there is one, and then closes the window.
class Page_GoddessWeb : public layout::Page_GoddessWeb<> {
private:
  // The list identifies members by this id, and the same id is sent to the server as the choice.
  static constexpr auto idOf = [](const CLS_GuildMbsInfo& member) { return member.PubPlayerBase.Puid; };
  ChoiceList<SolGoddessItem, CLS_GuildMbsInfo, idOf> members_{*this, Tran_Goddess_Area, Sol_Goddess_Item, {.childOnTouch = true}};

  void OnLoadedUIObj() override {
    ShowErjiTitle(*Tran_Notice, "LangGuild_23");
    for (Node* way : {&Btn_Close.node(), &Btn_Confirm.node(), &Img_BackGround.node()}) setOnClick([this] { OnClose(); }, *way);
    // The list must not select anyone by itself, because OnClose sends whatever is selected. A
    // player who taps no member can thus close the window without choosing a goddess.
    members_.choosesFirst = members_.replacesLost = false;
    members_.fill = [this](SolGoddessItem& row, const CLS_GuildMbsInfo& member, bool isChosen) {
      row.SetData(member, isChosen);
      // The id is copied, because the member's data may have been replaced by a later update when
      // the tap comes.
      row.tapped = [this, puid = idOf(member)] { members_.choose(puid); };
    };
    listen([this](const G2C_Goddess_Seniority& answer) {
      // An empty list of candidates shows this text; the list is updated in both cases, so old
      // rows don't remain.
      Txt_Content.setActive(answer.Info.empty());
      members_.update(answer.Info);
    });
    send(C2G_Goddess_Seniority{});
  }

  void OnClose() {
    if (const auto* member = members_.selected()) {
      send(C2G_Goddess_Choose{idOf(*member)});
      members_.chooseNone();  // a second tap must not send the choice again
    }
    MainManager::UI().CloseUI(*this);
  }
};

static const Screen<Page_GoddessWeb> screen{EUIOderType::SupUI};
