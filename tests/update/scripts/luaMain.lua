-- A later version of the content, for tests: the cross of a prompt no longer closes it.
require "bundles"
require "messages"
hotfix("PromptPage.OnColseClick", function() MainManager.UI():setHurryPrompt("来自更新") end)
