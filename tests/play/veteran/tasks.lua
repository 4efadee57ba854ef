-- Claims the awards of tasks and titles, and opens the description of a military affair (a task for generals).
local function collect() waitFor("Page_General_Award") press("Back") gone("Page_General_Award") end
local function look(name) wait(0.3) screenshot("tasks " .. name) looksRight() end
local function leave(page) press("Back") gone(page) end

step("comes to the city")
comeBack()
gm(18) gm(17, "3107") gm(17, "3202") gm(920) gm(29)  -- upgrades all buildings, adds generals and completes tasks

step("grows")
follow("Function_task_main") waitFor("主公达到2级") look("growing")
tap("Btn_GetAllMainTask") collect() leave("Page_Task")

step("ends a chapter, and rises in nobility")
follow("Function_chaptertask") waitFor("第一章 黄巾之乱") look("chapter")
local lord = UserDataManagerClient.GetUserInfoBase()  -- one more point of experience raises his level
gm(950, tostring(ConfigUtil.mConfigRoleLevelData[lord.Level].Exp - lord.Exp - 1))
tap("领取") waitFor("Page_RoleUpgrade") leave("Page_RoleUpgrade") collect()
tap("Btn_examine") waitFor("Page_Title_Promotion") look("title") leave("Page_Title_Promotion")
collect()
waitFor("黄巾虽平，天下未定。") press("Back") waitFor("Img_CurChapter") look("story") tap("Tran_Action")
waitFor("第二章 讨伐董卓")

step("takes his salary")
tap("Btn_GotoTitle") waitFor("Page_JueWei") look("nobility")
tap("Tran_Right/Img_Btn") collect()
tap("Btn_r") wait(0.5) look("next title")
leave("Page_JueWei") leave("Page_chaptertask")

step("does the day's work")
follow("Function_dailymission") waitFor("Page_dailytask") look("day")
tap("领取") collect() tap("领取") collect()
tap("Btn_Chest_0") collect() look("day's chests")
leave("Page_dailytask")

step("reads what an affair is about")
follow("Function_jw_main") waitFor("Page_SystemGuide") tap("Page_SystemGuide/Btn_Skip") gone("Page_SystemGuide") look("affairs")
tap("Img_frame") waitFor("Page_MapEvent") look("affair") tap("Btn_info") waitFor("Page_MapEvent_Info") leave("Page_MapEvent_Info")
leave("Page_MilitaryTask")
