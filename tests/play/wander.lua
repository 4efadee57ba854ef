-- A lord comes back, and touches whatever there is.
waitFor("Page_LoginNew", 60)
tap("Btn_BeginGame")
tap("Btn_StartGame_LoginGame")
gone("Page_LoginNew", 30)
wait(2)
step("wanders")
wander(3000)
