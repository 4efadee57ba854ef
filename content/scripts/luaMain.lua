-- Runs at the start, and again after each update. Replaces operations of the game with hotfix("Class.Operation", f).
require "bundles"
require "events"
require "fields"
require "messages"
require "types"
require "util"
