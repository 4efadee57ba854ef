-- Plays the developers' test battle, which needs no server, and saves the record of the battle.
provoke("消息发送错误")  -- ignores this logged error: without a server, sending fails
waitFor("Tran_ArmyBattle", 60)
tap("Btn_Automatic") tap("Btn_Log") waitFor("技能:102")
waitFor("Tran_Skillflag_Left", 90) wait(1.2) screenshot("test battle")
tap("Btn_showRecord") screenshot("battle record") tap("Page_BattleRelease/Btn_close")
waitFor("Btn_Save", 400) tap("Btn_Save") wait(0.5)
