#!/usr/bin/env python3
"""Generates the game's music and sounds in content/sounds: plucked strings, a flute, drums, gongs and bells.

usage: scripts/compose.py [name ...]        needs python3-numpy and vorbis-tools
"""
import pathlib
import subprocess
import sys
import wave
import zlib

import numpy as np

RATE = 32000
FOLDER = pathlib.Path(__file__).parent.parent / "content/sounds"
SCALE = [0, 2, 4, 7, 9]  # the pentatonic scale in semitones; step 0 is D4
noise = np.random.default_rng(7)


def pitch(step):
    return 293.66 * 2 ** (step // 5 + SCALE[step % 5] / 12)


def times(seconds):
    return np.arange(int(RATE * seconds)) / RATE


# --- instruments: each function returns the samples of one note -----------------------------------------------------------

def string(step, seconds=2.2, soft=0.5):
    """Returns the sound of a plucked string: a short burst of noise that repeats and gets softer (Karplus-Strong algorithm)."""
    period = int(RATE / pitch(step))
    ring = noise.uniform(-1, 1, period)
    for _ in range(int(soft * 8)):
        ring = (ring + np.roll(ring, 1)) / 2
    ring -= ring.mean()
    ring /= np.abs(ring).max()
    rounds = []
    for _ in range(int(RATE * seconds / period) + 1):
        rounds.append(ring)
        ring = 0.996 * (0.5 * ring + 0.5 * np.roll(ring, 1))
    sound = np.concatenate(rounds)[:int(RATE * seconds)]
    return sound * np.exp(-1.4 * times(seconds))[:len(sound)]


def flute(step, seconds=1.0):
    at = times(seconds)
    bend = 0.006 * np.sin(2 * np.pi * 5 * at) * np.minimum(at * 2, 1)
    phase = 2 * np.pi * pitch(step) * np.cumsum(1 + bend) / RATE
    tone = np.sin(phase) + 0.3 * np.sin(2 * phase) + 0.1 * np.sin(3 * phase) + 0.04 * noise.normal(size=len(at))
    return 0.5 * tone * np.minimum(at / 0.08, 1) * np.minimum((seconds - at) / 0.15, 1)


def drum(high=90, seconds=0.7, hard=0.3):
    at = times(seconds)
    fall = high * (0.6 + 0.8 * np.exp(-18 * at))
    skin = np.sin(2 * np.pi * np.cumsum(fall) / RATE) * np.exp(-6 * at)
    return skin + hard * noise.normal(size=len(at)) * np.exp(-60 * at)


def bell(step, seconds=1.6):
    at = times(seconds)
    parts = [(1, 1), (2.01, .5), (2.76, .35), (5.4, .15)]
    return sum(loud * np.sin(2 * np.pi * pitch(step) * part * at) * np.exp(-(2 + part) * at) for part, loud in parts)


def gong(seconds=4.0):
    at = times(seconds)
    parts = noise.uniform(70, 900, 24)
    return sum(np.sin(2 * np.pi * f * at + f) * np.exp(-(0.8 + f / 500) * at) for f in parts) / 8 * np.minimum(at / 0.03, 1)


def wood(high=900, seconds=0.12):
    at = times(seconds)
    return np.sin(2 * np.pi * high * at) * np.exp(-50 * at) + 0.2 * noise.normal(size=len(at)) * np.exp(-120 * at)


def rustle(seconds, low=0.9):
    sound = noise.normal(size=int(RATE * seconds))
    for _ in range(3):
        sound = low * np.concatenate(([0], sound[:-1])) * 0.5 + sound * 0.5
    return sound * np.hanning(len(sound))


def metal(seconds=0.5):
    at = times(seconds)
    return sum(np.sin(2 * np.pi * f * at) * np.exp(-12 * at) for f in (1830, 2740, 3910, 5230)) / 3


# --- putting notes together -----------------------------------------------------------------------------------------------

def mix(seconds, notes, loop=False):
    """Mixes notes (start in seconds, loudness, samples). In a loop, notes that are cut off at the end continue at the start."""
    track = np.zeros(int(RATE * seconds))
    for second, loudness, sound in notes:
        start = int(RATE * second)
        end = min(start + len(sound), len(track))
        track[start:end] += loudness * sound[:end - start]
        rest = sound[end - start:][:len(track)]
        if loop:
            track[:len(rest)] += loudness * rest
    return track


def tune(beat, bars, melody, bass, drums="", lead=string, octave=0):
    """Returns the samples of a tune. In `melody` and `bass`, each character lasts half a beat: 0-9 and a-e are steps of the scale, and
    "." continues the note before. In `drums`, D is a deep drum, d a light drum, x wood, G a gong, and "." a pause."""
    notes = []
    for repeat in range(bars):
        start = repeat * 16 * beat / 2
        line = melody[repeat % len(melody)]
        for half, mark in enumerate(line):
            if mark != ".":
                held = len(line[half + 1:]) - len(line[half + 1:].lstrip("."))
                step = int(mark, 16) + octave
                sound = lead(step, (held + 1) * beat / 2) if lead is flute else lead(step)
                notes.append((start + half * beat / 2 + noise.uniform(0, .012), 0.5, sound))
        for half, mark in enumerate(bass[repeat % len(bass)]):
            if mark != ".":
                notes.append((start + half * beat / 2, 0.35, string(int(mark, 16) - 10, 3)))
        for half, mark in enumerate(drums):
            if mark != ".":
                sound = {"D": lambda: drum(70), "d": lambda: drum(120, .4), "x": wood, "G": gong}[mark]()
                notes.append((start + half * beat / 2, {"D": .8, "d": .35, "x": .18, "G": .4}[mark], sound))
    return mix(bars * 16 * beat / 2, notes, loop=True)


def run(steps, gap, instrument=string, seconds=1.6):
    return mix(seconds, [(i * gap, 0.6, instrument(step)) for i, step in enumerate(steps)])


def hits(seconds, *sounds):
    return mix(seconds, sounds)


CALM = ["5...7.8.7...5...", "3...5.7.5.......", "8...a.8.7...5.7.", "5...3.2.3......."]
BRIGHT = ["5.7.8.a.8.7.5...", "7.8.a.c.a.8.7...", "a.a.8.7.8...5.7.", "5.3.5.7.5......."]
WAR = ["5.5.3.5.7...5...", "8.8.7.8.a...8...", "a.8.7.5.7.5.3...", "5...5...5.7.5..."]
LOW = ["0...5...3...5...", "2...7...5...7...", "3...8...5...8...", "0...5...0......."]

SOUNDS = {
    # music
    "city_bgm": lambda: tune(.62, 8, BRIGHT, LOW, "x...x...x...x.x."),
    "battle_bgm_bgm01": lambda: tune(.4, 8, WAR, LOW, "D..dD.d.D..dD.dd"),
    "battle_bgm_bgm02": lambda: tune(.36, 8, WAR[::-1], LOW, "D.d.DDd.D.d.Dddd", octave=5),
    "shijieditu": lambda: tune(.7, 8, CALM, LOW, "D.......d.......", lead=flute),
    "gongchengbgm": lambda: tune(.42, 8, WAR, LOW[::-1], "G..dD.d.D..dD.dd", octave=-5),
    "logininterface_bgm_login": lambda: tune(.75, 8, CALM, LOW, "", octave=0),
    "logininterface_scene_login": lambda: mix(12, [(i * 1.5, .12, rustle(4)) for i in range(8)], loop=True),
    "bgm_glory": lambda: tune(.5, 8, BRIGHT[1:] + BRIGHT[:1], LOW, "D...x.d.D...x.dd", lead=flute),
    # the user interface
    "logininterface_ui_loginbutton": lambda: hits(3, (0, .7, gong(3)), (0, .8, drum(70))),
    "notice_ui_button": lambda: hits(.15, (0, .5, wood(1100))),
    "lead_ui_levelup": lambda: run([5, 7, 8, 10, 12, 15], .09, bell, 2),
    "public_ui_get": lambda: run([10, 12, 15], .07, bell, 1),
    "generals_ui_lock": lambda: hits(.4, (0, .5, metal(.3)), (.06, .5, wood(500))),
    "generals_ui_unlock": lambda: hits(.5, (0, .5, wood(500)), (.08, .6, metal(.4))),
    "generals_ui_levelup": lambda: run([5, 8, 10], .1, string, 1.6),
    "jinjiechenggong": lambda: run([3, 5, 8, 10, 13], .09, string, 2),  # a general reaches a new advancement level
    "shengxingchenggong": lambda: run([5, 8, 10, 13, 15], .08, bell, 2),  # a general gets a star
    "qianghuachenggong": lambda: hits(.8, (0, .6, metal(.4)), (.12, .6, metal(.3)), (.24, .5, bell(10, .8))),  # a general is enhanced
    "shengjichenggong": lambda: run([5, 7, 10, 12], .1, string, 1.8),  # a general reaches a new level
    "generals_ui_useitem": lambda: hits(.6, (0, .6, rustle(.3)), (.12, .4, bell(12, .5))),
    "generals_ui_skillget": lambda: run([8, 7, 10, 12], .08, bell, 1.4),
    "skill_ui_levelup": lambda: run([7, 10, 12], .08, string, 1.4),
    "maininterface_ui_jinbi": lambda: hits(.6, *((i * .07, .35, metal(.25)) for i in range(4))),
    "maininterface_ui_zhibu": lambda: hits(.5, (0, .8, rustle(.45))),
    "maininterface_ui_fuhuiyue_button": lambda: run([5, 10], .1, string, 1),
    "maininterface_ui_battleready_button": lambda: hits(1.4, (0, .8, drum()), (.18, .8, drum()), (.36, .9, drum(60))),
    "generic_resourceget": lambda: hits(.7, (0, .5, rustle(.2)), (.08, .4, bell(10, .5))),
    "baoxiang_choujiang": lambda: hits(1.6, (0, .6, wood(300, .2)), (.2, .4, bell(8)), (.3, .4, bell(10)), (.4, .4, bell(13))),
    # sounds of buildings when they are tapped
    "fengdi_nongtian": lambda: hits(1, (0, .6, rustle(.5)), (.4, .6, rustle(.5))),
    "fengdi_bubing": lambda: hits(1, *((i * .22, .7, drum(100, .2)) for i in range(4))),
    "fengdi_cangku": lambda: hits(.8, (0, .7, drum(60, .5)), (.25, .5, wood(350, .2))),
    "fengdi_famuchang": lambda: hits(1.1, (0, .8, wood(420, .2)), (0, .5, rustle(.2)), (.45, .8, wood(400, .2)), (.45, .5, rustle(.2))),
    "fengdi_gongbing": lambda: hits(.9, (0, .6, string(3, .3)), (.15, .5, rustle(.25)), (.4, .7, wood(300))),
    "fengdi_zhubichang": lambda: hits(.8, *((i * .12, .4, metal(.3)) for i in range(4))),
    "fengdi_paimaihang": lambda: hits(.8, (0, .8, wood(600, .2)), (.25, .8, wood(600, .2))),
    "fengdi_qibing": lambda: hits(1.2, *((i * .13 + i // 3 * .14, .6, wood(260, .12)) for i in range(9))),
    "fengdi_shanghui": lambda: run([10, 8, 12], .12, bell, 1),
    "fengdi_tiekuangchang": lambda: hits(1.1, (0, .7, metal()), (.5, .7, metal())),
    "fengdi_gongfang": lambda: hits(1, (0, .6, metal(.3)), (.3, .7, wood(380, .2)), (.55, .6, metal(.3))),
    # the introduction for new players
    "kaichangdubai": lambda: hits(9, (0, .5, gong(6)), *((1 + i * .8, .5, flute(s, .8)) for i, s in enumerate([5, 7, 8, 7, 5, 3, 5, 5]))),
    "jianhao_guojia": lambda: hits(3, (0, .8, drum(60)), (.3, .8, drum(60)), (.7, .6, gong(2.3))),

    # battles: fights, sieges, orders and results
    "battle_bgm_zhangufx": lambda: mix(6, [(i * .5, .7 if i % 4 == 0 else .35, drum(60 if i % 4 == 0 else 100)) for i in range(12)], loop=True),
    "battle_genericskill_kaizhan": lambda: hits(3, (0, .6, flute(-7, 1.4)), (0, .6, flute(0, 1.4)), (1.2, .8, drum(60)), (1.4, .8, drum(60)), (1.6, .7, gong(1.4))),
    "battle_genericskill_kaizhanhuhan": lambda: hits(2, *((i * .12, .35, rustle(1.2, .8)) for i in range(6))),
    "battle_genericskill_dust": lambda: hits(.9, (0, .5, rustle(.8))),
    "battle_genericskill_skill": lambda: hits(1.4, (0, .6, gong(1.3)), (.05, .5, metal(.5)), (0, .7, drum(70))),
    "battle_genericskill_wall_hit1": lambda: hits(.7, (0, .9, drum(50, .5)), (.02, .6, wood(200, .25))),
    "battle_genericskill_wall_die": lambda: hits(2.6, *((i * .22, .8, drum(45 + 5 * (i % 3), .6)) for i in range(6)), (.2, .7, rustle(2.2))),
    "battle_inspire": lambda: hits(2, *((i * .1, .3 + .05 * i, drum(80 + 5 * i, .3)) for i in range(9)), (.95, .9, drum(50)), (.95, .6, rustle(1, .8))),
    # fanfares when a famous general enters the battle, uses a skill, defeats an enemy or falls
    "general_enters": lambda: hits(1.6, (0, .6, flute(-5, .35)), (.3, .7, flute(0, 1)), (.3, .5, drum(60)), (.55, .5, drum(60))),
    "general_skill": lambda: hits(1.5, (0, .8, drum(50)), (.12, .6, flute(3, .5)), (.5, .7, flute(5, .8)), (.5, .5, gong(.9))),
    "general_beats": lambda: hits(1.2, (0, .6, metal(.4)), *((.12 + i * .13, .6, flute(s, .3 + i * .2)) for i, s in enumerate([0, 3, 5]))),
    "general_falls": lambda: hits(2, *((i * .4, .5, flute(s, .6)) for i, s in enumerate([0, -2, -5])), (1, .6, drum(45))),
    # fanfares when the game presents a general, one for each troop type
    "general_shows_1": lambda: hits(2, (0, .6, drum(60)), (.2, .5, drum(60)), (.35, .6, metal(.6)), (.4, .6, flute(3, .5)), (.85, .7, flute(5, 1))),
    "general_shows_2": lambda: hits(2, *((i * .1 + i // 3 * .1, .6, wood(240, .1)) for i in range(9)), (.5, .6, flute(5, .4)), (.9, .7, flute(8, 1))),
    "general_shows_3": lambda: hits(2, (0, .7, string(5, .8)), (.18, .7, string(8, .8)), (.36, .7, string(10, 1.4)), (.6, .6, flute(8, 1.2))),
    "general_shows_4": lambda: hits(2, (0, .4, rustle(1)), (.1, .6, wood(160, .2)), (.4, .6, wood(160, .2)), (.7, .9, drum(45, .8)), (.8, .5, flute(0, 1))),
    "battle_blade": lambda: hits(.5, (0, .4, rustle(.12)), (.08, .6, metal(.35))),
    "battle_spear": lambda: hits(.4, (0, .4, rustle(.15)), (.1, .6, wood(320, .15)), (.1, .3, metal(.25))),
    "battle_bow": lambda: hits(.5, (0, .7, string(5, .3)), (.04, .4, rustle(.35))),
    "battle_ram": lambda: hits(.9, (0, .5, wood(180, .2)), (.25, .9, drum(45, .6))),
    "battle_hoofs": lambda: hits(1.2, *((i * .1 + i // 3 * .1, .6, wood(240, .1)) for i in range(9))),
    "battle_march": lambda: hits(1.2, *((i * .3, .5, drum(110, .15)) for i in range(4))),
    "battle_wheels": lambda: hits(1.2, (0, .4, rustle(1.1)), *((i * .28, .4, wood(210, .15)) for i in range(4))),
    "battle_select_bubing": lambda: hits(.4, (0, .7, metal(.3)), (0, .5, drum(110, .2))),
    "battle_select_qiangbing": lambda: hits(.4, (0, .7, wood(330, .15)), (.08, .5, metal(.25))),
    "battle_select_gongbing": lambda: hits(.4, (0, .8, string(8, .3)), (0, .8, string(3, .3))),
    "battle_select_dunbing": lambda: hits(.4, (0, .8, wood(160, .2)), (.05, .5, drum(80, .25))),
    "Random_click_move": lambda: hits(.5, (0, .7, drum(100, .2)), (.14, .7, drum(100, .2))),
    "Random_click_attack": lambda: hits(.6, (0, .8, drum(70)), (.12, .6, gong(.45))),
    "battle_ui_win": lambda: hits(3.2, (0, .6, gong(3)), *((.1 + i * .16, .5, bell(s, 1.4)) for i, s in enumerate([0, 3, 5, 8, 10, 12]))),
    "zhandoujiesuanstar": lambda: hits(1.2, (0, .8, bell(10, 1.1)), (.05, .6, bell(15, 1)), (0, .3, drum(140, .1))),
    "battle_ui_lose": lambda: hits(3, *((i * .5, .5, flute(s, .8)) for i, s in enumerate([5, 3, 0, -4])), (1.9, .6, drum(50))),
}


def save(name):
    noise.bit_generator.state = np.random.default_rng(zlib.crc32(name.encode())).bit_generator.state
    track = SOUNDS[name]()
    samples = (track / max(np.abs(track).max(), 1e-9) * 0.8 * 32767).astype("<i2")
    raw = FOLDER / (name + ".wav")
    with wave.open(str(raw), "wb") as file:
        file.setparams((1, 2, RATE, len(samples), "NONE", ""))
        file.writeframes(samples.tobytes())
    subprocess.run(["oggenc", "-Q", "-q", "0", "--serial", "1", str(raw)], check=True)
    raw.unlink()


FOLDER.mkdir(exist_ok=True)
for wanted in sys.argv[1:] or SOUNDS:
    save(wanted)
