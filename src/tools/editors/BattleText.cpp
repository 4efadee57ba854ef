// Starts a battle without a server, between the generals that content/scenes/battleTest.xml describes.
#include "app/GameSceneManager.h"
#include "battle/control/BattleManager.h"
#include "engine/split.h"
#include "engine/world/authored_fields.h"

// The default 0 stays for each value that isn't set, and record() passes it on unchanged.
struct TestGeneral {
  int ID = 0, 武将ID = 0, 等级 = 0;
  std::string 技能列表;  // skill ids, such as "2|102"; the first is the normal attack
  int 攻击 = 0, 防御 = 0, 生命 = 0, 攻速 = 0, 移速 = 0, 攻距 = 0;
  int 命中 = 0, 闪避 = 0, 暴击 = 0, 韧性 = 0, 格挡 = 0, 破击 = 0, 暴击伤害 = 0, 格挡免伤 = 0;
};

class WarriorBattleText : public WithFields<TestGeneral> {
public:
  // Converts the fields into the record that a battle takes. 生命 is used twice, as the current
  // health and as the property 兵力, so the general starts with his full strength.
  CLS_WarriorInfo record() const {
    using Is = EPassiveType;
    constexpr int soldierAttack = 10, soldierHp = 100, angerEachSecond = 40;  // the scene file contains no values for these
    CLS_WarriorInfo general{.Id = ID, .ConfigId = 武将ID, .Level = 等级, .CurrentHp = 生命};
    // Keeps the order of the ids, because the first is the normal attack. "2|102" gives the skills
    // 2 and 102, both at level 1.
    for (const int skill : splitInts(技能列表, '|')) general.ListSkill.push_back({.SkillId = skill, .Level = 1});
    // Pairs each property with its value. Some names differ between the two sides: 闪避 fills 抵抗,
    // 暴击伤害 fills 暴伤 and 格挡免伤 fills 格免.
    const std::pair<Is, int> properties[]{{Is::攻击, 攻击},
                                          {Is::防御, 防御},
                                          {Is::兵力, 生命},
                                          {Is::攻速, 攻速},
                                          {Is::移速, 移速},
                                          {Is::攻距, 攻距},
                                          {Is::命中, 命中},
                                          {Is::抵抗, 闪避},
                                          {Is::暴击, 暴击},
                                          {Is::韧性, 韧性},
                                          {Is::暴伤, 暴击伤害},
                                          {Is::格挡, 格挡},
                                          {Is::破击, 破击},
                                          {Is::格免, 格挡免伤},
                                          {Is::士兵攻击, soldierAttack},
                                          {Is::士兵血量, soldierHp},
                                          {Is::怒气恢复, angerEachSecond}};
    // The property's enum value, as an int, is the key under which the battle data holds the
    // number.
    for (const auto& [type, value] : properties) general.CombatProperty[int(type)] = float(value);
    return general;
  }
};

// With the default Null no battle starts, because begin() accepts only GeneralsWar.
struct TestBattle {
  Battle::BattleType 关卡类型 = Battle::BattleType::Null;
};

// Starts the test battle. The child node 武将列表 contains the player's generals, and 敌人武将列表 the enemy's generals.
class BattleText : public WithFields<TestBattle> {
  void onStart() override { begin(); }

  // Collects the records of the generals below the named child node, in the order of the visit. A
  // missing child gives an empty list, not an error.
  std::vector<CLS_WarriorInfo> generals(std::string_view list) const {
    std::vector<CLS_WarriorInfo> found;
    if (Node* side = node().child(list))
      side->visit([&](Node& below) {
        if (const auto* general = below.get<WarriorBattleText>()) found.push_back(general->record());
      });
    return found;
  }

  // Runs as a coroutine, so onStart() returns while begin() still waits for the scene. The
  // generals are read after the wait.
  Task<> begin() {
    if (关卡类型 != Battle::BattleType::GeneralsWar) co_return;
    while (!MainManager::Scene().IsCanLoad()) co_await nextFrame();
    // The two sides are stored differently: the enemies as a plain list, the player's generals by
    // their position.
    BattleInitData data{.ListWarriorOther = generals("敌人武将列表")};
    // Positions count from 0 in the order of the scene's nodes, so three generals get 0, 1 and 2.
    // Reordering the nodes changes who stands where.
    for (int position = 0; const auto& general : generals("武将列表")) data.ListWarrior[position++] = general;
    BattleManager::EnterBattleScene(关卡类型, std::move(data));
  }
};

static const world::AuthoredFields<WarriorBattleText> general;
static const world::AuthoredFields<BattleText> texts;
