from places import *

SCENES = {}
scene = collect(SCENES, samples=40)


def terrace(x, y, n=4, gap=2.6, towels=(YELLOW, None, '#2A2A2A', None)):
    for i in range(n):
        lounger(x + i * gap, y, random.uniform(-4, 4), 0, towels[i % len(towels)])
        if i % 2 == 0:
            parasol(x + i * gap + gap / 2, y + 0.7)


def poolside():
    paving(-30, -16, 60, 30)
    pool(-9, -9, 18, 13)
    lawn(-60, 14, 120, 40)
    clubhouse(2, 22, 30, 10)


@scene()
def pool_cairo():
    egypt_air()
    ground(mat('#CFAE7D', 0.95, vary=(0.05, 0.25)))
    poolside()
    terrace(-8, 6.6, 7)
    for x, y, h in (
        (-12, 9, 8),
        (-15, 4, 7),
        (12.5, 8, 8.5),
        (15, 3, 7.5),
        (17, 11, 9),
        (-19, 13, 9),
        (-24, 10, 8),
        (22, 8, 8),
        (-13, -2, 6.5),
    ):
        palm(x, y, h)
    for i in range(9):
        tree(-34 + i * 8.5, 33 + random.uniform(-3, 3), random.uniform(6, 9))
    pyramid(-90, 330, 120)
    pyramid(40, 400, 150)
    person((-4, 5.3, 0), 150, 'stand', '#F4F4F4', '#1F5D73', long_hair=True)
    person((4.5, 5.2, 0), 200, 'stand', YELLOW, INK, '#8C5A3C')
    camera((-13.5, -15, 3.1), (1.5, 6, 2), 27)


@scene()
def club_cairo():
    egypt_air(9, -75)
    ground(mat('#CFAE7D', 0.95, vary=(0.05, 0.25)))
    lawn(-40, -20, 80, 60)
    grass(-12, -15, 24, 9, 60000, 0.07)
    paving(-3, -20, 6, 34)
    clubhouse(0, 20, 34, 10, lit=2.2)
    for i in range(6):
        for side in (-1, 1):
            palm(side * 4.6, -9 + i * 4.6, 6.5 + (i % 2) * 0.6, lean=side * 0.2)
    for i in range(10):
        tree(-40 + i * 9, 36, random.uniform(7, 10))
    for x in (-16, -12, -8, 8, 12, 16):
        tree(x, 12.5, 1.3, 'hedge')
    person((-1, -2, 0), 0, 'run', YELLOW, INK)
    person((1, 1.5, 0), 185, 'stand', '#F4F4F4', '#3A4A5A', long_hair=True)
    person((1.7, 1.3, 0), 180, 'stand', '#2E6E8E', '#D9CDB8', size=0.65)
    pyramid(-150, 420, 150)
    camera((2.6, -17, 1.9), (-0.5, 10, 3.6), 26)


@scene()
def club_nairobi():
    kenya_air()
    ground(mat('#6F8A43', 0.95, vary=(0.05, 0.3)))
    ridge(150, 42, 1.6, '#5C7F4A', seed=3)
    ridge(330, 75, 1.1, '#6E9080', seed=8, peak=(70, 95, 130))
    lawn(-40, -20, 80, 44, color='#76A545')
    grass(-14, -15, 28, 10, 80000, 0.08, '#7FAE49')
    clubhouse(7, 18, 24, 9, lit=0.6)
    for x, y, h in ((-15, 12, 8), (-24, 20, 9), (25, 14, 9), (32, 26, 10), (-36, 30, 9)):
        tree(x, y, h, 'acacia')
    for i in range(12):
        tree(-50 + i * 9, 42 + random.uniform(-5, 5), random.uniform(7, 12))
    for x in (-8, -5, 17, 20):
        tree(x, 11, 1.4, 'hedge')
    person((-3, -3, 0), 60, 'kick', YELLOW, INK, '#5A3825')
    person((1, 0.5, 0), 250, 'run', '#F4F4F4', '#1E4E8C', '#4A2D1E')
    ball((-1.9, -2.4, 0.25), 0.12, '#FFFFFF')
    camera((-8, -14, 2.2), (1, 12, 3), 27)


@scene()
def pool_mauritius():
    island_air()
    sea(16)
    ridge(260, 12, 1.5, '#4F7E58', seed=5, peak=(-60, 120, 120), base=-3)
    rect(-60, -30, 120, 46, 0, mat('#E6D3AC', 0.9, vary=(0.3, 0.12)))
    paving(-22, -16, 44, 22, 0.006, '#D9CCB4')
    pool(-10, -9, 20, 14.5, floor='#46C9D0', deep='#1593A9')
    terrace(-9, 7.2, 7, 2.9, (None, YELLOW))
    for x, y, h in (
        (-13, 10, 7.5),
        (-16, 5, 8),
        (13.5, 9, 8),
        (16, 4, 7),
        (19, 12, 8.5),
        (-21, 12, 8),
        (11.5, 13, 7),
    ):
        palm(x, y, h, lean=random.uniform(-1.8, 1.8))
    person((2, 6.2, 0), 190, 'stand', '#F4F4F4', YELLOW, '#B67E58', long_hair=True)
    camera((-12.5, -15, 3.4), (1, 8, 1.6), 27)


@scene()
def pool_nairobi():
    kenya_air(20, -70)
    ground(mat('#6F8A43', 0.95, vary=(0.05, 0.3)))
    ridge(140, 40, 1.6, '#5C7F4A', seed=12)
    ridge(330, 80, 1.1, '#6E9080', seed=2)
    lawn(-60, -20, 120, 60, color='#76A545')
    paving(-15, -14, 30, 23, 0.008, '#B7A68C')
    pool(-10, -9, 20, 12, floor='#3FB4BE', deep='#12788C')
    terrace(-8, 5.6, 6, 2.9, ('#C8553D', None, YELLOW))
    for x, y, h in ((-16, 14, 9), (15, 15, 10), (27, 24, 11), (-30, 26, 10)):
        tree(x, y, h, 'acacia')
    for i in range(13):
        tree(-52 + i * 9, 38 + random.uniform(-5, 5), random.uniform(7, 11))
    clubhouse(-6, 26, 20, 8, lit=0.6, floors=1, sign=False)
    person((-3, 4.4, 0), 170, 'cheer', YELLOW, INK, '#4A2D1E')
    camera((13, -14.5, 3.3), (-1.5, 6, 1.8), 27)


@scene()
def pool_night():
    dusk(0.5)
    ground(mat('#8C7A5E', 0.95))
    paving(-30, -16, 60, 30, color='#8F7F68')
    pool(-9, -9, 18, 13, floor='#29C3D3', deep='#0B7C93')
    for m in bpy.data.materials:
        if m.name.startswith('pool'):
            p = m.node_tree.nodes['Principled BSDF']
            m.node_tree.links.new(p.inputs['Base Color'].links[0].from_socket, p.inputs['Emission'])
            p.inputs['Emission Strength'].default_value = 1.1
    clubhouse(2, 20, 30, 10, lit=2.6)
    terrace(-8, 6.6, 7)
    for x, y, h in (
        (-12, 9, 8),
        (-15, 4, 7),
        (12.5, 8, 8.5),
        (15, 3, 7.5),
        (17, 11, 9),
        (-19, 13, 9),
    ):
        palm(x, y, h)
        lamp((x + 0.6, y - 0.8, 0.2), (x, y, h), 120, 0.5, '#FFC978', 'SPOT', 60)
    lamp((0, 13, 4), (0, 4, 0), 2600, 10, '#FFC27A')
    lamp((-16, -4, 7), (-6, -3, 0), 700, 5, '#FFC27A')
    for i in range(11):
        ball(
            (-14 + i * 2.8, 5.2 - 0.05 * (i - 5) ** 2 * 0.2 + 1, 3.6 + 0.02 * (i - 5) ** 2),
            0.07,
            mat('#FFD58A', glow=30),
        )
    camera((-13.5, -15, 3.1), (1.5, 6, 2.2), 27)


@scene()
def club_mauritius():
    island_air(28, -75, -0.95)
    sea(34)
    ridge(260, 12, 1.5, '#4F7E58', seed=5, peak=(70, 130, 120), base=-3)
    rect(-80, -40, 160, 74, 0, mat('#E6D3AC', 0.9, vary=(0.3, 0.12)))
    lawn(-40, -20, 80, 44, color='#76A545')
    grass(-14, -12, 28, 10, 80000, 0.07, '#7FAE49')
    paving(-2, -20, 4, 34, color='#D9CCB4')
    clubhouse(-3, 18, 22, 9, lit=0.6)
    for x, y, h in (
        (-6, 4, 8),
        (6, 6, 8.5),
        (11, 10, 9),
        (15, 4, 8),
        (-15, 8, 9),
        (18, 14, 9),
        (-9, 0, 7.5),
    ):
        palm(x, y, h, lean=random.uniform(-1.4, 1.4))
    for x in (-12, -9, 4, 7):
        tree(x, 11, 1.3, 'hedge')
    person((-0.6, 1.5, 0), 180, 'stand', YELLOW, '#F4F4F4', '#9A6540', long_hair=True)
    person((0.5, 1.8, 0), 175, 'stand', '#F4F4F4', '#2D5E9E', '#7A4B30')
    camera((4.4, -13, 2), (-0.4, 12, 3.2), 26)
