#!/usr/bin/env python3
"""Makes the figures in content/models that are glTF files (.glb), such as the foot soldier.

usage: scripts/figures.py [name ...]

The files are stored in git. An artist's export can replace any of them: it needs the same names of materials, bones and clips, and
the same height. Then remove the figure from this script.
"""
import pathlib
import sys

from gltf import Figure, Ring, mix

FOLDER = pathlib.Path(__file__).parent.parent / "content/models"
SKIN, STEEL, BRONZE, LEATHER, DARK, WOOD, RED = "#EBC3A0", "#D9DEE0", "#C9A24B", "#7A5138", "#3E3A38", "#6B4630", "#C43A2E"


def sides(): return (("left", 1), ("right", -1))


# --- the foot soldier ------------------------------------------------------------------------------------------------------------

def foot_soldier():
    """A soldier with sword and shield. His side's colour tints the material "coat"."""
    him = Figure("foot_soldier", scale=0.46)
    him.bone("hips", None, (0, 1.8, 0))
    him.bone("body", "hips", (0, 2.05, 0))
    him.bone("head", "body", (0, 3.5, 0.02))
    for side, x in sides():
        him.bone("arm_" + side, "body", (0.8 * x, 3.2, 0))
        him.bone("forearm_" + side, "arm_" + side, (1.08 * x, 2.5, 0))
    for side, x in sides():
        him.bone("leg_" + side, "hips", (0.4 * x, 1.75, 0))
        him.bone("shin_" + side, "leg_" + side, (0.43 * x, 0.98, 0.05))
        him.bone("foot_" + side, "shin_" + side, (0.45 * x, 0.22, 0))
    him.bone("sword", "forearm_right", (-1.24, 1.86, 0.06))
    him.bone("shield", "forearm_left", (1.24, 2.1, 0.1))
    him.free = {"sword", "shield"}

    for side, x in sides():
        leg, shin, foot, arm, forearm = (part + side for part in ("leg_", "shin_", "foot_", "arm_", "forearm_"))
        him.tube("figure", [Ring((0.4 * x, 1.75, 0), 0.4, 0.42, "#8A7C70", {leg: 1}), Ring((0.43 * x, 1.0, 0.04), 0.36, 0.38, "#7A6E64", {leg: 1, shin: 1}),
                            Ring((0.45 * x, 0.3, 0), 0.27, 0.3, DARK, {shin: 1, foot: 1})], 6)
        him.tube("figure", [Ring((0.45 * x, 0, 0.13), 0.3, 0.48, "#4A403A", {foot: 1}), Ring((0.45 * x, 0.42, 0), 0.26, 0.28, "#5B4E46", {foot: 1})], 6, ends=(False, True))
        him.tube("coat", [Ring((0.9 * x, 3.1, 0), 0.4, 0.4, weights={arm: 1}), Ring((1.14 * x, 2.6, 0), 0.38, 0.4, "#D0D0D0", weights={arm: 3, forearm: 1})], 6, level=False)
        him.tube("figure", [Ring((0.56 * x, 3.5, 0), 0.2, 0.3, "#B9C2C7", {"body": 1, arm: 1}), Ring((0.92 * x, 3.36, 0), 0.42, 0.46, "#B9C2C7", {arm: 1}),
                            Ring((1.14 * x, 2.94, 0), 0.48, 0.52, "#8E989C", {arm: 1})], 6, level=False)
        him.tube("figure", [Ring((1.06 * x, 2.68, 0), 0.26, 0.28, "#94694A", {arm: 1, forearm: 1}), Ring((1.23 * x, 1.98, 0.05), 0.22, 0.23, "#94694A", {forearm: 1}),
                            Ring((1.24 * x, 1.97, 0.05), 0.25, 0.27, SKIN, {forearm: 1}), Ring((1.26 * x, 1.68, 0.08), 0.17, 0.2, SKIN, {forearm: 1})],
                 6, level=False, ends=(False, True))

    # The coat ends in a wide skirt, so that his side's colour can be seen well from above.
    skirt = {"hips": 3, "leg_left": 1, "leg_right": 1}
    him.tube("coat", [Ring((0, 1.0, 0), 1.02, 0.88, "#B4B4B4", skirt, 0.3), Ring((0, 1.2, 0), 0.97, 0.83, "#F0F0F0", skirt, 0.3),
                      Ring((0, 2.0, 0), 0.72, 0.58, "#FFFFFF", {"hips": 1}, 0.3)], 8)
    him.tube("coat", [Ring((0, 2.0, 0), 0.72, 0.58, "#E0E0E0", {"hips": 1, "body": 1}, 0.3), Ring((0, 2.95, 0), 0.92, 0.68, "#FFFFFF", {"body": 1}, 0.3),
                      Ring((0, 3.42, 0), 0.66, 0.5, "#FFFFFF", {"body": 1}, 0.2)], 8)
    belt = {"hips": 1, "body": 1}
    him.tube("figure", [Ring((0, 1.86, 0), 0.84, 0.7, "#5A3A28", belt, 0.3), Ring((0, 2.16, 0), 0.82, 0.68, "#8A5A3C", belt, 0.3), Ring((0, 2.2, 0), 0.6, 0.5, "#8A5A3C", belt, 0.3)], 8)
    him.tube("figure", [Ring((0, 3.34, 0), 0.72, 0.58, "#E8DCC0", {"body": 1}), Ring((0, 3.62, 0.02), 0.44, 0.44, "#E8DCC0", {"body": 1, "head": 1})], 8)

    face = {"head": 1}
    him.tube("figure", [Ring((0, 3.52, 0.1), 0.4, 0.4, SKIN, face), Ring((0, 3.68, 0.06), 0.57, 0.6, "#FFD9B4", face, 0.2), Ring((0, 4.4, 0.0), 0.56, 0.58, "#FFD9B4", face, 0.2)], 8).darkness = 0.1
    for x in (0.21, -0.21): him.flat("figure", (x, 3.98, 0.645), (0.15, 0.24), "#2E2420", face)
    def tilted(point): return point[0], point[1] + 0.16 * max(0, point[2]), point[2]
    him.tube("coat", [Ring((0, 4.14, -0.02), 0.84, 0.86, "#B8B8B8", face), Ring((0, 4.3, 0), 0.74, 0.76, "#FFFFFF", face),
                      Ring((0, 4.8, 0), 0.58, 0.6, "#FFFFFF", face), Ring((0, 5.1, 0), 0.14, 0.14, "#FFFFFF", face)], 8, change=tilted)
    him.tube("figure", [Ring((0, 3.42, -0.4), 0.76, 0.56, "#6E7478", face), Ring((0, 4.3, -0.12), 0.66, 0.58, "#A4ACB0", face)], 8)
    him.tube("figure", [Ring((0, 4.08, -0.02), 0.88, 0.9, BRONZE, face), Ring((0, 4.24, -0.01), 0.8, 0.82, BRONZE, face)], 8, change=tilted)
    him.tube("figure", [Ring((0, 5.02, 0), 0.16, 0.16, BRONZE, face), Ring((0, 5.18, 0), 0.1, 0.1, BRONZE, face), Ring((0, 5.38, -0.05), 0.27, 0.27, RED, face)], 5, ends=(False, True))

    hand = (-1.24, 1.86, 0.06)
    sword = {"sword": 1}
    def held(x, y, z): return hand[0] + x, hand[1] + y, hand[2] + z
    him.tube("figure", [Ring(held(0, -0.42, 0), 0.11, 0.11, BRONZE, sword), Ring(held(0, 0.26, 0), 0.1, 0.1, WOOD, sword)], 4, ends=(True, False), shades=False)
    him.box("figure", held(0, 0.22, 0), (0.24, 0.16, 0.66), BRONZE, sword, shades=False)
    him.tube("figure", [Ring(held(0, 0.3, 0), 0.09, 0.27, "#C4CCD0", sword), Ring(held(0, 2.2, 0), 0.07, 0.22, "#FFFFFF", sword), Ring(held(0, 2.65, 0), 0.01, 0.02, "#FFFFFF", sword)],
             4, smooth=False, shades=False)

    grip, shield = (1.24, 2.1, 0.1), {"shield": 1}
    him.tube("figure", [Ring((grip[0], grip[1], grip[2] + z), wide, wide * 1.25, color, shield) for z, wide, color in
                        ((0.2, 0.94, "#94694A"), (0.34, 0.96, "#D0A45A"), (0.38, 0.8, "#A8402E"), (0.5, 0.3, "#B84A34"), (0.64, 0.12, "#E6C063"))],
             8, ends=(True, True), level=False, smooth=False)
    soldier_clips(him)
    return him


def soldier_clips(him):
    # In each clip, he stands behind his shield with bent knees, unless a key says otherwise.
    stance = {"hips.at": (0, -0.1, 0), "hips": (0, -14, 0), "body": (4, 0, 0), "head": (0, 12, 0), "foot_left.at": (0.04, 0, 0.26), "foot_right.at": (-0.08, 0, -0.24),
              "foot_left": (0, 4, 0), "foot_right": (0, -30, 0), "arm_left": (-24, 0, 4), "forearm_left": (-52, -30, 0), "shield": (0, 8, 0),
              "arm_right": (-8, 0, 6), "forearm_right": (-56, 0, 0), "sword": (24, 0, 8)}
    him.clip("idle", 3, {0: stance, 1.4: {**stance, "hips.at": (0.03, -0.17, 0), "body": (6, -3, 0), "head": (-1, 22, 0), "arm_right": (-4, 0, 9), "sword": (30, 0, 4)},
                         2.2: {"head": (2, 4, 0)}}, rate=5)

    def stride(phase): return {0.8 * ((time + phase) % 1): foot for time, foot in
                               ((0, (0, 0.05, 0.8)), (0.22, (0, 0, 0.1)), (0.5, (0, 0.2, -0.85)), (0.64, (0, 0.72, -0.62)), (0.85, (0, 0.5, 0.55)))}
    def pitch(phase): return {0.8 * ((time + phase) % 1): (angle, 0, 0) for time, angle in ((0, -18), (0.12, 0), (0.34, 4), (0.5, 48), (0.68, 60), (0.88, -6))}
    run = {0: {**stance, "hips": (8, 14, 0), "body": (10, -24, 0), "head": (-12, 8, 0), "arm_right": (26, 0, 8), "sword": (34, 0, 6), "forearm_right": (-66, 0, 0), "arm_left": (-34, 0, 6)},
           0.4: {"hips": (8, -14, 0), "body": (10, 20, 0), "head": (-12, -6, 0), "arm_right": (-30, 0, 6), "sword": (48, 0, 2), "arm_left": (-14, 0, 8)}}
    for time, height in ((0.06, -0.22), (0.26, 0.1), (0.46, -0.22), (0.66, 0.1)): run.setdefault(time, {})["hips.at"] = (0, height, 0.1)
    for key in ("hips.at", "foot_left.at", "foot_right.at", "foot_left", "foot_right"): run[0].pop(key)
    for name, phase in (("foot_left", 0), ("foot_right", 0.5)):
        for keys, channel in ((stride(phase), name + ".at"), (pitch(phase), name)):
            for time, value in keys.items(): run.setdefault(time, {})[channel] = value
    him.clip("run", 0.8, run)

    him.clip("atk1", 0.6, {
        0: stance,
        0.17: {**stance, "hips.at": (-0.1, -0.2, -0.22), "hips": (0, -40, 0), "body": (-8, -18, 0), "head": (4, 46, 0), "arm_right": (-150, 0, -16), "forearm_right": (-50, 0, 0), "sword": (-58, 0, 14)},
        0.3: {"hips.at": (0.05, -0.34, 0.5), "hips": (10, 26, 0), "body": (16, 20, 0), "head": (-14, -30, 0), "foot_right.at": (-0.1, 0, 0.5), "arm_right": (-66, 0, 6), "forearm_right": (-8, 0, 0), "sword": (98, 10, 0),
              "arm_left": (6, 0, 22), "shield": (0, 50, 0)},
        0.38: {"hips": (10, 30, 0), "arm_right": (-40, 20, 10), "sword": (118, 20, 0), "foot_right.at": (-0.1, 0, 0.5)},
        0.6: stance}, repeat=False)

    him.clip("skill", 1.2, {  # beats his shield, leaps, and strikes down with all his weight
        0: stance,
        0.22: {**stance, "hips.at": (0, -0.5, -0.1), "hips": (14, -20, 0), "body": (14, -10, 0), "head": (-20, 20, 0), "arm_right": (-40, 0, -30), "forearm_right": (-90, 0, 0), "sword": (50, -60, 0), "foot_left.at": (0.04, 0, 0.26), "foot_right.at": (-0.08, 0, -0.24)},
        0.5: {"hips.at": (0, 0.95, 0.35), "hips": (-12, -30, 0), "body": (-14, -10, 0), "head": (10, 36, 0), "arm_right": (-172, 0, -8), "forearm_right": (-36, 0, 0), "sword": (-50, 0, 4), "arm_left": (-50, 0, 40), "shield": (-20, 30, 0),
              "foot_left.at": (0.04, 1.2, 0.5), "foot_right.at": (-0.08, 0.9, -0.5), "foot_right": (50, -20, 0), "foot_left": (20, 0, 0)},
        0.7: {"hips.at": (0, -0.62, 0.75), "hips": (26, 16, 0), "body": (24, 8, 0), "head": (-36, -20, 0), "arm_right": (-70, 0, 0), "forearm_right": (-6, 0, 0), "sword": (112, 0, 0), "arm_left": (20, 0, 40), "shield": (0, 60, 0),
              "foot_left.at": (0.1, 0, 1.1), "foot_right.at": (-0.1, 0, -0.2), "foot_right": (30, -20, 0), "foot_left": (0, 0, 0)},
        0.86: {"hips.at": (0, -0.56, 0.72), "sword": (116, 0, 0), "arm_right": (-62, 0, 4), "foot_left.at": (0.1, 0, 1.1), "foot_right.at": (-0.1, 0, -0.2), "foot_right": (30, -20, 0), "foot_left": (0, 0, 0)},
        1.2: stance}, repeat=False)

    lying = {"hips.at": (0, -1.35, -0.5), "hips": (-88, 10, 0), "body": (-2, 0, 0), "head": (-6, 26, 0), "arm_right": (-30, 0, -70), "forearm_right": (-20, 0, 0), "arm_left": (-10, 0, 60), "forearm_left": (-20, 0, 0),
             "leg_left": (-26, 0, 12), "shin_left": (46, 0, 0), "leg_right": (-4, 0, -14), "shin_right": (8, 0, 0), "foot_left": (10, 0, 0), "foot_right": (30, 0, 0), "sword": (-88, 40, 0), "shield": (-80, 0, 20)}
    him.clip("die", 0.5, {
        0: {**stance, "leg_left": (-24, 0, 0), "shin_left": (26, 0, 0), "leg_right": (6, 0, 0), "shin_right": (10, 0, 0)},
        0.12: {"hips.at": (0, -0.12, -0.3), "hips": (-18, -4, 0), "body": (-16, 0, 0), "head": (24, 0, 0), "arm_right": (-70, 0, -50), "arm_left": (-60, 0, 50), "leg_left": (-50, 0, 6), "shin_left": (50, 0, 0)},
        0.38: lying, 0.43: {"hips.at": (0, -1.24, -0.52), "hips": (-84, 10, 0)}, 0.5: lying}, repeat=False)


FIGURES = {figure.__name__: figure for figure in (foot_soldier,)}

if __name__ == "__main__":
    for name in sys.argv[1:] or FIGURES:
        FIGURES[name]().write(FOLDER / f"{name}.glb")
