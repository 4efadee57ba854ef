-- Drags generals into, within and out of a line-up. A lost connection must not undo the player's changes.
step("comes to the line-up")
comeBack()
follow("FieldBuild_team_jq") waitFor("Page_PreBattle") waitFor("上阵武将 0/6") gone("Page_NetWait")
tap("Btn_Fighting") waitFor("请至少上阵一名武将")

step("drags generals about")
tap("Btn_OneKeyArray") waitFor("上阵武将 3/6") screenshot("lineup 1 strongest")
local first = text("StrikerPos0/0/Sol_SoldiersItem")
wheel("StrikerPos0/0/Sol_SoldiersItem", -3) assert(text("StrikerPos0/0/Sol_SoldiersItem") == first, "the wheel has moved " .. first)
drag("StrikerPos1/1/Sol_SoldiersItem", -260, -60) waitFor("援军 1/3")
drag("StrikerPos0/0/Sol_SoldiersItem", 0, -450) waitFor("上阵武将 1/6") screenshot("lineup 2 moved")
drag("Tran_WarPar/Img_TroopsWarFrame", 60, 340) waitFor("援军 2/3")
drag("Tran_BackupWarriorPar/Tran_Warrior", 490, -60) waitFor("上阵武将 2/6") screenshot("lineup 3 back")

step("loses an answer, and not his work")
fault("drop") gm(1, "40") wait(4) gone("Page_NetWait/RawImage", 30) wait(1) assert(shown("上阵武将 2/6"))
tap("Btn_OneKeyDown") waitFor("援军 0/3")
press("Back") waitFor("Btn_Generals")
