// Window in which the leader chooses a clan member as the clan's goddess. The choice is sent when he closes the window.
#include "layouts/Page_GoddessWeb.h"

#include "features/clan/clan_rules.h"
#include "net/send.h"
#include "protocol/social/Goddess.h"
#include "resources/LoadSpriteManager.h"
#include "ui/ScrollList.h"

class SolGoddessItem : public layout::SolGoddessItem<> {
public:
  std::int64_t puid = 0;

  void SetData(const CLS_GuildMbsInfo& info, bool chosen) {
    static const std::map<std::int32_t, std::string> offices{
        {0, "LangLady_01"}, {1, "LangLady_02"}, {99, "LangLady_03"}, {100, "LangIns_222"}};
    const auto& member = info.PubPlayerBase;
    puid = member.Puid;
    Img_Choose.setActive(chosen);
    Txt_Name->setPlain(member.Name);
    Txt_Job.say(offices.contains(member.GuildOffice) ? offices.at(member.GuildOffice) : "");
    Txt_Donate.show(info.Contribution);
    Txt_History.show(info.ContributionTotal);
    Txt_State.show(clan::presenceText(member, {"LangIns_223", "LangLady_05", "LangLady_06", "LangLady_07", "LangLady_08"}));
    MainManager::LoadSprite().setImageSprite(*Img_Icon, clan::presenceIcon(member));
  }
};

class Page_GoddessWeb : public layout::Page_GoddessWeb<> {
private:
  ScrollList<SolGoddessItem> Scroll{*this, Tran_Goddess_Area, Sol_Goddess_Item, {.childOnTouch = true}};

  std::vector<CLS_GuildMbsInfo> mDataList;
  std::int64_t ChoosePuid = 0;

  void OnLoadedUIObj() override {
    ShowErjiTitle(*Tran_Notice, "LangGuild_23");
    for (Node* way : {&Btn_Close.node(), &Btn_Confirm.node(), &Img_BackGround.node()}) setOnClick([this] { OnClose(); }, *way);
    listen([this](const G2C_Goddess_Seniority& answer) { ReciveGoddessSeniority(answer); });
    send(C2G_Goddess_Seniority{});
  }

  void ReciveGoddessSeniority(const G2C_Goddess_Seniority& answer) {
    mDataList = answer.Info;
    Txt_Content.setActive(mDataList.empty());
    Scroll.show(int(mDataList.size()), [this](SolGoddessItem& row, int index) {
      const auto& member = mDataList[std::size_t(index)];
      row.SetData(member, member.PubPlayerBase.Puid == ChoosePuid);
      setOnClick([this, &row] { ChoosePuid = row.puid, Scroll.refill(); }, row.node());
    });
  }

  void OnClose() {
    if (ChoosePuid != 0) send(C2G_Goddess_Choose{std::exchange(ChoosePuid, 0)});
    MainManager::UI().CloseUI(*this);
  }
};

static const Screen<Page_GoddessWeb> screen{EUIOderType::SupUI};
