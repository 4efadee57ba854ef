-- Fights battles of several kinds against the computer. After each battle, the screen where it started must open again.
local guided = true
local function fight(back, givesUp)
  tap("Btn_OneKeyArray") waitFor("上阵武将 3/6") tap("Btn_Fighting") waitFor("Page_BattleUI", 60)
  if guided then waitFor("Page_SystemGuide") wait(1) tap("Page_SystemGuide/Tran_Newbie/Img_BGone") gone("Page_SystemGuide") guided = false end
  waitFor("Btn_skill") wait(1.5)
  if givesUp then tap("Btn_pause") tap("Btn_pause_exit") tap("Page_popUp/Btn_OK_2") else tap("Btn_v") end
  waitFor("Page_BattleSettlement", 60) wait(2)
  startTouch(0.5, 0.02, 0.5, 0.02) waitFor(back, 60) gone("Page_LoadLayer")
end
comeBack()
gm(11) gm(900)

step("climbs the tower, until he loses")
follow("FieldBuild_battle_tower") waitFor("首通奖励") tap("Btn_Enter") fight("首通奖励")
tap("Btn_Enter") fight("首通奖励", true) tap("第3层") waitFor("请先通关前面的楼层") press("Back")

step("beats somebody in the arena, then loses and keeps his rank")
follow("FieldBuild_battle_arena") tap("Btn_defense") tap("Btn_OneKeyArray") waitFor("上阵武将 3/6")
tap("Page_PreBattle/Btn_Sure") tap("Page_PreBattle/Img_BackBtn") gone("Page_PreBattle")
tap("Btn_fight") fight("Btn_fight")
local rank = text("Txt_myrank")
tap("Btn_fight") fight("Btn_fight", true) assert(text("Txt_myrank") == rank) press("Back")

step("takes up a challenge")
follow("FieldBuild_TiaoZhanFuBen") tap("Img_ActiveItembg") waitFor("敌军情报") tap("Btn_Go") fight("敌军情报") tap("Img_CloseBtn")

step("drives back the barbarians, and beats a matchless general")
gm(290, "3") follow("Function_TFMY") tap("Img_ActiveItembg") waitFor("讨伐进度") tap("Btn_Go") fight("讨伐进度") tap("Img_CloseBtn")
gm(1, "50") gm(12) follow("FieldBuild_HuoDongFuBen") tap("Img_ActiveItembg")
tap("Btn_Go") tap("Btn_Tobuy") gone("Tran_Use_Item") tap("Btn_Go") fight("必得奖励") tap("Img_CloseBtn")

step("beats the robbers of Chang'an, and is stronger in the war")
gm(906, "2") open("Page_Changansnatch") waitFor("进入战区") tap("清剿匪盗") waitFor("Img_EliminatebanditsAtk")
assert(text("Txt_CurAttMax") == "0")
tap("Img_EliminatebanditsAtk") fight("Img_EliminatebanditsAtk") assert(text("Txt_CurAttMax") ~= "0") press("Back")

step("storms a stronghold of Chang'an")
gm(906, "3") open("Page_Changansnatch") waitFor("进入战区") tap("Btn_ParticipateInActivities") waitFor("潼关")
tap("Img_Camp") tap("Img_CheckpointInformationAtk") fight("潼关") tap("Img_CloseBtn")

step("takes a resource point")
tap("Btn_WorldBig") waitFor("Btn_Bandits", 30) waitFor("资源采集") gone("Page_LoadLayer")
tap("Btn_Resource") waitFor("1/3") tap("Tran_Icon1/Img_Icon") tap("占领") fight("1/3") screenshot("battles 1 point")
