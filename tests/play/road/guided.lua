-- A new player follows the whole newcomers' guide, then the guides that start when he reaches certain levels.
local frame = "Img_Click_GuideNeedCheckThroughUI"
local pictures = 0
local function picture() pictures = pictures + 1 wait(0.4) screenshot("guide " .. pictures) end
local function reads(page, words)
  local said = page .. "/Txt_GuideContent"
  local last = os.time() + 60
  while not (shown(said) and text(said):find(words, 1, true)) do
    assert(os.time() < last, "the adviser doesn't say " .. words)
    wait(0.1)
  end
  picture() tap(page .. "/Img_BGone")
end
local function listens(words) reads("Page_NewbieGuide", words) end
local function tours(words) reads("Page_SystemGuide", words) end
local function obeys(tip) waitFor(tip, 60) picture() tap(frame) end

waitFor("Tran_Protocol", 60) tap("Tog_3") tap("Btn_PrtOK") tap("Btn_BeginGame")
tap("Ipt_Account") type("zhaoyun") tap("Btn_StartGame_LoginServer")
tap("Btn_CloseServerList") tap("Btn_StartGame_LoginGame")
tap("Btn_CreateTheRole", 30) tap("Tran_Su") tap("Btn_SureShosen") tap("Tran_Confirm/Btn_OK") tap("Btn_Skip", 30)

step("takes the gift")
listens("一路辛苦") listens("农田产粮")
waitFor("百姓为主公备下薄礼，点击收下") picture()
wait(2.2) startTouch(0.911, 0.813, 0.911, 0.813)  -- taps the frame's corner while the gift in the frame shakes
waitFor("Page_General_Award") wait(1) tap("Page_General_Award/Img_Mask_bg")

step("raises the warehouse")
listens("扩建仓库") obeys("点击仓库") obeys("点击升级")

local function marches()
  obeys("从这里出征") obeys("进入剧情副本") obeys("选择第一关") obeys("点击出战") obeys("让武将一键上阵")
end
step("loses the first battle, which the server has refused at first")
listens("黄巾贼") marches()
fault("refuse G2C_PVE_GOBATTLE") obeys("开战！") wait(1) obeys("开战！")
tap("Page_StoryLine/Btn_Skip", 60)
listens("贼军就在眼前") obeys("也可交给武将自行施展") wait(1)
BattleManager.Instance:EndBattle(false, true)
tap("Page_BattleSettlement/Btn_Exit")

step("fights again")
listens("贼军仍在颍川") marches() obeys("开战！")
listens("贼军就在眼前") obeys("也可交给武将自行施展")
tap("Btn_Speedup") waitFor("Page_BattleSettlement", 240) wait(2)
startTouch(0.5, 0.02, 0.5, 0.02)

step("celebrates his new level, takes the first daily gift, and is left with his tasks")
waitFor("Page_RoleUpgrade", 30) picture() wait(0.6) tap("前往")
waitFor("Page_SignIn") wait(3) picture() tap("Sol_SignInItem(Clone)") waitFor("Page_General_Award") wait(1) tap("Page_General_Award/Img_Mask_bg")
gone("Page_General_Award") wait(3) picture() press("Back") gone("Page_SignIn")
listens("每关至多三星") listens("威名初立") obeys("看看接下来该做什么")
waitFor("Page_chaptertask") gone("Page_NewbieGuide") picture()

local given = 0  -- experience that the script has given to the player
local function rises(level, goesThere)
  -- Returns the total experience at which a player completes a level. Same formula as in ConfigRoleLevel.
  local function ends(level) return 50 * level * (level + 1) + 5 * level * level * level end
  local gift = ends(level - 1) - given
  given = given + gift
  follow("Function_map_land") waitFor("Btn_YiJian", 30)
  gm(950, tostring(gift))
  waitFor("Page_RoleUpgrade") wait(1)
  if goesThere then tap("前往") else startTouch(0.5, 0.02, 0.5, 0.02) end
end
step("goes to the banquet hall, and is told about it there")
rises(3, true) tours("宴请可得") gone("Page_SystemGuide")

step("is shown the bandits")
rises(7) tours("匪寇横行") obeys("点击山贼") tours("力所能及") gone("Page_SystemGuide")

step("is shown the clans, with his bag open that he had just tapped")
rises(8) waitForWords("Page_SystemGuide/Txt_GuideContent", "独木难支")
follow("Function_bag") waitFor("Page_bag")
tours("独木难支") gone("Page_SystemGuide") press("Back") obeys("点击势力") gone("Page_SystemGuide") picture()

step("is shown the fort, and the exile map, where he sends his first army")
rises(15) tours("修筑要塞") waitFor(frame) picture() tap(frame) tours("要塞建成") obeys("点击快速建造")
fault("drop G2C_EXILE_MAPINFO")  -- the tour continues after the reconnection
for _, words in ipairs{"要塞已成", "这便是", "绿色", "红色", "侦查", "龙脉", "收藏", "驻守", "亲身一试"} do tours(words) end
for _, tip in ipairs{"从营地出兵", "掠夺陌生诸侯", "让武将一键上阵", "开战！"} do obeys(tip) end
tours("大军已经启程") gone("Page_SystemGuide") picture()

step("is shown a siege")
press("P")  -- a key for developers: starts this guide at once
for _, words in ipairs{"十三州", "加入势力之后", "第一座城池", "红圈", "蓝圈", "州府", "纸上得来"} do tours(words) end
obeys("点击城池") obeys("点击进攻") tours("先败守军") obeys("点击进攻")
waitFor("Page_BattleGuide", 60)
local last = os.time() + 300
while not shown("Page_BattleSettlement") do
  assert(os.time() < last, "the lessons don't end")
  for _, lesson in ipairs{"Page_BattleGuide/Tran_talk", "Page_BattleGuide/Btn_click"} do
    if shown(lesson) then tap(lesson) end
  end
  wait(0.2)
end
wait(2) picture()
startTouch(0.5, 0.02, 0.5, 0.02)
tours("用兵如神") gone("Page_SystemGuide") picture()
