// Tab with the awards, such as a general, for the player's first payment of real money.
#include "app/UTLog.h"
#include "data/player_news.h"
#include "data/tables/offers.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "engine/split.h"
#include "features/offers/BoonsTab.h"
#include "features/offers/Page_Boons.h"
#include "handlers/Preference.h"
#include "protocol/core/player_flags.h"
#include "ui/Com_DecTip.h"
#include "ui/GameGotoManager.h"
#include "ui/Rows.h"

namespace {

class FirstChargeTab : public BoonsTab {
  Image Img_Hero{this, "Img_Hero"};
  Text Txt_HeroName{this, "Txt_HeroName"};
  RowTemplate<Com_PropIcon> Sol_skill{this, "Tran_SkillInfoIcon/Sol_skill"};
  Rows<Com_PropIcon> mBagIconList{Sol_skill};
  Text Txt_HeadFlowGif{this, "FirstTopupGif/Txt_HeadFlowGif"}, Txt_Num{this, "FirstTopupGif/Txt_Num"};
  AwardIcons Tran_GiftinfoIcon{this, "FirstTopupGif/Tran_GiftinfoIcon"};
  OfferButton Btn_BuyTopUp{this, "FirstTopupGif/Btn_BuyTopUp", "Txt_BuyTopUp"};

  // The flag decides both the button's look and what a tap does: 1 means that the award can be
  // claimed, 0 that the player still has to pay. Other values count as claimed.
  static int mark() { return Page_Boons::mark(EFlagInt::首充奖励领取标识); }

  void OnLoadedUIObj() override {
    listen<LordChanged>([this] { showMark(); });
    // Shows the claimed state directly instead of calling showMark(), so it doesn't depend on
    // whether the flag has already changed when this reply arrives.
    listen<G2C_FirstCharge_GetAward>([this] { Btn_BuyTopUp.showClaimed(); });
    setOnClick([this] { BuyTheFirstGift(); }, Btn_BuyTopUp.button);
  }

  // Sends no request: the content comes from the config tables and the player's flag, so the tab
  // can open at once.
  void onSelected() override { FirstTopUp_Info(); }

  void FirstTopUp_Info() {
    open();
    // Keeps begin() from being dereferenced on an empty table. The tab is already open at this
    // point and then stays without content.
    if (ConfigUtil::mConfigFirstRechargeData.size() == 0) return;
    const auto& gift = *ConfigUtil::mConfigFirstRechargeData.begin();
    Txt_Num.show(gift.Price);
    Txt_HeadFlowGif.say("GiftActivity_shouchong2", "");
    Tran_GiftinfoIcon.show(gift.Reward);
    showMark();

    // Warrior holds numbers joined by '_', and the second one is the general's id: "1_205_3" gives
    // 205. Fewer than three numbers are logged as an error, but two are still enough to show the
    // general. With fewer than two, or with an id that has no row, the general's part of the tab
    // isn't filled.
    const auto named = splitInts(gift.Warrior, '_');
    if (named.size() <= 2) UTLog::Error(" 奖励数据表有错，错误的字符" + gift.Warrior);
    if (const auto* general = named.size() < 2 ? nullptr : ConfigUtil::mConfigWarriorData[named[1]]) present(*general);
  }

  void showMark() {
    if (mark() == 1) Btn_BuyTopUp.show(ButtonType::green6, true, "Fund_dec_3");
    else if (mark() == 0) Btn_BuyTopUp.show(ButtonType::yellow5, true, "ChargeLimit_dec5");
    else Btn_BuyTopUp.showClaimed();
  }

  void present(const ConfigWarrior& general) {
    Img_Hero.show(general.Icon);
    Txt_HeroName.say(general.Name);
    std::vector<const ConfigSkill*> skills;
    // Each value is first looked up in mConfigSkillDataData. If it has a row there, that row's
    // SkillID leads to the skill; if not, the value itself is taken as the skill's id. Values of 0
    // and unknown ids are skipped, so the icons have no gaps.
    for (const auto level : {general.NormalAttack, general.Skill, general.PassiveSkill1, general.PassiveSkill2}) {
      const auto* data = ConfigUtil::mConfigSkillDataData.find(level);
      if (const auto* skill = level ? ConfigUtil::mConfigSkillData[data ? data->SkillID : level] : nullptr)
        skills.push_back(skill);
    }
    mBagIconList.show(skills, [&](Com_PropIcon& icon, const auto& entry) {
      const auto& skill = *entry;
      // Copies the skill's id, because the tap comes after this function has returned. The tip
      // describes the skill at level 1.
      const auto tell = [this, id = skill.Id](const auto&, Node& tapped) {
        FloatingTip::open<Com_DecTip>(screen(), tapped).CreatDecTip(CLS_SkillInfo{.SkillId = id, .Level = 1});
      };
      icon.SetSprite(skill.Icon, general.Quality, 0, Com_PropIcon::ClickType::click, tell, false);
    });
  }

  // Uses the same flag values as showMark(). A change to one of them needs the same change in the
  // other, or the caption won't match what the tap does.
  void BuyTheFirstGift() {
    if (mark() == 1) GameMsgHandler::Send_C2G_FirstCharge_GetAward();
    if (mark() == 0) MainManager::Goto().OnGoTo("Function_charge");
  }
};

const BoonsTab::Registration<FirstChargeTab> registration{EPreferenceId::首冲礼包, "Tran_FirstTopup"};

}  // namespace
