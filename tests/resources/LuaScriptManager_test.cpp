/*
 * Runs Lua scripts inside the app and checks what they may do: read and change C++ objects,
 * replace functions with hotfix, exchange events and open screens. A test calls Init, then runs a
 * script whose own asserts check the Lua side, and afterwards checks the C++ side or reads a
 * global of the script with evaluate. Pages open and timers run over several frames, so tests call
 * frames before they look at the outcome. Some managers are single shared objects, so some tests
 * undo their changes at the end.
 */
#include "resources/LuaScriptManager.h"

#include <fstream>

#include "app/MessageDispatcher.h"
#include "app_fixture.h"
#include "battle/lineup/Page_PreBattle.h"
#include "data/next_price.h"
#include "data/number_texts.h"
#include "engine/input.h"
#include "engine/script/stack.h"
#include "engine/ui/button.h"
#include "engine/ui/text.h"
#include "net/NetWrapper.h"
#include "protocol/core/ItemRecords.h"
#include "stores/MapCities.h"
#include "stores/PreBattleData.h"
#include "stores/TaskCenter.h"
#include "ui/Page_popUp.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

namespace {

class Scripts : public WithApp {
protected:
  LuaScriptManager& lua = MainManager::Lua();

  // Assigns the expression to the global answer and reads that from the top of the Lua stack. Each
  // run is a chunk of its own, so the expression sees globals but not the locals of an earlier
  // script. That is why scripts below keep results such as heard or taps in globals.
  template <class T>
  T evaluate(const std::string& expression) {
    lua.mLuaEnv->run("answer = " + expression);
    lua_getglobal(lua.mLuaEnv->state(), "answer");
    return script::read<T>(lua.mLuaEnv->state(), -1);
  }
};

TEST_F(Scripts, RunPackagedModulesAndDesignTables) {
  lua.Init();
  lua.mLuaEnv->run("require 'Data/ConfigItem'");
  // The packaged table has texts as keys, whereas ConfigUtil.mConfigItemData, used below, is
  // indexed by the number.
  EXPECT_EQ(evaluate<int>("ConfigItem['69990301'].Id"), 69990301);
}

// Hotfixes can use the names listed below, so these names must keep existing.
TEST_F(Scripts, CanUseEveryManager) {
  lua.Init();
  // The loop collects the missing names first, so that one failure lists them all. The lines after
  // it check that writes reach the C++ objects: a second call of MagistrateManager.Instance() sees
  // the new SeverApprovePage, and ResetChargeId sets the 7 back to 0.
  lua.mLuaEnv->run(R"(
    local missing = {}
    for name in string.gmatch([[
        BattleManager BattleServerManager BoonsManager BourseManager BuffManager BundleDependManager BundlePrefabManager CityManager
        ClanDataManager ClanManager Com_ScrollComponent CommonTool ConfigUtil DispatcherName DisplayActorManager EffectManager
        ExileArmyManager GameConfigManager GameGotoManager GameMsgHandler GameSceneManager GuideManager KingdomBattleManager
        LanguageManager LoginMsgHanler MagistrateManager MainManager ManagerName MessageDispatcher Message MetroManager MusicManager
        Network NetWrapper NetBitStreamLua ObjectPoolManager OpenUIManager PvXManager ReconnetManager ResourceManager
        ScrambleManager SDKManager SkillManager SyncManager TaskCenter TextColorManager UIDataManager UIModelManager UIManager
        UserDataManagerClient UserDataManagerGM UserDataManagerServer Util WorldMapManager IMManager LuaScriptHelper
        LuaScriptManager ButtonType AwardType Netconnect DataIndex]], "%S+") do
      if not _G[name] then table.insert(missing, name) end
    end
    missing = table.concat(missing, " ")
    assert(missing == "", missing)
    assert(DispatcherName.LoginScene.InitPrefebPos == "InitPrefebPos")
    local pages = MagistrateManager.Instance()
    pages.SeverApprovePage = pages.SeverMemeberPage + 2
    assert(MagistrateManager.Instance().SeverApprovePage == 3)
    UIDataManager.ChargeId = UIDataManager.ChargeId + 7
    assert(UIDataManager.ChargeId == 7)
    UIDataManager.ResetChargeId()
    assert(UIDataManager.ChargeId == 0)
    local handlers = 0  -- they are there before any server is
    for _, each in ipairs(operations()) do
      if each.name == "GameMsgHandler._receiveClanDetails" or each.name == "LoginMsgHanler.ReceiveSDKLoginMsg" then
        handlers = handlers + 1
      end
    end
    assert(handlers == 2)
    assert(ConfigUtil.mConfigItemData[69990301].Id == 69990301 and ConfigUtil.mConfigItemData[1] == nil)
    NetWrapper.mState = 4
    assert(NetWrapper.mState == 4 and NetWrapper.GetNetState() == 4))");
  EXPECT_EQ(NetWrapper::GetNetState(), EConnectState::ConnectState_Disconnect);
  // The state is static and would otherwise stay at 4 for later tests in this process.
  NetWrapper::SetNetState({});
}

TEST_F(Scripts, CreateObjectsByTheirTypeName) {
  lua.Init();
  // A type is found with a namespace in front, as in UISystem.PopUpData, or without one.
  // 7000000000 doesn't fit into 32 bits and must come back whole. For {id = 7} the comparison
  // holds only if the very same table comes back, since Lua compares tables by identity. Creation
  // fails with one message for an unknown type and another for a type that scripts can't create.
  lua.mLuaEnv->run(R"(
    local make = LuaScriptHelper
    local prompt = make.CreateClassInstance("UISystem.PopUpData")
    assert(prompt.mCanBack and prompt.commonIcon == 2 and prompt.Text == "")
    prompt.Text = "asked by a script"
    MainManager.UI():ShowPopUp(prompt)
    assert(make.GetTypeByName("System.Int32")() == 0 and make.GetTypeByName("print") == nil)
    local node = MainManager.UI():root()
    CommonTool.setTemporary(node, DataIndex.TWO, "kept")
    CommonTool.setTemporary(node, DataIndex.ONE, 7000000000)
    assert(CommonTool.getTemporary(node, DataIndex.TWO) == "kept" and CommonTool.getTemporary(node, DataIndex.ONE) == 7000000000)
    assert(CommonTool.getTemporary(node, DataIndex.FIVE) == nil)
    for _, value in ipairs{0.1, true, {id = 7}, print, node, ConfigUtil.mConfigItemData[69990301]} do
      CommonTool.setTemporary(node, DataIndex.ONE, value)
      assert(CommonTool.getTemporary(node, DataIndex.ONE) == value, tostring(value))
    end
    assert(#make.CreateListInstance("PopUpData") == 0 and next(make.MakeGenericListType(PopUpData)()) == nil)
    local made, why = pcall(make.CreateDictionaryInstance, "System.Int32", "Nothing")
    assert(not made and string.find(why, "there is no type Nothing"), why)
    made, why = pcall(make.CreateClassInstance, "UIManager")
    assert(not made and string.find(why, "can't create a UIManager"), why))");
  frames(3);
  EXPECT_EQ(MainManager::UI().GetTargetUI("Page_popUp")->mUIShowObj->findDeep("Txt_desc")->get<ui::Text>()->text(),
            "asked by a script");
}

TEST_F(Scripts, OpenPromptsWithAllArguments) {
  lua.Init();
  // The nils skip parameters in the middle, and the sixth argument must still arrive as the text
  // of Txt_Goenter.
  lua.mLuaEnv->run(R"(
    MainManager.UI():ShowPopUp("asks", nil, nil, function() end, function() end, "there")
    MainManager.UI():ShowPopUpShop("price", ePopUpType.TypeOKCancel, nil, nil, "title"))");
  frames(3);
  // Gives an empty text for a hidden control, whatever text it holds.
  const auto shown = [](const char* page, const char* control) {
    const auto* node = MainManager::UI().GetTargetUI(page)->mUIShowObj->findDeep(control);
    return node->active() ? node->get<ui::Text>()->text() : "";
  };
  EXPECT_EQ(shown("Page_popUp", "Txt_Goenter"), "there");
  EXPECT_EQ(shown("Page_popUp", "Txt_101"), "");
  EXPECT_EQ(shown("Page_popUpShop", "Txt_desc"), "price");
  EXPECT_EQ(shown("Page_popUpShop", "Txt_title"), "title");

  // prompted() returns the request that is open now, and the two calls show it once more. It must
  // not end up covering itself: its Covered has to remain the first prompt, "asks".
  lua.mLuaEnv->run(R"(
    MainManager.UI():ShowPopUp("covers it")
    MainManager.UI():ShowPopUp(MainManager.UI():prompted())
    MainManager.UI():ShowPopUpShop(MainManager.UI():prompted()))");
  frames(3);
  EXPECT_EQ(shown("Page_popUp", "Txt_desc"), "covers it");
  const auto covered = MainManager::UI().GetTargetUI<Page_popUpShop>()->request().Covered;
  EXPECT_EQ(covered ? covered->Text : "", "asks");

  // prompted() gives the script the request itself and not a copy, so the page's request gets the
  // new function too.
  lua.mLuaEnv->run("MainManager.UI():prompted().OKButtonClick = function() answered = true end");
  MainManager::UI().GetTargetUI<Page_popUp>()->request().OKButtonClick();
  EXPECT_TRUE(evaluate<bool>("answered"));
}

TEST_F(Scripts, PassTheNumber0AsFalse) {
  lua.Init();
  // In Lua just nil and false count as false, so a 0 would be true there. Reading a bool follows
  // C++ instead.
  EXPECT_FALSE(evaluate<bool>("0"));
  EXPECT_TRUE(evaluate<bool>("1"));
}

TEST_F(Scripts, ReadTasksAndTheirOwnDesignTables) {
  lua.Init();
  TaskCenter::Instance().MainTask[7].title = "build";
  // require looks into package.preload before it searches for files, so the script's own
  // ConfigDrop is used. Its key is the text "5", but ConfigUtil finds the entry under the number
  // 5.
  lua.mLuaEnv->run(R"(
    assert(TaskCenter.Instance().MainTask[7].title == "build")
    package.preload["Data/ConfigDrop"] = function() ConfigDrop = {["5"] = {Id = 5}} end
    assert(ConfigUtil.mConfigDropData[5].Id == 5 and ConfigDrop))");
}

TEST_F(Scripts, CanOpenTheirOwnScreens) {
  lua.Init();
  // OpenUIInLua takes two functions: the first fills the page, which GetTargetUI can already find
  // by then, and the second runs when the page is closed.
  lua.mLuaEnv->run(R"(
    taps, closed = 0, false
    local ui = MainManager.UI()
    ui:OpenUIInLua("Page_popUp", 4000, function()
      local page = ui:GetTargetUI("Page_popUp")
      page.Txt_desc:setText("written by a script")
      page.Btn_OK_3:onClick(function() taps = taps + 1 end)
    end, function() closed = true end))");
  frames(3);
  const auto& page = *MainManager::UI().GetTargetUI("Page_popUp");
  EXPECT_EQ(page.mUIShowObj->findDeep("Txt_desc")->get<ui::Text>()->text(), "written by a script");
  page.mUIShowObj->findDeep("Btn_OK_3")->get<ui::Button>()->clicked();
  EXPECT_EQ(evaluate<int>("taps"), 1);
  MainManager::UI().CloseUI("Page_popUp");
  frames(10);
  EXPECT_TRUE(evaluate<bool>("closed"));
}

TEST_F(Scripts, ChangeScreensWithTheNamesOfTheCppCode) {
  lua.Init();
  MainManager::UI().ShowPopUp("asks");
  frames(3);
  // Methods of controls work with a dot as well as with a colon. say formats its text as
  // Util::StringFormat does. The event is sent and heard inside the script, before the click that
  // follows in C++, hence "5tap " although the click handler was added first.
  lua.mLuaEnv->run(R"(
    heard = ""
    page = MainManager.UI():GetTargetUI("Page_popUp")
    page.Txt_desc.say("Chapter_next", 7)
    page.Btn_OK_3.setInteractable(false)
    assert(page.Btn_OK_3.node().activeSelf() and not page.Btn_OK_3.interactable() and #page.Btn_OK_3.children() > 0)
    page:setOnClick(function() heard = heard .. "tap " end, page.Btn_OK_3)
    page:listen(DispatcherName.SceneSwitchEvent, function(data) heard = heard .. tostring(data) end)
    MessageDispatcher.SendMessage(DispatcherName.SceneSwitchEvent, 5)
    assert(lord().Puid == 0 and lordMisc().TitleId == 0))");
  const auto& shown = *MainManager::UI().GetTargetUI("Page_popUp")->mUIShowObj;
  EXPECT_EQ(shown.findDeep("Txt_desc")->get<ui::Text>()->text(), Util::StringFormat("Chapter_next", 7));
  // setInteractable(false) has switched the button off, yet a function added with setOnClick still
  // hears this click.
  input().execute(*shown.findDeep("Btn_OK_3"), ui::PointerEvent::Kind::Click);
  EXPECT_EQ(evaluate<std::string>("heard"), "5tap ");
}

TEST_F(Scripts, SendAnyValueWithAnEvent) {
  lua.Init();
  std::string heard, logged;
  // The lambda refers to a local variable, so it has to be taken off again before the test
  // returns.
  logs::listen([&](const logs::Entry& entry) {
    if (entry.kind == logs::Kind::Error) logged += entry.text + "\n";
  });
  Scope scope;
  // get returns null if the message holds another type, and the listener then stays silent, so
  // listeners for different types can share one event. describe is copied into the inner lambda
  // because that lives on after this call. The callers' unary plus turns their lambdas into
  // function pointers, from which T can be deduced.
  const auto listen = [&]<class T>(std::string_view event, std::string (*describe)(const T&)) {
    MessageDispatcher::AddListener(scope, event, [&heard, describe](const Message& message) {
      if (const auto* value = message.get<T>()) heard += describe(*value) + " ";
    });
  };
  listen(
      "number", +[](const std::int64_t& number) { return std::to_string(number); });
  listen(
      "struct or list", +[](const CLS_AwardItem& award) { return std::to_string(award.Count); });
  listen(
      "struct or list", +[](const std::vector<CLS_AwardItem>& awards) { return std::to_string(awards.size()); });
  // A script's listener gets the very value that was sent, which rawequal checks. For C++
  // listeners the value must convert to a type they read: 5000000000 needs 64 bits, and a single
  // award reaches the listener for one award but not the one for lists. The last three calls send
  // unsuitable values.
  lua.mLuaEnv->run(R"(
    DispatcherName.own = "own"
    local got
    local function hear(message) got = message.Data end
    MessageDispatcher.AddListener("own", hear)
    for _, value in ipairs{{guests = 3}, 5000000000, 0.1, hear, PopUpData(), MainManager.UI()} do
      MessageDispatcher.SendMessage("own", value)
      assert(rawequal(got, value))
    end
    local award = CLS_AwardItem()
    award.Count = 5000000000
    MessageDispatcher.SendMessage("number", award.Count)
    MessageDispatcher.SendMessage("struct or list", award)
    MessageDispatcher.SendMessage("number", award)
    MessageDispatcher.SendMessage("struct or list", PopUpData())
    MessageDispatcher.SendMessage("struct or list", "text"))");
  logs::listen({});
  EXPECT_EQ(heard, "5000000000 5000000000 ");
  // The numbers after chunk are lines of the script, counted from the empty one behind the opening
  // bracket, so a line added to the script shifts them.
  EXPECT_EQ(logged,
            "chunk:14: the data of number must be a number\n"
            "chunk:15: the data of struct or list must be a vector<CLS_AwardItem>\n"
            "chunk:16: the data of struct or list must be a vector<CLS_AwardItem>\n");
}

TEST_F(Scripts, HearAnswersUnderTheirMessageName) {
  lua.Init();
  lua.mLuaEnv->run(R"(
    heard = ""
    function hear(message) heard = heard .. message.Type .. message.Data .. " " end
    MessageDispatcher.AddListener("G2C_Shop_List", hear))");
  // The event for this answer has another name than the message. The script listens under the
  // message name and still hears it, and message.Type gives back the name that the script used.
  const auto event = MessageDispatcher::EventOf("G2C_Shop_List");
  EXPECT_NE(event, "G2C_Shop_List");
  MessageDispatcher::SendMessage(event, 1);
  lua.mLuaEnv->run(R"(
    MessageDispatcher.SendMessage("G2C_Shop_List", 2)
    MessageDispatcher.RemoveListener("G2C_Shop_List", hear)
    MessageDispatcher.SendMessage("G2C_Shop_List", 3))");
  EXPECT_EQ(evaluate<std::string>("heard"), "G2C_Shop_List1 G2C_Shop_List2 ");
}

TEST_F(Scripts, UseColoursAndPositions) {
  lua.Init();
  MainManager::UI().ShowPopUp("asks");
  frames(3);
  // A position may leave out z, and an empty table stands for zero, but {30, 40} and {X = 30, Y =
  // 40} are refused, and so is a colour without a. HexToColor's result is refused too: its parts
  // run from 0 to 1, while setColor takes 0 to 255. After the refusals the old position and colour
  // must still be there. Fields may also come from a metatable.
  lua.mLuaEnv->run(R"(
    local text = MainManager.UI():GetTargetUI("Page_popUp").Txt_desc
    text:setColor({r = 255, g = 0, b = 0, a = 255})
    assert(text:color().r == 255 and text:color().g == 0)
    text:setPosition({x = 1, y = 2})
    local function refuses(name, ...)
      local done, why = pcall(text[name], ...)
      assert(not done and why:find("must be a table, such as"), name)
    end
    refuses("setPosition", 30, 40, 0) refuses("setPosition", {30, 40}) refuses("setPosition")
    refuses("setSize", 30, 40) refuses("setScale", 2)
    refuses("setColor", 255, 0, 0) refuses("setColor", "red") refuses("setColor", MathAssist.HexToColor("#FF0000"))
    assert(not pcall(TweenHelper.ExecuteTween, ETweenType.LocalMove, text, {30, 40, 0}, 0.1))
    refuses("setPosition", {X = 30, Y = 40}) refuses("setPosition", text) refuses("setColor", {r = 255, g = 0, b = 0})
    assert(text:position().x == 1 and text:position().y == 2 and text:color().r == 255)
    text:setPosition(setmetatable({}, {__index = {x = 3}}))
    assert(text:position().x == 3)
    text:setPosition({})
    assert(text:position().x == 0)
    MainManager.OpenUI():OpenStoryLine(0))");  // older updates may pass any value for an empty struct
}

TEST_F(Scripts, CanUseAPartsScreenAndFreeFunctions) {
  lua.Init();
  // GeneralHead is a part of a page, and the hotfix keeps its screen to compare it later with the
  // page itself. The hotfix has to be in place before OpenUI, as load runs while the page opens.
  // original() runs the function that was replaced. prompt is a free function, and
  // Page_HurryTemplate below shows that it ran.
  lua.mLuaEnv->run(R"(
    hotfix("GeneralHead.load", function(self) original() screen = self.screen end)
    MainManager.UI():OpenUI("Page_General", EUIOderType.SupUI)
    prompt("said by a script")
    assert(not BundleDependManager.IsPublicAsset("icons")))");
  frames(3);
  EXPECT_TRUE(evaluate<bool>("screen ~= nil and screen == MainManager.UI():GetTargetUI('Page_General')"));
  EXPECT_TRUE(MainManager::UI().GetTargetUI("Page_HurryTemplate", false));
}

TEST_F(Scripts, FindAControlThatIsSharedByItsCurrentName) {
  lua.Init();
  MainManager::UI().OpenUI("Page_Bourse", EUIOderType::SupUI);
  frames(3);
  lua.mLuaEnv->run("exchange = MainManager.UI():GetTargetUI('Page_Bourse')");
  // One control has two names here, and the name that it doesn't go by at the moment reads as nil.
  EXPECT_TRUE(evaluate<bool>("exchange.Btn_Buy_Confirm ~= nil and exchange.Btn_Sold_Confirm == nil"));
}

TEST_F(Scripts, HotfixesAndListenersEndWhenScriptsAreReloaded) {
  lua.Init();
  // UI_Refresh_Event holds the name "Refresh", so the first listener hears what is sent under that
  // text. never is removed before anything is sent.
  lua.mLuaEnv->run(R"(
    heard = ""
    MessageDispatcher.AddListener(DispatcherName.UI_Refresh_Event, function(message)
      heard = heard .. message.Type .. tostring(message.Data)
    end)
    local function never() heard = "never" end
    MessageDispatcher.AddListener("Refresh", never)
    MessageDispatcher.RemoveListener("Refresh", never)
    MessageDispatcher.SendMessage("Refresh", "text")
    hotfix("UIDataManager.LargeNumbers", function(number) return "mended" end)
    hotfix("WorldMapManager.IscCould", function(city) return city == 5 end)  -- the earlier name of MapCities.IscCould
    assert(ButtonType.green3 == 3 and Netconnect.CDN == 5 and ButtonType[""] == nil))");
  MessageDispatcher::SendMessage("Refresh", 7);
  // C++ callers get the script's answer too, since a hotfix replaces the function itself and not
  // just its Lua name.
  EXPECT_EQ(UIDataManager::LargeNumbers(5), "mended");
  EXPECT_TRUE(mapCities().IscCould(5));
  // ReInit drops the hotfixes and listeners but not the globals: heard can still be read below,
  // and the 8 isn't in it.
  lua.ReInit();
  EXPECT_EQ(UIDataManager::LargeNumbers(5), "5");
  EXPECT_FALSE(mapCities().IscCould(5));
  MessageDispatcher::SendMessage("Refresh", 8);
  EXPECT_EQ(evaluate<std::string>("heard"), "RefreshtextRefresh7");
}

TEST_F(Scripts, UseFieldsFunctionsAndEnumeratorsLikeCppCode) {
  lua.Init();
  const auto general = std::make_shared<CLS_WarriorInfo>();
  general->Id = 7;
  PreBattleData::Instance().mWarriorBagList = {general};
  // Lua counts from 1, so mWarriorBagList[1] is the C++ list's first entry. It is the same object
  // as general, not a copy: 经验 has the value 3, and 3 + 9 gives the Level 12 checked below. A
  // static function can be called with a colon or a dot. The new nextPrice takes one parameter,
  // and Lua drops the other two arguments.
  lua.mLuaEnv->run(R"(
    local line, general = PreBattleData.Instance(), PreBattleData.Instance().mWarriorBagList[1]
    general.Level = EAwardType["经验"] + 9
    assert(line:GetIndex(general, false) == 0 and line:areaOf(general) == EWarriorAction.Bag)
    assert(line:GetUnlockBackupNum() == PreBattleData.GetUnlockBackupNum())  -- a static one
    assert(math.type(UIDataManager.constant(EGlobalId["世界聊天等级限制"])) == "integer")
    hotfix("next_price.nextPrice", function(bought) return bought * 2 end)
    hotfix("Page_PreBattle.OmitMillion", function() while true do end end)
    local done, why = pcall(UIDataManager.LargeNumbers, "many")
    assert(not done and string.find(why, "argument 1 must be a number"), why))");
  EXPECT_EQ(general->Level, 12);
  EXPECT_EQ(nextPrice(4, nullptr, nullptr), 8);
  EXPECT_EQ(Page_PreBattle::OmitMillion(5), "5") << "the C++ code runs if a hotfix doesn't end";
  // PreBattleData is a shared object, so the general is taken out again for later tests.
  PreBattleData::Instance().mWarriorBagList.clear();
}

TEST_F(Scripts, MayOmitArgumentsWithDefaultValues) {
  lua.Init();
  // The hotfix records its arguments and doesn't call the original. sent shows that the three
  // omitted arguments were filled in as 0 before the hotfix ran. In the same way,
  // getTextColorString uses ffffff if no colour is given.
  lua.mLuaEnv->run(R"(
    hotfix("GameMsgHandler.SendRecruitSpeedup", function(...) sent = table.concat({...}, " ") end)
    GameMsgHandler.SendRecruitSpeedup(3)
    assert(sent == "3 0 0 0", sent)
    local node = MainManager.UI():root()
    CommonTool.Reset(node, {x = 1, y = 0, z = 0})
    assert(node:scale().x == 1 and node:position().x == 1)
    assert(UIBase.getTextColorString("text") == "<color=#ffffff>text</color>")
    local general = ConfigUtil.mConfigWarriorData[3001]
    assert(general.IsMaterial == 0 and general.Name ~= "" and ConfigUtil.mConfigItemData[69990301].Icon2 == ""))");
}

TEST_F(Scripts, CanCallHelpersWithTheirOldArguments) {
  lua.Init();
  // Arguments between the delay and the function are handed to the function, so the second
  // DelayCall gives abcd. If the function comes first, the text after it is a tag, by which
  // KillTimer cancels the call. SetCombatProperty leaves an existing value alone, so 1 keeps 2.5,
  // while 2 is new and its 7.9 is cut to 7 as an int. In SpeedTurnString, 15 has passed the second
  // limit, 10, which gives "fast".
  lua.mLuaEnv->run(R"(
    heard = ""
    local function hear(...) heard = heard .. table.concat({...}) .. " " end
    Util.DelayCall(0.01, "a", hear) Util.DelayCall(0.02, "a", "b", "c", "d", hear)
    Util.DelayCall(0.01, hear, "tag") Util.KillTimer("tag")
    assert(Util.CreateTimer(0.03, "timer", hear) ~= Util.CreateTimer(0.04, function() hear("plain") end))
    Util.Clear() Util.ClearMemory() Util.CallAction() Util.CallAction(function() hear("called") end)

    local attributes = {[1] = 2.5}
    Util.SetCombatProperty(1, attributes, 9) Util.SetCombatProperty(2, attributes, 7.9)
    assert(Util.GetCombatProperty(1, attributes) == 2.5 and Util.GetCombatPropertyInt(2, attributes) == 7)

    local half = MathAssist.HexToColor("#FF000080")
    assert(half.r == 1 and half.g == 0 and math.abs(half.a - 0.5) < 0.01)
    assert(MathAssist.LineIntersectRect({x = 0, y = 2}, {x = 2, y = 2}, {x = 1, y = 1, width = 4, height = 2}))
    assert(UIDataManager.SpeedTurnString({"slow", "fast"}, {"0", "10"}, 15) == "fast")
    assert(ClanManager.Instance().GetStateDic(1) and not ClanManager.Instance().GetStateDic(999))
    local reconnet = MainManager.Reconnet()
    assert(reconnet.mIsInGame == false and reconnet.isReConnet == false and reconnet.isKickOff == false)

    local node = MainManager.UI():root():children()[1]
    assert(TweenHelper.ExecuteTween(ETweenType.LocalMove, node, {x = 5, y = 0, z = 0}, 0.05, Ease.Linear, function() hear("there") end))
    assert(not TweenHelper.ExecuteTween(ETweenType.LocalMoveX, node, {x = 5, y = 0, z = 0}, 0.05))
    TweenHelper.PauseAll() TweenHelper.UnPauseAll())");  // no C++ code calls these two
  frames(20);
  // CallAction runs its function at once, so called comes first. The others follow by their delays
  // of 0.01 to 0.05 seconds, which shows that Util.Clear leaves waiting timers alone.
  EXPECT_EQ(evaluate<std::string>("heard"), "called a abcd timer plain there ");
}

TEST_F(Scripts, MisspeltNamesAreLogged) {
  lua.Init();
  std::string logged;
  logs::listen([&](const logs::Entry& entry) { logged += entry.text + "\n"; });
  // A misspelt name gives nil and an entry in the log instead of an error, so the script runs on
  // to its end. The last three listeners use known names, namely an event, a message and a field
  // of DispatcherName, and must leave no entry.
  lua.mLuaEnv->run(R"(
    local item, prompt = ConfigUtil.mConfigItemData[69990301], PopUpData()
    assert(not item.Nmae)
    item.Icno = "icon"
    assert(not prompt.Txet)
    prompt.Tetx = "text"
    assert(not EAwardType.Silvre)
    assert(not PreBattleData.Instance().mWarriorBagLits)
    assert(not DispatcherName.LordChangd)
    MessageDispatcher.AddListener("LordChangd", print)
    MessageDispatcher.AddListener("LordChanged", print)
    MessageDispatcher.AddListener("G2C_Mail_List", print)
    MessageDispatcher.AddListener(DispatcherName.SceneSwitchEvent, print))");
  logs::listen({});
  EXPECT_EQ(logged,
            "chunk:3: ConfigItem has no field Nmae\n"
            "chunk:4: ConfigItem has no field Icno\n"
            "chunk:5: PopUpData has no field Txet\n"
            "chunk:6: PopUpData has no field Tetx\n"
            "chunk:7: EAwardType has no value Silvre\n"
            "chunk:8: PreBattleData has no field or operation mWarriorBagLits\n"
            "chunk:9: DispatcherName has no field or operation LordChangd\n"
            "chunk:10: there is no event LordChangd\n");
}

TEST_F(Scripts, WriteAndReadMessages) {
  lua.Init();
  // The first five values stand where a message's header has its fields: the id, two more bytes,
  // two numbers of eight bytes and a text. The id 12345 leads the message to the handler
  // registered for it. The bool and the float are the message's own content.
  lua.mLuaEnv->run(R"(
    NetWrapper.RegisterMsgHandler(12345, function(body) received = body end)
    local message = NetBitStreamLua()
    message:WriteUShort(12345) message:WriteShort(0) message:WriteLong(1) message:WriteLong(-2)
    message:WriteString("名") message:WriteBool(true) message:WriteFloat(0.5)
    sent = message:WriteEnd())");
  NetBitStream message;
  // The type of an argument decides how many bytes are written, hence the explicit types in the
  // call. The fold writes them from left to right.
  const auto write = [&](auto... values) { (message.Write(values), ...); };
  write(std::uint16_t(12345), std::int16_t(0), std::int64_t(1), std::int64_t(-2), std::string("名"), true, 0.5f);
  NetWrapper::ExcuteMessage(message.body());
  EXPECT_TRUE(evaluate<bool>("received == sent"));
}

TEST_F(Scripts, FillListsOfAnyLength) {
  lua.Init();
  // The first function gives the row for a slot, and the second is told which entry the slot
  // shows. Slots count from 0 and Lua tables from 1, hence slot + 1. A slot keeps its row, so the
  // button is copied once for each slot.
  lua.mLuaEnv->run(R"(
    rows, last = {}, 0
    local ui = MainManager.UI()
    ui:OpenUIInLua("Page_popUp", 4000, function()
      local page = ui:GetTargetUI("Page_popUp")
      local list = ui:CreateScrollComponent("Com_ScrollComponent", page)
      list:SetScroll(page.Txt_desc, 1000, function(slot)
        rows[slot + 1] = rows[slot + 1] or Util.CopyObj(page.Btn_OK_3)
        return rows[slot + 1]
      end, function(slot, entry) last = math.max(last, entry) end, 100, 50, 1)
      list:MoveIconToIndex(500)
    end))");
  frames(60);
  // Rows are reused while scrolling: 1000 entries need fewer than 20 rows, although entry 500 has
  // been reached.
  EXPECT_LT(evaluate<int>("#rows"), 20);
  EXPECT_GE(evaluate<int>("last"), 500);
}

TEST_F(Scripts, ShareTemplatesAndTheirDependencies) {
  lua.Init();
  // InitPrefab returns true for the first request of a page and false for the next. Requests wait
  // until SetPrefab and are then answered in order, a later one at once, which gives A1A2A3; the
  // second passes no function, so the first one's is used. icons outlives the release of Page_A
  // because AssetAddRef has noted Page_B as a user too, and is unloaded when Page_B releases it. A
  // bundle without content answers the waiting requests with nil, and its page is forgotten.
  lua.mLuaEnv->run(R"(
    local kind, heard = 3, {}
    local function hear(prefab, logic) table.insert(heard, tostring(prefab) .. logic) end
    local function bundle(content)
      return {LoadAsset = function() return content end, Unload = function(self, all) self.unloaded = all end}
    end
    local atlas = bundle("atlas")
    assert(BundleDependManager.InitDependAsset("icons", kind) and not BundleDependManager.InitDependAsset("icons", kind))
    BundleDependManager.SetDependAsset("icons", "atlas", atlas, "Page_A", kind)

    assert(BundlePrefabManager.InitPrefab("Page_A", kind, hear, "1"))
    assert(not BundlePrefabManager.InitPrefab("Page_A", kind, nil, "2"))
    BundlePrefabManager.SetPrefab("Page_A", kind, bundle("A"), {"icons"})
    BundlePrefabManager.InitPrefab("Page_A", kind, hear, "3")
    assert(table.concat(heard) == "A1A2A3" and BundlePrefabManager.IsAllDependentReady("Page_A", kind))

    BundlePrefabManager.InitPrefab("Page_B", kind, hear, "4")
    BundlePrefabManager.InitPrefab("Page_B", kind, hear, "5")
    BundleDependManager.AssetAddRef("icons", "Page_B", kind)
    BundlePrefabManager.Release("Page_A", kind)
    assert(atlas.unloaded == nil and BundleDependManager.IsLoaded("icons", kind))
    BundlePrefabManager.SetPrefab("Page_B", kind, bundle(nil), {"icons"})
    assert(table.concat(heard) == "A1A2A3nil4nil5" and not BundlePrefabManager.IsExist("Page_B", kind))
    BundleDependManager.Release("icons", "Page_B", kind)
    assert(atlas.unloaded and not BundleDependManager.IsExist("icons", kind))

    OpenBundle("Page_popUp", 0, function(opened) template = opened:LoadAsset("Page_popUp") end))");
  frames(2);
  EXPECT_TRUE(evaluate<Node*>("template"));
}

}  // namespace
