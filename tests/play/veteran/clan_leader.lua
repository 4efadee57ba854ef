-- The player leads a clan: he manages its members, cities and salaries. Then he makes another member the leader.
local function home() tap("Img_BackBtn") waitFor("Tran_Clan_Main") end
local function says(control, wanted)
  local last = now() + 15
  while not (shown(control) and text(control):find(wanted, 1, true)) do
    assert(now() < last, control .. " doesn't say " .. wanted)
    wait(0.05)
  end
end

step("takes the lead")
comeBack()
gm(12) gm(901) gone("暂未加入势力")

step("has a science raised")
tap("Btn_Clan") tap("Btn_Clan_Main_Tech")
tap("Btn_Clan_Science_Info_Study") waitFor("1/10") screenshot("leader 01 sciences") home()

step("renames the clan, and closes its doors")
tap("Btn_Clan_Main_ChangeName") tap("Ipt_Clan_ChangeName") type("桃园") screenshot("leader 02 renaming")
tap("Btn_Clan_ChangeName") says("Txt_Main_Name", "桃园")
tap("Btn_Main_Clan_Setting") tap("Tog_Clan_JoinSetting_audit") screenshot("leader 03 join mode")
tap("Btn_Clan_JoinSetting_ChangeSetting") says("Txt_Main_Clan_JoinSetting", "需要审核")
tap("Tog_Clan_Notice") tap("Ipt_Clan_Main_Notice") type("勿迟") screenshot("leader 04 notice")
tap("Btn_SaveEditorTxt") gone("Btn_SaveEditorTxt")

step("takes in one, invites others, and expels one")
tap("Btn_Clan_Main_Memeber") tap("Btn_Clan_Memeber_ApplyList") waitFor("Btn_Clan_Memeber_Apply_Agree") screenshot("leader 05 applicants")
tap("Btn_Clan_Memeber_Apply_Agree") says("Txt_Clan_Memeber_Apply_Count", "5/")
tap("Btn_Clan_Memeber_MemeberList") tap("Btn_Clan_Memeber_Recruit")
tap("Btn_Clan_Memeber_Apply_Zhaomu") waitFor("已邀请") screenshot("leader 06 recruits") tap("Img_BackBtn")
tap("太守") waitFor("Btn_Clan_Memeber_Details_Kick") screenshot("leader 07 member")
tap("Btn_Clan_Memeber_Details_Kick") waitForWords("Page_popUp/Txt_desc", "逐出") tap("Page_popUp/Btn_OK_2") says("Txt_Clan_Memeber_Count", "4/") home()

step("makes an ally")
tap("Btn_Clan_Main_Diplomacy") tap("Btn_Clan_Diplomacy_List")
tap("Btn_Clan_Diplmacy_Apply_Item_Agree") gone("Btn_Clan_Diplmacy_Apply_Item_Agree")
tap("Btn_Clan_Diplmacy_Apply_DiplmacyList") waitFor("同盟") screenshot("leader 08 diplomacy") home()

step("appoints a governor")
tap("Btn_Clan_Main_City") tap("Btn_City") waitFor("Tran_Details") screenshot("leader 09 city")
tap("Btn_Clan_City_Details_change") tap("Btn_Clan_City_Memeber_Sure") waitFor("请先选择一名成员")
tap("Txt_Clan_City_Memeber_Name") screenshot("leader 10 governors")
tap("Btn_Clan_City_Memeber_Sure") gone("Tran_Clan_City_Memeber_List") tap("Tran_Details/Btn_Close")
assert(text("Txt_PrefectureName") ~= "无太守") screenshot("leader 11 cities")
-- The clan can also choose a royal city as its capital, here 成都 (Chengdu).
tap("成都") tap("Btn_Clan_City_Details_SetCaptain") gone("Btn_Clan_City_Details_SetCaptain") tap("Tran_Details/Btn_Close")
tap("收益") waitFor("Txt_name4") screenshot("leader 12 returns")
tap("Img_NotcieWar") waitFor("Txt_InfoMat") screenshot("leader 13 levels") tap("Tran_mathing/Btn_Close") home()

step("pays a salary")
tap("Btn_Main_Salary") tap("Img_AllotSalaryProportionBg") tap("5") says("Txt_BudgetProportion", "600") screenshot("leader 14 salaries")
tap("Btn_ok") gone("Page_numerKeyBoard")
tap("Btn_YesAllotSalary") waitFor("俸禄已发放") waitFor("11400")
tap("Btn_Prompt") waitFor("Txt_CityEarnings") screenshot("leader 15 revenue")
tap("Tog_Player") waitFor("600")

step("hands over the clan")
tap("Img_BackBtn") home() tap("Btn_Clan_Main_Memeber") tap("成员") waitFor("Btn_Clan_Memeber_Details_Change")
tap("Btn_Clan_Memeber_Details_Change") waitForWords("Page_popUp/Txt_desc", "禅让") screenshot("leader 16 handover")
tap("Page_popUp/Btn_OK_2") gone("Tran_Clan_Memeber_DetailsInfo") home() gone("Btn_Clan_Main_ChangeName")
