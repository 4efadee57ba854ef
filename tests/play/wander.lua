-- A lord comes back, and touches whatever there is; FRAMES says for how long.
waitFor("Page_LoginNew", 60)
tap("Btn_BeginGame") tap("Btn_StartGame_LoginGame", 30)
waitFor("Page_CityUI", 30)
step("wanders")
wander(tonumber(os.getenv("FRAMES")) or 1500)
