-- Changes a setting and ends the client.
Util.SetString("test", "changed at the end")
os.exit(true)
