/*
 * A tester's window for commands that change the player's data. The functions table ties buttons
 * to commands and input fields; the constructor turns its entries into forms, and OnLoadedUIObj
 * connects their buttons to submit, which checks the input and runs the command. A G2C_Debug_Cmd
 * message flashes the notice of success. The groups work as tabs: choose shows one panel and hides
 * the rest.
 */
#include "tools/gm/Page_GMAssistant.h"

#include <algorithm>

#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/player_news.h"
#include "data/tables/items.h"
#include "data/tables/warriors.h"
#include "handlers/Notice.h"
#include "protocol/EProtocolResult.h"
#include "protocol/message.h"
#include "tools/gm/UserDataManagerGM.h"

using namespace UserDataManagerGM;

static const Screen<Page_GMAssistant> screen;

namespace {

struct Group {
  std::string_view name, panel;
};
// The position in this table links a row of the list to its panel. The names must differ, because
// choose finds the chosen row by its text.
constexpr Group groups[]{
    {"玩家主角", "Tran_Player"},      {"玩家武将", "Tran_General"},
    {"玩家士兵", "Tran_Soldier"},     {"资源物品", "Tran_ResourceGoods"},
    {"封地", "Tran_FengDi"},          {"府城", "Tran_FuCheng"},
    {"战斗中", "Tran_GMA_Fighting"},  {"系统功能", "Tran_GMA_SystemFunc"},
    {"道具添加", "Tran_GMA_AddProp"}, {"官职", "Tran_GM_RightControl"},
};

// Drop-down list of the lord's possible ranks and offices, from 0 (temporary member) to 12 (king). The first entry only asks the
// tester to choose.
const std::vector<std::string> eplayer_positions{"请选择官职", "临时会员", "布衣零级", "布衣一级", "布衣二级",
                                                 "布衣三级",   "布衣四级", "布衣五级", "布衣六级", "百夫长",
                                                 "知府",       "刺史",     "太守",     "国王"};

constexpr char noItem[] = "物品ID不存在";
bool isItem(const std::string& id) { return ConfigUtil::mConfigItemData.ContainsKey(id); }
bool isGeneral(const std::string& id) { return ConfigUtil::mConfigWarriorData.ContainsKey(id); }
// True for empty text too, so submit looks for empty fields first. Signs, spaces and decimal
// points are refused.
bool isNumber(const std::string& text) { return text.find_first_not_of("0123456789") == text.npos; }

}  // namespace

// One button of the window with its command. The order of fields is the order of the arguments,
// and command is a reference, so it must name an object that lives as long as the table.
struct Page_GMAssistant::Function {
  std::string panel, button;
  const GMCommand& command;
  std::vector<std::string> fields;                  // names of the input fields for the arguments
  bool (*exists)(const std::string& id) = nullptr;  // checks that the first argument is a known id; null: no check
  std::string_view missing;
};

// The exists check looks at the first argument alone, so where an id and a number are asked for,
// the id's field comes first. Entries in Tran_General don't list the general: submit adds that
// argument itself.
const Page_GMAssistant::Function Page_GMAssistant::functions[]{
    {"Tran_Player", "Btn_Dengji", ModifyLevel, {"Ipt_Dengji"}},
    {"Tran_Player", "Btn_JunZhi", ModifyOfficial, {"Ipt_JunZhi"}},
    {"Tran_Player", "Btn_JiNeng", ModifyWarriorSkillSkill},
    {"Tran_Player", "Btn_TianFu", ModifyTianFu},
    {"Tran_Player", "Btn_ZhuangBei", ModifyZhuangBei, {"Ipt_ZhuangBei"}},

    {"Tran_General", "Btn_GeneralDengji", ModifyWarriorLevel, {"Ipt_GeneralDengji"}},
    {"Tran_General", "Btn_JingYingWuJiang", ModifyWarriorElite},
    {"Tran_General", "Btn_ManZiZhi", ModifyWarriorManZiZhi},
    {"Tran_General", "Btn_ManShouMing", ModifyWarriorManShouMing},
    {"Tran_General", "Btn_WuJiangZhuangBei", ModifyWarriorZhuangBei, {"Ipt_WuJiangZhuangBei"}},

    {"Tran_Soldier", "Btn_Soldier", ModifyArmyPower},

    {"Tran_ResourceGoods", "Btn_GetTang", ModifySugar},
    {"Tran_ResourceGoods", "Btn_RGZhiYuan", ModifyResouce},
    {"Tran_ResourceGoods", "Btn_RGjunpainum", ModyfyPlayerJunPai, {"Ipt_junpainum"}},
    {"Tran_ResourceGoods", "Btn_GetWuPing", ModifyGetWoods, {"Ipt_GetWuPingID", "Ipt_GetWuPingNum"}, isItem, noItem},
    {"Tran_ResourceGoods", "Btn_GetZhuangBei", ModifyGetZhuangBei, {"Ipt_GetZhuangBeiID"}},
    {"Tran_ResourceGoods", "Btn_GetWuJiang", ModifyGetWarrior, {"Ipt_GetWuJiangID"}, isGeneral, "武将ID不存在!"},

    {"Tran_FengDi", "Btn_FDJianZhuquanMan", ModifyJianZhuQuanMan_FengD},
    {"Tran_FengDi", "Btn_FDWuCD", ModifyOffCD_FengD},
    {"Tran_FengDi", "Btn_FDWuXiaoHao", ModifyOffXiaoHao_FengD},
    {"Tran_FuCheng", "Btn_FCJianZhuquanMan", ModifyJiangZhuQuanMan_FuC},
    {"Tran_FuCheng", "Btn_FCWuCD", ModifyOffCD_FuC},
    {"Tran_FuCheng", "Btn_FCWuXiaoHao", ModifyOffXiaoHao_FuC},

    {"Tran_GMA_Fighting", "Btn_DiTuMiaoSha", ModifyDiTuMiaoSha},
    {"Tran_GMA_Fighting", "Btn_JiNengWuCD", ModifySkillOffCD},
    {"Tran_GMA_Fighting", "Btn_ShouShangTiaoZheng", ModifyShouShangTiaoZheng, {"Ipt_ShouShangTiaoZheng"}},
    {"Tran_GMA_Fighting", "Btn_ShangHaiTiaoZheng", ModifyShangHaiTiaoZheng, {"Ipt_ShangHaiTiaoZheng"}},

    {"Tran_GMA_SystemFunc", "Btn_RiChangRengWu", ModifyRiChangWanCheng},
    {"Tran_GMA_SystemFunc", "Btn_JuQingRengWu", ModifyJuQingWanCheng, {"Ipt_JuQingRengWuID"}},

    {"Tran_GMA_AddProp", "Btn_Add_WuPing", ModifyGetWoods_DaoJ, {"Ipt_Add_WuPingID", "Ipt_Add_WuPingNum"}, isItem, noItem},
    {"Tran_GMA_AddProp", "Btn_Add_ZhuangBei", ModifyGetZhuangBei_DaoJ, {"Ipt_Add_ZhuangBeiID"}},
    {"Tran_GMA_AddProp", "Btn_Add_WuJiang", ModifyGetWarrior_DaoJ, {"Ipt_Add_WuJiangID"}, isGeneral, "武将ID不存在！"},

    {"Tran_GM_RightControl", "Btn_ChangePlayerFu", ModefyChangePlayerFu, {"Ipt_changeFu"}},
};

// Joins the panel and the name into a path, such as Tran_Player/Btn_Dengji, for the button and for
// each field.
Page_GMAssistant::Form::Form(UIBase* screen, const Function& function)
    : function(function), button(screen, function.panel + "/" + function.button) {
  for (const auto& field : function.fields) fields.emplace_back(screen, function.panel + "/" + field);
}

// panels_ gets the order of groups, so that an index from the list fits both.
Page_GMAssistant::Page_GMAssistant() {
  for (const auto& group : groups) panels_.emplace_back(this, group.panel);
  for (const auto& function : functions) forms_.emplace_back(this, function);
}

void Page_GMAssistant::OnLoadedUIObj() {
  groups_.show(int(std::size(groups)), [this](SolGMAssistantItem& row, int index) {
    row.Txt_GMAssistantItemtext.show(std::string(groups[index].name));
    setOnClick([this, index] { choose(std::size_t(index)); }, row.node());
  });
  // The handlers keep a reference to their form, so forms_ must not change after the constructor.
  for (const auto& form : forms_) setOnClick([this, &form] { submit(form); }, form.button);
  setOnClick(closer(), Btn_ClosePageGMA);
  setOnClick([] { prompt("功能ID策划中……"); }, Btn_SysFunc);
  setOnClick(
      [this] {
        // The first entry is no rank, so 0 runs no command and the others move down by one: entry
        // 2, 布衣零级, is passed as 1 and entry 13, 国王, as 12.
        if (const int chosen = Drop_PlayerPositions->value(); chosen > 0) ModifyPlayerPositions({std::to_string(chosen - 1)});
      },
      Btn_PlayerPositions);
  Drop_PlayerPositions->setOptions(eplayer_positions);

  listen<GeneralsChanged>([this] { listGenerals(); });
  listen<G2C_Debug_Cmd>([this] {
    Txt_SucceedTiShi.show(std::string(nameOf(EProtocolResult::成功)));
    flash(Tran_Succeed, 0.5);
  });
  // Comes last because it colours the rows that groups_.show has filled with their names.
  choose(0);
}

void Page_GMAssistant::choose(std::size_t group) {
  for (std::size_t i = 0; i < panels_.size(); ++i) panels_[i].setActive(i == group);
  // Rows are recognised by their text. After choose(1), the row 玩家武将 keeps its colour and the
  // other nine turn grey.
  groups_.each([&](SolGMAssistantItem& row) {
    ChangeSpriteToGray(*row.Img_GMAssistantItembg, row.Txt_GMAssistantItemtext->text() != groups[group].name);
  });
  listGenerals();
}

// Fills generals_ and the options of the list in the same order, so that submit can turn the
// chosen position into an id. The id in the label tells generals of the same name apart.
void Page_GMAssistant::listGenerals() {
  generals_.clear();
  std::vector<std::string> names;
  for (const auto& general : UserDataManagerClient::GetWarriorData()) {
    generals_.push_back(general->Id);
    names.push_back(LanguageManager::GetTextByKey(general->MarkName) + std::to_string(general->Id));
  }
  Drop_WuJiangList->setOptions(std::move(names));
}

void Page_GMAssistant::submit(const Form& form) {
  GMCommand::Arguments arguments;
  for (const auto& field : form.fields) arguments.push_back(field->text());
  // A form without fields passes this check and the next, since there is nothing to object to.
  if (std::ranges::any_of(arguments, &std::string::empty)) return flash(Tran_InputNullPrompt, 1);
  if (!std::ranges::all_of(arguments, isNumber)) return flash(Tran_InputErrorPrompt, 1);

  const auto& function = form.function;
  if (function.exists && !function.exists(arguments.front())) return prompt(function.missing);
  // Added after the checks, so those see just what was typed. Level 30 for general 17 becomes the
  // arguments 17 and 30; without generals, the first one is an empty text and the list isn't read.
  if (function.panel == "Tran_General")
    arguments.insert(arguments.begin(),
                     generals_.empty() ? "" : std::to_string(generals_[std::size_t(Drop_WuJiangList->value())]));
  function.command(arguments);
}

// The notice is captured by reference, so it has to be a member of the window and not a temporary.
void Page_GMAssistant::flash(const Tran& notice, double seconds) {
  notice.setActive(true);
  delay(seconds, [&notice] { notice.setActive(false); });
}
