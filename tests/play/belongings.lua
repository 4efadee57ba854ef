-- Continues after road/first_road.lua: the player looks at his bag and his tasks.
step("comes back")
comeBack()

step("looks into his bag")
tap("Btn_Bag") waitFor("Page_bag") waitFor("求贤令") screenshot("12 bag")
tap("材料") waitFor("暂无材料")
tap("装备") waitFor("暂无装备")
press("Back") gone("Page_bag")

step("follows a task to its building")
tap("Img_newbieTaskClick") waitFor("Page_chaptertask") wait(0.5) screenshot("13 chapter")
tap("前往") gone("Page_chaptertask") waitFor("Page_CityUI")

step("claims what he has earned")
tap("Btn_TotalTask") tap("Btn_GrowingTask") waitFor("Page_Task") wait(0.5) screenshot("14 tasks")
